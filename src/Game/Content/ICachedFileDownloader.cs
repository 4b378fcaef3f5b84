using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Content;

/// <summary>
/// Bundles from the content network, kept on the device. A copy is good for so many hours; what an address leads to outside
/// the place for downloads is never kept.
/// </summary>
public interface ICachedFileDownloader
{
    /// <summary>
    /// A routine that yields <see cref="HttpProgress"/> and at last an <see cref="HttpAssetBundleResult"/> or an
    /// <see cref="HttpErrorResult"/>. A good copy is taken without asking the network.
    /// </summary>
    IEnumerator DownloadAssetBundle(string fileUrl, bool allowToCache, int numCachedHours);

    /// <summary>The same from the device alone.</summary>
    /// <param name="ignoreCacheExpired">A copy of any age will do.</param>
    IEnumerator LoadCachedAssetBundle(string fileUrl, bool ignoreCacheExpired, int numCachedHours);

    bool IsCached(string fileUrl, bool allowToCache, int numCachedHours);

    /// <summary>False when there is no copy, or when it cannot be deleted.</summary>
    bool DeleteCachedFile(string fileUrl);

    /// <summary>Empty for an address whose copy would lie where others keep their files.</summary>
    string GetLocalPath(string fileUrl);
}
