using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>Asks for an update. The player's progress moves out first, and the code brings it back into the new version.</summary>
public sealed class ForceUpdateAdsBanner : CloudAdsBanner
{
    /// <summary>What the application should have.</summary>
    public string gameVersion = "";

    /// <summary>The application that is meant.</summary>
    public string packageId = "";
    public string backupId = LocalStoreHub.Instance.GetPlayerDataStorage().GetBackupDataId();

    public bool IsUpdateRequired
    {
        get
        {
            DebugLog.Log("Force update's package id: " + packageId);
            DebugLog.Log("Gameversion: " + ApplicationInfo.Version);
            return packageId == ApplicationInfo.Identifier
                && gameVersion != ApplicationInfo.Version;
        }
    }

    public override void OnClick()
    {
        DeviceMove.Ask(() => DeviceMove.Send(backupId));
        ApplicationClient.Instance.AdsBannerClient.Click(new OnAdsBannerClickedRequest(Id));
    }
}
