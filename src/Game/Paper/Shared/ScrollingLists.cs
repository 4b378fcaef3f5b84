using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lists that go on under what lies over their edges. Each answers where its members are added.</summary>
internal static class ScrollingLists
{
    /// <summary>Room for the light and the signs of the first member.</summary>
    private const float Above = 12;

    /// <summary>From some height down to the lower edge of the screen.</summary>
    /// <param name="foot">What is kept free below the last member.</param>
    public static GameObject AddScrollingColumn(
        this GameObject screen,
        float top,
        float foot = Space.Edge,
        float gap = Space.Gap
    )
    {
        var list = screen.AddList(top);
        list.Add(
            new Column
            {
                Padding = new(Space.Edge, foot, Space.Edge, Above),
                Spacing = new(0, gap),
                FillAcross = true,
            }
        );
        return list;
    }

    /// <summary>The same with several members beside each other, and with more of them in a wide window.</summary>
    /// <param name="columns">In an upright window.</param>
    public static GameObject AddScrollingGrid(
        this GameObject screen,
        float top,
        int columns,
        float height,
        float foot = Space.Edge
    )
    {
        var list = screen.AddList(top);
        list.Add(
            new Grid
            {
                Align = Anchor.Top,
                CellSize = new((Space.Width + Space.Gap) / columns - Space.Gap, height),
                Spacing = new(Space.Gap),
                Padding = new(Space.Edge, foot, Space.Edge, Above),
            }
        );
        return list;
    }

    /// <summary>Out of sight: the rows and cells that the lists of a screen copy.</summary>
    public static GameObject AddTemplates(this GameObject screen)
    {
        var templates = new GameObject("templates", screen);
        templates.Add<Rectangle>();
        templates.SetActive(false);
        return templates;
    }

    /// <summary>Adds a member while the list is seen already: it appears when it is complete.</summary>
    public static T AddCell<T>(this GameObject list, float height, Func<GameObject, T> build)
    {
        T? built = default;
        GameObject.Build(
            "cell",
            list,
            cell =>
            {
                cell.Add<Rectangle>().SizeOffset = new(Space.Width, height);
                built = build(cell);
            }
        );
        return built!;
    }

    private static GameObject AddList(this GameObject screen, float top)
    {
        var view = new GameObject("list", screen).Add<ScrollArea>();
        view.Rectangle.Fill(new(0, 0, 0, top - Above));
        var members = new GameObject("members", view.GameObject);
        view.content = members.Add<Rectangle>();
        view.content.FitHeight = true;
        Eaves.Add(view);
        return members;
    }
}
