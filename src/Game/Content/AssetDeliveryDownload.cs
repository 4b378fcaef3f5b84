using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Content;

/// <summary>Knows where the stages of songs come from.</summary>
public partial class AssetDeliveryDownload : Singleton<AssetDeliveryDownload>
{
    /// <summary>A routine that makes sure that the song's stage is on the device. Ask <see cref="GetMap"/> afterwards.</summary>
    /// <param name="progressCallback">Told the part that is done, from 0 to 1.</param>
    public IEnumerator CheckAndDownloadMap(
        Song song,
        bool autoUnloadAsset,
        bool unloadAllLoadedObjects,
        Action<float>? progressCallback
    )
    {
        progressCallback?.Invoke(1);
        yield break;
    }

    /// <summary>The song's stage for the current difficulty, or else its usual one. To be copied.</summary>
    public GameObject? GetMap(Song song) =>
        FindMapObject(song.id + LevelController.ins?.gameDifficultyText) ?? FindMapObject(song.id);

    /// <summary>An object that was downloaded together with the stage.</summary>
    public GameObject? GetMapAssetFromBunlde(string name) => null;

    /// <param name="ignoreSongIds">Those that are still needed.</param>
    public void UnloadAllCurrentAssets(List<string> ignoreSongIds) { }

    private GameObject? FindMapObject(string name) =>
        World.Resources.Load<Template>("maps/" + name)?.Object;
}
