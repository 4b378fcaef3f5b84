/*
 * Shows a coin count on a label and keeps it current through three server events. OnFirstFrame
 * subscribes and OnDestroyed unsubscribes, and both the events and the first display end in the
 * Show overload that takes a number.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Economy;

/// <summary>The player's coins on the screens of online battles, as the server tells them.</summary>
public sealed class CoinInterface : Component
{
    public Label? txtCoin;

    private IApplicationServer? server;

    protected override void OnFirstFrame()
    {
        // Comes before the server check, so without a server the label reads 0.
        Show(0);
        // Kept in a field so that OnDestroyed unsubscribes from the same object.
        server = ApplicationMonoServer.Instance?.Server;
        if (server == null)
            return;
        server.CoinSpent += OnCoinSpent;
        server.CoinAdsWatched += OnCoinAdsWatched;
        server.PlayerChanged += Show;
        Show(BattleGameConfiguration.Instance.Player);
    }

    protected override void OnDestroyed()
    {
        if (server == null)
            return;
        server.CoinSpent -= OnCoinSpent;
        server.CoinAdsWatched -= OnCoinAdsWatched;
        server.PlayerChanged -= Show;
    }

    private void OnCoinSpent(SpendCoinResponse answer) => Show(answer.remainCoin);

    /// <summary>
    /// The answer itself is not read; the count comes from the configuration's player.
    /// </summary>
    private void OnCoinAdsWatched(OnWatchedCoinAdsResponse answer) =>
        Show(BattleGameConfiguration.Instance.Player);

    private void Show(Player player) => Show(player.playerTrophy?.Coin ?? 0);

    private void Show(int coins) => txtCoin?.Text = coins.ToString(CultureInfo.InvariantCulture);
}
