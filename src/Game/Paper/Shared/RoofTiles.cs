using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Rows of round tiles, for the roofs of houses.</summary>
internal static class RoofTiles
{
    private const int Rows = 4;
    private const float Tile = 60;

    /// <summary>From the eaves up, so that each row lies over the one below.</summary>
    /// <param name="box">Around the roof; what lies beyond it has to be clipped.</param>
    public static void Draw(SKCanvas canvas, SKRect box)
    {
        float height = box.Height / Rows;
        for (int row = Rows - 1; row >= 0; row--)
        {
            float bottom = box.Top + (row + 1) * height - 14;
            float left = box.Left - Tile + row % 2 * Tile / 2;
            int count = (int)(box.Width / Tile) + 3;
            using var tiles = Shapes.Scallops(
                left,
                box.Top - 40,
                left + count * Tile,
                bottom,
                count,
                20
            );
            var light = Palette.Mix(
                Palette.Hex("#B088E8"),
                Palette.Hex("#6A46B0"),
                (float)row / Rows
            );
            canvas.Sheet(tiles, light, Palette.Mix(light, Palette.Night3, .3f), 5, .4f, .3f);
        }
    }
}
