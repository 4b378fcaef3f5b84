/*
 * Writes the album pictures/touch: eight frames each of a hit, a held note and smoke, all painted
 * by Sparks, then a soft light and a single spark in white. The flipbooks and the light share one
 * square frame, 270 wide, the width of a lane in Sparks.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Flipbooks of what a touch does to its lane, and single lights to be tinted.</summary>
public static class TouchAlbum
{
    private const int Frames = 8;

    public static void Save(string content)
    {
        var album = new Album("pictures/touch");
        var lane = new SKRect(-135, -135, 135, 135);
        for (int i = 0; i < Frames; i++)
        {
            // Stops at 7 / 8 and leaves out 1, because a held note at 1 looks as it does at 0 and
            // the loop would show that picture twice.
            float time = i / (float)Frames;
            album.Add($"hit_{i}", lane, canvas => Sparks.DrawHit(canvas, time));
            album.Add($"hold_{i}", lane, canvas => Sparks.DrawHold(canvas, time));
            // At 0 the smoke is still invisible, so its book starts a little later.
            album.Add($"smoke_{i}", lane, canvas => Sparks.DrawSmoke(canvas, time + .1f));
        }
        album.Add("light", lane, DrawLight);
        album.Add("spark", canvas => Sparks.DrawSpark(canvas, 0, 0, 30));
        album.Save(content);
    }

    /// <summary>Plain white, for whoever wants to colour it.</summary>
    private static void DrawLight(SKCanvas canvas)
    {
        SKColor[] steps =
        [
            SKColors.White,
            SKColors.White.Opacity(.62f),
            SKColors.White.Opacity(.24f),
            SKColors.White.Opacity(0),
        ];
        // Fades to nothing at 130, short of the frame's edge at 135, so no border shows when it is
        // tinted.
        using var light = Paints.Radial(0, 0, 130, steps, [0, .3f, .62f, 1]);
        canvas.DrawCircle(0, 0, 130, light);
    }
}
