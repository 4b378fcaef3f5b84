using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>What the fire throws into the kitchen when it flares up.</summary>
internal sealed record OvenLight : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box) =>
        canvas.Glow(box.MidX, box.MidY, box.Width / 2, Palette.AmberLight, 0.5f);
}
