/*
 * Follows cups and coins through the lobby: which weeks they open, what a purchase costs and what
 * an unfinished battle takes or brings. Most tests set the player's cups and coins, open the lobby
 * with a server that answers, fails or waits, and then compare the balance. Leaving the scene,
 * opening the lobby again or calling WeekPurchase directly stands for interruptions. The common
 * rule is that each purchase, penalty and victory counts once, however often it is looked at.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Economy;

namespace Lanternfall.Game.Tests.Battles;

public sealed class LobbyWeekTests : LobbyTest
{
    [Fact]
    public void ANewPlayerMayFightForTheFirstWeekAndSeesWhatTheNextOneAsksFor()
    {
        PlayerHas(0);
        OpenLobby();
        // Weeks are counted one lower than they are labelled: while week 1 is chosen, the next one
        // is called WEEK 3. It needs 40 cups or 400 coins, and the one after it 70 cups.
        Assert.Equal((1, false), (Lobby.weekDropdown.GetCurrentWeek(), IsLocked));
        Assert.Equal("WEEK 3 : 40 cups", Lobby.txtNextWeek.Text);
        Lobby.NextWeek();
        Assert.Equal((true, "40 cups", "400"), (IsLocked, Lobby.txtLockWeek.Text, Price));
        Assert.Equal("WEEK 4 : 70 cups", Lobby.txtNextWeek.Text);
        Lobby.NextWeek();
        // Nothing follows the last week, so the label must be emptied and not keep the text of the
        // week before.
        Assert.Equal("", Lobby.txtNextWeek.Text);
    }

    /// <summary>
    /// The price is 400, so 399 coins buy nothing and exactly 400 are enough.
    /// </summary>
    [Theory]
    [InlineData(399, 399)]
    [InlineData(400, 0)]
    public void CoinsPayForAWeekOnlyWhenThereAreEnough(int coins, int left)
    {
        LocalProgressStore.SetPlayerCoin(coins);
        PlayerHas(0);
        OpenLobby();
        Lobby.NextWeek();
        if (left == 0)
            Seller.Ask(Lobby.OnUnlockWeekByCoinButtonClicked);
        else
            Lobby.OnUnlockWeekByCoinButtonClicked();
        Assert.Equal(left, LocalProgressStore.GetPlayerCoin());
        // Leaving the lobby gives back the coins of a purchase that is still open. This one is
        // either complete or was never made, so the balance must not move.
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play();
        Assert.Equal(left, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void CoinsForAWeekThatStaysClosedComeBack()
    {
        var server = new SilentServer();
        BuyAWeek(server);
        // Asks the server a second time for the same purchase. The balance stays at 50, since the
        // 400 coins were taken with the first attempt.
        Lobby.networkErrorController.Retry();
        Assert.Equal((2, 50), (server.Asked, LocalProgressStore.GetPlayerCoin()));
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play();
        // With the lobby gone nobody can try again, so the 400 coins return to the 50 that were
        // left.
        Assert.Equal(450, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void AWeekThatOpensAfterThePlayerHasLeftIsPaidAllTheSame()
    {
        var server = new SlowServer();
        BuyAWeek(server);
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play();
        // The success comes after the lobby is gone. The week then counts as bought, so the coins
        // stay spent and week 2 is noted for the player.
        server.Answer();
        Assert.Equal(50, LocalProgressStore.GetPlayerCoin());
        Assert.Equal(2, Battle.Player.playerTrophy!.maxWeek);
    }

    /// <summary>The game begins anew before the server has answered.</summary>
    [Theory]
    [InlineData(1, 450)]
    [InlineData(2, 50)]
    public void ACrashGivesTheCoinsBackUnlessTheWeekIsOpen(int openWeek, int left)
    {
        BuyAWeek(new SilentServer());
        Assert.Equal(50, LocalProgressStore.GetPlayerCoin());
        // Stands for the next start: the coins come back before anyone knows whether the server
        // opened the week.
        WeekPurchase.GiveBack();
        Assert.Equal(450, LocalProgressStore.GetPlayerCoin());
        // The server's highest open week decides. With 1 the purchase failed and 450 coins remain;
        // with 2 it went through and the 400 are taken again.
        WeekPurchase.Settle(openWeek);
        Assert.Equal(left, LocalProgressStore.GetPlayerCoin());
        // The purchase was closed by the first call, so even a week that is open now must not be
        // charged for.
        WeekPurchase.Settle(2);
        Assert.Equal(left, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void ALobbyThatIsGoneLeavesTheNextBattleAlone()
    {
        var server = new SlowServer();
        ApplicationMonoServer.Instance!.Server = server;
        OpenLobby();
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play();
        // The player has gone on to another battle. The old lobby's request fails only now, and it
        // must not clear or replace the foe chosen since.
        var foe = Battle.Foe = new FakeFoe();
        server.Answer();
        Assert.Same(foe, Battle.Foe);
    }

    [Fact]
    public void ALeftBattleCostsCupsOnce()
    {
        PlayerHas(1000);
        LocalStoreHub.Instance.GetPlayerDataStorage().SaveAbandonedGame("game", 10, "song");
        OpenLobby();
        Assert.Equal(990, Battle.Player.TotalTrophy);
        Assert.Contains("10 cups", CommonPopup.ins.messageText!.Text);
        // The first visit took 10 of 1000 cups and told of it. The second must find nothing left
        // to settle.
        OpenLobby();
        Assert.Equal(990, Battle.Player.TotalTrophy);
    }

    /// <summary>The server may have taken them when the battle told that it was left; a killed one could not.</summary>
    [Theory]
    [InlineData(100, 90)]
    [InlineData(90, 90)]
    [InlineData(4, 0)]
    public void ABattleThatWasKilledCostsItsCupsOnceWhoeverTakesThem(int now, int left)
    {
        // The cups before the battle. A player with 90 had 100, so the server has already taken
        // ten and the lobby takes no more, yet still tells of 10. Four cups become zero, not minus
        // six, and the message says 4.
        int before = now == 90 ? 100 : now;
        PlayerHas(now);
        LocalStoreHub
            .Instance.GetPlayerDataStorage()
            .SaveAbandonedGame("game", 10, "song", crowns: before);
        OpenLobby();
        Assert.Equal(left, Battle.Player.TotalTrophy);
        Assert.Contains($"{before - left} cups", CommonPopup.ins.messageText!.Text);
    }

    [Fact]
    public void AVictoryThatWasNotCountedComesWithTheNextVisitAndOnce()
    {
        var song = new SongTrophy { songId = "marrowbeat", gameId = "battle" };
        var server = new SoloServer();
        // The line broke before the answer came.
        OpenVictories.Send(new SilentServer(), song, _ => { }, null);
        // The server counts the victory, but the game has not heard of it and still holds it as
        // open. Sending it again with the same game id must not count twice.
        server.WinSong(song, null, null);
        ApplicationMonoServer.Instance!.Server = server;
        LocalProgressStore.SetPlayerCoin(0);
        PlayerHas(0);
        // The first visit brings in the 12 cups and the coins. The second must show the same
        // totals.
        for (int i = 0; i < 2; i++)
        {
            OpenLobby();
            Assert.Equal(
                (12, GameConfig.Online.WIN_SONG_COIN),
                (Battle.Player.TotalTrophy, LocalProgressStore.GetPlayerCoin())
            );
        }
        Assert.Contains("12 cups", CommonPopup.ins.messageText!.Text);
    }

    /// <summary>The server knows only which weeks were bought.</summary>
    [Fact]
    public void CupsThatAreGoneCloseTheWeeksThatTheyHadOpened()
    {
        // The penalty leaves 65 of 75 cups, below the 70 that week 3 needs. The week stays chosen
        // but is locked, and the highest open one is 2.
        PlayerHas(75);
        Battle.Settings = MatchSettings.ForWeek(3, GameDifficulty.normal);
        LocalStoreHub.Instance.GetPlayerDataStorage().SaveAbandonedGame("game", 10, "song");
        OpenLobby();
        Assert.Equal((3, true), (Lobby.weekDropdown.GetCurrentWeek(), IsLocked));
        Assert.Equal(2, Battle.Player.playerTrophy!.MaxWeek);
    }

    [Fact]
    public void ABoughtWeekIsListedAsOpen()
    {
        var server = new SlowServer();
        ApplicationMonoServer.Instance!.Server = server;
        LocalProgressStore.SetPlayerCoin(400);
        PlayerHas(0);
        OpenLobby();
        Lobby.NextWeek();
        Assert.Equal("Week 3  ·  40 cups", Listed);
        Seller.Ask(Lobby.OnUnlockWeekByCoinButtonClicked);
        // Answers the purchase, not the earlier question about the player, since each request
        // replaces the one before. The list must then drop the price without being opened anew.
        server.Answer();
        Assert.Equal(("Week 3", false), (Listed, IsLocked));
    }

    [Fact]
    public void WhoeverIsNotOnlineIsToldSoAndFindsBack()
    {
        GameConfig.IS_ENABLE_ONLINE_MODE = 0;
        ApplicationMonoServer.Instance!.Server = null;
        OpenLobby();
        Assert.True(Lobby.gClosed.IsActive);
        Lobby.OnHomeButtonClicked();
        WaitFor(SceneController.SCENE_MODE_SELECT);
        Assert.Equal(SceneController.SCENE_MODE_SELECT, Scene);
    }

    [Fact]
    public void TheChosenWeekStaysForTheNextVisit()
    {
        PlayerHas(1000);
        Battle.Settings = MatchSettings.ForWeek(3, GameDifficulty.hard);
        OpenLobby();
        Assert.Equal(3, Lobby.weekDropdown.GetCurrentWeek());
        Assert.Equal(GameDifficulty.hard, Lobby.difficultyController.GetDifficulty());
    }

    /// <summary>He asked for it when the last battle was over.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoWantsAnotherBattleIsOnTheWayToIt(bool isWithFriend)
    {
        PlayerHas(1000);
        // A real friend leads to the invitation and an EmptyFriend to the search for anybody. Week
        // 3 comes from the settings, and the 1000 cups keep it open.
        Battle.NextFoe = isWithFriend ? new Friend { friendId = "ann" } : new EmptyFriend();
        Battle.Settings = MatchSettings.ForWeek(3, GameDifficulty.hard);
        OpenLobby();
        Assert.Equal(
            (true, 3, isWithFriend, true),
            (
                Setup.GameObject.IsActive,
                Setup.customBattleWeekController.GetCurrentWeek(),
                Setup.btnInviteBattle.GameObject.IsActive,
                Setup.closeButton.IsActive
            )
        );
        Setup.Close();
        // The wish for another battle was used up by the first visit, so a second one must begin
        // with the plain lobby.
        OpenLobby();
        Assert.False(Setup.GameObject.IsActive);
    }

    /// <summary>For 400 of 450 coins.</summary>
    private void BuyAWeek(IApplicationServer server)
    {
        ApplicationMonoServer.Instance!.Server = server;
        LocalProgressStore.SetPlayerCoin(450);
        PlayerHas(0);
        OpenLobby();
        Lobby.NextWeek();
        Seller.Ask(Lobby.OnUnlockWeekByCoinButtonClicked);
    }

    private bool IsLocked => Lobby.gLockWeek.IsActive;

    /// <summary>The chosen week, as the list of all weeks has it.</summary>
    private string Listed =>
        Lobby.weekDropdown.dropdown!.options[Lobby.weekDropdown.dropdown.Value];

    private string Price => Lobby.txtUnlockPrice.Text;

    /// <summary>Opens weeks, but does not know who plays. Answers when the test says so.</summary>
    private sealed class SlowServer : MockApplicationServer
    {
        /// <summary>
        /// Holds only the latest request, so a test has to call it before the lobby asks for
        /// something else. Until the first request it does nothing.
        /// </summary>
        public Action Answer { get; private set; } = () => { };

        /// <summary>
        /// Keeps the failure, so the player set by the test stays as he is when the answer comes.
        /// </summary>
        public override void GetPlayer(
            GetPlayerRequest request,
            Action<Player>? onSuccess,
            Action? onFailed
        ) => Answer = onFailed!;

        public override void UnlockWeek(
            UnlockWeekRequest request,
            Action<UnlockWeekResponse>? onSuccess,
            Action? onFailed
        ) => Answer = () => onSuccess!(new UnlockWeekResponse { maxWeek = request.maxWeek });
    }
}
