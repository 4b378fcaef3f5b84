/*
 * Registers calls that steer StageFocus: how long its moves take, whom it turns to, which object
 * it follows and whether it is locked. Each call passes straight to the running game's StageFocus,
 * which holds all the state.
 */
using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Gameplay;

/// <summary>Who stands in the middle.</summary>
internal static class FocusHooks
{
    /// <summary>
    /// The "CameraSpeed55" calls write a time, not a speed. Adding builds on the value in force, so
    /// adding 0.5 twice makes it 1 longer, and it stays so until it is set or reset. FocusCharacter
    /// hands on null when there is no map data.
    /// </summary>
    public static ClipCalls<AnimationTool> AddFocusHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .NumberToGame(
                "AddCameraSpeed55",
                static (game, time) => game.StageFocus.MoveTime += time
            )
            .NumberToGame(
                "SetCameraSpeed55",
                static (game, time) => game.StageFocus.MoveTime = time
            )
            .ToGame(
                "ResetCameraSpeed55",
                static game => game.StageFocus.MoveTime = StageFocus.UsualMoveTime
            )
            .IntegerToGame("FocusCharacter", FocusCharacter)
            .ObjectToGame("FocusStageObject", static (game, one) => game.StageFocus.Follow(one))
            .NumberToGame(
                "UnFocusStageObjectIn",
                static (game, time) => game.StageFocus.FollowFor(time)
            )
            .ToGame("LockFocusCharacter", static game => game.StageFocus.Lock())
            .ToGame("UnlockFocusCharacter", static game => game.StageFocus.Unlock());

    /// <summary>0 is the girlfriend, 1 the player's side; every other number is the opponent's.</summary>
    private static void FocusCharacter(GameController game, int who) =>
        game.StageFocus.TurnTo(
            who switch
            {
                0 => game.mapData?.girlFriendPlayer,
                1 => game.mapData?.OwnSideCharacter,
                _ => game.mapData?.OpponentSideCharacter,
            }
        );
}
