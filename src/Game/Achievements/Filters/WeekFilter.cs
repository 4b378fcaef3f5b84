/*
 * Ties a condition to a week, named by number or, with useWeekId, by id. FirstSong finds the first
 * catalogue song of that week, and it supplies the icon, the keywords and the proof that the week
 * has songs. Without a LevelController there is no such song: the icon is null, keywords stay as
 * they are and Evaluate gives false.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>A song of a certain week was played.</summary>
public sealed class WeekFilter : BaseAchievementFilter, IIconFilter, IKeywordFilter
{
    /// <summary>
    /// Used only while useWeekId is false; weekId is used only while it is true.
    /// </summary>
    public int week;
    public string weekId = "";

    /// <summary>The week is named by its id, not by its number.</summary>
    public bool useWeekId;

    public static WeekFilter ChallengeWeekFilter => Upto(GameConfig.CHALLENGE_UNLOCK_WEEK);
    public static WeekFilter ShootingWeekFilter => Upto(GameConfig.SHOTTING_GAME_MODE_UNLOCK_WEEK);
    public static WeekFilter TilesHopWeekFilter => Upto(GameConfig.TILES_HOP_MODE_UNLOCK_WEEK);
    public static WeekFilter NoteUpWeekFilter => Upto(GameConfig.NODE_UP_MODE_UNLOCK_WEEk);
    public static WeekFilter TwoBrawlerWeekFilter => Upto(GameConfig.TWO_BRAWLER_MODE_UNLOCK_WEEK);

    /// <summary>None where the catalogue has no such week.</summary>
    public int? Week => useWeekId ? FirstSong?.week : week;

    public bool HasSongs => FirstSong != null;

    public override string Description =>
        string.Format(
            "Play at {0} week".Translated(),
            useWeekId ? weekId
                : IsEnglish ? GameUtils.ToOrdinal(week)
                : week
        );

    public Sprite? Icon => FirstSong?.opCharacterIcon;

    /// <summary>Other languages name a week by its bare number.</summary>
    private static bool IsEnglish => Language.Code == "en";

    private Song? FirstSong =>
        LevelController.ins is not { } level ? null
        : useWeekId ? level.Songs.Listed.Find(song => song.weekId == weekId)
        : level.Songs.OfWeek(week).FirstOrDefault();

    /// <summary>
    /// A week without songs in the catalogue does not hold, even if the record names that week.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) =>
        HasSongs
        && context is SongPlayContext { Record: var record }
        && (useWeekId ? record.weekId == weekId : record.week == week);

    /// <summary>
    /// The singer comes from the first song of the week, whichever song was played.
    /// </summary>
    public string ReplaceKeywords(string text) =>
        FirstSong is not { } song
            ? text
            : text.Replace("~singer~", song.singer).Replace("~week~", song.week.ToString());

    /// <summary>
    /// Keeps the goal within the catalogue: an unlock week of 8 becomes 6 when LastWeekOrBanner is
    /// 6. Without a LevelController the limit is 0. The properties above call this on each read, so
    /// they follow the catalogue loaded at that time.
    /// </summary>
    private static WeekFilter Upto(int week) =>
        new() { week = Math.Min(week, LevelController.ins?.Songs.LastWeekOrBanner ?? 0) };
}
