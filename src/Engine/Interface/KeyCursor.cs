using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Lets the arrow keys lead from one control to the next, and Enter or Space press the one that they have come to. A finger
/// or the mouse takes over again.
/// </summary>
public sealed class KeyCursor
{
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
    private readonly KeyReach reach;
    private readonly Func<Control?> findMain;

    /// <summary>One on each screen that lies over another: who closes it is back where he was.</summary>
    private readonly List<KeyPlace> places = [];

    /// <summary>Whether it was a key by which the player pressed the last control.</summary>
    private bool wasKeyLast;

    /// <summary>Since the last finger, whatever scenes have come and gone.</summary>
    private bool usesKeys;

    /// <summary>The arrow that was pressed last, if it was not for a lane: it leads on while it is held.</summary>
    private Key? leading;

    /// <param name="findMain">The control that most players want next; the way begins there.</param>
    internal KeyCursor(World world, PressTarget target, Func<Control?> findMain)
    {
        this.world = world;
        this.target = target;
        reach = new KeyReach(world, target);
        this.findMain = findMain;
    }

    /// <summary>Whether the arrows mean something else now, such as the lanes of a song.</summary>
    public Func<bool>? IsTaken { get; set; }

    /// <summary>Where the arrows have led. None while something covers it, or while they mean something else.</summary>
    public Control? Chosen =>
        Place is { IsAnswering: true, IsForFingers: false } place ? place : null;

    /// <summary>The same, but a button that is used up is still where the player is.</summary>
    public Control? Place =>
        IsTaken?.Invoke() != true && FindNewest() is { } newest && reach.IsOpen(newest)
            ? newest
            : null;

    /// <summary>The chosen one, if it does something when it is pressed.</summary>
    internal Control? ToPress =>
        Chosen is { } chosen and (Button or Toggle or TextField or DropDown) ? chosen : null;

    internal bool HasAnywhereToGo => reach.FindAll().Any();

    /// <summary>The player uses a finger or the mouse.</summary>
    internal void Drop()
    {
        BeginAnew();
        usesKeys = false;
    }

    /// <summary>The player is in another scene.</summary>
    internal void BeginAnew()
    {
        places.Clear();
        wasKeyLast = false;
    }

    /// <returns>Whether the player has pressed an arrow.</returns>
    internal bool Step()
    {
        foreach (var (key, way) in Arrows)
            if (IsMeant(key))
            {
                Go(way);
                return true;
            }
        return false;
    }

    /// <summary>The player has come to it by other means, such as the mouse, and goes on with an arrow.</summary>
    internal void StepFrom(Control here)
    {
        Choose(here, Chosen);
        Step();
    }

    /// <summary>Shows the player where he can go from, as where no button is meant by Enter.</summary>
    public void Appear()
    {
        if (IsTaken?.Invoke() != true)
            Go(default);
    }

    /// <summary>
    /// For a question that no button answers by itself: whoever opened it by Enter sees what his next one presses. That one
    /// would seem lost otherwise. Nothing happens where there is only a way back, which has a key of its own.
    /// </summary>
    public void ShowAnswer()
    {
        if (
            wasKeyLast
            && Place == null
            && findMain() == null
            && reach.FindUppermost() is { } first
            && first.Get<ButtonKey>() == null
        )
            Appear();
    }

    /// <summary>For a screen that comes back: whoever uses the keys sees where he is, even if he was in another scene.</summary>
    /// <param name="wayIn">By which he would have left this screen, if known.</param>
    public void AppearAgain(Control? wayIn)
    {
        if (!usesKeys || Place != null)
            return;
        if (wayIn != null && reach.Has(wayIn))
            Choose(wayIn, null);
        else
            Appear();
    }

    /// <summary>Shows whoever came with the keys what he wants to press next. Nothing happens for a finger.</summary>
    public void LeadTo(Control next)
    {
        if (usesKeys && next is { IsAnswering: true, IsForFingers: false })
            Choose(next, Chosen);
    }

    /// <summary>A screen that Escape has closed begins anew when it opens again.</summary>
    internal void PressByItsKey(Button? button)
    {
        var open = places.FindAll(IsShown);
        button?.Press();
        places.RemoveAll(one => open.Contains(one) && !IsShown(one));
    }

    /// <summary>As a tap on it would.</summary>
    internal void Press(Control control)
    {
        wasKeyLast = usesKeys = true;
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

    /// <summary>One that is still held for a lane of the song leads nowhere on the screen that has ended it.</summary>
    private bool IsMeant(Key key)
    {
        var keys = world.Input.Keys;
        if (!keys.WasTyped(key))
            return false;
        bool isTaken = IsTaken?.Invoke() == true;
        if (keys.WasPressed(key))
            leading = isTaken ? null : key;
        else if (FindNewest() == null)
            return false;
        return leading == key && !isTaken;
    }

    /// <summary>Asked in each frame, so it leaves nothing behind.</summary>
    private Control? FindNewest()
    {
        for (int i = places.Count - 1; i >= 0; i--)
            if (IsShown(places[i]))
                return places[i].Control;
        return null;
    }

    private static bool IsShown(KeyPlace one) => one.Control is { GameObject.IsActive: true };

    private void Go(Vector2 way)
    {
        places.RemoveAll(one => one.Control == null);
        ForgetClosed();
        var from = Chosen ?? places.FindLast(one => IsInSight(one.Control!))?.Control;
        if (Chosen is Slider slider && slider.WantsDrag(way))
        {
            slider.Part += (way.X + way.Y) * SliderStep;
            return;
        }
        bool isScrolledAway = Chosen == null && from is { IsAnswering: true };
        var start = from ?? findMain();
        var next = start == null || isScrolledAway ? null : reach.FindNext(start, way);
        if (next == null && FindNewest() != null && reach.FindReading(from, way) is { } list)
        {
            list.Turn(way);
            return;
        }
        if (Chosen == null)
            next ??= findMain() ?? reach.FindUppermost();
        if (next != null)
            Choose(next, from);
    }

    private void Choose(Control next, Control? from)
    {
        ForgetAfter(from);
        places.RemoveAll(one => one.Control == from);
        places.Add(new KeyPlace(next));
        next.GameObject.Parent?.InParents<ScrollArea>()?.Reveal(next.Rectangle);
    }

    /// <summary>A button that is used up, or even gone, is still where the player was.</summary>
    private bool IsInSight(Control one) =>
        one.GameObject.Parent is { IsActive: true }
        && target.Find(KeyReach.PlaceOf(one).Center) is var there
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
        && KeyReach.PlaceOf(control) == KeyReach.PlaceOf(one);

    /// <summary>What was chosen on screens that are closed by now.</summary>
    private void ForgetAfter(Control? chosen)
    {
        int place = places.FindLastIndex(one => one.Control == chosen);
        if (chosen != null && place >= 0)
            KeepUpTo(place);
    }

    /// <summary>A screen that is hidden over one that is seen is closed. It may open again, for something else.</summary>
    private void ForgetClosed()
    {
        int seen = places.FindLastIndex(one =>
            one.Control?.GameObject.Parent is { IsActive: true }
        );
        if (seen >= 0)
            KeepUpTo(seen);
    }

    private void KeepUpTo(int last) => places.RemoveRange(last + 1, places.Count - last - 1);
}
