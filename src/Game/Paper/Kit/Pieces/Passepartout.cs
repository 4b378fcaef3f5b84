using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A frame of paper that lies over a picture.</summary>
public sealed record Passepartout : PaperPiece
{
    /// <summary>How much of the picture's rectangle it hides on each side, at most.</summary>
    public const float Width = 16;

    private const float Radius = 50;

    protected override Margins Margins => new(60, 70, 60, 40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var sheet = Shapes.RoundRect(box, Radius);
        using var window = Shapes.RoundRect(
            SKRect.Inflate(box, -Width, -Width),
            Radius - Width + 2
        );
        // Its own shadow would darken the picture.
        canvas.Save();
        canvas.ClipPath(window, SKClipOperation.Difference, antialias: true);
        using (var fill = Skin.Paper.Paint(box))
            canvas.Sheet(sheet, fill, lift: 14, shadow: .6f, lip: .7f);
        canvas.Restore();
        canvas.InnerShadow(window, Palette.Night0.Opacity(.55f));
    }
}
