using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Where the songs come from.</summary>
public partial class LevelController
{
    /// <summary>The main catalogue.</summary>
    public SongData? songData { get; set; }

    /// <summary>The catalogue of the advertised songs.</summary>
    public SongData? songDataAds { get; set; }
    public SongData? songDataCharacterTest { get; set; }

    /// <summary>A scene of a live event brings its own.</summary>
    public SongData? eventSongData { get; set; }

    /// <summary>Downloaded catalogues and stages are fetched anew.</summary>
    public void ClearAllCachedSongAssets()
    {
        var files = LocalStoreHub.Instance.GetFileStorage();
        files.DeleteFile(SongData.AbsoluteCachedSongDataAssetPath);
        files.DeleteFile(SongData.AbsoluteCachedSongDataAdsAssetPath);
        songData?.ClearAllCachedAssets();
        songDataAds?.ClearAllCachedAssets();
    }

    private void LoadCatalogues()
    {
        songDataCharacterTest = World.Resources.Load<SongData>("SongDataCharacterTest");
        songDataAds = World.Resources.Load<SongData>("SongDataAds");
        songData = LoadCached() ?? songData ?? World.Resources.Load<SongData>("SongData");
    }

    /// <summary>The newest catalogue that was downloaded; none when it cannot be read.</summary>
    private static SongData? LoadCached()
    {
        var path = SongData.AbsoluteCachedSongDataAssetPath;
        if (!File.Exists(path))
            return null;
        if (SongData.ReadPackage(path, "SongData") is not { listSong.Count: > 0 } catalogue)
            return null;
        catalogue.ClearExpiredSongAssets();
        DebugLog.Log("Load list song from cache");
        return catalogue;
    }

    private void HandOver(LevelController first)
    {
        first.eventSongData = eventSongData ?? first.eventSongData;
        first.songData ??= songData;
        first.songDataAds ??= songDataAds;
    }
}
