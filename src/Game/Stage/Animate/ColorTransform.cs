using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>A colour effect: every channel is multiplied, then something is added.</summary>
public sealed record ColorTransform(SKColorF Multiplier, SKColorF Offset)
{
    private const float Full = 255;

    public static readonly ColorTransform Identity = new(new(1, 1, 1), new(0, 0, 0, 0));

    /// <summary>What a mode gives that nobody knows.</summary>
    public static readonly ColorTransform Zero = new(new(0, 0, 0, 0), new(0, 0, 0, 0));

    public static ColorTransform AlphaToAdvanced(float alpha) =>
        Identity with
        {
            Multiplier = new(1, 1, 1, alpha),
        };

    /// <param name="offset">In steps of which 255 are full light.</param>
    public static ColorTransform Advanced(SKColorF multiplier, SKColorF offset) =>
        new(multiplier, Scale(offset, 1 / Full));

    /// <param name="color">As "#rrggbb".</param>
    /// <exception cref="FormatException">It is no such colour.</exception>
    public static ColorTransform TintToAdvanced(string color, float strength)
    {
        if (color.Length < 7)
            throw new FormatException($"\"{color}\" is no colour");
        float rest = 1 - strength;
        return new(new(rest, rest, rest), new(Part(1), Part(3), Part(5), 0));

        float Part(int at) => strength * Convert.ToByte(color.Substring(at, 2), 16) / Full;
    }

    /// <param name="brightness">From -1, black, to 1, white.</param>
    public static ColorTransform BrightnessToAdvanced(float brightness)
    {
        float rest = 1 - MathF.Abs(brightness);
        float added = MathF.Max(brightness, 0);
        return new(new(rest, rest, rest), new(added, added, added, 0));
    }

    /// <summary>This one first, then that of whatever is around it.</summary>
    public ColorTransform BlendColor(ColorTransform outer) =>
        new(
            Multiply(outer.Multiplier, Multiplier),
            Add(outer.Offset, Multiply(outer.Multiplier, Offset))
        );

    private static SKColorF Scale(SKColorF color, float factor) =>
        new(color.Red * factor, color.Green * factor, color.Blue * factor, color.Alpha * factor);

    private static SKColorF Multiply(SKColorF a, SKColorF b) =>
        new(a.Red * b.Red, a.Green * b.Green, a.Blue * b.Blue, a.Alpha * b.Alpha);

    private static SKColorF Add(SKColorF a, SKColorF b) =>
        new(a.Red + b.Red, a.Green + b.Green, a.Blue + b.Blue, a.Alpha + b.Alpha);
}
