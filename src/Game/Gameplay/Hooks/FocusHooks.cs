using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Gameplay;

/// <summary>Who stands in the middle.</summary>
internal static class FocusHooks
{
    public static ClipCalls<AnimationTool> AddFocusHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .NumberToGame("AddCameraSpeed55", static (game, time) => game.AddCameraSpeed55(time))
            .NumberToGame("SetCameraSpeed55", static (game, time) => game.SetCameraSpeed55(time))
            .ToGame(
                "ResetCameraSpeed55",
                static game => game.SetCameraSpeed55(StageFocus.UsualMoveTime)
            )
            .IntegerToGame("FocusCharacter", FocusCharacter)
            .ObjectToGame("FocusStageObject", static (game, one) => game.FocusObject(one))
            .NumberToGame(
                "UnFocusStageObjectIn",
                static (game, time) => game.SetTimeCameraFocusObject(time)
            )
            .ToGame("LockFocusCharacter", static game => game.LockFocusCharacter())
            .ToGame("UnlockFocusCharacter", static game => game.UnlockFocusCharacter());

    /// <summary>0 is the girlfriend, 1 the player's side; every other number is the opponent's.</summary>
    private static void FocusCharacter(GameController game, int who) =>
        game.FocusCharacter(
            who switch
            {
                0 => game.mapData?.girlFriendPlayer,
                1 => game.mapData?.OwnSideCharacter,
                _ => game.mapData?.OpponentSideCharacter,
            }
        );
}
