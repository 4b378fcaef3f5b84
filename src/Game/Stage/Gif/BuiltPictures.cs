using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Stage;

/// <summary>Brings the pictures of built characters, and keeps them on the device.</summary>
internal static class BuiltPictures
{
    /// <param name="use">Gets the file. It is not called when there is none.</param>
    public static IEnumerator Fetch(string url, Func<byte[], IEnumerator> use)
    {
        if (DataPaths.IsOwn(url))
        {
            yield return ReadOwn(DataPaths.OfPicture(url), use);
            yield break;
        }
        var client = ApplicationClient.Instance;
        var download = client.AssetClient.Download(
            url,
            DataPaths.OfPicture(url),
            GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA,
            isLoadData: true,
            backupUrl: "",
            isClearExpire: true
        );
        object? last = null;
        foreach (var step in download.Steps())
        {
            last = step;
            yield return step;
        }
        if (last is HttpTextResult { Data.Length: > 0 } file)
            yield return use(file.Data);
    }

    /// <summary>Whether it can be shown without the network.</summary>
    public static bool IsHere(string url) =>
        CastPictures.Has(url)
        || (DataPaths.IsOwn(url) || !IsExpired(url)) && File.Exists(DataPaths.OfPicture(url));

    /// <summary>What came is no picture: the next time it is fetched again. The player's own have nowhere to come from.</summary>
    public static void Forget(string url)
    {
        if (!DataPaths.IsOwn(url))
            LocalStoreHub.Instance.GetFileStorage().DeleteFile(DataPaths.OfPicture(url));
    }

    /// <summary>The usual face, then a losing and a winning one if there are any.</summary>
    public static IEnumerator FetchFaces(string url, Action<List<Sprite>> use) =>
        CastPictures.Has(url)
            ? CastPictures.FetchFaces(url, use)
            : FetchStill(url, picture => use(Faces.Cut(picture)));

    /// <summary>The picture, or the first frame of one that moves.</summary>
    public static IEnumerator FetchStill(string url, Action<Picture> use)
    {
        return Fetch(url, Read);

        IEnumerator Read(byte[] data)
        {
            var reading = PictureFiles.Read(data);
            while (!reading.IsCompleted)
                yield return null;
            if (reading is { IsCompletedSuccessfully: true, Result: { } picture })
                use(picture);
            else
                Forget(url);
        }
    }

    private static bool IsExpired(string url) =>
        LocalStoreHub
            .Instance.GetCachedAssetDataStorage()
            .IsExpired(url, GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA);

    private static IEnumerator ReadOwn(string path, Func<byte[], IEnumerator> use)
    {
        var reading = World.Current.Resources.Read(() =>
            File.Exists(path) ? File.ReadAllBytes(path) : []
        );
        while (!reading.IsCompleted)
            yield return null;
        if (reading is { IsCompletedSuccessfully: true, Result: { Length: > 0 } file })
            yield return use(file);
    }
}
