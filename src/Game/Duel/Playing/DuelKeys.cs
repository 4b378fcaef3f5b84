using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

/// <summary>
/// Two groups of keys, or a game pad for each. It runs after the notes have moved, so that a press is judged by what the
/// players see.
/// </summary>
[RunOrder(frame: 11)]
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

    private readonly BoxBase?[] heldByLower = new BoxBase?[GameInputManager.Lanes];
    private readonly BoxBase?[] heldByUpper = new BoxBase?[GameInputManager.Lanes];
    private readonly List<GameObject> nothing = [];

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
        if (game.gameState != GameState.PLAYING || LevelController.ins?.isBotPlay == true)
            return;
        for (int lane = 0; lane < GameInputManager.Lanes; lane++)
        {
            Follow(ref heldByLower[lane], lane, isUpper: false);
            Follow(ref heldByUpper[lane], lane, isUpper: true);
        }
    }

    private void Follow(ref BoxBase? held, int lane, bool isUpper)
    {
        var key = (isUpper ? Upper : Lower)[lane];
        bool isDown = World.Input.Keys.IsHeld(key);
        bool isPressed = World.Input.Keys.WasPressed(key);
        // Whether game pads count is the players' wish.
        foreach (
            var button in GameInputManager.Instance.IsUsingControllerInput() ? buttons[lane] : []
        )
        {
            var own = GamePads.ButtonOf(isUpper ? 2 : 1, button);
            isDown |= World.Input.Pads.IsHeld(own);
            isPressed |= World.Input.Pads.WasPressed(own);
        }
        if (isPressed)
            held = Press(lane, isUpper);
        if (held == null)
            return;
        if (isDown && !held.IsTouchEnd)
        {
            game.HandleLongTouchedOnNote(held, 0, held.boxPosition);
            return;
        }
        game.HandleTouchEndOnNote(held, 0);
        held = null;
    }

    /// <summary>Answers what is held from now on.</summary>
    private BoxBase? Press(int lane, bool isUpper)
    {
        var point = new Vector2(
            game.defaulBoxPos[lane].Position.X,
            game.GetPerfectAreaPosition(isUpper).Y
        );
        var found = game.GetBoxTouched(point, isHolding: false, isStrict: false)
            .Find(box => box.lane == lane && !box.isTouched);
        if (found == null)
        {
            game.HandleTouch(point, nothing, isSlide: false);
            return null;
        }
        game.HandleTouchOnNote(found, 0, point, point);
        return found.isTouched ? found : null;
    }
}
