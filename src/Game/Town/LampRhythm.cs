namespace Lanternfall.Game.Town;

/// <summary>How brightly lamps glow. Each breathes at its own time; every other one answers the beat of the music.</summary>
internal sealed class LampRhythm
{
    private const float Calming = 4;

    private int beats;
    private float time;

    /// <summary>Falls from 1 at each beat.</summary>
    private float answer;

    public void Beat()
    {
        beats++;
        answer = 1;
    }

    /// <param name="elapsed">Seconds since the last frame.</param>
    public void Step(float elapsed)
    {
        time += elapsed;
        answer *= MathF.Exp(-Calming * elapsed);
    }

    /// <summary>From 0 to 1.</summary>
    public float StrengthOf(int lamp)
    {
        float breath = 0.12f + 0.06f * MathF.Sin(time * 0.9f + lamp * 1.7f);
        return lamp % 2 == beats % 2 ? breath + 0.25f * answer : breath;
    }
}
