/*
 * Tests how a boost moves between the stored item count and being switched on. The constructor
 * stores one item of each kind and opens the shared boost list, so each test begins with every
 * kind at count 1. Tests then press entries through their click handler, or walk the cursor with
 * keys, and compare the pair from State. The counts and the active boosts sit behind static
 * members, so the order of calls within a test matters.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Tests.Selection;

public sealed class BoostTests : GameTest
{
    private static readonly BoostItemKind[] Kinds =
    [
        BoostItemKind.Health,
        BoostItemKind.GhostTap,
        BoostItemKind.Speed,
    ];

    public BoostTests()
    {
        foreach (var kind in Kinds)
            LocalProgressStore.SetBoostItemCount(kind, 1);
        BoostItemUI.Instance.Open();
    }

    [Fact]
    public void ABoostTakesAnItemAndGivesItBackWhenItIsSwitchedOff()
    {
        Press(BoostItemKind.Health);
        Assert.Equal((true, 0), State(BoostItemKind.Health));
        Press(BoostItemKind.Health);
        Assert.Equal((false, 1), State(BoostItemKind.Health));
    }

    [Fact]
    public void WithoutAnItemNothingIsSwitchedOnAndTheKeysLeadToWhereItIsSold()
    {
        LocalProgressStore.SetBoostItemCount(BoostItemKind.Speed, 0);
        Play();
        // The loop ends only when the cursor stands on the button, so the right arrow has to lead
        // there.
        while (World.Presses.Cursor.Place != Find(BoostItemKind.Speed).button)
            PressKey(Key.RightArrow);
        PressKey(Key.Return);
        Assert.Equal((false, 0), State(BoostItemKind.Speed));
        // The place under the cursor is now inside a shop offer, and its reward tells what is sold
        // there.
        var offered = World.Presses.Cursor.Place!.GameObject.InParents<ShopItemUI>()!;
        Assert.Equal(RewardType.GET_BOOST_SPEED, offered.Data.reward!.rewardType);
    }

    /// <summary>What was on when the game was closed is an item again, unless a note of the player has come.</summary>
    [Fact]
    public void OnlyASongUsesABoostUp()
    {
        Press(BoostItemKind.Health);
        ActiveBoosts.Remember();
        // Health is used up while it is on, so giving back what is unused must leave it on with
        // count 0.
        ActiveBoosts.UseUp();
        ActiveBoosts.GiveBackUnused();
        Assert.Equal((true, 0), State(BoostItemKind.Health));
        ActiveBoosts.Reset();
        Press(BoostItemKind.GhostTap);
        Press(BoostItemKind.Speed);
        // The second press returns Speed to off with count 1, so only GhostTap is still on.
        Press(BoostItemKind.Speed);

        ProcessState.Reset();
        ActiveBoosts.GiveBackUnused();
        // GhostTap goes from 0 back to 1, and the second call must not make it 2. Health stays at
        // 0 because it was used up.
        ActiveBoosts.GiveBackUnused();

        Assert.Equal([(false, 0), (false, 1), (false, 1)], Kinds.Select(State));
    }

    /// <summary>
    /// The slider's 0 to 1 covers rates 0.5 to 3. A value of 0.748 gives 0.5 + 0.748 * 2.5 = 2.37
    /// and 2.3 is expected, so tenths are cut off and not rounded.
    /// </summary>
    [Theory]
    [InlineData(0, 0.5f)]
    [InlineData(0.72f, 2.3f)]
    [InlineData(0.748f, 2.3f)]
    [InlineData(1, 3)]
    public void SpeedIsChosenInTenths(float value, float rate)
    {
        Press(BoostItemKind.Speed);
        var item = Find(BoostItemKind.Speed);
        item.slider!.Value = value;
        Assert.Equal(rate, ActiveBoosts.GetSpeedRate(), 0.001f);
        Assert.Equal(BoostItem.WriteRate(rate), item.txtInfo!.Text);
    }

    private static BoostItem Find(BoostItemKind kind) =>
        BoostItemUI.Instance.boostItems.Single(item => item.boostType == kind);

    private static void Press(BoostItemKind kind) => Find(kind).OnBtnClick();

    private void PressKey(Key key)
    {
        World.Input.Keys.Report(key, true);
        Play();
        World.Input.Keys.Report(key, false);
        Play();
    }

    private static (bool, int) State(BoostItemKind kind) =>
        (ActiveBoosts.IsOn(kind), LocalProgressStore.GetBoostItemCount(kind));
}
