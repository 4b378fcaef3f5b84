using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Offers something for an advert, and tells the player when nothing comes of it.</summary>
public static class RewardedAd
{
    /// <param name="onWatched">Gives the reward.</param>
    /// <param name="onRefused">There was no advert, or the player did not watch it.</param>
    public static void Ask(Action onWatched, Action? onRefused = null)
    {
        if (AdsManager.ins is { } ads)
            ads.ShowRewardedAd(onWatched, Fail, Skip, isHideLoading: true);
        else
            Fail();

        void Fail() =>
            Refuse("No ads or network is not available, please try again later".Translated());

        void Skip() => Refuse("This ad is skipped".Translated());

        void Refuse(string reason)
        {
            onRefused?.Invoke();
            ToastManager.Instance.Refuse(reason);
        }
    }
}
