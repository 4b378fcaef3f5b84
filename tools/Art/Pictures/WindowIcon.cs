/*
 * Draws the program's icon: Wick without hands before a glow, clipped to a rounded tile. Save
 * writes it as icon.png at 256 pixels and hands the same painter to IconFiles, which can ask for
 * other sizes.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Pictures;

/// <summary>What stands in the task bar: Wick, as large as he fits, because he is seen at 32 pixels.</summary>
public static class WindowIcon
{
    private const float Half = 128;

    public static void Save(string content)
    {
        File.WriteAllBytes(Path.Combine(content, "icon.png"), Draw((int)(2 * Half)));
        IconFiles.Save(content, Draw);
    }

    /// <summary>
    /// The painter knows only a square from -128 to 128, and the scale does the rest: 32 pixels
    /// make it 32 / 256, or .125.
    /// </summary>
    private static byte[] Draw(int size) =>
        PictureFile.Draw(new(-Half, -Half, Half, Half), size / (2 * Half), Draw);

    private static void Draw(SKCanvas canvas)
    {
        // Leaves 4 free on each side, so it runs from -124 to 124.
        using var tile = Shapes.RoundRect(-Half + 4, -Half + 4, Half * 2 - 8, Half * 2 - 8, 62);
        canvas.Sheet(tile, "#6B50B2", "#2C2370", shadow: 0, lip: .3f);
        canvas.Inside(
            tile,
            () =>
            {
                canvas.Glow(0, 30, 190, Palette.Amber, .9f);
                Wick.Character.Figure.WithoutHands.Draw(
                    canvas,
                    new Pose { Flame = .84f },
                    0,
                    56,
                    .6f
                );
            }
        );
    }
}
