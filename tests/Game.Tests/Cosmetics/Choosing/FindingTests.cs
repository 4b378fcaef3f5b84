/*
 * Checks how a list of cosmetic things narrows to its search text and tick boxes, how the unlock
 * rules set a way and a price by position, and how the stored list of player-built characters is
 * kept. The filter cases build a ShownList through Open, set its field and boxes, run the filter
 * and read the ids left in Shown. The other cases need no list on the scene: they call static
 * methods and compare the records or the stored preference text.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

public sealed class FindingTests : GameTest
{
    /// <param name="boxes">Own, adverts, coins, gems and events: 1 is ticked.</param>
    [Theory]
    [InlineData("", "11111", "abby own coins gems event")]
    [InlineData("", "10000", "abby own")]
    [InlineData("", "00100", "coins")]
    [InlineData("", "00000", "")]
    [InlineData("AB", "11111", "abby")]
    [InlineData("ab", "00110", "")]
    public void ShowsWhatIsTickedAndNamedSo(string text, string boxes, string expected)
    {
        var list = Open();
        list.searchInputField!.Value = text;
        // The order here must match the digits of boxes: "00100" ticks the third toggle alone, so
        // just "coins" is left. "abby" and "own" stand in listSpriteDefault and therefore answer
        // to the first toggle.
        var toggles = new[]
        {
            list.unlockCheckBox,
            list.lockByAdsCheckBox,
            list.lockByCoinCheckBox,
            list.lockByGemCheckBox,
            list.lockByEventCheckBox,
        };
        for (int i = 0; i < toggles.Length; i++)
            toggles[i]!.Value = boxes[i] == '1';

        // Runs after the text and the five boxes are set, so the result belongs to the whole
        // combination. A thing must pass both tests: "ab" matches abby, but with "00110" the box
        // for owned things is empty and nothing is shown.
        list.OnFilterValueChanged();

        Assert.Equal(expected, string.Join(' ', list.Shown));
    }

    /// <summary>Things whose records leave it open.</summary>
    [Theory]
    [InlineData(0, ResourceUnlockType.BY_GEM, 1)]
    [InlineData(1, ResourceUnlockType.BY_COIN, 200)]
    [InlineData(2, ResourceUnlockType.BY_ADS, 0)]
    [InlineData(4, ResourceUnlockType.BY_COIN, 250)]
    public void TheWayToWinAThingFollowsFromItsPlace(int place, ResourceUnlockType way, int price)
    {
        // Six blank records that differ in nothing but their index, so the way and the price can
        // come from the position alone.
        var things = Enumerable.Range(0, 6).Select(_ => new CharacterResource()).ToList();

        UnlockRules.Assign(things);

        Assert.Equal((way, price), (things[place].UnlockTypeRuntime, things[place].Price));
    }

    [Fact]
    public void WithoutALimitPricesGoOnRising()
    {
        // A limit of 0 means no limit, so the price for 10 may reach 1200. It has to be set before
        // CoinPrice is asked.
        GameConfig.MAX_COIN_NEED_TO_UNLOCK_CHARACTER = 0;

        Assert.Equal(1200, UnlockRules.CoinPrice(10));
    }

    [Fact]
    public void WhatPlayersBuildStandsInTheirListOnceAndTheNewestFirst()
    {
        CustomCharacterListController.AddNewCharacter("a");
        CustomCharacterListController.AddNewCharacter("b");
        // Adding "a" again changes nothing: the text is "b,a" after the second call and stays so.
        // A known id is neither doubled nor moved to the front.
        CustomCharacterListController.AddNewCharacter("a");
        Assert.Equal("b,a", World.Preferences.GetText("GifBoyfriends"));
        Assert.Equal(
            ["b", "a"],
            CustomCharacterListController.LoadCharacterList().Select(one => one.Id)
        );

        CustomCharacterListController.RemoveCharacter("a");
        // An id that is not in the list is passed over, and "b" stays.
        CustomCharacterListController.RemoveCharacter("nobody");
        Assert.Equal("b", World.Preferences.GetText("GifBoyfriends"));
    }

    /// <summary>
    /// Builds a list with five ticked boxes and one thing for each of them. The initializer is
    /// finished before Add runs, so the things and controls are in place when the list joins its
    /// object.
    /// </summary>
    private static ShownList Open()
    {
        var owner = new GameObject("list");
        return owner.Add(
            new ShownList
            {
                listSpriteDefault = ["abby", "own"],
                searchInputField = owner.Add<TextField>(),
                unlockCheckBox = Box(),
                lockByAdsCheckBox = Box(),
                lockByCoinCheckBox = Box(),
                lockByGemCheckBox = Box(),
                lockByEventCheckBox = Box(),
                things =
                [
                    new() { id = "abby" },
                    new() { id = "own" },
                    new() { id = "coins", UnlockTypeRuntime = ResourceUnlockType.BY_COIN },
                    new() { id = "gems", UnlockTypeRuntime = ResourceUnlockType.BY_GEM },
                    new() { id = "event", UnlockTypeRuntime = ResourceUnlockType.BY_EVENT },
                ],
            }
        );

        static Toggle Box() => new GameObject("box").Add(new Toggle { Value = true });
    }
}
