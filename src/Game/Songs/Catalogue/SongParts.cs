using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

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

    [Promised]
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

    [Promised]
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

/// <summary>The player's character in a shared song.</summary>
public class SongCharacter : BaseSongResource
{
    public string characterId = "";

    public override string Id => characterId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultBoyfriendId;

    protected override string Kind => nameof(SongCharacter);
}

/// <summary>The opponent in a shared song.</summary>
public class SongOpponent : BaseSongResource
{
    public string opponentId = "";

    public override string Id => opponentId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultOpponentId;

    protected override string Kind => nameof(SongOpponent);
}

/// <summary>Who watches in a shared song.</summary>
public class SongGirlfriend : BaseSongResource
{
    public string girlFriendId = "";

    public override string Id => girlFriendId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultGirlfriendId;

    protected override string Kind => nameof(SongGirlfriend);
}

/// <summary>The stage of a shared song.</summary>
public class SongStage : BaseSongResource
{
    public string stageId = "";

    public override string Id => stageId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultMapId;

    protected override string Kind => nameof(SongStage);
}

/// <summary>The song brings none: the player's own choice sings.</summary>
public sealed class DefaultSongCharacter : SongCharacter
{
    public DefaultSongCharacter() => name = "Default character";
}

/// <summary>The song brings none: that of the game is used.</summary>
public sealed class DefaultSongOpponent : SongOpponent;

/// <summary>The song brings none: that of the game is used.</summary>
public sealed class DefaultSongGirlfriend : SongGirlfriend;

/// <summary>The song brings none: that of the game is used.</summary>
public sealed class DefaultSongStage : SongStage;

/// <summary>A file that a shared song needs, and where on the device it goes.</summary>
public class ResourceDownloadInfo(string localPath, string url, string id)
{
    public string localPath = localPath;
    public string url = url;
    public string id = id;
}

/// <summary>There is nothing to download.</summary>
public sealed class EmptyResourceDownloadInfo(string localPath, string url)
    : ResourceDownloadInfo(localPath, url, id: "");
