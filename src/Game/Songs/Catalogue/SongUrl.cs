using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Where the stage of a song is downloaded from for one difficulty.</summary>
public sealed class SongUrl
{
    public GameDifficulty difficultMode;
    public string assetUrl = "";
    public string backupAssetUrl = "";

    public bool IsValid => assetUrl.Length > 0 || HasBackupUrl;
    public bool HasBackupUrl => backupAssetUrl.Length > 0;
}

/// <summary>
/// Where a song's stages are downloaded from and to. A difficulty without any address shares those of the normal one.
/// </summary>
public sealed class SongUrlCollection
{
    public List<SongUrl> songUrls =
    [
        .. Enum.GetValues<GameDifficulty>().Select(mode => new SongUrl { difficultMode = mode }),
    ];

    [Promised]
    public List<SongUrl> SongUrls => songUrls;

    public IEnumerable<string> AssetUrls =>
        songUrls.Select(url => url.assetUrl).Where(url => url.Length > 0);

    public IEnumerable<string> BackupAssetUrls =>
        songUrls.Select(url => url.backupAssetUrl).Where(url => url.Length > 0);

    [Promised]
    public IEnumerable<string> AllUrls => AssetUrls.Concat(BackupAssetUrls.Except(AssetUrls));

    /// <summary>Empty when there is none, even if there is a backup address.</summary>
    public string GetAssetUrl(GameDifficulty difficulty) => Choose(difficulty)?.assetUrl ?? "";

    public string GetBackupAssetUrl(GameDifficulty difficulty) =>
        Choose(difficulty)?.backupAssetUrl ?? "";

    public string GetBundleName(string songId, GameDifficulty difficulty) =>
        BundleName(songId, Choose(difficulty));

    /// <summary>Where the downloaded stage lies. Empty for a song whose id would lead out of the folder.</summary>
    public string GetCachedAssetPath(string songId, GameDifficulty difficulty) =>
        PathOf(GetBundleName(songId, difficulty));

    /// <summary>Deletes what was downloaded from these addresses.</summary>
    public void DeleteCachedAssets(string songId)
    {
        foreach (var url in songUrls)
            if (url.IsValid && PathOf(BundleName(songId, url)) is { Length: > 0 } path)
                LocalStoreHub.Instance.GetFileStorage().DeleteFile(path);
    }

    private static string BundleName(string songId, SongUrl? url) =>
        songId + GameUtils.DifficultySuffix(url?.difficultMode ?? GameDifficulty.normal);

    private static string PathOf(string bundleName) => DataPaths.OfId("bundles", bundleName);

    private SongUrl? Choose(GameDifficulty difficulty) =>
        songUrls.Find(url => url.difficultMode == difficulty) is { IsValid: true } own
            ? own
            : songUrls.Find(url => url.difficultMode == GameDifficulty.normal);
}
