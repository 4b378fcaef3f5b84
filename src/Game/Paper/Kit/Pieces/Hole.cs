using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A hole in the paper that other things lie in.</summary>
/// <param name="Radius">Of its corners; a large one makes round ends.</param>
/// <param name="Rim">Colour of a line around it, if it has one.</param>
public sealed record Hole(Ground Ground, float Radius = 1000, SKColor? Rim = null) : PaperPiece
{
    private const float RimWidth = 6;

    protected override Margins Margins => new(RimWidth);

    protected override float? Ends(float height) => MathF.Min(Radius, height / 2) * 2 + 50;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var hole = Shapes.RoundRect(box, MathF.Min(Radius, box.Height / 2));
        canvas.Sheet(hole, Ground.Top, Ground.Bottom, shadow: 0, lip: 0);
        canvas.InnerShadow(hole, Ground.Shade, 9, 5);
        if (Rim is { } colour)
            canvas.Stroke(hole, colour, RimWidth);
    }
}
