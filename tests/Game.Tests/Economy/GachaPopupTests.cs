/*
 * Checks the draw popup and the controller that opens it on the mode-select menu, reading the
 * results from ticket and coin balances in LocalProgressStore. Tests of the popup alone go through
 * Open, which sets the tickets, makes the popup from its template and hands it the box. Tests of
 * the menu go through IsOpenOnTheMenu, which loads the scene and adds a new controller; the scene
 * must be defined and the number of starts set before that. The tests share a box that costs 20
 * tickets a round, and some change it before it is opened.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Economy;

public sealed class GachaPopupTests : GameTest
{
    private const string Ticket = "gacha_ticket";

    private readonly GachaMaster box = new()
    {
        id = "box",
        itemRequire = new ItemMaster { id = Ticket },
        numItemPerRound = 20,
        listRewards = [Reward("coins", RewardType.GET_COIN, 7), Reward("gems", default, 0)],
    };

    private static int Tickets => LocalProgressStore.GetGachaItemCount(Ticket);

    private static int Coins => LocalProgressStore.GetPlayerCoin();

    [Theory]
    [InlineData(RewardType.GET_COIN, 7)]
    [InlineData(RewardType.UNLOCK_WEEK, 30)]
    public void ADrawIsPaidAndGivesAtOnce(RewardType type, int coins)
    {
        // The reward keeps its num of 7 in both cases, yet an UNLOCK_WEEK is expected to bring 30
        // coins.
        box.listRewards[0] = Reward("first", type, 7);
        var popup = Open(tickets: 50);
        int before = Coins;
        popup.DrawGacha();
        // A round costs 20, so 50 tickets become 30. No time passes between the draw and this
        // check, so payment and reward cannot wait for the light to stop.
        Assert.Equal((30, before + coins), (Tickets, Coins));
        // Closing has no effect while the draw is still being shown; after the 200 steps below it
        // works.
        popup.Close();
        Assert.True(popup.content.IsActive);
        Play(200);
        Assert.True(RewardSystem.ins.GetRewardReceivedPopup().content!.IsActive);
        // The same sums as before the show: telling the reward must not give it a second time.
        Assert.Equal((30, before + coins), (Tickets, Coins));
        popup.Close();
        Assert.False(popup.content.IsActive);
    }

    [Fact]
    public void WithoutEnoughTicketsNothingHappens()
    {
        // One ticket short of the price of 20.
        var popup = Open(tickets: 19);
        int before = Coins;
        popup.DrawGacha();
        Play(200);
        Assert.Equal((19, before), (Tickets, Coins));
    }

    [Fact]
    public void TheLightStopsOnWhatWasDrawn()
    {
        // The reward that is drawn now lies in the second slot, so a light that merely stayed on
        // the first would fail.
        box.listRewards.Reverse();
        var popup = Open(tickets: 50);
        popup.DrawGacha();
        Play(200);
        // A slot counts as lit when its selection is at all visible, and Assert.Single fails on
        // none as well as on two.
        var lit = popup.listRewardUI.FindAll(slot => slot.selected.alpha > 0);
        Assert.Equal("coins", Assert.Single(lit).rewardId);
    }

    [Fact]
    public void ABoxOpensByItselfOnceWhenItCanBePaid()
    {
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_MODE_SELECT, _ => { }));
        // Three starts are too few even with enough tickets, and four are enough. The visit with
        // 19 tickets does not use up the one opening, but the visit with 20 does.
        GameWasStarted(3);
        Assert.False(IsOpenOnTheMenu(tickets: 20));
        GameWasStarted(4);
        Assert.False(IsOpenOnTheMenu(tickets: 19));
        Assert.True(IsOpenOnTheMenu(tickets: 20));
        Assert.False(IsOpenOnTheMenu(tickets: 20));
    }

    /// <summary>Whoever has opened it himself knows it, and a key that was meant for the menu costs nothing.</summary>
    [Theory]
    [InlineData(true, 20, 40)]
    [InlineData(false, 40, 40)]
    public void OnlyWhoAskedForABoxDrawsByEnter(bool isAskedFor, int left, int later)
    {
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_MODE_SELECT, _ => { }));
        GameWasStarted(4);
        // With 19 tickets nothing opens, but the visit leaves a controller in GachaController.ins
        // whose button can be clicked below.
        if (isAskedFor)
            Assert.False(IsOpenOnTheMenu(tickets: 19));
        SetTickets(40);
        if (isAskedFor)
            GachaController.ins!.OnClickGachaButton();
        else
            Assert.True(IsOpenOnTheMenu(tickets: 40));
        Play(30);
        // A box that was asked for takes Enter as a draw, and 40 tickets become 20. One that
        // opened by itself leaves all 40.
        World.Input.Keys.Report(Key.Return, isDown: true);
        Play();
        Assert.Equal(left, Tickets);
        // The tickets are set to 40 again, enough for a round, and still nothing opens: opening
        // the box by hand counts as the one time too.
        Assert.False(IsOpenOnTheMenu(later));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ABoxOpensItsOwnPopupOrElseTheUsualOne(bool isPopup)
    {
        // Without GachaLook the template makes an object that has no popup in it, and the
        // controller must fall back on the usual one.
        box.customGachaPopup = new Template(
            World,
            "moon",
            root =>
            {
                if (isPopup)
                    GachaLook.Build(root);
            }
        );
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_MODE_SELECT, _ => { }));
        GameWasStarted(4);
        Assert.True(IsOpenOnTheMenu(tickets: 20));
        var opened = World.FindFirst<GachaPopup>()!.GameObject.Name;
        Assert.Equal(isPopup, opened.StartsWith("moon", StringComparison.Ordinal));
    }

    /// <summary>Only the first reward is ever drawn.</summary>
    private static GachaRewardMaster Reward(string id, RewardType type, int num) =>
        new() { reward = new RewardData(id, type, num), weight = num };

    /// <summary>
    /// Adds the difference, which may be negative: going from 40 to 19 adds -21.
    /// </summary>
    private static void SetTickets(int count) =>
        LocalProgressStore.AddGachaItem(Ticket, count - Tickets);

    private GachaPopup Open(int tickets)
    {
        SetTickets(tickets);
        var popup = Templates.Make(GachaPopup.Path)!.Get<GachaPopup>()!;
        popup.Open(box);
        Play();
        return popup;
    }

    private void GameWasStarted(int times) =>
        World.Preferences.SetInt("number_time_play_game", times);

    /// <summary>
    /// Gives false both when there is no popup and when its content is hidden.
    /// </summary>
    private bool IsOpenOnTheMenu(int tickets)
    {
        SetTickets(tickets);
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play();
        new GameObject("gacha").Add(
            new GachaController { listGachasCollection = new() { listGachaMaster = [box] } }
        );
        Play();
        return World.FindFirst<GachaPopup>()?.content.IsActive == true;
    }
}
