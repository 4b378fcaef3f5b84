/*
 * Registers the operations by which clips change the singers of the loaded stage. The pose
 * variants go through Change, which gives the present character another animation set; the InMap
 * variants hand an object to mapData, which makes the change. Such an object comes either directly
 * or as a path that Below looks up.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Other poses for those who sing, or others in their place.</summary>
internal static class CharacterHooks
{
    /// <summary>
    /// For the text variants, mapData is checked first: without a stage, the call is skipped and
    /// Below does not run.
    /// </summary>
    public static ClipCalls<AnimationTool> AddCharacterHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .AssetToGame<AnimationSet>(
                "ChangeMyPlayer",
                static (game, poses) =>
                    Change("Change my player", game.mapData?.OwnSideCharacter, poses)
            )
            .AssetToGame<AnimationSet>(
                "ChangeOpponentPlayer",
                static (game, poses) =>
                    Change("ChangeOpponentPlayer", game.mapData?.OpponentSideCharacter, poses)
            )
            .AssetToGame<AnimationSet>(
                "ChangeGirlfriendPlayer",
                static (game, poses) =>
                    Change("ChangeGirlfriendPlayer", game.mapData?.girlFriendPlayer, poses)
            )
            .ObjectToGame(
                "ChangeMyPlayerInMap",
                static (game, one) => game.mapData?.ChangeMyPlayerInMap(one)
            )
            .TextToGame(
                "ChangeMyPlayerInMap",
                static (game, path) => game.mapData?.ChangeMyPlayerInMap(Below(game, path))
            )
            .ObjectToGame(
                "ChangeOpPlayerInMap",
                static (game, one) => game.mapData?.ChangeOpPlayerInMap(one)
            )
            .TextToGame(
                "ChangeOpPlayerInMap",
                static (game, path) => game.mapData?.ChangeOpPlayerInMap(Below(game, path))
            )
            .ObjectToGame(
                "ChangeGirlFriendInMap",
                static (game, one) => game.mapData?.ChangeGirlfriendInMap(one)
            );

    /// <summary>
    /// Logs before looking at the character, so a log line does not prove that poses were changed.
    /// </summary>
    private static void Change(string log, Character? character, AnimationSet poses)
    {
        DebugLog.Log(log);
        character.OrNone()?.ChangeAnimator(poses);
    }

    /// <summary>
    /// Uses the whole text as one path from the stage's root object, not its separate fields.
    /// </summary>
    private static GameObject? Below(GameController game, TextFields path) =>
        game.mapData?.GameObject.Find(path.Whole);
}
