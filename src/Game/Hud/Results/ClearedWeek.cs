using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Hud.Results;

/// <summary>
/// What the player gets for the last song of a week. All of it is stored as soon as the song is won; the screens that
/// celebrate it only read it here.
/// </summary>
/// <param name="Best">The best score of the week, this one included.</param>
/// <param name="Opened">The songs of the week that opened; empty when none did.</param>
internal sealed record ClearedWeek(int Week, int Score, int Best, int Coins, List<Song> Opened)
{
    /// <summary>The week that opened.</summary>
    public int? Next => Opened.FirstOrDefault()?.week;

    private const string ScoreKey = "week-";

    public static ClearedWeek Settle()
    {
        var level = LevelController.ins!;
        int week = level.currentWeek;
        var cleared = new ClearedWeek(
            week,
            level.weekScore,
            Math.Max(level.weekScore, ReadBest(level, week)),
            level.GetCoinBonusWhenClearWeek(),
            level.IsTryWeek ? [] : OpenNext(level, week)
        );
        if (!level.IsTryWeek)
            level.SetWeekCompleteStatus(level.gameMode, week, 1);
        level.ClearWeek();
        return cleared;
    }

    private static int ReadBest(LevelController level, int week) =>
        LocalProgressStore.GetHighScore(
            level.gameMode,
            level.eventId + ScoreKey + level.GetWeekIdByWeek(week)
        );

    private static List<Song> OpenNext(LevelController level, int week)
    {
        int next = LevelController.GetNextWeekCanUnlock(week);
        var songs = level.GetWeekSong(next);
        if (songs.Count == 0 || level.IsWeekUnlocked(level.gameMode, next))
            return [];
        level.UnlockWeek(next, level.gameMode);
        return songs;
    }
}
