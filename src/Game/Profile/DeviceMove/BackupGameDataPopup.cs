using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Profile;

/// <summary>Sends the player's progress away. The code that it shows brings it back on any device.</summary>
public sealed class BackupGameDataPopup : Component
{
    public required Label backupDataId;

    /// <summary>There only while no progress waits in the cloud that another one would replace.</summary>
    public Button? moveButton;

    /// <summary>Seen while progress waits there.</summary>
    public GameObject? gWaiting;

    private static string Id => LocalStoreHub.Instance.GetPlayerDataStorage().GetBackupDataId();

    private static IBackupClient Client => ApplicationClient.Instance.BackupClient;

    public void OnMoveButtonClicked() =>
        DeviceMove.Ask(() => OnBackupDataButtonClicked(moveButton!));

    /// <param name="button">Stays out of use until there is an answer, as does all else.</param>
    public void OnBackupDataButtonClicked(Button button)
    {
        button.IsUsable = false;
        DeviceMove.Send(Id, () => button.IsUsable = true);
    }

    public void OnCopyIdButtonClicked()
    {
        World.Device.Clipboard = Id;
        ToastManager.Instance.Confirm("Copied to clipboard!".Translated());
    }

    protected override void OnEnabled()
    {
        var id = Id;
        // In two lines, each as long as the other.
        backupDataId.Text = id.Length > 20 ? id.Insert(19, "\n") : id;
        World.Preferences.Save();
        Show(isWaiting: false);
        moveButton?.IsUsable = false;
        Client.Look(id, Show, () => Show(isWaiting: false));
    }

    private void Show(bool isWaiting)
    {
        moveButton?.IsUsable = true;
        moveButton?.GameObject.SetActive(!isWaiting);
        gWaiting?.SetActive(isWaiting);
    }
}
