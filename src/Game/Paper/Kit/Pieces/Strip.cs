using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A flat strip of colour, without a shadow; none for an empty place.</summary>
public sealed record Strip(Skin? Skin, float Radius = 20) : PaperPiece
{
    protected override float? Ends(float height) => Radius * 2 + 10;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        if (Skin is not { } skin)
            return;
        using var strip = Shapes.RoundRect(box, MathF.Min(Radius, box.Height / 2));
        using var fill = skin.Paint(box);
        canvas.DrawPath(strip, fill);
    }
}
