/*
 * Checks the adverts that pay 10 coins to a player who cannot afford the next week. LackCoins
 * walks through the lobby to the popup and on to the advert panel, then Watch presses the button
 * and plays the advert to its end. The server decides whether it pays, so it has to be in place
 * before the lobby opens. The days' supply is five, as one watched advert leaves four.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Tests.Economy;

namespace Lanternfall.Game.Tests.Battles;

public sealed class CoinAdsTests : LobbyTest
{
    private readonly SoloServer server = new();

    public CoinAdsTests() => ApplicationMonoServer.Instance!.Server = server;

    [Fact]
    public void WhoLacksCoinsForAWeekGetsThemForAnAdvertOnce()
    {
        var panel = LackCoins();
        // This counter stands outside the lobby and exists before the payment, so it shows that
        // displays already open follow the new sum.
        var counter = new GameObject("coins").Add(
            new CoinInterface { txtCoin = new GameObject("amount").Add<Label>() }
        );
        Watch(panel);
        Assert.Equal(
            (390, 4),
            (LocalProgressStore.GetPlayerCoin(), Battle.Player.availableCoinAds)
        );
        Assert.Equal("390", counter.txtCoin!.Text);
    }

    [Theory]
    [InlineData(4, 390)]
    [InlineData(5, 380)]
    public void OnlyTheDaysAdvertsPay(int watched, int coins)
    {
        var panel = LackCoins();
        // These calls go straight to the server and tell the panel nothing. After four the fifth
        // still pays, 380 + 10 = 390; after five the server refuses and the coins stay.
        for (int i = 0; i < watched; i++)
            server.OnWatchedCoinAds(new(), null, null);
        Watch(panel);
        Assert.Equal(coins, LocalProgressStore.GetPlayerCoin());
        Assert.True(panel.gEmptyAvailableCoinAds!.IsActive);
        Assert.False(panel.gGetCoinAdsButton!.IsActive);
    }

    [Fact]
    public void WhoPlaysOverMidnightFindsNewAdverts()
    {
        var panel = LackCoins();
        // Only the game's own count is emptied; the server has seen no advert today, so Show has
        // to offer one again.
        Battle.Player.availableCoinAds = 0;
        panel.Show();
        Assert.True(panel.gGetCoinAdsButton!.IsActive);
    }

    [Fact]
    public void AWatchedAdvertPaysWhenTheLineIsThereAgain()
    {
        ApplicationMonoServer.Instance!.Server = new BrokenLine();
        var panel = LackCoins();
        Watch(panel);
        Assert.Equal(380, LocalProgressStore.GetPlayerCoin());
        panel.networkErrorController!.Retry();
        Assert.Equal(390, LocalProgressStore.GetPlayerCoin());
    }

    /// <summary>Opens the adverts from the popup that says what is missing.</summary>
    private CoinRewardController LackCoins()
    {
        LocalProgressStore.SetPlayerCoin(380);
        OpenLobby();
        Lobby.NextWeek();
        Lobby.OnUnlockWeekByCoinButtonClicked();
        Lobby
            .coinWarninngPopup.errorPopup!.AllInChildren<Button>()
            .Single(button => button.GameObject.Name == "More coins")
            .Press();
        return Find<CoinRewardController>();
    }

    private void Watch(CoinRewardController panel)
    {
        panel.OnWatchCoinAdsButtonClicked();
        Adverts.Watch(World);
    }

    /// <summary>Until somebody tries again.</summary>
    private sealed class BrokenLine : SoloServer
    {
        private bool hasFailed;

        public override void OnWatchedCoinAds(
            OnWatchedCoinAdsRequest request,
            Action<OnWatchedCoinAdsResponse>? onSuccess,
            Action? onFailed
        )
        {
            if (hasFailed)
                base.OnWatchedCoinAds(request, onSuccess, onFailed);
            else
                onFailed?.Invoke();
            // Set last, so a call made from within onFailed would fail as well.
            hasFailed = true;
        }
    }
}
