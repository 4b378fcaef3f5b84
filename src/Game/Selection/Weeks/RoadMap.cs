/*
 * Builds the sideways scrolling row of weeks and the one cell that serves as its pattern. Add sets
 * up the scroll area and the row, has AddCell make the cell, and hands all three to a
 * WeekProgressionUI. Within a cell, lines and points hang on the button itself, while the lantern
 * and its signs hang on a container that can be scaled alone.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>Lanterns along the road, one for each week. The backdrop with the road lies behind them.</summary>
internal static class RoadMap
{
    private const float Top = 84;
    private const float Height = 270;

    /// <summary>All weeks of the story stand side by side on the widest upright screen.</summary>
    private const float Width = 134;
    private const float Lantern = 112;
    private const float LanternY = 15;
    /// <summary>
    /// One number picks both the line and its bend in WeekProgressionItem, so a cell needs as many
    /// points as lines. A line numbered 3 or higher finds no path there and is not drawn.
    /// </summary>
    private const int Lines = 3;

    public static WeekProgressionUI Add(GameObject screen)
    {
        var view = new GameObject("road", screen).Add(
            new ScrollArea { isHorizontal = true, isVertical = false }
        );
        view.Rectangle.SizeOffset = new(0, Height);
        view.Across(Anchor.Top, 0, 0, Top);
        var row = new GameObject("weeks", view.GameObject);
        row.Add(new Row { Padding = new(Space.Edge, 0) });
        view.content = row.Transform.Rectangle!;
        // The row takes its width from its cells, which gives the scroll area its length to move
        // over.
        view.content.FitWidth = true;
        var cell = AddCell(row);
        // The pattern stays hidden, or it would stand in the row as a week without a name.
        cell.GameObject.SetActive(false);
        return view.GameObject.Add(
            new WeekProgressionUI
            {
                weekItemPrefab = cell,
                weekContainer = row,
                scrollRect = view,
            }
        );
    }

    private static WeekProgressionItem AddCell(GameObject row)
    {
        var button = new GameObject("week", row).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = new(Width, Height);
        button.AddRingedPart(Anchor.Bottom, new(Width, Height - 50));
        var item = new WeekProgressionItem();
        for (int i = 0; i < Lines; i++)
            item.linePaths.Add(AddLine(button.GameObject));
        var container = new GameObject("lantern", button.GameObject);
        // With its pivot at the bottom, a chosen lantern grows upwards from its foot instead of
        // from its middle.
        container.Add(new Rectangle { Pivot = Anchor.Bottom }).Fill();
        item.container = container;
        container
            .AddPiece("pole", new(9, 76), new Sheet(Skin.Night, 5, Lift: 3))
            .At(Anchor.Bottom, 0, 34);
        // At 112 * 1.9 = 212.8 the light is wider than the 134 of its cell, so it spills over the
        // neighbours.
        var light = container.AddPiece("light", new(Lantern * 1.9f), new RoadLight());
        item.border = light.At(Anchor.Middle, 0, LanternY - 8).GameObject;
        item.weekIcon = container.AddPicture(new(Lantern)).At(Anchor.Middle, 0, LanternY);
        item.lockIcon = AddSign(container, Icon.Lock, Skin.Unlit);
        item.clearIcon = AddSign(container, Icon.Check, Skin.Leaf);
        var plate = container.AddPiece(
            "plate",
            new(Width - 8, 30),
            new Badge(BadgeShape.Pill, Skin.Night, false)
        );
        plate.At(Anchor.Bottom, 0, 8);
        item.weekName = plate
            .GameObject.AddLabel("", new(18, Palette.Paper), Width - 22, 0.5f)
            .At(Anchor.Middle);
        for (int i = 0; i < Lines; i++)
            item.points.Add(AddPoint(button.GameObject, LanternY + i * 30));
        return button.GameObject.Add(item);
    }

    /// <summary>
    /// Lock and check share one spot beside the lantern; WeekProgressionItem shows or hides each by
    /// its alpha.
    /// </summary>
    private static Graphic AddSign(GameObject container, Icon icon, Skin skin) =>
        container
            .AddPiece("sign", new(36), new RoundSign(icon, skin))
            .At(Anchor.Middle, 36, LanternY - 40);

    private static LinePathUI AddLine(GameObject cell)
    {
        var line = new GameObject("line", cell);
        line.Add<Rectangle>().SizeOffset = default;
        var bar = line.AddPiece("bar", new(5), new Strip(Skin.Paper, 5));
        // Only copies of the bar are seen: LinePathUI switches each copy on after making it.
        bar.GameObject.SetActive(false);
        return line.Add(new LinePathUI { container = line, lineTemplate = bar });
    }

    private static GameObject AddPoint(GameObject cell, float y)
    {
        var point = new GameObject("point", cell);
        point.Add<Rectangle>().Place(Anchor.Middle, new(0, y), default);
        return point;
    }
}

/// <summary>The light around a lantern.</summary>
internal sealed record RoadLight : PaperPiece
{
    /// <summary>
    /// For a light 212.8 wide the two sizes come to 106.4 and about 76.6.
    /// </summary>
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        canvas.Glow(box.MidX, box.MidY, box.Width / 2, Palette.Amber, .8f);
        canvas.Glow(box.MidX, box.MidY, box.Width * .36f, Palette.Glow, .9f);
    }
}
