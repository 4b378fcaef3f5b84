using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Profile;

/// <summary>Sends the player's progress away. The code that it shows brings it back on any device.</summary>
public sealed class BackupGameDataPopup : Component
{
    public required Label backupDataId;

    private static string Id => LocalStoreHub.Instance.GetPlayerDataStorage().GetBackupDataId();

    /// <param name="button">Stays out of use until there is an answer.</param>
    public void OnBackupDataButtonClicked(Button button)
    {
        button.IsUsable = false;
        ApplicationClient.Instance.BackupClient.Backup(
            Id,
            _ => End("Backup data updated successfully".Translated(), isMoved: true),
            () => End("Failed".Translated(), isMoved: false)
        );

        void End(string news, bool isMoved)
        {
            button.IsUsable = true;
            ToastManager.Instance.showToast(news);
            if (isMoved)
                Moving.BeginAnew();
        }
    }

    public void OnCopyIdButtonClicked()
    {
        World.Device.Clipboard = Id;
        ToastManager.Instance.showToast("Copied to clipboard!".Translated());
    }

    protected override void OnEnabled()
    {
        var id = Id;
        // In two lines, each as long as the other.
        backupDataId.Text = id.Length > 20 ? id.Insert(19, "\n") : id;
        World.Preferences.Save();
    }
}
