/*
 * Checks that switches set to 0 in GameConfig or in the remote values take things out of rewards,
 * wear, the shelf and the menu. Most cases ask first while the switch is on, turn it off and ask
 * the same object again. The answers must therefore follow the current value and not the one from
 * when the object was made.
 */
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Cosmetics;

/// <summary>What is switched off from afar is neither offered nor worn.</summary>
public sealed class SwitchedOffTests : GameTest
{
    [Fact]
    public void NoRewardBringsIt()
    {
        var bar = new RewardData("bar", RewardType.UNLOCK_HEALTH_BAR, 1);
        // The bar is the only reward in the box, so switching it off leaves the box empty.
        var box = new GachaMaster { listRewards = [new() { reward = bar, weight = 1 }] };
        Assert.True(RewardSystem.ins.CanGrant(bar));
        Assert.Single(box.Rewards);

        GameConfig.CUSTOM_HEALTH_BAR_ENABLE = 0;

        Assert.False(RewardSystem.ins.CanGrant(bar));
        Assert.Empty(box.Rewards);
    }

    [Fact]
    public void ItIsNotWorn()
    {
        // The stored choice stays as it is; IsWorn alone changes its answer when the kind is
        // switched off.
        World.Preferences.SetText("toucheffect-InUseCharacter", "fireworks");
        Assert.True(SkinKinds.TouchEffects.IsWorn);

        GameConfig.CUSTOM_TOUCH_EFFECT_ENABLE = 0;

        Assert.False(SkinKinds.TouchEffects.IsWorn);
    }

    /// <summary>Nobody new can be built, but whoever was built can still be chosen.</summary>
    [Fact]
    public void AnEmptyListLeavesTheShelf()
    {
        GameConfig.CHARACTER_BUILDER_ENABLE = 0;
        Assert.False(SkinKinds.MyOwn.IsOn());

        // One built character is enough to bring the kind back, though the builder is still off.
        CustomCharacterListController.AddNewCharacter("mila");

        Assert.True(SkinKinds.MyOwn.IsOn());
    }

    [Fact]
    public void ItsWayLeavesTheMenu()
    {
        // The file is written before GameModes is first asked here. It switches off TwoBrawler
        // with 0, while Food is not named in it and stays on offer.
        File.WriteAllText(
            Path.Combine(World.Data.Path, "remote-values.json"),
            """{ "OTWOBR": 0 }"""
        );

        Assert.False(GameModes.IsOffered(GameMode.TwoBrawler));
        Assert.True(GameModes.IsOffered(GameMode.Food));
    }
}
