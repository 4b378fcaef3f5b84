using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Chart;

/// <summary>Something that a shared song brings with it: a character, an opponent, a girlfriend or a stage.</summary>
public abstract class BaseSongResource
{
    public string assetId = "";
    public string avatarUrl = "";
    public string name = "";

    /// <summary>Empty for what comes with the game.</summary>
    public string assetBundleUrl = "";

    public abstract string Id { get; }

    /// <summary>What comes with the game and is meant; that which everybody has, unless another is named.</summary>
    public string AssetId => assetId.Length > 0 ? assetId : DefaultAssetId;

    public bool IsBundleCached =>
        LocalStoreHub.Instance.GetFileStorage().FileExists(GetBundlePath());

    protected abstract string DefaultAssetId { get; }

    /// <summary>Names the folder of all resources like this one.</summary>
    protected abstract string Kind { get; }

    /// <summary>The folder of one resource. Empty for an id that would lead to another place.</summary>
    public static string GetCachePath(string kind, string id) =>
        DataPaths.OfId("cache/resources/" + kind, id);

    /// <summary>Empty when the resource can have no files.</summary>
    public string GetBundlePath() => PathOf("bundle");

    /// <inheritdoc cref="GetBundlePath"/>
    public string GetAvatarPath() => PathOf("avatar.png");

    public ResourceDownloadInfo GetDownloadInfo() =>
        assetBundleUrl.Length > 0
            ? new ResourceDownloadInfo(GetBundlePath(), assetBundleUrl, Id)
            : new EmptyResourceDownloadInfo("", "");

    public void DownloadBundle(Action? onSuccess, Action? onFailed)
    {
        if (ApplicationMonoServer.Instance?.Server is { } server && GetBundlePath().Length > 0)
            server.DownloadPublicFile(
                assetBundleUrl,
                GetBundlePath(),
                _ => onSuccess?.Invoke(),
                onFailed
            );
        else
            onFailed?.Invoke();
    }

    private string PathOf(string file) =>
        GetCachePath(Kind, Id) is { Length: > 0 } folder ? $"{folder}/{file}" : "";
}
