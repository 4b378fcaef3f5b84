using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>The controls that keys can come to, and which of them lies next.</summary>
internal sealed class KeyReach(World world, PressTarget target)
{
    /// <summary>In screen points. Smaller ones are there for a key only.</summary>
    private const float Smallest = 12;

    private const float MostOfScreen = 0.8f;

    /// <summary>A list goes on under the edge of its view before the way leads out of it.</summary>
    public Control? FindNext(Control from, Vector2 way)
    {
        if (way.Y < 0 && from is TextField { findings: { } found, Value: not "" })
            return FindFirst(found);
        var list = ListOf(from);
        if (list != null && FindNearest(from, way, list.GameObject) is { } inSight)
            return inSight;
        var next = FindNearest(from, way);
        if (next != null && way.X == 0 && ListOf(next) != list)
            next = FindChosen(ListOf(next)) ?? RowOf(next);
        if (list == null)
            return next;
        var before = list.Position;
        while (list.MoveOn(way * from.Rectangle.Size))
            if (FindNearest(from, way, list.GameObject) is { } member)
                return member;
        list.Position = before;
        return next;
    }

    /// <summary>Whoever has searched wants what was found, not the buttons between it and the field.</summary>
    private Control? FindFirst(ScrollArea found) =>
        FindAll().Where(one => ListOf(one) == found).MaxBy(one => PlaceOf(one).Max.Y) is { } first
            ? RowOf(first)
            : null;

    private static ScrollArea? ListOf(Control one) =>
        one.GameObject.Parent?.InParents<ScrollArea>();

    /// <summary>A row that goes on under the buttons below its list is not beside them.</summary>
    private static bool LiesBehind(Control one, Control from, Vector2 way) =>
        way.X != 0
        && ListOf(one) != ListOf(from)
        && KeyWay.IsAboveOrBelow(PlaceOf(one), PlaceOf(from));

    /// <summary>Whoever comes to a shelf, such as a row of tabs, begins at the one that is open.</summary>
    private Control? FindChosen(ScrollArea? shelf) =>
        FindAll().FirstOrDefault(one => ListOf(one) == shelf && IsChosenOnShelf(one));

    /// <summary>Whoever comes into a list wants one of its rows, not a small button that happens to lie nearest.</summary>
    private Control RowOf(Control one) =>
        one.GameObject.Parent?.InParents<Button>() is { } row && Has(row)
            ? row
            : one.GameObject.Parent?.Children.Select(beside => beside.Get<Control>())
                .FirstOrDefault(beside => beside is { LeadsRow: true } && Has(beside))
                ?? one;

    /// <param name="list">Where it has to be; anywhere if there is none.</param>
    private Control? FindNearest(Control from, Vector2 way, GameObject? list = null)
    {
        // Up and down the way begins where the button itself is, which is all that the player sees chosen.
        var start = way.X == 0 ? BoundsOf(from) : PlaceOf(from);
        var ahead = FindAll()
            .Where(one => one != from && (list == null || one.GameObject.IsInside(list)))
            .Where(one => KeyWay.LeadsTo(PlaceOf(one), start, way))
            .Where(one => !LiesBehind(one, from, way))
            .OrderBy(one => KeyWay.LeavesRow(PlaceOf(one), start, way))
            .ThenBy(one => KeyWay.DistanceTo(PlaceOf(one), start, way))
            .ToList();
        var next =
            ahead.Find(one => KeyWay.Skips(PlaceOf(one), start, PlaceOf(ahead[0]), way))
            ?? ahead.FirstOrDefault();
        return ahead.Find(one => KeyWay.ComesBefore(PlaceOf(one), PlaceOf(next!), way)) ?? next;
    }

    /// <summary>
    /// The beginning of a list, if there is one, or what is chosen on a shelf. What has a key of its own, such as the way
    /// back, comes last.
    /// </summary>
    public Control? FindUppermost() =>
        FindAll()
            .OrderByDescending(one => one.GameObject.InParents<ScrollArea>()?.isVertical == true)
            .ThenByDescending(IsChosenOnShelf)
            .ThenBy(one => one.Get<ButtonKey>() != null)
            .ThenByDescending(one => PlaceOf(one).Max.Y)
            .FirstOrDefault();

    private static bool IsChosenOnShelf(Control one) =>
        one.IsSelected && one.GameObject.InParents<ScrollArea>()?.isHorizontal == true;

    /// <summary>
    /// Where no way leads on, the arrows turn like the wheel what is only there to be read: the rest of a list, or a list in
    /// which nothing can be chosen.
    /// </summary>
    public ScrollArea? FindReading(Control? from, Vector2 way)
    {
        var own = from == null ? null : ListOf(from);
        return own != null && HasMore(own, way)
            ? own
            : world
                .FindAll<ScrollArea>()
                .Find(list =>
                    list.IsAnswering
                    && HasMore(list, way)
                    && target.IsFree(list.GameObject, world.Screen.Size)
                    && !FindAll().Any(one => one.GameObject.IsInside(list.GameObject))
                );
    }

    private static bool HasMore(ScrollArea list, Vector2 way) =>
        Vector2.Clamp(list.Position + way with { Y = -way.Y }, default, list.Range)
        != list.Position;

    public IEnumerable<Control> FindAll() =>
        world.FindAll<Control>().Where(one => one is not (ScrollArea or Joystick) && Has(one));

    public bool Has(Control control) =>
        control.IsAnswering && !control.IsForFingers && IsOpen(control);

    public bool IsOpen(Control control)
    {
        var size = PlaceOf(control).Size;
        return MathF.Min(size.X, size.Y) >= Smallest
            && !FillsScreen(control)
            && target.IsFree(control.GameObject, world.Screen.Size);
    }

    /// <summary>
    /// It lies behind a dialog and closes it. Over a wide scene, dialogs have no more than the part that is an upright one's.
    /// </summary>
    public static bool FillsScreen(Control control) =>
        control.World.Screen.UprightPart.ShareOf(PlaceOf(control)) >= MostOfScreen;

    /// <summary>The only button on a card that does the same for a finger is as wide as the card.</summary>
    public static Bounds PlaceOf(Control control)
    {
        var place = BoundsOf(control);
        if (
            control.GameObject.Parent?.Get<Control>() is not { IsForFingers: true } card
            || !IsAlone(control, card)
        )
            return place;
        var wide = BoundsOf(card);
        return new(new(wide.Min.X, place.Min.Y), new(wide.Max.X, place.Max.Y));
    }

    private static Bounds BoundsOf(Control control) =>
        Canvas.Of(control.GameObject).WorldToScreen(control.Rectangle.WorldBounds);

    private static bool IsAlone(Control control, Control card) =>
        card.GameObject.Children.All(one =>
            one == control.GameObject || one.Get<Control>() == null
        );
}
