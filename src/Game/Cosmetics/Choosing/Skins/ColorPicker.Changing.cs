using Lanternfall.Game.Profile;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Notes whose colours go round, if the player wants that.</summary>
public sealed partial class ColorPicker
{
    private const float PaleBelow = 0.5f;
    private const float SaturationOfPale = 0.8f;

    /// <summary>Turns the hue once in a cycle, if the player wants that. Pale colours become strong, so that one sees it.</summary>
    /// <param name="time">In seconds, as is the cycle.</param>
    public static SKColorF GetColorChangingColor(SKColorF color, float time, float cycle)
    {
        if (!LocalProgressStore.IsNoteColorChangingEnabled())
            return color;
        color.ToHsv(out float hue, out float saturation, out float value);
        if (saturation < PaleBelow * 100)
            saturation = SaturationOfPale * 100;
        hue = (Fraction(time / cycle) + hue / 360) % 1 * 360;
        return SKColorF.FromHsv(hue, saturation, value, color.Alpha);
    }

    private static float Fraction(float number) => number - MathF.Floor(number);
}
