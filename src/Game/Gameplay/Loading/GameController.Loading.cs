using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Makes a playable stage of a game scene, while the stage's opening plays already.</summary>
public partial class GameController
{
    /// <summary>Play may begin.</summary>
    internal bool isMapLoaded;

    public virtual IEnumerator LoadMapData(Song song)
    {
        isMapLoaded = false;
        // The opening may move the cameras before all is there that has to fit.
        RememberScene();
        yield return LoadMapObject(song);
        if (FindMissingPart() is { } missing)
        {
            DebugLog.LogError($"LoadMapData: {missing}. Cannot continue loading.");
            OnMapLoadFailed(song);
            yield break;
        }
        var stage = mapData!;
        Singers.Hide();
        SetLayerRecursively(stage.GameObject, MapLayer, FindOwnLayers(stage.GameObject));
        yield return LoadIntroAsset(stage);
        PlayStartAnimations();
        bool hasOpening = startAnimations is { Count: > 0 };
        // Characters may still have to come from the network, while the opening plays.
        if (hasOpening)
            ShowScene();
        if (stage.allModLoader.OrNone() is { } stages)
        {
            yield return Wait.Until(() => stages.isLoadMapDone);
            stages.SetCurrentMap();
        }
        yield return StageChoice.ChooseMusic(song, stage);
        DataTransaction.Instance.guests = [];
        yield return LoadMyPlayer(null);
        yield return LoadGFPlayer(null);
        yield return LoadOPPlayer(null);
        LogLoadTime("character");
        if (LevelController.ins?.gameMode != GameMode.Cloud)
            yield return musicController!.ReadChart(StageChoice.Music, stage);
        LoadMusic(StageChoice.Music);
        ApplyCharacterSwap(song);
        yield return SetupTapAreas();
        yield return DressStage(stage);
        yield return PreloadVideos();
        PrepareLanes();
        LoadDifficultyConfig(LevelController.ins?.gameDifficultMode ?? GameDifficulty.normal);
        healthBar!.Reset(stage);
        gameUI!.UpdateScoreInfo();
        OnMapDataLoaded();
        ShowSkills();
        KeepLoseAnimationApart(stage);
        isMapLoaded = true;
        if (!hasOpening)
        {
            ShowScene();
            OnStartAnimationFinished();
        }
        ReplaySkipped(skippedWhileLoading);
    }

    /// <summary>The stage stands, but nothing on it was changed yet.</summary>
    public virtual void OnMapInstantiated(MapData stage) { }

    public virtual void OnMapDataLoaded() { }

    public virtual void ApplyCharacterSwap(Song song)
    {
        if (LevelController.ins?.isSwapCharacter == true)
            mapData!.SwapCharacter();
    }

    public virtual void LoadDifficultyConfig(GameDifficulty difficulty)
    {
        var stage = mapData!;
        var config = stage.mapDataConfig;
        hpBonusByLongNoteRatio = GameConfig.HP_BONUS_BY_LONG_NOTE_RATIO;
        bfDamageReceivedRatio = config.GetDamageReceivedRatio(difficulty);
        spacing.minTimeBetweenTwoNote = config.GetMinTimeBetweenTwoNote(difficulty);
        spacing.minTimeBetweenTwoSpecialNote = config.GetMinTimeBetweenTwoSpecialNote(difficulty);
        maxHealth = config.GetMaxHealth(difficulty);
        ResetHpReduceWhenMissNote(difficulty);
        ResetHPReduceWhenPressWrongNote(difficulty);
        stage.mapDataConfigV2.GetConfigForDifficulty().ApplyTo(stage);
    }

    public virtual void PrepareNoteSortingOrder(LevelData chart) =>
        chart.CalculateOffsetSortingOrderForEachNote(GetStartSpeed());

    /// <summary>Shows what the player's character can do for him.</summary>
    private void ShowSkills()
    {
        if (mapData!.myPlayer?.characterResource is not { } chosen || skillContainer == null)
            return;
        var skills = chosen.Skills.OfType<IActiveSkill>().ToList();
        skillContainer.Show(skills, canTrigger: true);
        foreach (var skill in skills)
        {
            skill.SetTarget(this);
            skill.SetTarget(healthBar!);
        }
    }

    /// <summary>The song cannot be played here.</summary>
    protected void OnMapLoadFailed(Song song)
    {
        SceneLoading.Instance.EndLoading();
        DownloadSongFailPopup(song);
        AnalyticsService.Instance.SendDesignEvent("DownloadSongFail:" + song.id, 1);
        DebugLog.LogError("Map is not found from downloaded asset " + song.id);
    }

    private static void ShowScene()
    {
        SceneLoading.Instance.EndLoading();
        SceneLoadingIcon.Instance.EndLoading();
    }

    private string? FindMissingPart() =>
        !mapData.Exists() ? "mapData is null after LoadMap"
        : !musicController.Exists() ? "musicController is null"
        : !healthBar.Exists() ? "healthBar is null"
        : !gameUI.Exists() ? "gameUI is null"
        : null;

    protected void LoadMusic(Song song)
    {
        var clock = musicController!;
        if (LevelController.ins is { gameMode: GameMode.Cloud, cloudSongLevelData: { } chart })
            clock.InitCloudSong(chart, this);
        else
            clock.Init(song, this);
        clock.LoadMusic(song);
        PrepareNoteSortingOrder(clock.levelData!);
        StageFocus.TakeTempo(clock.bpm);
    }

    private IEnumerator DressStage(MapData stage)
    {
        Skins.ReadPauseScreen();
        yield return LoadCustomTouchEffect();
        AddTick(stage);
        yield return LoadCustomHealthBar(stage);
        yield return LoadCustomComboText(stage);
        yield return LoadComboTextEachTurn();
        LoadCustomCharacterHealthBar(stage.myPlayer, stage.opPlayer);
        healthBar!.onDie.Add(PreGameOver);
        SetupCustomTimeBar();
        ListenToChart(stage);
    }

    /// <summary>What the stage does at events of the chart.</summary>
    protected static void ListenToChart(MapData stage)
    {
        if (Notes.EventHandler.ins is not { } bus)
            return;
        var chart =
            stage.GameObject.InChildren<DataEventHandler>(includeInactive: true)
            ?? DataEventHandler.ins;
        if (chart == null)
            return;
        DataEventHandler.ins = chart;
        bus.AppendNoteEventListener(chart.listNoteEvents);
    }

    protected void PrepareLanes()
    {
        FitMapToScreen();
        CalculateDistanceMoving();
        resetSpeed();
        RefreshTapAreaPosition();
        PreCacheTemplates();
        LogLoadTime("all level");
    }

    /// <summary>The player's own zoom is meant for the stage, not for what covers it at the end.</summary>
    private void KeepLoseAnimationApart(MapData stage)
    {
        if (stage.animCustomGameOver.OrNone()?.GameObject is not { } animation)
            return;
        animation.SetParent(background!.Parent);
        animation.Transform.LocalScale /= SettingController.GetMapZoomSetting(songID);
    }

    internal void LogLoadTime(string what) =>
        DebugLog.Log(
            $"Load time {what} : {Clock.RealTime - (LevelController.ins?.timeStartLoadGame ?? 0)}"
        );
}
