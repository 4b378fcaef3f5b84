using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Which stage and which music: the song's own, or what the player chose for this one play.</summary>
internal sealed class StageChoice(GameController game)
{
    public const string DefaultMap = PlayerDataStorage.DefaultMapId;
    private const string DefaultSong = PlayerDataStorage.DefaultSongId;

    /// <summary>Whose stage it is.</summary>
    private string stageSongId = "";
    private bool isOtherMusic;

    /// <summary>"default-map" unless the player chose another stage.</summary>
    public string MapId { get; private set; } = "";

    /// <summary>The player's choice stands there, and not the song's own stage.</summary>
    public bool IsOtherStage { get; private set; }

    /// <summary>Whose music and chart are played.</summary>
    public Song Music { get; private set; } = new();

    /// <summary>Only a part of the song, or other music: earns no performance points.</summary>
    public bool IsCustomPlay => isOtherMusic || PresentPlay.ins?.IsPart == true;

    /// <summary>The words that a stage shows are those of its own song.</summary>
    public bool HasWordsOfMusic =>
        stageSongId == Music.id
        && PresentPlay.ins?.Start.OwnMusic == null
        && LevelController.ins is not { Play.Mode: GameMode.Cloud, SharedSong.Stage.Length: > 0 };

    private static bool AllowsCustomMap =>
        GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.ENABLE_ALL
        || GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.CUSTOM_MAP_ENABLE;

    private static bool AllowsCustomSong =>
        (
            GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.ENABLE_ALL
            || GameConfig.CUSTOM_MAP_OR_SONG_ENABLE == GameConfig.CUSTOM_SONG_ENABLE
        )
        && PresentPlay.ins?.TakesOtherMusic == true;

    private string ChosenMap => AllowsCustomMap ? SkinKinds.Stages.InUse : DefaultMap;

    private string ChosenSong => AllowsCustomSong ? SkinKinds.Songs.InUse : DefaultSong;

    /// <summary>Finds the song's stage and sets it up.</summary>
    public IEnumerator BuildStage(Song song)
    {
        MapId = ChosenMap;
        DataTransaction.Instance.otherStage = null;
        if (!game.background.Exists())
            yield break;
        if (TestMap.Instance?.mapData is { } tested)
            game.mapData = Take(tested);
        else if (LevelController.ins?.StageAhead.Take(song) is { } preloaded)
            game.mapData = Copy(preloaded);
        else
        {
            yield return DownloadMap(song);
            PlayDownloadedOpening(song);
            var stage = AssetDeliveryDownload.Instance.GetMap(song);
            // To make it and to copy it take as long as a frame each.
            yield return null;
            game.mapData = stage == null ? null : Copy(stage);
        }
        if (game.mapData is not { } own)
            yield break;
        game.OnMapInstantiated(own);
        game.Loading.LogTime("mapdata");
        yield return UseChosenMap(own);
        game.mapData.GameObject.SetActive(true);
        game.JudgementTexts.Place(game.mapData);
    }

    /// <summary>The stage keeps its look for the song that the player chose.</summary>
    public IEnumerator ChooseMusic(Song song, MapData stage)
    {
        Music = song;
        stageSongId = IsOtherStage ? MapId : song.id;
        var chosen = ChosenSong;
        if (chosen == DefaultSong)
            yield break;
        SkinKinds.Songs.InUse = "";
        if (LevelController.ins?.Songs.Find(chosen) is { } customSong)
            yield return DownloadMap(customSong);
        if (FindMap(chosen)?.Get<MapData>() is not { } donor)
        {
            TellDownloadFailed();
            yield break;
        }
        TakeSong(donor, stage);
        Music = new Song(LevelController.ins!.Songs.Find(chosen)!);
        isOtherMusic = true;
    }

    /// <summary>For songs that bring their own stage.</summary>
    public void ForgetChosenMap() => SkinKinds.Stages.InUse = "";

    /// <summary>For a song that goes on in another scene, with the same stage and music.</summary>
    public void ChooseAgain()
    {
        if (IsOtherStage)
            SkinKinds.Stages.InUse = MapId;
        if (isOtherMusic)
            SkinKinds.Songs.InUse = Music.id;
    }

    /// <summary>Lets go of downloaded stages that this play does not need.</summary>
    public void UnloadOthers()
    {
        var needed = new List<string> { PresentPlay.ins?.Song?.id ?? "" };
        needed.AddRange(
            new[] { ChosenMap, ChosenSong }.Where(id => id is not ("" or DefaultMap or DefaultSong))
        );
        AssetDeliveryDownload.Instance.UnloadAllCurrentAssets(needed);
    }

    /// <summary>One that is only a template is copied.</summary>
    private MapData Take(MapData tested) =>
        tested.GameObject.Parent == null ? Copy(tested.GameObject)! : tested;

    private MapData? Copy(GameObject template) => template.Copy(game.background).Get<MapData>();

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
        if (asset != null)
            game.StageShow.OpenEarly(asset.Copy(game.background));
    }

    /// <summary>The song keeps its music and chart on the stage that the player chose.</summary>
    private IEnumerator UseChosenMap(MapData own)
    {
        var chosen = LocalStoreHub.Instance.GetPlayerDataStorage().GetInUseMap();
        if (chosen is "" or DefaultMap || !own.isAllowChangeCharacter || HasStoryToTell(own))
            yield break;
        ForgetChosenMap();
        var owner = LevelController.ins?.Songs.Find(chosen);
        if (owner != null)
            yield return DownloadMap(owner);
        if (FindMap(chosen) is not { } template)
        {
            MapId = DefaultMap;
            TellDownloadFailed();
            yield break;
        }
        game.mapData = Copy(template)!;
        TakeSong(own, game.mapData);
        own.GameObject.Destroy();
        IsOtherStage = true;
        DataTransaction.Instance.otherStage = owner;
    }

    /// <summary>What is said in the story is said on its own stage. The chosen one waits for the next song.</summary>
    private static bool HasStoryToTell(MapData own) =>
        PresentPlay.ins?.IsStory == true
        && own.listStartAnimation.Count + own.listEndAnimation.Count > 0;

    private static GameObject? FindMap(string songId) =>
        LevelController.ins?.Songs.Find(songId) is { } song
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
}
