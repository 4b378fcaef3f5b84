using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Content;

/// <summary>
/// Knows where the stages of songs come from: most are built in, others are downloaded as bundles. The bundle of the song
/// that is to be played is the current one.
/// </summary>
public sealed partial class AssetDeliveryDownload : Singleton<AssetDeliveryDownload>
{
    /// <summary>Every bundle that became current and is open, with its song.</summary>
    private readonly List<(string SongId, ResourceBundle Bundle)> loadedBundles = [];
    private ResourceBundle? currentBundle;
    private Song? currentSong;

    /// <summary>Difficulties that share a bundle have one file.</summary>
    private string currentFile = "";

    private ResourceBundle? CurrentBundle =>
        currentBundle is { IsOpen: true } ? currentBundle : null;

    /// <summary>Whether the song can be played now.</summary>
    public bool IsLoaded(Song song) =>
        song.isIncludeInBuild
        || IsCurrent(song)
        || (
            song.NeedToDownloadAsset
                ? song.HasCachedAsset
                : CurrentBundle != null && currentSong?.id == song.id
        );

    /// <summary>Whether the song can be played without a connection.</summary>
    public bool IsDownloaded(Song song) => song.isIncludeInBuild || song.HasCachedAsset;

    /// <summary>Deletes what was downloaded for the current difficulty, so that it comes anew.</summary>
    public void RemoveDownloadedSong(Song song)
    {
        if (currentSong?.id == song.id)
        {
            currentBundle?.Close();
            (currentBundle, currentSong) = (null, null);
        }
        if (song.NeedToDownloadAsset)
            DeleteFile(FileOf(song));
    }

    /// <summary>The song's stage for the current difficulty, or else its usual one. To be copied.</summary>
    public GameObject? GetMap(Song song) =>
        FindMap(song, song.GetIdWithDifficulty()) ?? FindMap(song, song.id);

    /// <summary>
    /// Reads the song's stage in the background, and the voices of those who may talk on it, so that <see cref="GetMap"/> is
    /// quick.
    /// </summary>
    public Task PreloadMap(Song song) =>
        World.Resources.Join(
            World.Resources.Preload<AudioClip>(SpeakerVoices.All),
            World.Resources.Preload<Template>(MapPath(song.GetIdWithDifficulty()), MapPath(song.id))
        );

    /// <summary>An object that came together with the current stage.</summary>
    public GameObject? GetMapAssetFromBunlde(string name) =>
        CurrentBundle?.Load<Template>(MapPath(name))?.Object;

    /// <param name="ignoreSongIds">Those that are still needed.</param>
    public void UnloadAllCurrentAssets(List<string> ignoreSongIds)
    {
        foreach (var (song, bundle) in loadedBundles)
            if (!ignoreSongIds.Contains(song))
                bundle.Close();
        loadedBundles.RemoveAll(loaded => !loaded.Bundle.IsOpen);
    }

    protected override void OnDestroyed() => UnloadAllCurrentAssets([]);

    private static string FileOf(Song song) => song.GetCachedAssetPath(Song.gameDifficultMode);

    private static string MapPath(string name) => "maps/" + name;

    private bool IsCurrent(Song song) =>
        CurrentBundle != null && currentSong?.id == song.id && currentFile == FileOf(song);

    private GameObject? FindMap(Song song, string name) =>
        GetMapAssetFromBunlde(name)
        ?? (song.isIncludeInBuild ? World.Resources.Load<Template>(MapPath(name))?.Object : null);
}
