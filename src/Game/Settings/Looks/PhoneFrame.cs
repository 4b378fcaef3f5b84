using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>The edge of a telephone around a small song.</summary>
internal sealed record PhoneFrame : PaperPiece
{
    /// <summary>How much of what lies below it hides on each side, in units.</summary>
    public const float Width = 8;

    private const float Radius = 40;

    protected override Margins Margins => new(40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        const float rim = (Width + 1) * Unit;
        using var phone = Shapes.RoundRect(box, Radius);
        using var screen = Shapes.RoundRect(SKRect.Inflate(box, -rim, -rim), Radius - rim + 4);
        canvas.Save();
        canvas.ClipPath(screen, SKClipOperation.Difference, antialias: true);
        canvas.Sheet(
            phone,
            Palette.Hex("#4A3A9C"),
            Palette.Night2,
            lift: 8,
            shadow: .4f,
            lip: .4f,
            shade: Palette.PaperShadow
        );
        canvas.Restore();
        canvas.InnerShadow(screen, Palette.Night0.Opacity(.6f), 7, 4);
    }
}
