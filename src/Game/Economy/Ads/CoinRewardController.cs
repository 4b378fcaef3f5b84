/*
 * Lets the player watch an advert for coins and has the server confirm each claim. The button
 * leads through RewardedAd to ClaimCoinAds, which asks the server and ends in OnCoinAdsClaimed or
 * OnCoinAdsClaimFailed. The number of adverts left lives in the shared Player, and
 * RefreshAvailableCoinAds turns it into what is seen. Show has to run before a claim, because it
 * fetches the server. Answers may arrive after the component is destroyed, so the interface is
 * touched only after a check of IsDestroyed.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>Coins for adverts on the screens of online battles. The server says how many are left.</summary>
public sealed class CoinRewardController : Component
{
    public NetworkErrorController? networkErrorController;
    public GameObject? gGetCoinAdsButton;

    /// <summary>Shown when no advert is left.</summary>
    public GameObject? gEmptyAvailableCoinAds;
    public GameObject? circleLoading;
    public Label? txtCoinBonus;
    public Label? txtAvailableCoinAds;

    private IApplicationServer? server;

    private static Player Player => BattleGameConfiguration.Instance.Player;
    private static int Bonus => GameConfig.Online.COIN_ADS_BONUS;

    public void Show()
    {
        GameObject.SetActive(true);
        server = ApplicationMonoServer.Instance?.Server;
        // The number known so far is shown at once; if it is below one, the server is asked and
        // Note corrects the sheet later.
        RefreshAvailableCoinAds(Player.availableCoinAds);
        txtCoinBonus?.Text = $"+{Bonus}";
        if (Player.availableCoinAds < 1)
            AskForNewAds();
    }

    public void OnWatchCoinAdsButtonClicked() => RewardedAd.Ask(ClaimCoinAds, RestoreCoinAdsButton);

    /// <summary>The game may have been running since yesterday.</summary>
    private void AskForNewAds() =>
        server?.GetPlayer(
            new GetPlayerRequest { playerId = Player.playerId },
            player => Note(player.availableCoinAds),
            null
        );

    private void Note(int left)
    {
        // Stored even if the sheet is gone, so that the next one starts with the right number.
        Player.availableCoinAds = left;
        if (!IsDestroyed)
            RefreshAvailableCoinAds(left);
    }

    private void RefreshAvailableCoinAds(int left)
    {
        gGetCoinAdsButton?.SetActive(left > 0);
        gEmptyAvailableCoinAds?.SetActive(left < 1);
        txtAvailableCoinAds?.GameObject.SetActive(left > 0);
        txtAvailableCoinAds?.Say(() =>
            left < 1 ? "" : string.Format("Remain ads: {0}".Translated(), left)
        );
    }

    private void ClaimCoinAds()
    {
        gGetCoinAdsButton?.SetActive(false);
        circleLoading?.SetActive(true);
        // Without a server the claim takes the same way as a failed request, so the button comes
        // back.
        if (server == null)
            OnCoinAdsClaimFailed();
        else
            server.OnWatchedCoinAds(
                new OnWatchedCoinAdsRequest { playerId = Player.playerId },
                OnCoinAdsClaimed,
                OnCoinAdsClaimFailed
            );
    }

    /// <summary>The coins are his, even if he has left the screen by now.</summary>
    private void OnCoinAdsClaimed(OnWatchedCoinAdsResponse answer)
    {
        // Zero still pays: it was the last advert. A negative number brings no coins.
        if (answer.availableCoinAds >= 0)
        {
            Balance.Add(CurrencyType.Coin, Bonus);
            ToastManager.Instance.Confirm(string.Format("You got {0} coins!".Translated(), Bonus));
        }
        // This order matters: restoring shows the button in any case, and Note then hides it if
        // nothing is left.
        RestoreCoinAdsButton();
        Note(answer.availableCoinAds);
    }

    /// <summary>The advert was watched: it need not be watched again.</summary>
    private void OnCoinAdsClaimFailed()
    {
        // Passes on the claim alone, so trying again asks the server and not for another advert.
        if (!IsDestroyed)
            networkErrorController?.Show(ClaimCoinAds);
        RestoreCoinAdsButton();
    }

    private void RestoreCoinAdsButton()
    {
        // Comes before the check because the overlay is shared and would stay over the screen if
        // this sheet were destroyed.
        AlphaLoading.Instance.EndLoading();
        if (IsDestroyed)
            return;
        gGetCoinAdsButton?.SetActive(true);
        circleLoading?.SetActive(false);
    }
}
