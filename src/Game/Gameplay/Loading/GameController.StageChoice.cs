using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Which stage and which music: the song's own, or what the player chose for this one play.</summary>
public partial class GameController
{
    protected const string DefaultMap = "default-map";
    private const string DefaultSong = "default-song";
    protected const string ChosenMapKey = "MAP-InUseCharacter";
    private const string ChosenSongKey = "SONG-InUseCharacter";

    /// <summary>"default-map" unless the player chose another stage.</summary>
    internal string mapId = "";
    internal bool isUseCustomMap;

    /// <summary>Whose music and chart are played.</summary>
    private Song musicSong = new();

    /// <summary>Whose stage it is.</summary>
    private string stageSongId = "";

    /// <summary>The words that a stage shows are those of its own song.</summary>
    private bool HasWordsOfMusic =>
        stageSongId == musicSong.id && LevelController.ins?.customAudioClip == null;

    /// <summary>Finds the song's stage and sets it up.</summary>
    public virtual IEnumerator LoadMapObject(Song song)
    {
        mapId = AllowsCustomMap ? World.Preferences.GetText(ChosenMapKey, DefaultMap) : DefaultMap;
        if (!background.Exists())
            yield break;
        if (TestMap.Instance?.mapData is { } tested)
            mapData = Take(tested);
        else if (TakePreloadedMap(song) is { } preloaded)
            mapData = preloaded.Copy(background).Get<MapData>();
        else
        {
            yield return DownloadMap(song);
            PlayDownloadedOpening(song);
            var stage = AssetDeliveryDownload.Instance.GetMap(song);
            // To make it and to copy it take as long as a frame each.
            yield return null;
            mapData = stage?.Copy(background).Get<MapData>();
        }
        if (mapData == null)
            yield break;
        OnMapInstantiated(mapData);
        LogLoadTime("mapdata");
        yield return UseChosenMap(mapData);
        mapData.GameObject.SetActive(true);
        PlaceJudgements(mapData);
    }

    /// <summary>One that is only a template is copied.</summary>
    private MapData Take(MapData tested) =>
        tested.GameObject.Parent == null
            ? tested.GameObject.Copy(background).Get<MapData>()!
            : tested;

    private static bool AllowsCustomMap =>
        GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.ENABLE_ALL
        || GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.CUSTOM_MAP_ENABLE;

    private static bool AllowsCustomSong =>
        (
            GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.ENABLE_ALL
            || GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.CUSTOM_SONG_ENABLE
        )
        && LevelController.ins?.CanCustomMusicSong() == true;

    private string ChosenSong =>
        AllowsCustomSong ? World.Preferences.GetText(ChosenSongKey, DefaultSong) : DefaultSong;

    /// <summary>Reading a stage takes a second or so, in which the loading screen still moves.</summary>
    private static IEnumerator DownloadMap(Song song)
    {
        yield return AssetDeliveryDownload.Instance.CheckAndDownloadMap(song, false, false, null);
        var reading = AssetDeliveryDownload.Instance.PreloadMap(song);
        yield return Wait.Until(() => reading.IsCompleted);
    }

    /// <summary>It covers the loading of the stage, which comes without one.</summary>
    private void PlayDownloadedOpening(Song song)
    {
        if (song.isIncludeInBuild || song.StartAnimationPrefabId == "")
            return;
        var asset = AssetDeliveryDownload.Instance.GetMapAssetFromBunlde(
            song.StartAnimationPrefabId
        );
        if (asset == null)
            return;
        startAnimations = [asset.Copy(background)];
        PlayStartAnimations();
    }

    /// <summary>The week screen loads a stage ahead, for normal difficulty.</summary>
    private static GameObject? TakePreloadedMap(Song song)
    {
        if (LevelController.ins is not { } level)
            return null;
        var preloaded = level.mapPreload.OrNone();
        bool isMeant =
            level.mapPreloadId == song.id && level.gameDifficultMode == GameDifficulty.normal;
        (level.mapPreload, level.mapPreloadId) = (null, "");
        return isMeant ? preloaded : null;
    }

    /// <summary>The song keeps its music and chart on the stage that the player chose.</summary>
    private IEnumerator UseChosenMap(MapData own)
    {
        var chosen = LocalStoreHub.Instance.GetPlayerDataStorage().GetInUseMap();
        if (chosen is "" or DefaultMap || !own.isAllowChangeCharacter || HasStoryToTell(own))
            yield break;
        World.Preferences.Delete(ChosenMapKey);
        if (LevelController.ins?.GetSong(chosen) is { } mapSong)
            yield return DownloadMap(mapSong);
        if (FindMap(chosen) is not { } template)
        {
            mapId = DefaultMap;
            TellDownloadFailed();
            yield break;
        }
        mapData = template.Copy(background).Get<MapData>()!;
        TakeSong(own, mapData);
        own.GameObject.Destroy();
        isUseCustomMap = true;
    }

    /// <summary>What is said in the story is said on its own stage. The chosen one waits for the next song.</summary>
    private static bool HasStoryToTell(MapData own) =>
        LevelController.ins?.IsStoryMode() == true
        && own.listStartAnimation.Count + own.listEndAnimation.Count > 0;

    /// <summary>The stage keeps its look for the song that the player chose.</summary>
    private IEnumerator ChooseMusic(Song song, MapData stage)
    {
        musicSong = song;
        stageSongId = isUseCustomMap ? mapId : song.id;
        var chosen = ChosenSong;
        if (chosen == DefaultSong)
            yield break;
        World.Preferences.Delete(ChosenSongKey);
        if (LevelController.ins?.GetSong(chosen) is { } customSong)
            yield return DownloadMap(customSong);
        if (FindMap(chosen)?.Get<MapData>() is not { } donor)
        {
            TellDownloadFailed();
            yield break;
        }
        TakeSong(donor, stage);
        musicSong = new Song(LevelController.ins!.GetSong(chosen)!);
        isCustomPlay = DataTransaction.Instance.hasCustomSong = true;
    }

    private static GameObject? FindMap(string songId) =>
        LevelController.ins?.GetSong(songId) is { } song
            ? AssetDeliveryDownload.Instance.GetMap(song)
            : null;

    private static void TakeSong(MapData from, MapData to)
    {
        (to.musicInst, to.musicVoice) = (from.musicInst, from.musicVoice);
        (to.noteDatas, to.voiceData) = (from.noteDatas, from.voiceData);
        to.noteMappingData = from.noteMappingData;
    }

    private static void TellDownloadFailed() =>
        ToastManager.Instance.showToast(FailedDownload.Text);

    protected void PlaceJudgements(MapData stage)
    {
        stage.textScoreBonusEffect ??= defaultTextScoreBonusEffect;
        if (stage.textScoreBonusEffect.OrNone()?.Transform is not { } text)
            return;
        scoreTextPosition = text.Position;
        scoreTextScale = text.LocalScale;
    }
}
