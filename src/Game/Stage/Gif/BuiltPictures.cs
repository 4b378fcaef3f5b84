using Lanternfall.Engine.Drawing;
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

    /// <summary>What came is no picture: the next time it is fetched again.</summary>
    public static void Forget(string url) =>
        LocalStoreHub.Instance.GetFileStorage().DeleteFile(DataPaths.OfPicture(url));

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
}
