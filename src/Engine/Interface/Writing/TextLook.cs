using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>How letters are painted beyond their colour.</summary>
/// <param name="behind">What lies behind them, the lowest first.</param>
public sealed class TextLook(params TextLayer[] behind) : Asset
{
    public IReadOnlyList<TextLayer> Behind => behind;

    /// <summary>Those behind with soft edges, then those with sharp ones: of each group a letter needs one picture.</summary>
    internal IReadOnlyList<TextLayer>[] Groups { get; } =
    [.. behind.GroupBy(layer => layer.Blur > 0).Select(group => group.ToArray())];

    /// <summary>Two colours instead of the label's own: at the top of the capitals and at their foot.</summary>
    public (SKColorF Top, SKColorF Bottom)? Gradient { get; init; }

    public static TextLook Shadow(SKColorF color, float down = 0.06f, float blur = 0) =>
        new(new TextLayer(color, Down: down, Blur: blur));

    /// <param name="width">Of the rim that is seen, as a share of the font size.</param>
    public static TextLook Outline(SKColorF color, float width = 0.08f) =>
        new(new TextLayer(color, width * 2));
}

/// <summary>The letters once more, behind themselves. All lengths are shares of the font size.</summary>
/// <param name="Thickness">Of a pen that is drawn along their edge: half of it shows.</param>
/// <param name="Blur">About half the width of the soft edge.</param>
public sealed record TextLayer(
    SKColorF Color,
    float Thickness = 0,
    float Down = 0,
    float Right = 0,
    float Blur = 0
);
