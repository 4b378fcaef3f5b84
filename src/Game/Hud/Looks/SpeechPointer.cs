using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>The corner of a sheet that points up at who talks. Its lower edge lies on the sheet.</summary>
public sealed record SpeechPointer(bool IsRight) : PaperPiece
{
    protected override Margins Margins => new(20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float tip = IsRight ? box.Right - 6 : box.Left + 6;
        float near = IsRight ? box.Right - 40 : box.Left + 40;
        float far = IsRight ? box.Left : box.Right;
        using var pointer = Shapes.RoundPolygon(
            8,
            (near, box.Bottom + 8),
            (tip, box.Top),
            (far, box.Bottom + 8)
        );
        canvas.Fill(pointer, Palette.Paper);
    }
}
