using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using SkiaSharp;

namespace Lanternfall.Game.Content;

/// <summary>
/// Shows a picture from the network, or a copy of it on the device. Its object hides while there is none. What was asked for
/// last is what shows, however long the earlier ones take.
/// </summary>
public sealed class ImageLoader : Component
{
    public Image? image;

    private int latestCall;

    private static IFileStorage Files => LocalStoreHub.Instance.GetFileStorage();

    /// <param name="localPath">Where the copy is kept; empty for none.</param>
    /// <param name="cacheHours">From 1 upwards a copy will do, as long as a song catalogue would be fresh.</param>
    public void LoadFromUrl(string? url, string localPath, int cacheHours)
    {
        latestCall++;
        if (string.IsNullOrEmpty(url))
        {
            GameObject.SetActive(false);
            return;
        }
        bool isFresh =
            cacheHours >= 1
            && !LocalStoreHub.Instance.GetCachedAssetDataStorage().IsExpired(url)
            && Files.FileExists(localPath);
        Start(
            isFresh
                ? LoadLocalImage(localPath, latestCall)
                : DownloadImage(url, localPath, latestCall)
        );
    }

    [Promised]
    public void LoadFromUrlWithoutCache(string url) => Start(DownloadImage(url, "", ++latestCall));

    /// <summary>Tints the picture, whatever it will be.</summary>
    public void SetBackgroundColor(SKColorF color)
    {
        if (image != null)
            image.color = color;
    }

    /// <summary>It goes on while the object is hidden, and a copy is kept even when nobody looks any more.</summary>
    private static void Start(IEnumerator loading) =>
        ApplicationClient.Instance.StartRoutine(loading);

    private IEnumerator DownloadImage(string url, string path, int call)
    {
        var transfer = World.Current.Web.Get(url, limits: PictureFiles.Limits);
        yield return transfer;
        if (transfer.Failure is { } reason)
        {
            DebugLog.Log(reason);
            if (IsWanted(call))
                GameObject.SetActive(false);
            yield break;
        }
        DebugLog.Log($"Download {url} succes");
        var reading = PictureFiles.Read(transfer.Bytes, image.OrNone());
        yield return Wait.Until(() => reading.IsCompleted);
        Show(reading.Result, call);
        if (path.Length == 0 || reading.Result == null)
            yield break;
        yield return Files.WriteBytes(path, transfer.Bytes);
        LocalStoreHub
            .Instance.GetCachedAssetDataStorage()
            .SetCachedTime(World.Current.Device.UtcNow, url);
    }

    private IEnumerator LoadLocalImage(string path, int call)
    {
        DebugLog.Log("LOAD FROM LOCAL: " + path);
        byte[] bytes = [];
        yield return Files.ReadBytes(path, read => bytes = read);
        var reading = PictureFiles.Read(bytes, image.OrNone());
        yield return Wait.Until(() => reading.IsCompleted);
        Show(reading.Result, call);
    }

    private void Show(Picture? picture, int call)
    {
        if (!IsWanted(call))
            return;
        GameObject.SetActive(true);
        if (image == null)
            return;
        image.Sprite = PictureFiles.ToSprite(picture);
        // One that fills a window is cut off there rather than squeezed.
        if (image.Get<AspectFit>() is { } fit && image.Sprite is { Area: var area })
            fit.Ratio = area.Width / area.Height;
    }

    private bool IsWanted(int call) => !IsDestroyed && call == latestCall;
}
