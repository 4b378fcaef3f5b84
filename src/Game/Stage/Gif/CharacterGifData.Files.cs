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

    public void DeleteCachedGifs()
    {
        foreach (var one in animations)
            Copies.DeleteCachedFile(one.url);
    }
}
