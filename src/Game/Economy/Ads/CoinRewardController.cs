using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Backend.Connection;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Economy;

/// <summary>Coins for adverts on the screens of online battles. The server says how many are left.</summary>
public sealed class CoinRewardController : Component
{
    private const float FadeTime = 0.5f;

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
        RefreshAvailableCoinAds(Player.availableCoinAds);
        txtCoinBonus?.Text = $"+{Bonus}";
    }

    public void OnWatchCoinAdsButtonClicked()
    {
        if (AdsManager.ins is { } ads)
            ads.ShowRewardedAd(ClaimCoinAds, RestoreCoinAdsButton, null, isHideLoading: true);
        else
            RestoreCoinAdsButton();
    }

    private void RefreshAvailableCoinAds(int left)
    {
        gGetCoinAdsButton?.SetActive(left > 0);
        gEmptyAvailableCoinAds?.SetActive(left < 1);
        txtAvailableCoinAds?.Text = left < 1 ? "" : $"Remain ads: {left}";
    }

    private void ClaimCoinAds()
    {
        gGetCoinAdsButton?.SetActive(false);
        circleLoading?.SetActive(true);
        if (server == null)
            OnCoinAdsClaimFailed();
        else
            server.OnWatchedCoinAds(
                new OnWatchedCoinAdsRequest { playerId = Player.playerId },
                OnCoinAdsClaimed,
                OnCoinAdsClaimFailed
            );
    }

    private void OnCoinAdsClaimed(OnWatchedCoinAdsResponse answer)
    {
        Balance.Add(CurrencyType.Coin, Bonus);
        Player.availableCoinAds = answer.availableCoinAds;
        ToastManager.Instance.showToast($"You got {Bonus} coins!");
        RestoreCoinAdsButton();
        RefreshAvailableCoinAds(answer.availableCoinAds);
    }

    private void OnCoinAdsClaimFailed()
    {
        networkErrorController?.Show(OnWatchCoinAdsButtonClicked);
        RestoreCoinAdsButton();
    }

    private void RestoreCoinAdsButton()
    {
        gGetCoinAdsButton?.SetActive(true);
        circleLoading?.SetActive(false);
        AlphaLoading.Instance.EndLoading(FadeTime);
    }
}
