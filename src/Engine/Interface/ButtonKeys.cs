using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Presses buttons by their keys: one a frame, none that something else covers, and none while the player types.
/// </summary>
internal sealed class ButtonKeys(World world, PressTarget target)
{
    /// <summary>Parts of a button's size: one of these points has to be free.</summary>
    private static readonly Vector2[] Spots =
    [
        new(0.5f),
        new(0.05f),
        new(0.95f),
        new(0.05f, 0.95f),
        new(0.95f, 0.05f),
    ];

    private readonly List<ButtonKey> members = [];
    private readonly List<MainButton> mainButtons = [];

    public void Join(ButtonKey member) => members.Add(member);

    public void Leave(ButtonKey member) => members.Remove(member);

    public void Join(MainButton member) => mainButtons.Add(member);

    public void Leave(MainButton member) => mainButtons.Remove(member);

    public void Step()
    {
        if (world.Input.Text.IsOpen)
            return;
        foreach (var member in members)
            if (world.Input.Keys.WasPressed(member.key) && IsFree(member.GameObject))
            {
                member.Get<Button>()?.Press();
                return;
            }
        var keys = world.Input.Keys;
        if (keys.WasPressed(Key.Return) || keys.WasPressed(Key.Space))
            FindMain()?.Press();
    }

    private Button? FindMain() =>
        mainButtons
            .Where(member =>
                member.Get<Button>() is { IsAnswering: true } && IsFree(member.GameObject)
            )
            .MaxBy(member => SizeOf(member.Transform.Rectangle!.Size))
            ?.Get<Button>();

    private static float SizeOf(Vector2 size) => size.X * size.Y;

    private bool IsFree(GameObject button)
    {
        var shown = Canvas.Of(button).WorldToScreen(button.Transform.Rectangle!.WorldBounds);
        var corner = Vector2.Max(shown.Min, default);
        var size = Vector2.Min(shown.Max, world.Screen.Size) - corner;
        return Array.Exists(
            Spots,
            spot => target.Find(corner + size * spot)?.IsInside(button) == true
        );
    }
}
