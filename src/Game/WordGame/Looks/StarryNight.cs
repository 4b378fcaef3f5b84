/*
 * Paints the backdrop of the house: a radial night sky with forty stars scattered over its upper
 * 700 units.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.WordGame;

/// <summary>Covers the lanes while nobody plays them.</summary>
internal sealed record StarryNight : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var sky = Paints.Radial(
            box.MidX,
            360,
            1100,
            [Palette.Hex("#8A4FA8"), Palette.Hex("#43358F"), Palette.Night1, Palette.Night0]
        );
        canvas.DrawRect(box, sky);
        // The fixed seed puts the stars in the same places at every painting. Each takes three
        // numbers in turn, for x, y and a radius from 1.5 to 3.5, so another draw in between would
        // move them all.
        var chance = new Random(5);
        using var star = Paints.Fill(Palette.Glow.Opacity(0.7f));
        for (int i = 0; i < 40; i++)
            canvas.DrawCircle(
                chance.NextSingle() * box.Width,
                chance.NextSingle() * 700,
                1.5f + chance.NextSingle() * 2,
                star
            );
    }
}
