using Lanternfall.Engine.Network;

namespace Lanternfall.Game.Backend;

/// <summary>Brings files from the network to given places on the device.</summary>
public interface IFileDownloadClient
{
    /// <param name="onSuccessWithCached">Told whether the file was there already.</param>
    /// <param name="onProgress">Told how much is here, from 0 to 1.</param>
    /// <param name="allowToCache">A file that is there will do, however old.</param>
    /// <param name="backupUrl">Asked when the first address fails; empty for none.</param>
    /// <param name="limits">For a file whose size can be told beforehand.</param>
    void Download(
        string fileUrl,
        string absoluteLocalFilePath,
        Action<bool> onSuccessWithCached,
        Action? onFailed,
        Action<float>? onProgress,
        bool allowToCache,
        string backupUrl,
        TransferLimits? limits = null
    );

    /// <summary>
    /// A routine that yields <see cref="HttpProgress"/> and at last one <see cref="HttpTextResult"/> or
    /// <see cref="HttpErrorResult"/>. When it takes long and there is a backup address, the player is asked whether to
    /// change to it.
    /// </summary>
    /// <param name="cachedHours">Above 0, a file that is there will do, however old, and a fresh one is kept.</param>
    /// <param name="isLoadData">The result has the content too.</param>
    /// <param name="isClearExpire">A kept file that is older than the hours goes before the network is asked.</param>
    IEnumerator Download(
        string fileUrl,
        string absoluteLocalFilePath,
        int cachedHours,
        bool isLoadData,
        string backupUrl,
        bool isClearExpire
    );
}
