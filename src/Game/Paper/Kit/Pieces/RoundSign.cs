using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A small round sheet with an icon, all in one piece so that it can fade.</summary>
public sealed record RoundSign(Icon Icon, Skin Skin) : PaperPiece
{
    protected override Margins Margins => new(30);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var disc = Shapes.Circle(box.MidX, box.MidY, box.Width / 2);
        using var fill = Skin.Paint(box);
        canvas.Sheet(disc, fill, lift: 5, shadow: .5f, lip: .6f);
        using var icon = IconShapes.Of(Icon).At(box.MidX, box.MidY, box.Width * .0064f);
        canvas.Fill(icon, Skin.Ink);
    }
}
