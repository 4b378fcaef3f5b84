namespace Lanternfall.Game.Backend;

/// <summary>Brings files from the network to given places on the device.</summary>
public interface IFileDownloadClient
{
    /// <param name="onSuccessWithCached">Told whether the file was there already.</param>
    /// <param name="onProgress">Told how much is here, from 0 to 1.</param>
    /// <param name="allowToCache">A file that is there will do, however old.</param>
    /// <param name="backupUrl">Asked when the first address fails; empty for none.</param>
    void Download(
        string fileUrl,
        string absoluteLocalFilePath,
        Action<bool> onSuccessWithCached,
        Action? onFailed,
        Action<float>? onProgress,
        bool allowToCache,
        string backupUrl
    );
}
