namespace Lanternfall.Art.Films;

/// <summary>Ways from 0 to 1.</summary>
public static class Ease
{
    /// <summary>How much of the way from one time to another is over.</summary>
    public static float Part(float time, float from, float to) =>
        Math.Clamp((time - from) / (to - from), 0, 1);

    /// <summary>Sets out and arrives gently.</summary>
    public static float Smooth(float time, float from, float to)
    {
        float part = Part(time, from, to);
        return part * part * (3 - 2 * part);
    }

    /// <summary>Arrives within a fraction of the length, shoots past and swings in.</summary>
    /// <param name="time">Since it set out; the swinging is over after about 1.</param>
    public static float Spring(float time) =>
        time <= 0 ? 0 : 1 - MathF.Exp(-5.5f * time) * MathF.Cos(11 * time);
}
