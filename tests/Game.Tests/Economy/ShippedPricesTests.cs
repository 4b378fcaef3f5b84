/*
 * Checks the prices, chances and rewards in the content that the game ships with. The data is read
 * through Load or straight from the JSON files, and the Sum methods turn lists into short lines of
 * text that are compared with a fixed table. Other tests compare prices with one another, or ask
 * RewardSystem whether every reward can be given. Those that give rewards or collect the event
 * board change the player's progress as they go.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Economy;

/// <summary>
/// What the game asks for and gives in all. A price that changes changes how long players save for things: look at the whole
/// before you take over a new sum here.
/// </summary>
public sealed class ShippedPricesTests : LevelTest
{
    private ShopData Shop => Load<ShopData>(ShopData.Path);

    /// <summary>
    /// Lanterns of the menu come first and those of the shop after them, which is also their order
    /// in the table of sums. A pack without a gachaMaster would pass through here and fail where
    /// the box is read.
    /// </summary>
    private IEnumerable<GachaMaster> Boxes =>
        Load<GachaMasterCollection>(GachaMasterCollection.Path)
            .listGachaMaster.Concat(
                Shop.gachaPacks.Concat(Shop.gachaPacksByCoin).Select(pack => pack.gachaMaster!)
            );

    [Fact]
    public void SumsAreAsTheyWereBalanced()
    {
        var events = Load<EventCatalogue>(EventCatalogue.Path).eventDataMasters;
        var adverts = Load<ListRewardData>("rewards/collections/ad_accumulate_reward");
        // The table comes first and the computed lines second, compared in order, so an entry that
        // is moved or renamed fails just as a changed price does. The weights of a box add up to
        // 100 and can therefore be read as per cent. Lists where nothing has a price end in a bare
        // colon and are left out.
        Assert.Equal(
            [
                "street-lantern: 100 %",
                "moon-lantern: 100 %",
                "match-lantern: 100 %",
                "coin packs: 3300 for 39",
                "singers: 3 for 145",
                "draws: 2 for 405",
                "boosts: 109 for 112",
                "login bonus: 180 GET_ITEM, 200 GET_COIN, 8 GET_GEM, 1 UNLOCK_CHARACTER_BF",
                "adverts: 100 GET_COIN, 90 GET_ITEM, 1 GET_GEM",
                "event board: 1400",
                "events: 450 GET_COIN, 1 UNLOCK_TOUCH_EFFECT, 5 GET_GEM, 1 UNLOCK_HEALTH_BAR, 1 UNLOCK_NOTE",
                "places in events: 17550 GET_COIN, 132 GET_GEM, 750 GET_ITEM",
                "boyfriends: 3450 BY_COIN, 11 BY_GEM",
                "opponents: 420 BY_COIN, 3 BY_GEM",
                "ComboTextEachTurnResourceCollection: 5240 BY_COIN, 5 BY_GEM",
                "ComboTextResourceCollection: 1600 BY_COIN, 20 BY_GEM",
                "CountDownStartGameResourceCollection: 129620 BY_COIN",
                "CustomPauseResourceCollection: 90220 BY_COIN, 54 BY_GEM",
                "HealthBarResourceCollection: 10450 BY_COIN",
                "ListNoteResourceCollection: 15400 BY_COIN, 30 BY_GEM",
                "TouchEffectResourceCollection: 6250 BY_COIN",
            ],
            [
                .. Boxes.Select(box =>
                    $"{box.id}: {box.listRewards.Sum(reward => reward.weight)} %"
                ),
                "coin packs: " + Sum(Shop.coinPacks),
                "singers: " + Sum(Shop.characterPacks),
                "draws: " + Sum([.. Shop.gachaPacks, .. Shop.gachaPacksByCoin]),
                "boosts: " + Sum(Shop.boostItems),
                "login bonus: " + Sum(Days.SelectMany(day => day.rewards)),
                "adverts: " + Sum(adverts.listRewardData),
                "event board: " + CoinsOfTheBoard(),
                "events: "
                    + Sum(events.SelectMany(one => one.eventWeeksData).SelectMany(w => w.rewards)),
                "places in events: "
                    + Sum(events.SelectMany(one => one.rankingRewards).SelectMany(p => p.rewards)),
                .. Collections().Select(Sum).Where(sum => !sum.EndsWith(": ")),
            ]
        );
    }

    [Fact]
    public void WhatIsRarerIsLessLikely() =>
        Assert.All(
            Boxes,
            box =>
            {
                // Adds up the chances of each rarity, from the lowest rarity upwards. Sums of 60,
                // 30 and 10 pass, 30, 60 and 10 do not, and equal sums are allowed.
                var chances = box
                    .listRewards.GroupBy(reward => reward.rarity)
                    .OrderBy(kind => kind.Key)
                    .Select(kind => kind.Sum(reward => reward.weight))
                    .ToList();
                Assert.Equal(chances.OrderDescending(), chances);
            }
        );

    /// <summary>Or else one would go round in a circle: coins for coins.</summary>
    [Fact]
    public void ADrawGivesFewerCoinsThanItCosts() =>
        Assert.All(
            Shop.gachaPacksByCoin,
            pack =>
            {
                var coins = pack.gachaMaster!.listRewards.FindAll(one =>
                    one.reward!.rewardType == RewardType.GET_COIN
                );
                // The average number of coins in a draw: a 20 % chance of 50 coins counts as 10.
                // It must be at least 1, so that coins can be won at all, and at most half the
                // price.
                Assert.InRange(
                    coins.Sum(one => one.weight / 100 * one.reward!.num),
                    1,
                    pack.GetPrice() / 2
                );
            }
        );

    /// <summary>Or else whoever wants something would watch adverts all evening: the shop has one after the other.</summary>
    [Fact]
    public void EvenAnEasySongPaysMoreThanAdvertsInItsTime()
    {
        const float song = 130;
        // An advert costs its own length and 2 more for what goes on around it.
        float advert = new StandInAd().length + 2;
        // Read from the shipped file itself, since this test does not load the values into
        // GameConfig.
        var shipped = JsonTree.Parse(
            File.ReadAllBytes(Path.Combine(World.ContentFolder, "remote-values.json"))
        );
        float sung = GameConfig.REWARD_COIN_BOOST_RATIO * shipped["NCOINBESE"].AsInt();
        // Compares what adverts bring in the time of one song. Were an advert 30 long, 32 with the
        // rest, about four would fit into 130, and a pack of 5 coins would bring about 20.
        Assert.All(
            Shop.coinPackByAds,
            pack => Assert.InRange(pack.GetAmount() * song / advert, 0, sung)
        );
    }

    /// <summary>As the game plays it: each price under the name that it ships with.</summary>
    [Fact]
    public void HarderSongsPayMore()
    {
        // Must come first: the fields below take the shipped values from this call.
        RemoteConfig.LoadNewConfig();
        Assert.Equal(
            [20, 25, 30, 40],
            [
                GameConfig.NUM_COIN_BONUS_EACH_SONG_EASY,
                GameConfig.NUM_COIN_BONUS_EACH_SONG,
                GameConfig.NUM_COIN_BONUS_EACH_SONG_HARD,
                GameConfig.NUM_COIN_BONUS_EACH_SONG_HELL,
            ]
        );
    }

    [Fact]
    public void MoreCoinsAtOnceCostLessEach()
    {
        // The cast keeps the fraction: 9 for 1000 is 0.009, which division of whole numbers would
        // cut to 0. The packs have to stand in the list from the dearest coin to the cheapest;
        // equal prices pass.
        var each = Shop.coinPacks.ConvertAll(pack => pack.GetPrice() / (float)pack.GetAmount());
        Assert.Equal(each.OrderDescending(), each);
    }

    /// <summary>A singer for gems must not fall out of a lantern: he would be paid twice.</summary>
    [Fact]
    public void ANewPlayerGetsSomethingForEveryPriceAndReward()
    {
        // What can be unlocked depends on the songs there are, so the shipped catalogue has to be
        // in place before CanGrant is asked.
        Level.Catalogue.Main = Load<SongData>("SongData");
        var rewards = Boxes.SelectMany(box => box.listRewards).Select(one => one.reward!);
        // The rewards are asked about and not given, so each is judged for a player who has none
        // of the others yet.
        Assert.All(
            [.. rewards, .. Shop.characterPacks.Select(pack => pack.reward!), .. RewardsOfGoals],
            reward => Assert.True(RewardSystem.ins.CanGrant(reward), reward.id)
        );
        // Looks on offer can come out of a reward that names none, so a singer who is sold must
        // not be among them.
        foreach (var pack in Shop.characterPacks)
            Assert.DoesNotContain(
                UnlockableKinds.Looks.Find(pack.reward!.rewardType),
                look => look.IsOffered && look.Id == pack.reward.specialRewardId
            );
    }

    /// <summary>Whatever came before, each reward brings something.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NoRewardIsForNothing(int order)
    {
        Level.Catalogue.Main = Load<SongData>("SongData");
        RewardData[] all =
        [
            .. RewardsOfGoals,
            .. Boxes.SelectMany(box => box.listRewards).Select(one => one.reward!),
            .. Days.SelectMany(day => day.rewards),
        ];
        // The number is the seed, so each case shuffles in the same way on every run and a failure
        // can be repeated.
        new Random(order).Shuffle(all);
        // Here the rewards are really given, one after the other, and each leaves less for those
        // behind it. GrantQuietly returns what the player got, and an empty list means that he got
        // nothing.
        Assert.All(
            all,
            reward => Assert.True(RewardSystem.ins.GrantQuietly(reward).Count > 0, reward.id)
        );
    }

    /// <summary>
    /// Single throws as soon as a second bonus is shipped, so the sum for the login bonus cannot
    /// miss one.
    /// </summary>
    private List<LoginBonusDayMaster> Days =>
        Load<LoginBonusCollection>(LoginBonusCollection.Path).listLoginBonusMasters.Single().days;

    private IEnumerable<RewardData> RewardsOfGoals =>
        Load<AchievementCollection>(AchievementCollection.Path)
            .AllAchievements.SelectMany(goal => goal.Rewards);

    /// <summary>For coming back, beside the login bonus.</summary>
    private static int CoinsOfTheBoard()
    {
        int coins = 0;
        // Goes through the board day by day without moving the clock. Raising the received count
        // makes the next call return the following day, until the completed event ends the loop;
        // without it the loop would never end. The cast throws if a day gives anything but coins.
        while (LoginGameEvent.CreateForToday() is not CompletedLoginGameEvent and var today)
        {
            coins += today.Rewards.Cast<EventCoinReward>().Sum(reward => reward.Amount);
            LocalStoreHub.Instance.GetLoginRewardStorage().IncrementReceivedCount();
        }
        return coins;
    }

    /// <summary>
    /// What all packs give together, and what they cost together. Prices are added as bare numbers,
    /// whatever they are paid in.
    /// </summary>
    private static string Sum(IEnumerable<ShopItemData> packs) =>
        $"{packs.Sum(pack => pack.GetAmount())} for {packs.Sum(pack => pack.GetPrice())}";

    /// <summary>
    /// Rewards of 10 and 20 coins and 1 gem become "30 GET_COIN, 1 GET_GEM". The kinds stand in the
    /// order in which they first appear, so moving rewards about in the content can change the line
    /// though the sums stay the same.
    /// </summary>
    private static string Sum(IEnumerable<RewardData> rewards) =>
        string.Join(
            ", ",
            rewards
                .GroupBy(reward => reward.rewardType)
                .Select(kind => $"{kind.Sum(reward => reward.num)} {kind.Key}")
        );

    /// <summary>Of one list of things to wear.</summary>
    private static string Sum((string Name, JsonTree Things) list)
    {
        // Adds up the prices for each way of unlocking and leaves out ways where nothing has a
        // price. If none remains, the line is the name and a colon, which the table of sums
        // filters out.
        var prices = list
            .Things.Items.GroupBy(thing => thing["unlockType"].AsText())
            .Where(way => way.Any(thing => thing["price"].AsInt() > 0))
            .Select(way => $"{way.Sum(thing => thing["price"].AsInt())} {way.Key}");
        return $"{list.Name}: {string.Join(", ", prices)}";
    }

    /// <summary>
    /// Finds the lists by their file names, so a new collection turns up in the table by itself.
    /// The files are sorted because GetFiles promises no order. The things are taken from the first
    /// member of each file, which must therefore be the list.
    /// </summary>
    private IEnumerable<(string, JsonTree)> Collections() =>
        Directory
            .GetFiles(World.ContentFolder, "*.json", SearchOption.AllDirectories)
            .Where(file =>
                file.EndsWith("Collection.json") || file.Contains("characters/collections")
            )
            .Order()
            .Select(file =>
                (
                    Path.GetFileNameWithoutExtension(file),
                    JsonTree.Parse(File.ReadAllBytes(file)).Members.First().Value
                )
            );

    private T Load<T>(string path)
        where T : class => World.Resources.Load<T>(path)!;
}
