/*
 * Checks the shared battle configuration and the rule that opens weeks by trophies. The tests work
 * on one static instance, so each fills or sets the state it reads before it asserts. Filling
 * comes first wherever weeks are judged.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Backend;

public sealed class BattleRecordsTests : GameTest
{
    private static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;

    [Fact]
    public void ReadsTheTableOfWeeksUnlessItIsDamaged()
    {
        Battle.FillUnlockWeekCollection();
        GameConfig.Online.WEEK_CONFIGURATION = "{";
        // The failed reading must leave the table of the first filling in place: still 18 weeks,
        // and 1200 coins for week 18.
        Assert.ThrowsAny<Exception>(Battle.FillUnlockWeekCollection);
        Assert.Equal(
            (18, 1200),
            (Battle.UnlockWeeks.unlockWeeks.Length, Battle.UnlockWeeks.GetCoin(18))
        );
    }

    /// <summary>
    /// Week 2 opens at exactly 40 trophies; week 99, beyond the 18 in the table, counts as open
    /// even with none.
    /// </summary>
    [Theory]
    [InlineData(2, 39, false)]
    [InlineData(2, 40, true)]
    [InlineData(99, 0, true)]
    public void TrophiesOpenWeeks(int week, int trophies, bool isOpen)
    {
        Battle.FillUnlockWeekCollection();
        var player = new Player { playerTrophy = new PlayerTrophy { totalTrophy = trophies } };
        Assert.Equal(isOpen, player.IsUnlockedWeek(week));
    }

    [Fact]
    public void AFinishedMatchKeepsWhatThePlayerChose()
    {
        Battle.Settings = MatchSettings.ForWeek(3, GameDifficulty.hard);
        Battle.Foe = new TrainerFoe { difficulty = GameDifficulty.hard };
        Assert.Equal(
            (true, GameDifficulty.hard),
            (Battle.IsTrainingMatch, Battle.GetFoeDifficulty())
        );
        // Drops the foe, so the difficulty falls back to normal, but keeps the settings with week
        // 3.
        Battle.ResetMatch();
        Assert.Equal(
            (false, GameDifficulty.normal, 3),
            (Battle.IsTrainingMatch, Battle.GetFoeDifficulty(), Battle.Settings.week)
        );
        Assert.Equal(World.Data.DeviceId, Battle.Player.playerId);
    }
}
