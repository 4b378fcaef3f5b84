using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>A star of the run: cut from gold once it is earned.</summary>
/// <param name="Glows">As a won one does at night.</param>
internal sealed record HopStar(bool IsWon, bool Glows = true) : PaperPiece
{
    protected override Margins Margins => new(40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        if (IsWon && Glows)
            canvas.Glow(box.MidX, box.MidY, box.Width * 0.95f, Palette.Amber, 0.8f);
        using var rim = Shapes.Star(box.Width * 0.54f, 0.6f, 5, 0.3f).At(box.MidX, box.MidY + 3);
        canvas.Sheet(rim, IsWon ? "#FFF4DF" : "#5A48A8", IsWon ? "#FBE5C3" : "#463692", lift: 6);
        using var star = Shapes.Star(box.Width * 0.38f, 0.58f, 5, 0.3f).At(box.MidX, box.MidY + 3);
        canvas.Sheet(star, IsWon ? "#FFD768" : "#2E2372", IsWon ? "#F58E2E" : "#251B62", 0, 0, 0);
    }
}
