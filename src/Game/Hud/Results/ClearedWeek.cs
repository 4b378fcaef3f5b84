using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Hud.Results;

/// <summary>
/// What the player gets for the last song of a week. All of it is stored as soon as the song is won; the screens that
/// celebrate it only read it here.
/// </summary>
/// <param name="Best">The best score of the week, this one included.</param>
/// <param name="Opened">The weeks that opened.</param>
internal sealed record ClearedWeek(int Week, int Score, int Best, int Coins, List<int> Opened)
{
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

    private static List<int> OpenNext(LevelController level, int week)
    {
        var next = LevelController
            .GetNextWeeksCanUnlock(week)
            .FindAll(one =>
                level.GetWeekSong(one).Count > 0 && !level.IsWeekUnlocked(level.gameMode, one)
            );
        next.ForEach(one => level.UnlockWeek(one, level.gameMode));
        return next;
    }
}
