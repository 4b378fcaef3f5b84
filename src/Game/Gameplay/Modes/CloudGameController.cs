using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Content;
using Lanternfall.Game.Events;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>A song that a player shared, with the stage and the singers that it names.</summary>
public sealed class CloudGameController : GameController
{
    /// <summary>The pictures of what a song of an event may bring at its end.</summary>
    private static readonly string[] Gifts = ["pictures/signs", "characters/icons"];

    private CloudSong song = new();

    /// <summary>The stage that the song brings, or one of the game. The player's own choice is used up by that.</summary>
    public override IEnumerator LoadMapObject(Song played)
    {
        if (Turned.Before == null)
            LevelController.ins!.SharedSong.Stage = "";
        GameObject? template = null;
        if (song.stage.GetDownloadInfo() is var file and not EmptyResourceDownloadInfo)
            yield return CloudStageFiles.Open(file, found => template = found);
        else
        {
            StageChoice.ForgetChosenMap();
            yield return ReadStage(ChooseStage(), found => template = found);
        }
        if (template == null)
            yield return ReadStage(RandomStage(), found => template = found);
        if (template == null || !background.Exists())
            yield break;
        mapData = template.Copy(background).Get<MapData>();
        if (mapData == null)
            yield break;
        OnMapInstantiated(mapData);
        mapData.GameObject.SetActive(true);
        JudgementTexts.Place(mapData);
    }

    /// <inheritdoc/>
    public override IEnumerator LoadMyPlayer(MapData? donor)
    {
        var chosen = LocalStoreHub.Instance.GetPlayerDataStorage().GetSelectedCloudSong();
        SongCharacter singer = chosen is DefaultSongCharacter ? song.character : chosen;
        yield return Replace(mapData!.myPlayer, singer, CharacterType.Boyfriend);
        yield return base.LoadMyPlayer(donor);
    }

    public override IEnumerator LoadGFPlayer(MapData? donor)
    {
        yield return Replace(mapData!.girlFriendPlayer, song.girlFriend, CharacterType.Girlfriend);
        yield return base.LoadGFPlayer(donor);
    }

    public override IEnumerator LoadOPPlayer(MapData? donor)
    {
        yield return Replace(mapData!.opPlayer, song.opponent, CharacterType.Opponent);
        yield return base.LoadOPPlayer(donor);
    }

    /// <summary>Shared songs belong to no week.</summary>
    public override Song? GetNextSong() =>
        PresentPlay.ins?.NextSongOfWeek == null ? null : base.GetNextSong();

    public override void StartLoadNextLevel() => WayOut.LoadAhead(SCENE_CLOUD_GAME);

    public override void AllowActiveScene()
    {
        LevelController.ins?.SharedSong.ReadChartAgain();
        base.AllowActiveScene();
    }

    /// <summary>A song of a live event counts for it the first time that it is won.</summary>
    public override void FinishSongWin()
    {
        base.FinishSongWin();
        if (song.SongEvent is EmptySongEvent || !song.SongEvent.Win())
            return;
        LocalStoreHub.Instance.GetRecentResourceTracker().RecordCloudSong(song);
        if (DataTransaction.Instance.matchRecorder is { } record)
            GameActivityCenter.Instance.PushActivity(new FinishedSongActivity(record));
    }

    private protected override SongOutcome MakeOutcome() => new CloudOutcome(this);

    protected override void OnFirstFrame()
    {
        song = PresentPlay.ins?.Start.Shared ?? song;
        if (song.SongEvent is not EmptySongEvent)
            World.Resources.Preload<SpriteSheet>(Gifts);
        base.OnFirstFrame();
        AlphaLoading.Instance.EndLoading();
    }

    private string ChooseStage() =>
        song.stage.AssetId == StageChoice.DefaultMap ? RandomStage() : song.stage.AssetId;

    /// <summary>A song that goes on in a turned window stays on the one that it had.</summary>
    private static string RandomStage() =>
        LevelController.ins!.SharedSong.Stage is { Length: > 0 } present
            ? present
            : LevelController.ins.Songs.PickStage();

    private IEnumerator ReadStage(string name, Action<GameObject> take)
    {
        Frame.DebugLog.Log("LOAD MAP: " + name);
        var path = "maps/" + name;
        var reading = World.Resources.Preload<Template>(path);
        yield return Wait.Until(() => reading.IsCompleted);
        if (World.Resources.Load<Template>(path)?.Object is not { } stage)
            yield break;
        LevelController.ins!.SharedSong.Stage = name;
        take(stage);
    }

    /// <summary>Who comes with the song takes the place of the one on the stage.</summary>
    private IEnumerator Replace(Character? present, BaseSongResource singer, CharacterType side)
    {
        var file = singer.GetDownloadInfo();
        if (!present.Exists() || file is EmptyResourceDownloadInfo)
            yield break;
        GameObject? template = null;
        yield return CloudStageFiles.Open(file, found => template = found);
        if (template?.Copy(background).Get<Character>() is not { } guest)
            yield break;
        DataTransaction.Instance.guests[side] = template;
        mapData!.ChangeCharacterInfo(present, guest, side);
    }
}
