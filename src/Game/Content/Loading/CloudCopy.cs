using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Content;

/// <summary>The copies of collections that are kept on the device.</summary>
internal static class CloudCopy
{
    /// <summary>Nothing happens without an address or a copy.</summary>
    public static void Delete(string? address)
    {
        if (string.IsNullOrEmpty(address))
            return;
        var path = ApplicationClient.Instance.FileDownloaderClient.GetLocalPath(address);
        LocalStoreHub.Instance.GetFileStorage().DeleteFile(path);
    }
}
