/*
 * Builds the sideways-scrolling row of tabs at the bottom of the screen and hands back a tab
 * header for each kind that is switched on. Add lays down the shelf, a scroll area over it and a
 * row inside that; AddTab then fills the row in the order of SkinKinds.All. A click only calls the
 * given action, while the tab's own events mark its button as selected. Reveal finds a tab by
 * arithmetic on its place in the row, so it depends on the widths and padding that Add and AddTab
 * set.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The kinds of things to wear, on a shelf under the thumb that is pulled sideways.</summary>
internal static class KindShelf
{
    /// <summary>
    /// Reveal counts with this width, so AddTab gives it to each button and lets none of them grow.
    /// </summary>
    private const float Width = 98;
    private const float Edge = 10;
    private const float Beyond = 12;

    /// <summary>How far the chosen one stands out.</summary>
    private const float Rise = 30;

    /// <param name="errors">Tells when the server does not answer.</param>
    public static Dictionary<SkinKind, TabHeader> Add(
        GameObject screen,
        NetworkErrorController errors,
        Action<SkinKind> open
    )
    {
        var shelf = screen.AddPiece("kinds", default, new Shelf(), holdsPresses: true);
        shelf.Rectangle.SizeOffset = new(0, Navigation.Height);
        shelf.Across(Anchor.Bottom, -Beyond, -Beyond);
        var view = new GameObject("view", screen).Add(
            new ScrollArea { isHorizontal = true, isVertical = false }
        );
        // Higher than the shelf by Rise, and the row keeps the same 30 free in its padding, so a
        // tab that stands out is not cut off by the scroll area.
        view.Rectangle.SizeOffset = new(0, Navigation.Height + Rise);
        view.Across(Anchor.Bottom, 0, 0);
        var row = new GameObject("content", view.GameObject).Add(
            new Row { Padding = new(Edge, 0, Edge, Rise) }
        );
        view.content = row.Transform.Rectangle!;
        view.content.FitWidth = true;
        row.GameObject.Add<TabController>();
        SoftEnd.Add(view, Shelf.Under(Beyond, Rise));
        return SkinKinds
            .All.Where(kind => kind.IsOn())
            .ToDictionary(kind => kind, kind => AddTab(row.GameObject, errors, kind, open));
    }

    /// <summary>Pulls the shelf so far that the tab stands in its middle.</summary>
    public static void Reveal(TabHeader tab)
    {
        var view = tab.GameObject.InParents<ScrollArea>(includeInactive: true)!;
        // The third tab has index 2, so its middle is at 10 + 2.5 * 98 = 255. This holds only
        // while the row has no spacing and no children but tabs.
        float middle = Edge + (tab.GameObject.SiblingIndex + 0.5f) * Width;
        view.ScrollTo(new(middle - view.Rectangle.Width / 2, 0), 0.25f);
    }

    private static TabHeader AddTab(
        GameObject row,
        NetworkErrorController errors,
        SkinKind kind,
        Action<SkinKind> open
    )
    {
        var button = row.AddDestination(kind.Icon, kind.English);
        (button.Rectangle.SizeOffset, button.Rectangle.Grow) = (new(Width, Navigation.Height), 0);
        button.Clicked.Bind(() => open(kind));
        var tab = kind.MakeTab();
        // Selection follows the tab and not the click, so a tab that is opened from code is marked
        // too.
        tab.onActive.Bind(() => button.IsSelected = true);
        tab.onInActive.Bind(() => button.IsSelected = false);
        if (tab is ServerTabHeader server)
        {
            server.circleLoading = BusyRing.Add(button.GameObject, 58).At(Anchor.Top, 0, 6);
            server.circleLoading.SetActive(false);
            server.networkErrorController = errors;
        }
        return button.GameObject.Add(tab);
    }
}
