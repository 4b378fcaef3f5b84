/*
 * Checks what RewardSystem gives and what it tells the player about it. Rewards go in through
 * HandleReceivedRewards or GrantQuietly; their effect is read from LocalProgressStore, and the
 * news from the received popup with ToldOneByOne, which closes one piece after another. Tests
 * about songs, stages and weeks first set up a small catalogue, since it decides what is left to
 * unlock. CanGrant depends on what the player already has, so it matters whether it is asked
 * before or after a reward.
 */
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Economy;

public sealed class RewardSystemTests : LevelTest
{
    private static RewardSystem Rewards => RewardSystem.ins;

    [Fact]
    public void GivesEverythingBeforeItTellsTheFirstThing()
    {
        Catalogue("a/first: one", "a/second: two");
        Rewards.HandleReceivedRewards(
            [
                new RewardData("coins", RewardType.GET_COIN, 30),
                new RewardData("boost", RewardType.GET_BOOST_SPEED, 1),
                new RewardData("gems", RewardType.GET_GEM, 2),
                new RewardData("ticket", RewardType.GET_ITEM, 5),
                new RewardData("week", RewardType.UNLOCK_WEEK, 1) { specialRewardId = "second" },
            ],
            showPopup: true
        );

        // The player begins with 100 coins. All balances are checked before the popup is touched,
        // so nothing may wait until its news is read.
        Assert.Equal(130, LocalProgressStore.GetPlayerCoin());
        Assert.Equal(2, LocalProgressStore.GetPlayerGem());
        Assert.Equal(5, LocalProgressStore.GetGachaItemCount("ticket"));
        Assert.True(LocalProgressStore.IsWeekUnlocked(GameMode.StoryMode, "second"));
        // Five rewards but four pieces of news: the speed boost is not told.
        Assert.Equal(["x30", "x2", "x5", "You can play a new week: SECOND"], ToldOneByOne());
    }

    /// <summary>
    /// With 1 each kind is given as itself. With 2 a song becomes a stage, with 3 a stage becomes a
    /// song, and with 0 neither can be given.
    /// </summary>
    [Theory]
    [InlineData(1, RewardType.UNLOCK_BACKGROUND, "MAP-")]
    [InlineData(1, RewardType.UNLOCK_MUSIC_SONG, "SONG-")]
    [InlineData(2, RewardType.UNLOCK_MUSIC_SONG, "MAP-")]
    [InlineData(3, RewardType.UNLOCK_BACKGROUND, "SONG-")]
    [InlineData(0, RewardType.UNLOCK_BACKGROUND, "")]
    public void GivesStagesAndMusicWherePlayersCanChooseThem(
        int setting,
        RewardType type,
        string prefix
    )
    {
        GameConfig.CUSTOM_MAP_OR_SONG_ENABLE = setting;
        Catalogue("a/b: one two three");
        var reward = new RewardData("", type, 2);
        // Asked before the reward is given, as giving it changes what is left.
        Assert.Equal(prefix != "", Rewards.CanGrant(reward));

        Rewards.HandleReceivedReward(reward, showPopup: false);

        // Two of the three songs are unlocked, under one prefix and not under the other.
        Assert.Equal(prefix == "MAP-" ? 2 : 0, CountUnlocked("MAP-"));
        Assert.Equal(prefix == "SONG-" ? 2 : 0, CountUnlocked("SONG-"));
        Assert.False(Rewards.HasRewardReceived);
    }

    [Fact]
    public void UnlocksWhatIsLeftAndThenNothing()
    {
        Catalogue("a/b: one two");
        // One of the two is taken beforehand, so a reward of five finds a single stage left and
        // tells one piece of news.
        LocalProgressStore.SetCharacterUnlock("MAP-", "one", 1);
        var reward = new RewardData("", RewardType.UNLOCK_BACKGROUND, 5);

        Rewards.HandleReceivedReward(reward, showPopup: true);

        Assert.Single(ToldOneByOne());
        Assert.False(Rewards.CanGrant(reward));
        // Asking by name for something the player already has is refused too.
        reward.specialRewardId = "one";
        Assert.False(Rewards.CanGrant(reward));
    }

