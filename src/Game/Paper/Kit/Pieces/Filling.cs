/*
 * Draws the filled part of a bar as a pill with a pale line of shine near its top.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>What fills a bar up to where it stands.</summary>
public sealed record Filling(Skin Skin) : PaperPiece
{
    protected override float? Ends(float height) => height * 2 + 10;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float height = box.Height;
        using var bar = Shapes.Pill(box);
        canvas.Sheet(bar, Skin.Top, Skin.Bottom, shadow: 0, lip: 0);
        // The shine starts and ends half a height from the sides, so a bar hardly wider than high
        // has no room for it.
        if (box.Width <= height * 1.2f)
            return;
        float y = box.Top + height * .3f;
        using var shine = Shapes.Capsule(
            box.Left + height * .5f,
            y,
            box.Right - height * .5f,
            y,
            height * .09f
        );
        canvas.Fill(shine, SKColors.White.Opacity(.4f));
    }
}
