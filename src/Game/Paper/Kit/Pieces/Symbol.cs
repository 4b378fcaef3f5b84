using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>An icon in white, to be coloured by who shows it.</summary>
public sealed record Symbol(Icon Icon) : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var icon = IconShapes
            .Of(Icon)
            .At(box.MidX, box.MidY, MathF.Min(box.Width, box.Height) / 100);
        canvas.Fill(icon, SKColors.White);
    }
}
