/*
 * Adds to the given calls the named ones by which an animation can change the score, leave for
 * other scenes, unlock weeks, swap songs, report actions and start the word game. Handlers that
 * work on the running game get it as an argument; the others go through shared instances and do
 * nothing where the level, the asset or the word game is missing.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game.Stage;

/// <summary>The score, the way to other scenes, what the story unlocks, what achievements hear of, and the word game.</summary>
internal static class FlowHooks
{
    /// <summary>
    /// AddGameScore is registered twice: an integer is added to the score, while a number
    /// multiplies it and the cast drops the fraction, so 1001 times 1.5 gives 1501.
    /// </summary>
    public static ClipCalls<AnimationTool> AddFlowHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .IntegerToGame(
                "AddGameScore",
                static (game, points) => game.updateScore(game.score + points)
            )
            .NumberToGame(
                "AddGameScore",
                static (game, factor) => game.updateScore((int)(game.score * factor))
            )
            .ToGame("NextLevel", static game => game.NextLevel())
            .ToGame("GoToHome", static game => game.GoToHome())
            .OnText("UnlockWeekStoryMode", static (_, week) => Unlock(GameMode.StoryMode, week))
            .OnText(
                "UnlockWeekStoryModeNoteUp",
                static (_, week) => Unlock(GameMode.StoryModeNoteUp, week)
            )
            .OnText("ChangeListSongWeekStoryMode", static (_, text) => ChangeSongs(text))
            .OnAsset<ActionEvent>("FireActionEvent", static (_, action) => Tell(action))
            .OnInteger(
                "ShowTextGameController",
                static (_, seconds) => TextGameController.ins?.Play(seconds)
            );

    /// <summary>Only weeks that there are, and none for a song that a player shared: his stage can ask for anything.</summary>
    private static void Unlock(GameMode mode, string week)
    {
        // Without a LevelController the pattern fails and nothing is unlocked.
        if (
            LevelController.ins is { gameMode: not GameMode.Cloud } level
            && level.weeksInfo.Exists(info => info.weekId == week)
        )
            LocalProgressStore.SetWeekUnlock(mode, week, 1);
    }

    private static void Tell(ActionEvent? action)
    {
        if (action != null)
            GameActivityCenter.Instance.PushActivity(new ActionEventActivity(action));
    }

    private static void ChangeSongs(string text)
    {
        // Outside story mode, or without a level, the text is ignored.
        if (LevelController.ins is not { } level || !level.IsStoryMode())
            return;
        level.ChangeListSongWeek(text);
        level.needUpdateListSong = true;
    }
}
