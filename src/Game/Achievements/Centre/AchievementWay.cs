/*
 * Turns the filters of a goal into a place in the menu. Follow takes song, week and mode from the
 * first filter of each kind and opens free play or the story; for another mode, or without menu or
 * level, it does nothing.
 */
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>Leads from a goal to where it can be reached: its song in free play, or its week in the story.</summary>
internal static class AchievementWay
{
    public static void Follow(BaseAchievement goal)
    {
        if (ModeSelectController.ins is not { } menu || LevelController.ins is not { } level)
            return;
        // The goal's own filters come before the targets of countable ones, so Find prefers them.
        // Targets are unpacked one level deep.
        List<BaseAchievementFilter> filters =
        [
            .. goal.filters,
            .. goal.filters.OfType<BaseCountableFilter>().SelectMany(filter => filter.targets),
        ];
        var song = Find<SongFilter>()?.TargetSong;
        var story = Find<StoryModeWeekFilter>();
        var mode = story != null ? GameMode.StoryMode : GameMode.FreePlay;
        if (Find<GameModeFilter>() is { } wanted)
            mode = wanted.playedInMode ? wanted.gameMode : GameMode.FreePlay;
        if (mode == GameMode.FreePlay)
        {
            level.Play.SetMode(GameMode.FreePlay);
            menu.OpenSubScreen(
                song != null ? "search_" + song.songName : nameof(ModeSelectSubScreen.FreePlay)
            );
        }
        else if (mode == GameMode.StoryMode)
        {
            // The week comes from the story filter, then a week filter, then the song, and last
            // from FindLastOpen.
            var week = (story?.weekFilter ?? Find<WeekFilter>())?.Week ?? song?.week;
            menu.OpenStoryAt(week ?? level.Story.FindLastOpen(GameMode.StoryMode));
        }

        T? Find<T>()
            where T : BaseAchievementFilter => filters.OfType<T>().FirstOrDefault();
    }
}
