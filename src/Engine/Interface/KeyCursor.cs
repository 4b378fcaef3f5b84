using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Lets the arrow keys lead from one control to the next, and Enter or Space press the one that they have come to. A finger
/// or the mouse takes over again.
/// </summary>
public sealed class KeyCursor
{
    /// <summary>In screen points. Smaller ones are there for a key only.</summary>
    private const float Smallest = 12;

    private const float MostOfScreen = 0.8f;

    /// <summary>Of a slider's whole way.</summary>
    private const float SliderStep = 0.1f;

    private static readonly (Key Key, Vector2 Way)[] Arrows =
    [
        (Key.LeftArrow, new(-1, 0)),
        (Key.RightArrow, new(1, 0)),
        (Key.UpArrow, new(0, 1)),
        (Key.DownArrow, new(0, -1)),
    ];

    private readonly World world;
    private readonly PressTarget target;
    private readonly Func<Control?> findMain;

    /// <summary>One on each screen that lies over another: who closes it is back where he was.</summary>
    private readonly List<Control> places = [];

    /// <param name="findMain">The control that most players want next; the way begins there.</param>
    internal KeyCursor(World world, PressTarget target, Func<Control?> findMain)
    {
        this.world = world;
        this.target = target;
        this.findMain = findMain;
    }

    /// <summary>Whether the arrows mean something else now, such as the lanes of a song.</summary>
    public Func<bool>? IsTaken { get; set; }

    /// <summary>Where the arrows have led. None while something covers it, or while they mean something else.</summary>
    public Control? Chosen =>
        Place is { IsAnswering: true, IsForFingers: false } place ? place : null;

    /// <summary>The same, but a button that is used up is still where the player is.</summary>
    public Control? Place =>
        IsTaken?.Invoke() != true && FindNewest() is { } newest && IsOpen(newest) ? newest : null;

    /// <summary>The chosen one, if it does something when it is pressed.</summary>
    internal Control? ToPress =>
        Chosen is { } chosen and (Button or Toggle or TextField or DropDown) ? chosen : null;

    internal bool HasAnywhereToGo => Reachable().Any();

    /// <summary>The player uses a finger or the mouse, or is in another scene.</summary>
    internal void Drop() => places.Clear();

    /// <returns>Whether the player has pressed an arrow.</returns>
    internal bool Step()
    {
        foreach (var (key, way) in Arrows)
            if (world.Input.Keys.WasTyped(key) && IsTaken?.Invoke() != true)
            {
                Go(way);
                return true;
            }
        return false;
    }

    /// <summary>Shows the player where he can go from, as where no button is meant by Enter.</summary>
    public void Appear()
    {
        if (IsTaken?.Invoke() != true)
            Go(default);
    }

    /// <summary>Shows whoever came with the keys what he wants to press next. Nothing happens for a finger.</summary>
    public void LeadTo(Control next)
    {
        if (Chosen is { } chosen && CanReach(next))
            Choose(next, chosen);
    }

    /// <summary>As a tap on it would.</summary>
    internal void Press(Control control)
    {
        if (places.Contains(control))
            ForgetAfter(control);
        switch (control)
        {
            case Button button:
                button.Press();
                break;
            case Toggle toggle:
                toggle.Value = !toggle.Value;
                break;
            case TextField field:
                field.Focus();
                break;
            case DropDown choice:
                choice.Open();
                break;
        }
    }

    /// <summary>Asked in each frame, so it leaves nothing behind.</summary>
    private Control? FindNewest()
    {
        for (int i = places.Count - 1; i >= 0; i--)
            if (places[i].Exists() && places[i].GameObject.IsActive)
                return places[i];
        return null;
    }

    private void Go(Vector2 way)
    {
        places.RemoveAll(one => !one.Exists());
        ForgetClosed();
        var from = Chosen ?? places.FindLast(IsInSight);
        if (from is Slider slider && slider.WantsDrag(way))
        {
            slider.Part += (way.X + way.Y) * SliderStep;
            return;
        }
        bool isScrolledAway = Chosen == null && from is { IsAnswering: true };
        var next = from == null || isScrolledAway ? null : FindNext(from, way);
        if (next == null && FindNewest() != null && FindReading(from, way) is { } list)
        {
            list.Turn(way);
            return;
        }
        if (Chosen == null)
            next ??= findMain() ?? FindUppermost();
        if (next != null)
            Choose(next, from);
    }

    private void Choose(Control next, Control? from)
    {
        ForgetAfter(from);
        if (from != null)
            places.Remove(from);
        places.Add(next);
        next.GameObject.Parent?.InParents<ScrollArea>()?.Reveal(next.Rectangle);
    }

