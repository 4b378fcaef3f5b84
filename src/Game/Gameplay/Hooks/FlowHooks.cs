/*
 * Registers calls that reach beyond the notes: score, slow motion, scene changes, story unlocks,
 * achievements and the word game. Those that act on the running game go through GameCalls and are
 * skipped without one. The others work on shared instances and check for themselves what they
 * need. Whatever would outlast the play, an unlock or an achievement event, is first held against
 * IsShared.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game.Gameplay;

/// <summary>The score, the pace, the way to other scenes, what the story unlocks, what achievements hear of, and the word game.</summary>
internal static class FlowHooks
{
    /// <summary>
    /// "AddGameScore" is registered twice, and the kind of argument decides which one runs. From
    /// 200 points, the integer 50 adds up to 250, while the number 1.5 multiplies to 300; the cast
    /// cuts off any fraction.
    /// </summary>
    public static ClipCalls<AnimationTool> AddFlowHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .IntegerToGame(
                "AddGameScore",
                static (game, points) => game.updateScore(game.Score.Points + points)
            )
            .NumberToGame(
                "AddGameScore",
                static (game, factor) => game.updateScore((int)(game.Score.Points * factor))
            )
            .IntegerToGame(
                "SetSlowMotionInTime",
                static (game, seconds) => game.Pace.SlowDown(seconds)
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

    /// <summary>The stage of a song that a player shared can ask for anything, and gets nothing for good.</summary>
    private static bool IsShared => PresentPlay.ins?.Mode == GameMode.Cloud;

    /// <summary>Only weeks that there are.</summary>
    private static void Unlock(GameMode mode, string week)
    {
        // The comparison with true also covers a missing LevelController: the answer is then null
        // and nothing is unlocked.
        if (
            !IsShared
            && LevelController.ins?.Catalogue.Weeks.Exists(info => info.weekId == week) == true
        )
            LocalProgressStore.SetWeekUnlock(mode, week, 1);
    }

    private static void Tell(ActionEvent? action)
    {
        // An event without its asset is dropped, since the activity is built around it.
        if (action != null && !IsShared)
            GameActivityCenter.Instance.PushActivity(new ActionEventActivity(action));
    }

    private static void ChangeSongs(string text)
    {
        // The song list is replaced only while a story is played; in other modes the text is
        // ignored.
        if (LevelController.ins is { } level && level.Play.IsStory)
            level.Songs.Replace(text);
    }
}
