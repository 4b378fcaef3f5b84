/*
 * Draws one glowing paper lantern at a given place, size and colour, the halo first so that the
 * bag lies over it.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>A paper bag over a candle, on its way up.</summary>
internal static class SkyLantern
{
    public static void Paint(SKCanvas canvas, float x, float y, float size, SKColor colour)
    {
        canvas.Glow(x, y, 120 * size, colour, 0.55f);
        // Drawn around the origin, so x and y are near its middle.
        using var bag = Shapes
            .Svg("M -24,34 C -32,4 -36,-40 0,-42 C 36,-40 32,4 24,34 C 12,39 -12,39 -24,34 Z")
            .At(x, y, size);
        var foot = Palette.Mix(colour, Palette.Glow, 0.75f);
        canvas.Sheet(bag, Palette.Mix(colour, Palette.Berry, 0.25f), foot, 2, 0.3f, 0.4f);
    }
}
