/*
 * Paints the night-coloured sheet with rounded corners and a row of houses along its lower edge.
 * Cut draws the sheet first and then the town over it, held inside the same outline.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What a wardrobe's rows lie on. Where they end early, the town is seen on it.</summary>
internal sealed record NightSheet : PaperPiece
{
    private const float Radius = 54;

    protected override Margins Margins => new(50, 60, 50, 40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var sheet = Shapes.RoundRect(box, Radius);
        using var fill = Skin.Night.Paint(box);
        canvas.Sheet(sheet, fill, lift: 10, shadow: .5f, lip: .7f);
        var wall = Palette.Mix(Skin.Night.Bottom, Palette.Violet, .3f);
        var town = new TownRow(box.Bottom, Lowest: 290, Highest: 440, wall, Skin.Night.Bottom);
        // The town begins 30 left of the box and reaches into its corners, so without the clipping
        // it would stick out past the sheet.
        canvas.Inside(sheet, () => town.Paint(canvas, box.Left - 30, box.Right, new(7)));
    }
}
