using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Duel;

/// <summary>Two groups of keys, or a game pad for each: they press the lanes of their player as fingers do.</summary>
[RunOrder(frame: -10)]
internal sealed class DuelKeys : Component
{
    /// <summary>By lane, as they lie on the keyboard.</summary>
    public static readonly Key[] Upper = [Key.A, Key.S, Key.D, Key.F];

    public static readonly Key[] Lower =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];

    public required TwoBrawlerGameController game;

    /// <summary>By lane, as players know them from other ways to play.</summary>
    private string[][] buttons = [];

    protected override void OnFirstFrame()
    {
        var known = GameInputManager.Instance;
        buttons =
        [
            .. Enumerable
                .Range(0, GameInputManager.Lanes)
                .Select(lane =>
                    new[]
                    {
                        known.ControllerButtonMappings[lane],
                        known.AltControllerButtonMappings[lane],
                        known.XboxDPadMappings[lane],
                    }
                ),
        ];
    }

    protected override void OnFrame()
    {
        for (int lane = 0; lane < GameInputManager.Lanes; lane++)
        {
            Follow(lane, isUpper: false);
            Follow(lane, isUpper: true);
        }
    }

    private void Follow(int lane, bool isUpper)
    {
        Follow(World.Input.Keys, (isUpper ? Upper : Lower)[lane], lane, isUpper);
        // Whether game pads count is the players' wish.
        if (!GameInputManager.Instance.IsUsingControllerInput())
            return;
        foreach (var button in buttons[lane])
            Follow(World.Input.Pads, GamePads.ButtonOf(isUpper ? 2 : 1, button), lane, isUpper);
    }

    private void Follow<T>(Switches<T> switches, T one, int lane, bool isUpper)
        where T : notnull
    {
        if (switches.ChangeTime(one) is not { } time)
            return;
        if (switches.IsHeld(one))
            game.Fingers.PressKey(lane, isUpper, time);
        else
            game.Fingers.ReleaseKey(lane, isUpper, time);
    }
}
