/*
 * Decides whether a story week has been cleared with few enough misses in each of its songs. A
 * play must first be a real story play of the right week; missFilter then decides whether its song
 * is added to or removed from the stored list for this achievement. The goal holds when the play
 * clears the week and the list covers its songs. The list is kept under achievementId, so that
 * must be set before Evaluate.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// A week of the story was cleared, and each of its songs was once sung with few enough misses, whenever that was.
/// </summary>
public sealed class StoryModeWeekFilter : BaseAchievementFilter, IIconFilter, IKeywordFilter
{
    public WeekFilter weekFilter = new();
    public MissFilter missFilter = new();

    public static StoryModeWeekFilter UnlockChallengeModeFilter =>
        For(WeekFilter.ChallengeWeekFilter);
    public static StoryModeWeekFilter UnlockShottingModeFilter =>
        For(WeekFilter.ShootingWeekFilter);
    public static StoryModeWeekFilter UnlockTilesHopModeFilter =>
        For(WeekFilter.TilesHopWeekFilter);
    public static StoryModeWeekFilter UnlockNoteUpModeFilter => For(WeekFilter.NoteUpWeekFilter);
    public static StoryModeWeekFilter UnlockTwoBrawlerFilter =>
        For(WeekFilter.TwoBrawlerWeekFilter);

    [Promised]
    public WeekFilter WeekFilter => weekFilter;

    public override string Description =>
        string.Format("{0} and unlock it in the Story Mode".Translated(), weekFilter.Description);

    public Sprite? Icon => weekFilter.Icon;

    public override bool Evaluate(IActivityContext? context)
    {
        // Plays turned away here leave the stored list untouched. Once weekFilter holds,
        // LevelController.ins is known to be set, which SongsOf relies on.
        if (
            context is not SongPlayContext { Record: var record }
            || record.gameMode != GameMode.StoryMode
            || record.isTryWeek
            || !weekFilter.Evaluate(context)
        )
            return false;
        var storage = LocalStoreHub.Instance.GetAchievementStorage();
        if (!missFilter.Evaluate(context))
        {
            // A later play with too many misses takes the song off the list again, so it has to be
            // repeated well.
            storage.RemoveNoMissedSong(achievementId, record.week, record.songId);
            return false;
        }
        var clean = storage.AddNoMissedSong(achievementId, record.week, record.songId);
        // For a week with songs a, b and c, a list of a and b is not enough even if this play
        // clears the week.
        return record.isClearWeek && SongsOf(record.week).All(clean.Contains);
    }

    public string ReplaceKeywords(string text) => weekFilter.ReplaceKeywords(text);

    /// <summary>The lesson is one of them, but nobody can be asked to win it.</summary>
    private static IEnumerable<string> SongsOf(int week) =>
        LevelController
            .ins!.Songs.OfWeek(week)
            .Select(song => song.id)
            .Where(id => id != Song.TutorialId);

    /// <summary>
    /// Misses do not matter for these goals, but each song of the week still has to get onto the
    /// list through a story play.
    /// </summary>
    private static StoryModeWeekFilter For(WeekFilter week) =>
        new() { weekFilter = week, missFilter = MissFilter.UnlimitMissFilter };
}
