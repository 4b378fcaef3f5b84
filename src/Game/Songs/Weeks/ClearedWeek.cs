using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>
/// What the player gets for the last song of a week. All of it is stored as soon as the song is won; the screens that
/// celebrate it only read it here.
/// </summary>
/// <param name="Best">The best score of the week, this one included.</param>
/// <param name="Coins">0 when the week was paid for before, and only its last song was sung again.</param>
/// <param name="Opened">The weeks that opened.</param>
public sealed record ClearedWeek(int Week, int Score, int Best, int Coins, List<int> Opened)
{
    /// <summary>All who sang celebrate together: the beaten one too.</summary>
    public bool IsCelebrated { get; set; }

    /// <summary>Coins come last: what they save holds all the rest.</summary>
    public static ClearedWeek Settle(LevelController level)
    {
        int week = level.Play.Week;
        List<int> opened = [];
        if (!level.Play.Start.IsTryWeek)
        {
            level.Story.SetCleared(level.Play.Mode, week, 1);
            opened = OpenNext(level, week);
        }
        int best = Math.Max(level.Score.OfWeek, ReadBest(level, week));
        return new ClearedWeek(week, level.Score.OfWeek, best, level.WeekBonus.Pay(), opened);
    }

    private static int ReadBest(LevelController level, int week) =>
        LocalProgressStore.GetHighScore(
            level.Play.Mode,
            level.Score.KeyOfWeek(level.Catalogue.GetWeekId(week))
        );

    private static List<int> OpenNext(LevelController level, int week)
    {
        var next = level
            .Story.GetOpenedBy(week)
            .FindAll(one =>
                level.Songs.OfWeek(one).Count > 0 && !level.Story.IsOpen(level.Play.Mode, one)
            );
        next.ForEach(one => level.Story.Open(one, level.Play.Mode));
        return next;
    }
}
