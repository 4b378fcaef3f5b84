using Lanternfall.Engine;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>
/// Makes presses of lanes out of keys and game pads; touches do not pass through it. The same press may be told more than
/// once in a frame. It runs before everybody who waits for presses.
/// </summary>
[RunOrder(frame: -10)]
public sealed partial class GameInputManager : Component
{
    /// <summary>Left, down, up and right.</summary>
    public const int Lanes = 4;

    private static GameInputManager? instance;
    private readonly bool[] lanePressed = new bool[Lanes];

    static GameInputManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>The only one; it comes when it is first asked for, and stays.</summary>
    public static GameInputManager Instance =>
        instance.OrNone() ?? new GameObject(nameof(GameInputManager)).Add<GameInputManager>();

    public event Action<int>? OnLanePressed;
    public event Action<int>? OnLaneReleased;

    /// <summary>When that happened of which the events tell just now, exactly, on the clock's real time.</summary>
    public double ToldTime { get; private set; }

    /// <summary>Whether a game pad holds the lane; keys do not count.</summary>
    public bool IsLanePressed(int lane) => IsLane(lane) && lanePressed[lane];

    /// <inheritdoc cref="IsLanePressed"/>
    [Promised]
    public bool IsLaneButtonPressed(int lane) => IsLanePressed(lane);

    protected override void OnWake()
    {
        if (instance.OrNone() is { } first && first != this)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
        LoadMappings();
    }

    protected override void OnEnabled() => DetectControllers();

    protected override void OnFrame()
    {
        PollKeyboard(keyboardMappings, useKeyboardAsController ? editorControllerMappings : []);
        if (useKeyboardAsController)
            PollKeyboard(editorControllerMappings, []);
        if (controllerConnected && controllerInputEnabled)
            PollPads();
        // Afterwards, so that a pad that is pulled out can still tell that its buttons are released.
        if (World.Input.Pads.Names.Count != padCount)
            DetectControllers();
    }

    private static bool IsLane(int lane) => lane is >= 0 and < Lanes;

    /// <param name="others">Keys that the player has chosen: they play nothing but their own lane.</param>
    private void PollKeyboard(Key[] keys, Key[] others)
    {
        for (int lane = 0; lane < Lanes; lane++)
            if (Array.IndexOf(others, keys[lane]) >= 0)
                continue;
            else if (World.Input.Keys.ChangeTime(keys[lane]) is { } time)
                Tell(lane, World.Input.Keys.IsHeld(keys[lane]), time);
    }

    private void Tell(int lane, bool isDown, double time)
    {
        ToldTime = time;
        (isDown ? OnLanePressed : OnLaneReleased)?.Invoke(lane);
    }
}
