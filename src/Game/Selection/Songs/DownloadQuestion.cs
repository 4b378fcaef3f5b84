/*
 * Shows a yes-or-no popup before a download; only Yes goes on to the rewarded advert, which is
 * handed onPaid, while No just hides the popup.
 */
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>Offers songs for playing without a connection, in exchange for an advert.</summary>
internal static class DownloadQuestion
{
    public static void Ask(Action onPaid) =>
        CommonPopup.ins.Show(
            "DOWNLOAD SONG".Translated(),
            "Watch an ads to download song and play it offline? Thank for support us!".Translated(),
            "Yes".Translated(),
            () =>
            {
                // The popup is hidden first, so it isn't still open when the advert is asked for.
                CommonPopup.ins.Hide();
                RewardedAd.Ask(onPaid);
            },
            "No".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
}
