/*
 * Checks that the places reached in an ended event are rewarded through the test server, and that
 * this happens once. The constructor gives a LevelController a catalogue with one event that ended
 * yesterday. Tests post scores under a rank, build the result look and play on until its container
 * appears. Answers arrive while the game runs, so results are awaited with PlayUntil.
 */
using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;

namespace Lanternfall.Game.Tests.Events;

public sealed class EventRewardTests : OnlineTest
{
    private static int Coins => LocalProgressStore.GetPlayerCoin();

    public EventRewardTests()
    {
        // The level works from this catalogue, whose single event pays 70 coins for the places 1
        // to 10.
        var catalogue = new SongData();
        catalogue.eventDataMasters.Add(EndedYesterday("moths", EventMasterType.FARMING));
        new GameObject("level").Add<LevelController>().PrepareListSong(catalogue);
    }

    /// <summary>
    /// Rank 10 is the last that the band from 1 to 10 covers, so 11 gets no coins and keeps the
    /// default frame.
    /// </summary>
    [Theory]
    [InlineData(2, 70, "farming-event-2")]
    [InlineData(10, 70, "farming-event-410")]
    [InlineData(11, 0, "default")]
    public async Task APlaceIsRewardedOnce(int rank, int coins, string frame)
    {
        await TakePlace("moths", rank);
        var rewards = EventResultLook.Build();
        rewards.CheckAndDistributeAllClosedEventRewards();
        PlayUntil(() => rewards.container.IsActive);
        // The frame is already given when the popup shows, while the coins wait for the claim.
        // That is why the coins are counted only after this.
        Assert.Equal(frame, LocalProgressStore.GetCurrentLocalFrameId());
        int before = Coins;
        rewards.OnClickClaimReward();
        // A second click on the same popup must add nothing.
        rewards.OnClickClaimReward();
        Assert.Equal(before + coins, Coins);

        rewards.CheckAndDistributeAllClosedEventRewards();
        // There is no event to wait for when nothing should happen, so a fixed number of steps
        // gives a wrong popup time to appear.
        for (int i = 0; i < 50; i++)
            Play();
        Assert.False(rewards.container.IsActive);
        Assert.Equal(before + coins, Coins);
    }

    [Fact]
    public async Task APlaceBelowTheShownBoardIsKeptAndRewardedToo()
    {
        // With a board of one row the stranger's 900 points fill it, and the player's 120 at rank
        // 2 fall below. The place must still be found and paid from the band 1 to 10.
        GameConfig.TOP_PLAYER_IN_LEADERBOARD = 1;
        await Post("moths", Stranger(), rank: 1, points: 900);
        LevelController.ins!.eventService.PostScore("moths", 120, 2);
        // The score has to be answered before the rewards are asked for, and the log line is the
        // sign of that.
        PlayUntil(() => Logged.Exists(line => line.Contains("PostLeaderboardResponse")));
        var rewards = EventResultLook.Build();
        PlayUntil(() =>
        {
            rewards.CheckAndDistributeAllClosedEventRewards();
            return rewards.container.IsActive;
        });
        Assert.Equal("Your points: 120 - Your rank: 2", rewards.infoText.Text);
        Assert.NotEmpty(rewards.rewardListParent.Children);
    }

    [Fact]
    public async Task APlaceThatIsNotSettledYetIsAskedForAgain()
    {
        // A rank of -1 means that the place is not settled. Nothing may be shown or marked as
        // claimed then, or the later answer with rank 1 would come to nothing.
        await TakePlace("moths", -1);
        var rewards = EventResultLook.Build();
        WaitForAnAnswer();
        Assert.False(rewards.container.IsActive);
        await TakePlace("moths", 1);
        rewards.CheckAndDistributeAllClosedEventRewards();
        PlayUntil(() => rewards.container.IsActive);
    }

    [Fact]
    public void WhoDidNotTakePartIsToldSo()
    {
        var rewards = EventResultLook.Build();
        // No check is started by hand here: building the look is enough to bring up the popup.
        PlayUntil(() => rewards.container.IsActive);
        Assert.Equal("Your points: 0 - Your rank: 0\nNo rewards", rewards.infoText.Text);
        rewards.OnClickClaimReward();
        // Claiming marks the event even without rewards, so the player is not told again.
        Assert.True(LocalProgressStore.IsEventRewardClaimed("moths"));
    }

    [Fact]
    public async Task WhenAnEventEndsTheServerSettlesItsPlacesForGood()
    {
        const string harvest = "firefly-harvest-2039-12";
        // One second before the month in the event's id is over, so the posted -1 must stay as it
        // is.
        Time.SetUtcNow(new(2039, 12, 31, 23, 59, 59, TimeSpan.Zero));
        await Post(harvest, -1, points: 5000);
        Assert.Equal(-1, FindOwnRank(harvest));
        Time.SetUtcNow(new(2040, 1, 1, 0, 0, 0, TimeSpan.Zero));
        // This post carries -1 as well, so the rank 1 that is found afterwards was set by the
        // server.
        await Post(harvest, -1, points: 1);
        Assert.Equal(1, FindOwnRank(harvest));
    }

    private int FindOwnRank(string eventId)
    {
        EventLeaderboardPlayer[]? board = null;
        LevelController.ins!.eventService.GetLeaderboard(
            eventId,
            answer => board = answer.board,
            () => Assert.Fail()
        );
        PlayUntil(() => board != null);
        // Single also fails if the player's row is missing or appears twice.
        return board!.Single(player => player.IsMainPlayer).EventRankReward;
    }

    /// <summary>
    /// Used where no popup is expected, so there is no condition to stop on. It keeps waiting for
    /// answers and stepping the game for 100 rounds.
    /// </summary>
    private void WaitForAnAnswer()
    {
        for (int i = 0; i < 100; i++)
        {
            World.Web.Answers.Wait(10);
            Play();
        }
    }

    /// <summary>
    /// The end is written in the service's own format with the invariant culture, so it can be read
    /// back whatever the machine's language.
    /// </summary>
    private static EventDataMaster EndedYesterday(string id, EventMasterType type) =>
        new()
        {
            eventId = id,
            eventType = type,
            startTime = "01/01/2020 12:00:00AM",
            endTime = GameTimeUtils
                .Now.AddDays(-1)
                .ToString(EventLeaderboardService.EVENT_DATE_FORMAT, CultureInfo.InvariantCulture),
            rankingRewards =
            [
                new()
                {
                    rankFrom = 1,
                    rankTo = 10,
                    rewards = [new("coins", RewardType.GET_COIN, 70)],
                },
            ],
        };

    /// <summary>As the server settles it: the rank stands at the end of the player's key.</summary>
    private Task TakePlace(string eventId, int rank) => Post(eventId, rank, points: 120);

    private Task Post(string eventId, int rank, int points) =>
        Post(eventId, OnlineIdentity.OfDevice, rank, points);

    /// <summary>
    /// The user key packs a row as id, name and avatar split by "_", then frame and rank split by
    /// "|". For rank 2 it ends in "_Juniper_|default|2", with an empty avatar.
    /// </summary>
    private Task Post(string eventId, OnlineIdentity player, int rank, int points) =>
        Send(
            "/songLeaderboard/leaderboard",
            new
            {
                leaderboardKey = $"{ApplicationInfo.Identifier}_{eventId}",
                userKey = $"{player.PlayerId}_Juniper_|default|{rank}",
                value = points,
            },
            player
        );
}
