using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Content;

/// <summary>Pictures from the network for those who show them themselves.</summary>
public static partial class ImageDownloader
{
    private static IFileStorage Files => LocalStoreHub.Instance.GetFileStorage();

    /// <summary>
    /// A routine that hands over the picture. It is kept as a file, which is good for ever.
    /// </summary>
    /// <param name="localFilePath">Empty to keep nothing.</param>
    /// <param name="success">Gets none when what came is no picture.</param>
    /// <param name="allowCache">The file will do when there is one.</param>
    public static IEnumerator DownloadImageCor(
        string imageUrl,
        string localFilePath,
        Action<Picture?> success,
        Action? failure,
        bool allowCache
    )
    {
        byte[] bytes = [];
        bool isThere = allowCache && Files.FileExists(localFilePath);
        if (isThere)
            yield return Files.ReadBytes(localFilePath, read => bytes = read);
        else
        {
            var transfer = World.Current.Web.Get(imageUrl, limits: PictureFiles.Limits);
            yield return transfer;
            if (transfer.Failure is { } reason)
            {
                DebugLog.Log(reason);
                failure?.Invoke();
                yield break;
            }
            DebugLog.Log($"Download {imageUrl} succes");
            bytes = transfer.Bytes;
        }
        var reading = PictureFiles.Read(bytes);
        yield return Wait.Until(() => reading.IsCompleted);
        if (!isThere && reading.Result != null && localFilePath.Length > 0)
            yield return Files.WriteBytes(localFilePath, bytes);
        success(reading.Result);
    }

    /// <summary>The same as a sprite; a placeholder when what came is no picture.</summary>
    public static IEnumerator DownloadImageCor(
        string imageUrl,
        string localFilePath,
        Action<Sprite?> success,
        Action? failure,
        bool allowCache
    ) =>
        DownloadImageCor(
            imageUrl,
            localFilePath,
            (Picture? picture) => success(PictureFiles.ToSprite(picture)),
            failure,
            allowCache
        );

    /// <summary>Keeps a file from the network below the player's folder.</summary>
    /// <param name="type">"image", which is kept as PNG whatever it was, or "json".</param>
    /// <param name="callback">Called with true when it is there, never when it could not be had.</param>
    public static Transfer download(
        string url,
        string imagePath,
        string type,
        Action<bool>? callback = null
    )
    {
        Log.Info("Downloading...");
        Log.Info("URL :: " + url);
        var transfer = World.Current.Web.Get(url, limits: PictureFiles.Limits);
        Coroutiner.Run(Keep(transfer, DataPaths.OfDownload(imagePath), type, callback));
        return transfer;
    }

    /// <summary>Hands over a picture without keeping it.</summary>
    [Promised]
    public static void LoadImgFromURL(string imgURL, Action<Picture?> callback) =>
        Coroutiner.Run(
            DownloadImageCor(
                imgURL,
                "",
                callback,
                () => Log.Error($"No picture from {imgURL}"),
                allowCache: false
            )
        );

    private static IEnumerator Keep(
        Transfer transfer,
        string path,
        string type,
        Action<bool>? callback
    )
    {
        yield return transfer;
        var bytes = transfer.Bytes;
        if (type == "image")
        {
            var reading = PictureFiles.Read(bytes);
            yield return Wait.Until(() => reading.IsCompleted);
            bytes = reading.Result?.ToPng() ?? [];
        }
        if (transfer.Failure != null || bytes.Length == 0 || path.Length == 0)
        {
            Log.Error(transfer.Failure ?? "Nothing to keep came for " + path);
            yield break;
        }
        yield return Files.WriteBytes(path, bytes);
        callback?.Invoke(true);
        Log.Info("Downloaded finish" + path);
    }
}
