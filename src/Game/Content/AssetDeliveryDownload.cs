using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Content;

/// <summary>Knows where the stages of songs come from: most are built in, others are downloaded as bundles.</summary>
public partial class AssetDeliveryDownload : Singleton<AssetDeliveryDownload>
{
    /// <summary>The open bundles by their files, with the songs they were opened for.</summary>
    private readonly Dictionary<string, (string SongId, ResourceBundle Bundle)> bundles = [];

    /// <summary>
    /// A routine that makes sure that the song's stage for the current difficulty is on the device and open. Ask
    /// <see cref="IsLoaded"/> afterwards.
    /// </summary>
    /// <param name="progressCallback">Told the part that is done, from 0 to 1.</param>
    public IEnumerator CheckAndDownloadMap(
        Song song,
        bool autoUnloadAsset,
        bool unloadAllLoadedObjects,
        Action<float>? progressCallback
    )
    {
        if (song.NeedToDownloadAsset && !bundles.ContainsKey(FileOf(song)))
            yield return FetchAndOpen(song, progressCallback);
        progressCallback?.Invoke(1);
    }

    /// <summary>Whether the song can be played now.</summary>
    public bool IsLoaded(Song song) =>
        song.isIncludeInBuild || bundles.ContainsKey(FileOf(song)) || song.HasCachedAsset;

    /// <summary>Whether the song can be played without a connection.</summary>
    public bool IsDownloaded(Song song) => song.isIncludeInBuild || song.HasCachedAsset;

    /// <summary>Deletes what was downloaded for the song, so that it comes anew.</summary>
    public void RemoveDownloadedSong(Song song)
    {
        if (bundles.Remove(FileOf(song), out var open))
            open.Bundle.Close();
        song.ClearCachedAsset();
    }

    /// <summary>The song's stage for the current difficulty, or else its usual one. To be copied.</summary>
    public GameObject? GetMap(Song song) =>
        FindMapObject(song.id + LevelController.ins?.gameDifficultyText) ?? FindMapObject(song.id);

    /// <summary>Reads the song's stage in the background, so that <see cref="GetMap"/> is quick.</summary>
    public Task PreloadMap(Song song) =>
        World.Resources.Preload<Template>(
            MapPath(song.id + LevelController.ins?.gameDifficultyText),
            MapPath(song.id)
        );

    /// <summary>An object that was downloaded together with a stage.</summary>
    public GameObject? GetMapAssetFromBunlde(string name) =>
        bundles
            .Values.Select(open => open.Bundle.Load<Template>(MapPath(name))?.Object)
            .FirstOrDefault(found => found != null);

    /// <param name="ignoreSongIds">Those that are still needed.</param>
    public void UnloadAllCurrentAssets(List<string> ignoreSongIds)
    {
        foreach (var (file, open) in bundles.ToArray())
            if (!ignoreSongIds.Contains(open.SongId))
            {
                open.Bundle.Close();
                bundles.Remove(file);
            }
    }

    protected override void OnDestroyed() => UnloadAllCurrentAssets([]);

    private static string FileOf(Song song) => song.GetCachedAssetPath(Song.gameDifficultMode);

    private GameObject? FindMapObject(string name) =>
        World.Resources.Load<Template>(MapPath(name))?.Object;

    private static string MapPath(string name) => "maps/" + name;
}
