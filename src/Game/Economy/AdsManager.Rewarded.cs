using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Adverts that the player watches for a reward.</summary>
public partial class AdsManager
{
    /// <summary>Exactly one of the actions will be called.</summary>
    /// <param name="successCb">The player watched it and gets his reward.</param>
    /// <param name="failCb">There was none to be had.</param>
    /// <param name="skipCb">The player did not watch it to the end.</param>
    /// <param name="isHideLoading">An overlay that the caller has over the screen goes with the advert.</param>
    public void ShowRewardedAd(
        Action? successCb,
        Action? failCb,
        Action? skipCb,
        bool isHideLoading
    ) => Templates.MakeLasting<StandInAd>(StandInAd.Path).Show(successCb, failCb, skipCb);

    public virtual bool IsRewardedInterstitialAdReady() => true;

    /// <inheritdoc cref="ShowRewardedAd"/>
    public void ShowRewardedInterstitialAd(Action? successCb, Action? failCb, Action? skipCb) =>
        ShowRewardedAd(successCb, failCb, skipCb, isHideLoading: true);
}
