/*
 * A banner view that opens only for a required update, and lets the player copy the backup code to
 * the clipboard.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Shows the code of the player's progress beside the way to the update.</summary>
public sealed class ForceUpdateCloudBannerItemController : CloudAdsBannerItemController
{
    public required Label backupDataId;

    public override void Show(CloudAdsBanner banner)
    {
        // Turn has already made this banner the current one; returning before the base call leaves
        // the view's visibility and texts untouched.
        if (banner is not ForceUpdateAdsBanner { IsUpdateRequired: true } update)
            return;
        base.Show(banner);
        backupDataId.Text = update.backupId;
    }

    public void OnCopyBackupDataButtonClicked()
    {
        World.Device.Clipboard = backupDataId.Text;
        ToastManager.Instance.Confirm("Copied to clipboard!".Translated());
    }
}
