using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Leads the player's fingers to the controls under them. A control keeps its finger until it is lifted, unless a scroll
/// area around it takes a drag over. What no control and no marked picture holds back is left to the game.
/// </summary>
public sealed class Presses
{
    /// <summary>In units of the canvas: a finger that wavers less still taps.</summary>
    private const float Waver = 10;

    /// <summary>In seconds: clicks that follow each other faster on one spot are one to the player, and so are keys.</summary>
    public const double DoubleClick = 0.35;

    private const int FramesBetweenLooks = 10;
    private const int MostClicked = 4;

    private readonly World world;
    private readonly PressTarget target;
    private readonly Press?[] held = new Press?[Touches.Most];
    private readonly Action<Touch> lead;
    private readonly List<Button> clicked = [];
    private Control? hovered;
    private Vector2? lastMouse;
    private (Vector2 Position, double Time, Control? Control) last = (
        default,
        double.NegativeInfinity,
        null
    );

    internal Presses(World world)
    {
        this.world = world;
        target = new PressTarget(world.Layout);
        Keys = new ButtonKeys(world, target);
        lead = Lead;
    }

    internal ButtonKeys Keys { get; }

    /// <summary>Where the arrow keys have led.</summary>
    public KeyCursor Cursor => Keys.Cursor;

    /// <summary>The player is asked to press any key, which then does nothing else.</summary>
    public bool IsKeyAwaited { get; set; }

    /// <summary>Under the mouse; none where a click would do nothing to be seen there.</summary>
    public Control? Hovered => hovered.OrNone() is { IsHovered: true } control ? control : null;

    /// <summary>The button that the player pressed last, by finger or key, of those that are still there.</summary>
    public Button? LastButton =>
        clicked.FindLast(static button => button.OrNone()?.IsRunning == true);

    /// <summary>Whether nothing else lies over all of it.</summary>
    public bool CanReach(GameObject control) => target.IsFree(control, world.Screen.Size);

    /// <summary>A finger was put down; gives the control that it came to, if any.</summary>
    public event Action<Control?>? Begun;

    /// <summary>Whether the interface has this finger, in the frame of its release too. The game leaves it alone then.</summary>
    public bool Holds(Touch touch) => held[touch.FingerId] != null;

    /// <summary>A few are enough: a question and its answer may come between a press and what becomes of it.</summary>
    internal void Note(Button button)
    {
        clicked.Remove(button);
        clicked.Add(button);
        if (clicked.Count > MostClicked)
            clicked.RemoveAt(0);
    }

    internal void Step()
    {
        for (int i = 0; i < held.Length; i++)
            if (held[i] is { IsOver: true })
                held[i] = null;
        var touches = world.Input.Touches;
        for (int i = 0; i < touches.Count; i++)
            Guard.Run(lead, touches[i]);
        var mouse = world.Input.Mouse;
        if (mouse.Wheel != default && FindTurned(mouse.Position) is { } list)
        {
            // Its rows may change places below the chosen one.
            Cursor.Drop();
            list.Turn(mouse.Wheel);
        }
        if (mouse.ClickedBeside != null)
            Keys.PressBackground();
        Hover(mouse.IsAtRest ? null : mouse.Position);
        Keys.Step();
    }

    /// <summary>Beside all lists, and beside the scene, the wheel turns what stands in the middle.</summary>
    private ScrollArea? FindTurned(Vector2? mouse)
    {
        var under = mouse is { } place ? target.Find(place)?.InParents<ScrollArea>() : null;
        return under ?? target.Find(world.Screen.Size / 2)?.InParents<ScrollArea>();
    }

    /// <summary>A mouse at rest is looked after less often: only what lies under it can have changed.</summary>
    private void Hover(Vector2? mouse)
    {
        if (mouse == lastMouse && world.Clock.FrameCount % FramesBetweenLooks != 0)
            return;
        lastMouse = mouse;
        var found = mouse is { } place ? target.Find(place)?.InParents<Control>() : null;
        if (found != null && !Invites(found))
            found = null;
        if (found != Hovered)
            Hovered?.IsHovered = false;
        found?.IsHovered = true;
        hovered = found;
    }

    /// <summary>What fills the screen only catches clicks beside a dialog.</summary>
    private bool Invites(Control control) =>
        control is not (ScrollArea or Joystick)
        && control.IsAnswering
        && !KeyReach.FillsScreen(control);

    private void Lead(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began)
            Begin(touch);
        else if (held[touch.FingerId] is { } press)
            Follow(press, touch);
    }

    private void Begin(Touch touch)
    {
        held[touch.FingerId] = null;
        Cursor.Drop();
        Control? control = null;
        if (target.Find(touch.Position) is { } found)
        {
            var press = new Press { Start = touch.Position, Position = touch.Position };
            held[touch.FingerId] = press;
            control = FindRunaway(found) ?? found.InParents<Control>();
            Give(press, IsMeant(control, touch) ? control : null);
        }
        last = (touch.Position, touch.Time, control);
        if (Begun != null)
            Guard.Run(Begun, held[touch.FingerId]?.Control);
    }

    /// <summary>The second click of a double one is not for what the first has opened or uncovered there.</summary>
    private bool IsMeant(Control? control, Touch touch) =>
        control == null
        || (control.AppearedAt < last.Time && last.Control is null or { IsAnswering: true })
        || touch.Time - last.Time > DoubleClick
        || Vector2.Distance(touch.Position, last.Position)
            > Waver * Canvas.Of(control.GameObject).ScaleFactor;

    private static void Follow(Press press, Touch touch)
    {
        press.Delta = touch.Position - press.Position;
        press.Position = touch.Position;
        if (press.Delta != default)
            Drag(press);
        press.IsOver = !touch.IsDown;
        if (press.IsOver)
            press.Control.OrNone()?.End(press, isTap: touch.Phase == TouchPhase.Ended);
    }

    private static void Drag(Press press)
    {
        if (press.Control.OrNone() is not { } control)
            return;
        var way = press.Position - press.Start;
        if (!press.IsDragged && way.Length() > Waver * Canvas.Of(control.GameObject).ScaleFactor)
        {
            press.IsDragged = true;
            if (FindTaker(control, way) is { } taker && taker != control)
            {
                control.End(press, isTap: false);
                Give(press, taker);
            }
        }
        press.Control!.Follow(press);
    }

    private static ScrollArea? FindRunaway(GameObject start)
    {
        for (var above = start; above != null; above = above.Parent)
            if (above.Get<ScrollArea>() is { IsFast: true } area)
                return area;
        return null;
    }

    /// <summary>The control itself if it wants to be dragged this way, or else the nearest scroll area that does.</summary>
    private static Control? FindTaker(Control control, Vector2 way)
    {
        if (control.WantsDrag(way))
            return control;
        for (var above = control.GameObject.Parent; above != null; above = above.Parent)
            if (above.Get<ScrollArea>() is { } area && area.WantsDrag(way))
                return area;
        return null;
    }

    private static void Give(Press press, Control? control)
    {
        press.Control = control;
        control?.Begin(press);
    }
}