    /// <summary>A button that is used up, or even gone, is still where the player was.</summary>
    private bool IsInSight(Control one) =>
        one.GameObject.Parent is { IsActive: true }
        && target.Find(PlaceOf(one).Center) is var there
        && (
            there == null
            || there.IsInside(one.GameObject)
            || one.GameObject.IsInside(there)
            || HasTakenPlaceOf(one, there)
        );

    /// <summary>As where "Sold out" is said now.</summary>
    private static bool HasTakenPlaceOf(Control one, GameObject other) =>
        other.Parent == one.GameObject.Parent
        && other.Get<Control>() is { } control
        && PlaceOf(control) == PlaceOf(one);

    /// <summary>What was chosen on screens that are closed by now.</summary>
    private void ForgetAfter(Control? chosen)
    {
        if (chosen != null)
            KeepUpTo(places.LastIndexOf(chosen));
    }

    /// <summary>A screen that is hidden over one that is seen is closed. It may open again, for something else.</summary>
    private void ForgetClosed()
    {
        int seen = places.FindLastIndex(one => one.GameObject.Parent is { IsActive: true });
        if (seen >= 0)
            KeepUpTo(seen);
    }

    private void KeepUpTo(int last) => places.RemoveRange(last + 1, places.Count - last - 1);

    /// <summary>A list goes on under the edge of its view before the way leads out of it.</summary>
    private Control? FindNext(Control from, Vector2 way)
    {
        var list = from.GameObject.Parent?.InParents<ScrollArea>();
        if (list != null && FindNearest(from, way, list.GameObject) is { } inSight)
            return inSight;
        var next = FindNearest(from, way);
        if (list == null)
            return next;
        var before = list.Position;
        while (list.MoveOn(way * from.Rectangle.Size))
            if (FindNearest(from, way, list.GameObject) is { } member)
                return member;
        list.Position = before;
        return next;
    }

    /// <param name="list">Where it has to be; anywhere if there is none.</param>
    private Control? FindNearest(Control from, Vector2 way, GameObject? list = null)
    {
        var start = PlaceOf(from);
        return Reachable()
            .Where(one => one != from && (list == null || one.GameObject.IsInside(list)))
            .Where(one => KeyWay.LeadsTo(PlaceOf(one), start, way))
            .MinBy(one => KeyWay.DistanceTo(PlaceOf(one), start, way));
    }

    /// <summary>The beginning of a list, if there is one. What has a key of its own, such as the way back, comes last.</summary>
    private Control? FindUppermost() =>
        Reachable()
            .OrderByDescending(one => one.GameObject.InParents<ScrollArea>()?.isVertical == true)
            .ThenBy(one => one.Get<ButtonKey>() != null)
            .ThenByDescending(one => PlaceOf(one).Max.Y)
            .FirstOrDefault();

    /// <summary>
    /// Where no way leads on, the arrows turn like the wheel what is only there to be read: the rest of a list, or a list in
    /// which nothing can be chosen.
    /// </summary>
    private ScrollArea? FindReading(Control? from, Vector2 way)
    {
        var own = from?.GameObject.Parent?.InParents<ScrollArea>();
        return own != null && HasMore(own, way)
            ? own
            : world
                .FindAll<ScrollArea>()
                .Find(list =>
                    list.IsAnswering
                    && HasMore(list, way)
                    && target.IsFree(list.GameObject, world.Screen.Size)
                    && !Reachable().Any(one => one.GameObject.IsInside(list.GameObject))
                );
    }

    private static bool HasMore(ScrollArea list, Vector2 way) =>
        Vector2.Clamp(list.Position + way with { Y = -way.Y }, default, list.Range)
        != list.Position;

    private IEnumerable<Control> Reachable() =>
        world.FindAll<Control>().Where(one => one is not (ScrollArea or Joystick) && CanReach(one));

    private bool CanReach(Control control) =>
        control.IsAnswering && !control.IsForFingers && IsOpen(control);

    private bool IsOpen(Control control)
    {
        var size = PlaceOf(control).Size;
        var screen = world.Screen.Size;
        return MathF.Min(size.X, size.Y) >= Smallest
            && !FillsScreen(control, screen)
            && target.IsFree(control.GameObject, screen);
    }

    /// <summary>It lies behind a dialog and closes it.</summary>
    internal static bool FillsScreen(Control control, Vector2 screen)
    {
        var size = PlaceOf(control).Size;
        return size.X * size.Y >= screen.X * screen.Y * MostOfScreen;
    }

    private static Bounds PlaceOf(Control control) =>
        Canvas.Of(control.GameObject).WorldToScreen(control.Rectangle.WorldBounds);
}
