using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Newer catalogues on the device, and the stages that were downloaded for their songs.</summary>
public sealed partial class SongData
{
    public const string ResourceCachedSongDataAssetPath = "Cached/SongData/cachedSongData";
    private const long LargestPackage = 64 * 1024 * 1024;

    public const string ResourceCachedSongDataAdsAssetPath = "Cached/SongDataAds/cachedSongDataAds";

    public static string AbsoluteCachedSongDataAssetPath =>
        $"{World.Current.Data.Path}/{ResourceCachedSongDataAssetPath}";

    public static string AbsoluteCachedSongDataAdsAssetPath =>
        $"{World.Current.Data.Path}/{ResourceCachedSongDataAdsAssetPath}";

    /// <summary>It is time to look for a newer catalogue. Always so when there never was one.</summary>
    public bool IsExpired =>
        LocalStoreHub.Instance.GetPlayerDataStorage().IsCachedSongDataExpired();

    /// <inheritdoc cref="IsExpired"/>
    public bool IsSongDataAdsExpired =>
        LocalStoreHub.Instance.GetPlayerDataStorage().IsCachedSongDataAdsExpired();

    /// <summary>
    /// The catalogue in a package: a bundle with a file such as "SongData.asset.json". Null, with a line in the log, when there
    /// is none that can be read.
    /// </summary>
    /// <param name="label">Names the catalogue in the log.</param>
    public static SongData? ReadPackage(string path, string label)
    {
        try
        {
            var bundle = ResourceBundle.Open(
                World.Current.Resources,
                path,
                mostBytes: LargestPackage
            );
            foreach (var name in bundle.Names)
                DebugLog.Log($"DOWNLOAD {label} COMPLETE {name}");
            var file = bundle.Names.FirstOrDefault(name => name.Contains(".asset")) ?? "";
            var catalogue = bundle.Load<SongData>(Path.ChangeExtension(file, null));
            bundle.Close();
            return catalogue;
        }
        catch (Exception damage)
            when (damage is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"[SongData] {path} is no catalogue: {damage.Message}");
            return null;
        }
    }

    /// <summary>Deletes the stages that were downloaded too long ago.</summary>
    public void ClearExpiredSongAssets()
    {
        foreach (var song in listSong)
            if (song.IsAssetExpired)
            {
                song.ClearCachedAsset();
                DebugLog.Log("ClearExpiredSongAssets: " + song.songName);
            }
    }

    public void ClearAllCachedAssets()
    {
        foreach (var song in listSong)
            song.ClearCachedAsset();
    }
}
