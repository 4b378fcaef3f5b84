using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Presses buttons by their keys: one a frame, none that something else covers, and none while the player types.
/// </summary>
internal sealed class ButtonKeys
{
    private readonly World world;
    private readonly PressTarget target;
    private readonly List<ButtonKey> members = [];
    private readonly List<MainButton> mainButtons = [];
    private Control? entered;
    private double enteredAt;
    private double keyedAt = double.NegativeInfinity;

    public ButtonKeys(World world, PressTarget target)
    {
        (this.world, this.target) = (world, target);
        Cursor = new KeyCursor(world, target, FindMain);
    }

    public KeyCursor Cursor { get; }

    public void Join(ButtonKey member) => members.Add(member);

    public void Leave(ButtonKey member) => members.Remove(member);

    public void Join(MainButton member) => mainButtons.Add(member);

    public void Leave(MainButton member) => mainButtons.Remove(member);

    public void Step()
    {
        if (world.Input.Text.IsOpen || world.Presses.IsKeyAwaited)
            return;
        foreach (var member in members)
            if (world.Input.Keys.WasPressed(member.key) && IsFree(member.GameObject))
            {
                PressByItsKey(member);
                return;
            }
        var keys = world.Input.Keys;
        if (!keys.WasPressed(Key.Return) && !keys.WasPressed(Key.Space))
        {
            if (Cursor.Step())
                entered = null;
        }
        else if (Cursor.Place is { IsAnswering: false })
            return;
        else if ((Cursor.ToPress ?? FindMain() ?? FindOnly()) is { } control)
            Enter(
                control,
                keys.PressTime(keys.WasPressed(Key.Return) ? Key.Return : Key.Space)!.Value
            );
        else
            Cursor.Appear();
    }

    private void PressByItsKey(ButtonKey member)
    {
        double time = world.Input.Keys.PressTime(member.key)!.Value;
        if (!member.needsOwnPress || time - keyedAt >= Presses.DoubleClick)
            Cursor.PressByItsKey(member.Get<Button>());
        keyedAt = time;
    }

    /// <summary>The second press of a double one is not for what the first has opened or uncovered, however long that took.</summary>
    /// <param name="time">When the key went down.</param>
    private void Enter(Control control, double time)
    {
        if (entered != null && control != entered && time - enteredAt < Presses.DoubleClick)
            return;
        (entered, enteredAt) = (control, time);
        Cursor.Press(control);
    }

    /// <summary>A click beside the scene does what one beside a dialog does.</summary>
    public void PressBackground()
    {
        Cursor.Drop();
        world
            .FindAll<Button>()
            .FirstOrDefault(button =>
                button.IsAnswering && KeyReach.FillsScreen(button) && IsFree(button.GameObject)
            )
            ?.Press();
    }

    private Button? FindMain() =>
        mainButtons
            .Where(member =>
                member.Get<Button>() is { IsAnswering: true } && IsFree(member.GameObject)
            )
            .MaxBy(member => SizeOf(member.Transform.Rectangle!.Size))
            ?.Get<Button>();

    /// <summary>What is only there to be read has no button but the whole screen around it.</summary>
    private Button? FindOnly() =>
        Cursor.HasAnywhereToGo
            ? null
            : members
                .Where(member => IsFree(member.GameObject))
                .Select(member => member.Get<Button>())
                .FirstOrDefault(button =>
                    button is { IsAnswering: true } && KeyReach.FillsScreen(button)
                );

    private static float SizeOf(Vector2 size) => size.X * size.Y;

    private bool IsFree(GameObject button) => target.IsFree(button, world.Screen.Size);
}
