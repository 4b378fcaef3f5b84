/*
 * Checks the limits of the health bar, what damage costs under various settings, and when the
 * player dies. The tests start from the bar that LaneTest has reset, with 15 of 30 health, change
 * one setting or boost, and compare the health after one call.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Notes;

public sealed class HealthBarTests : LaneTest
{
    [Theory]
    [InlineData(15, 30, 5, 5)]
    [InlineData(3, 30, 5, 3)]
    [InlineData(29, -5, 0, 30)]
    [InlineData(15, 1.5f, 0, 13.5f)]
    public void StaysBetweenItsLimits(float health, float amount, int minimum, float expected)
    {
        var bar = Game.healthBar!;
        bar.SetPlayerHealth(health);

        // The minimum stops a fall but lifts nobody: 15 less 30 ends at 5, while 3 stays 3. A
        // negative amount heals up to the maximum, so 29 plus 5 ends at 30.
        bar.Decrease(amount, minimum);

        Assert.Equal(expected, bar.currentHealth);
    }

    /// <summary>Without the damage mechanism nothing costs more than a miss (2) or a wrong press (3).</summary>
    [Theory]
    [InlineData(6, 2)]
    [InlineData(2.5f, 2.5f)]
    [InlineData(3, 3)]
    public void SoftensDamageOnRequest(float amount, float lost)
    {
        // With the mechanism off, 6 exceeds both costs and drops to that of a miss, 2; 2.5 and 3
        // pass unchanged.
        LocalStoreHub.Instance.GetPlayerDataStorage().SetMechanismEnabled(0);
        (Game.Health.LostByMiss, Game.Health.LostByWrongPress) = (2, 3);

        Game.healthBar!.Decrease(amount, 0);

        Assert.Equal(15 - lost, Game.healthBar.currentHealth);
    }

    [Fact]
    public void AMissCostsNothingWhereTheStageSaysSo()
    {
        Game.mapData = new GameObject("stage").Add<MapData>();
        Game.mapData.mapDataConfig.damageReceivedWhenMissNoteNormal = 0;
        Game.Health.ResetLostByMiss(GameDifficulty.normal);
        Assert.Equal(0, Game.Health.LostByMiss);
    }

    [Fact]
    public void EndsTheGameWithTheLastHealth()
    {
        int deaths = 0;
        Game.healthBar!.onDie.Add(() => deaths++);

        Game.DecreaseHP(14, 0);
        Assert.Equal(0, deaths);
        Game.DecreaseHP(1, 0);

        Assert.Equal(1, deaths);
    }

    [Fact]
    public void ABoostGivesTheSongTwiceTheHealth()
    {
        var bar = Game.healthBar!;
        var (whole, start) = (bar.MAX_HEALTH, bar.currentHealth);
        ActiveBoosts.SwitchOn(BoostItemKind.Health);

        // The boost takes effect on a reset, hence the values noted before it.
        bar.Reset(null);

        Assert.Equal((2 * whole, 2 * start), (bar.MAX_HEALTH, bar.currentHealth));
    }

    [Fact]
    public void HealsAPartOfTheWhole()
    {
        Game.healthBar!.SetPlayerHealth(1);
        Game.healthBar.ChangeHealthIncreaseRatio(2);

        Game.healthBar.RefillHealth(10);

        // Ten percent of 30 is 3, doubled by the ratio and added to the 1 that was left.
        Assert.Equal(1 + 3 * 2, Game.healthBar.currentHealth);
    }
}