    /// <summary>Everybody has the first of a kind, and some can be won in no other way than by name.</summary>
    [Theory]
    [InlineData(RewardType.UNLOCK_CHARACTER_BF, "")]
    [InlineData(RewardType.UNLOCK_CHARACTER_OP, "OP-")]
    [InlineData(RewardType.UNLOCK_NOTE, "NOTE-")]
    [InlineData(RewardType.UNLOCK_TOUCH_EFFECT, "toucheffect-")]
    [InlineData(RewardType.UNLOCK_COMBO_TEXT, "combotext-")]
    [InlineData(RewardType.UNLOCK_HEALTH_BAR, "healthbar-")]
    public void GivesLooksUntilThePlayerHasAll(RewardType type, string prefix)
    {
        var all = UnlockableKinds.Looks.Find(type);
        var reward = new RewardData("", type, 1);
        // Looks that a reward without a name may pick. The others have to be named.
        int offered = all.Count(look => look.IsOffered);

        // As many rewards as there are looks on offer: each must bring a new one, since a single
        // repeat would leave the count below too small.
        for (int i = 0; i < offered; i++)
            Rewards.HandleReceivedReward(reward, showPopup: false);

        // Something must be on offer, but never the whole kind, or the test would not show that
        // the rest is held back.
        Assert.InRange(offered, 1, all.Count - 1);
        Assert.Equal(
            offered,
            all.Count(look => LocalProgressStore.IsCharacterUnlocked(prefix, look.Id))
        );
        Assert.False(Rewards.CanGrant(reward));
    }

    [Fact]
    public void DropsOldNewsForNew()
    {
        var coin = new RewardData("", RewardType.GET_COIN, 1);
        // Three pieces of news wait here, and none has been read when the next reward comes.
        // HandleReceivedReward replaces them, so just the gems are told.
        Rewards.HandleReceivedRewards([coin, coin, coin], showPopup: true);
        Rewards.HandleReceivedReward(new RewardData("", RewardType.GET_GEM, 7), showPopup: true);
        Assert.Equal(["x7"], ToldOneByOne());
    }

    [Fact]
    public void WhatIsReadStaysUntilItIsPutAway()
    {
        Rewards.HandleReceivedReward(new RewardData("", RewardType.GET_COIN, 1), showPopup: true);
        // GrantQuietly gives the reward and returns what was given, and Tell adds that behind the
        // news already waiting. HandleReceivedReward would have dropped the coin.
        Rewards.Tell(Rewards.GrantQuietly(new RewardData("", RewardType.GET_GEM, 7)));
        Assert.Equal(["x1", "x7"], ToldOneByOne());
    }

    [Theory]
    [InlineData(RewardType.UNLOCK_NOTE, "sea-glass", "NOTE-")]
    [InlineData(RewardType.UNLOCK_CHARACTER_GF, "posy", "GF-")]
    public void WhatCanBeWornIsInUseAtOnceIfThePlayerLikes(RewardType type, string id, string kind)
    {
        var reward = new RewardData("", type, 1) { specialRewardId = id };
        var coins = new RewardData("", RewardType.GET_COIN, 1);
        Rewards.HandleReceivedRewards([reward, coins], showPopup: true);
        var popup = Rewards.GetRewardReceivedPopup();
        Assert.True(popup.useButton!.IsActive);
        // Winning a look does not put it on; the player has to press the button.
        Assert.Equal("", World.Preferences.GetText(kind + "InUseCharacter"));

        // Puts the look on and also moves to the next piece of news: the button and the figure go,
        // and the coin is all that is left to tell.
        popup.Use();

        Assert.Equal(id, World.Preferences.GetText(kind + "InUseCharacter"));
        Assert.False(popup.useButton.IsActive);
        Assert.Empty(popup.stage!.Children);
        Assert.Equal(["x1"], ToldOneByOne());
    }

    /// <summary>He would stay in memory with all his pictures, whatever scene follows.</summary>
    [Fact]
    public void ASingerLeavesWithTheNewsOfHim()
    {
        var posy = new RewardData("", RewardType.UNLOCK_CHARACTER_GF, 1)
        {
            specialRewardId = "posy",
        };
        Rewards.HandleReceivedReward(posy, showPopup: true);
        var popup = Rewards.GetRewardReceivedPopup();
        Assert.Single(popup.stage!.Children);

        popup.Hide();

        Assert.Empty(popup.stage.Children);
    }

    /// <summary>
    /// Counts songs of the current catalogue, so one has to be loaded first. The prefix tells
    /// whether the song or its stage is meant.
    /// </summary>
    private int CountUnlocked(string prefix) =>
        Level.Catalogue.Main!.listSong.Count(song =>
            LocalProgressStore.IsCharacterUnlocked(prefix, song.id)
        );

    /// <summary>What the popup says until the player has closed it for good.</summary>
    private static List<string> ToldOneByOne()
    {
        // Hide moves on to the next piece of news and closes the popup after the last, which ends
        // the loop. Text and number are joined because some news uses the one and some the other.
        // Afterwards nothing is left to read.
        var told = new List<string>();
        var popup = Rewards.GetRewardReceivedPopup();
        while (popup.content!.IsActive)
        {
            told.Add(popup.rewardText!.Text + popup.numText!.Text);
            popup.Hide();
        }
        return told;
    }
}
