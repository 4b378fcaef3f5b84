using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>The pictures on the device.</summary>
public sealed partial class CharacterGifData
{
    private static ICachedFileDownloader Copies => ApplicationClient.Instance.FileDownloaderClient;

    /// <summary>Whether they are all here and still good.</summary>
    public bool AreGifsCached() =>
        animations
            .Where(one => one.url.Length > 0)
            .All(one => Copies.IsCached(one.url, true, GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA));

    /// <summary>The files of all its pictures that are here.</summary>
    internal IEnumerable<string> FindPictures() =>
        animations
            .Select(one => one.url)
            .Concat([health_icon_url, health_icon_die_url])
            .Where(url => Uri.TryCreate(url, UriKind.Absolute, out _))
            .Select(Copies.GetLocalPath)
            .Where(File.Exists)
            .Distinct();

    public void DeleteCachedGifs()
    {
        foreach (var one in animations)
            Copies.DeleteCachedFile(one.url);
    }
}
