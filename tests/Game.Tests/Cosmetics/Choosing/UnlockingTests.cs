/*
 * Checks how a thing is bought, won by an advert and worn, using a ShownList without a screen. The
 * constructor sets 100 coins and 5 gems and brings the list to life; the cases press things
 * through PressAndPlay and answer the question or the advert. The outcome is read from the stored
 * balances, the unlock record and the id in use. Store keys begin with the list's selectId,
 * "TEST-".
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Tests.Economy;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

public sealed class UnlockingTests : GameTest
{
    /// <summary>
    /// "own" is a default thing, so it is worn from the start and is what remains when a purchase
    /// fails. "coins" must stay at index 1, where a case below fetches it.
    /// </summary>
    private readonly ShownList list = new()
    {
        selectId = "TEST-",
        listSpriteDefault = ["own"],
        things =
        [
            new Arriving { id = "own" },
            Make("coins", ResourceUnlockType.BY_COIN, 80),
            Make("gems", ResourceUnlockType.BY_GEM, 3),
            Make("advert", ResourceUnlockType.BY_ADS, 0),
            Make("event", ResourceUnlockType.BY_EVENT, 0),
        ],
    };

    public UnlockingTests()
    {
        // Adverts and balances are ready before the list is added and played, so it starts with
        // these values.
        Adverts.Begin(World);
        LocalProgressStore.SetPlayerCoin(100);
        LocalProgressStore.SetPlayerGem(5);
        new GameObject("list").Add(list);
        Play();
    }

    /// <summary>The first press shows a thing, the second asks, and another one costs nothing any more.</summary>
    [Theory]
    [InlineData("coins", 20, 5)]
    [InlineData("gems", 100, 2)]
    public void PaysOnceForWhatIsWornAtOnce(string id, int coinsLeft, int gemsLeft)
    {
        PressAndPlay(id);
        // The second press raises the question, so it runs inside Seller.Ask. The price is then
        // taken once: 100 - 80 = 20 coins, or 5 - 3 = 2 gems.
        Seller.Ask(() => PressAndPlay(id));
        PressAndPlay(id);
        PressAndPlay(id);
        // The unlock handlers are also called directly, since a thing already owned must not
        // change the balances there either.
        list.OnUnlockWithCoin();
        list.OnUnlockWithGem();

        Assert.Equal(
            (coinsLeft, gemsLeft),
            (LocalProgressStore.GetPlayerCoin(), LocalProgressStore.GetPlayerGem())
        );
        Assert.True(LocalProgressStore.IsCharacterUnlocked("TEST-", id));
        Assert.Equal(id, World.Preferences.GetText("TEST-InUseCharacter"));
    }

    [Theory]
    [InlineData("coins")]
    [InlineData("gems")]
    [InlineData("event")]
    public void WhoCannotPayKeepsWhatHeHas(string id)
    {
        // One short of each price: 79 of 80 coins and 2 of 3 gems. The event thing cannot be
        // bought with either.
        LocalProgressStore.SetPlayerCoin(79);
        LocalProgressStore.SetPlayerGem(2);

        PressAndPlay(id);
        PressAndPlay(id);

        Assert.Equal(
            (79, 2),
            (LocalProgressStore.GetPlayerCoin(), LocalProgressStore.GetPlayerGem())
        );
        Assert.False(LocalProgressStore.IsCharacterUnlocked("TEST-", id));
        Assert.Equal("own", list.InUseId);
    }

    [Theory]
    [InlineData("Watched", true)]
    [InlineData("Skipped", false)]
    public void AnAdvertCountsOnlyWhenItWasWatched(string answer, bool isUnlocked)
    {
        PressAndPlay("advert");
        list.OnPreviewUnlockWithAds();
        // The advert needs this turn to come up before it can be watched or skipped.
        Play();
        if (answer == "Watched")
            Adverts.Watch(World);
        else
            Adverts.Skip(World);

        Assert.Equal(isUnlocked, LocalProgressStore.IsCharacterUnlocked("TEST-", "advert"));
    }

    [Fact]
    public void WhatIsStillOnItsWayIsWornWhenItArrives()
    {
        // The cast holds because Make returns Arriving. While isHere is false IsCached says no, so
        // the thing can be bought but not yet put on.
        var late = (Arriving)list.things[1];
        late.isHere = false;
        PressAndPlay(late.id);
        Seller.Ask(() => PressAndPlay(late.id));

        Assert.Equal("own", list.InUseId);
        // Nothing is pressed after this: the list itself has to notice the arrival and put the
        // thing on.
        late.isHere = true;
        Play(2);

        Assert.Equal(late.id, list.InUseId);
    }

    private void PressAndPlay(string id)
    {
        list.Press(id);
        Play();
    }

    /// <summary>
    /// Things from events cannot be won by advert; those made here with another way can.
    /// </summary>
    private static Arriving Make(string id, ResourceUnlockType way, int price) =>
        new()
        {
            id = id,
            price = price,
            UnlockTypeRuntime = way,
            canUnlockByAds = way != ResourceUnlockType.BY_EVENT,
        };
}
