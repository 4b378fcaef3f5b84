/*
 * Takes a game scene from an asked-for song to the point where play may begin. Run is the routine
 * that does it in order: the map, a check for missing parts, the opening, the choice of music, the
 * singers, the chart, the bars and words, and last the lanes. Later steps read from the game what
 * earlier ones have put there, so their order matters. With an opening the loading screen goes
 * away early; otherwise it stays until all is done.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Makes a playable stage of a game scene, while the stage's opening plays already.</summary>
internal sealed class SongLoading(GameController game)
{
    /// <summary>Play may begin.</summary>
    public bool IsDone { get; private set; }

    public void Begin() => IsDone = false;

    public void Finish() => IsDone = true;

    public IEnumerator Run(Song song)
    {
        Begin();
        // The opening may move the cameras before all is there that has to fit.
        game.WindowFit.RememberScene();
        yield return game.LoadMapObject(song);
        // Asked only after LoadMapObject, which has to provide mapData. If something is missing,
        // Run ends here and IsDone stays false.
        if (FindMissingPart() is { } missing)
        {
            DebugLog.LogError($"LoadMapData: {missing}. Cannot continue loading.");
            Fail(song);
            yield break;
        }
        var stage = game.mapData!;
        // The characters stay hidden until StageSingers shows each of them, once it is settled who
        // stands there.
        game.Singers.Hide();
        game.PutOnMapLayer(stage.GameObject);
        yield return game.Skins.WearCountdown(stage);
        // Has to come before PlayStartAnimations, so that the stage's list offers it nothing to
        // play.
        if (game.Turned.Before != null)
            stage.listStartAnimation.Clear();
        game.PlayStartAnimations();
        // Kept from this moment, because the opening may be over by the time the end of Run asks
        // again. If there is one, OnStartAnimationFinished is not called from here.
        bool hasOpening = game.StageShow.Opening.Count > 0;
        // Characters may still have to come from the network, while the opening plays.
        if (hasOpening)
            ShowScene();
        if (stage.allModLoader.OrNone() is { } stages)
        {
            yield return Wait.Until(() => stages.isLoadMapDone);
            stages.SetCurrentMap();
        }
        // Comes before the chart is read, since ReadChart and ReadMusic both take the song from
        // StageChoice.Music, which may now be another one than was asked for.
        yield return game.StageChoice.ChooseMusic(song, stage);
        yield return BringSingers();
        if (PresentPlay.ins?.Mode != GameMode.Cloud)
            yield return game.musicController!.ReadChart(game.StageChoice.Music, stage);
        ReadMusic(game.StageChoice.Music);
        game.ApplyCharacterSwap(song);
        yield return game.SetupTapAreas();
        yield return DressStage(stage);
        yield return game.StageMotion.Films.Preload();
        PrepareLanes();
        game.LoadDifficultyConfig(PresentPlay.ins?.Difficulty ?? GameDifficulty.normal);
        // Waits for DressStage, which may have put another bar in game.healthBar.
        game.healthBar!.Reset(stage);
        ShowSkills(stage);
        game.Jumps.ReplaySkippedWhileLoading();
        game.Turned.Restore();
        game.gameUI!.UpdateScoreInfo();
        game.OnMapDataLoaded();
        KeepLoseAnimationApart(stage);
        // Set before the scene is shown, so that IsDone already holds when
        // OnStartAnimationFinished runs.
        Finish();
        if (!hasOpening)
        {
            ShowScene();
            game.OnStartAnimationFinished();
        }
    }

    public void ReadMusic(Song song)
    {
        var clock = game.musicController!;
        // A shared song brings its chart with it, which is why Run reads none from the stage in
        // that mode. A cloud play without a chart takes the usual way.
        if (LevelController.ins is { Play.Mode: GameMode.Cloud, SharedSong.Chart: { } chart })
            clock.InitCloudSong(chart, game);
        else
            clock.Init(song, game);
        clock.LoadMusic(song);
        clock.levelData!.CalculateOffsetSortingOrderForEachNote(game.GetStartSpeed());
        game.StageFocus.TakeTempo(clock.bpm);
    }

    /// <summary>What the stage does at events of the chart.</summary>
    public static void ListenToChart(MapData stage)
    {
        if (Notes.EventHandler.ins is not { } bus)
            return;
        // The stage's own handler comes first, even an inactive one; the one registered before
        // serves only if the stage has none.
        var chart =
            stage.GameObject.InChildren<DataEventHandler>(includeInactive: true)
            ?? DataEventHandler.ins;
        if (chart == null)
            return;
        DataEventHandler.ins = chart;
        bus.AppendNoteEventListener(chart.listNoteEvents);
    }

    public void PrepareLanes()
    {
        // Each step builds on the ones before. The pools come last, because their sizes depend on
        // the lane positions, the note speed and the chart that ReadMusic has loaded.
        game.FitMapToScreen();
        game.Travel.Measure();
        game.Travel.Reset();
        game.RefreshTapAreaPosition();
        game.PreCacheTemplates();
        LogTime("all level");
    }

    /// <summary>The song cannot be played here.</summary>
    public static void Fail(Song song)
    {
        SceneLoading.Instance.EndLoading();
        SceneController.DownloadSongFailPopup(song);
        AnalyticsService.Instance.SendDesignEvent("DownloadSongFail:" + song.id, 1);
        DebugLog.LogError("Map is not found from downloaded asset " + song.id);
    }

    public static void ShowScene()
    {
        SceneLoading.Instance.EndLoading();
        SceneLoadingIcon.Instance.EndLoading();
    }

    /// <summary>
    /// Counts from the moment the play was asked for: asked at 70 and now 75.5 gives 5.5. Without a
    /// present play it is simply the clock's reading.
    /// </summary>
    public void LogTime(string what) =>
        DebugLog.Log(
            $"Load time {what} : {game.World.Clock.RealTime - (PresentPlay.ins?.AskedAt ?? 0)}"
        );

    /// <summary>
    /// Names only the first part that is missing. Run relies on this check wherever it uses these
    /// four without asking again.
    /// </summary>
    private string? FindMissingPart() =>
        !game.mapData.Exists() ? "mapData is null after LoadMap"
        : !game.musicController.Exists() ? "musicController is null"
        : !game.healthBar.Exists() ? "healthBar is null"
        : !game.gameUI.Exists() ? "gameUI is null"
        : null;

    private IEnumerator BringSingers()
    {
        // Emptied before anybody is loaded, because StageSingers.Install enters its guests here
        // and those of an earlier play would remain.
        DataTransaction.Instance.guests = [];
        yield return game.LoadMyPlayer(null);
        yield return game.LoadGFPlayer(null);
        yield return game.LoadOPPlayer(null);
        LogTime("character");
    }

    private IEnumerator DressStage(MapData stage)
    {
        game.Skins.ReadPauseScreen();
        yield return game.Skins.WearTouchEffect();
        game.AddTick(stage);
        yield return game.LoadCustomHealthBar(stage);
        yield return game.Skins.WearWords(stage);
        yield return game.Skins.WearTurnText(stage);
        game.LoadCustomCharacterHealthBar(stage.myPlayer, stage.opPlayer);
        // Added after the custom health bar is in, so that it is heard on the bar that play will
        // use.
        game.healthBar!.onDie.Add(game.PreGameOver);
        game.SetupCustomTimeBar();
        ListenToChart(stage);
    }

    /// <summary>Shows what the player's character can do for him.</summary>
    private void ShowSkills(MapData stage)
    {
        // Needs the character that BringSingers has settled, and the final health bar, as the
        // skills get it for a target below.
        if (stage.myPlayer?.characterResource is not { } chosen || game.skillContainer == null)
            return;
        var skills = chosen.Skills.OfType<IActiveSkill>().ToList();
        game.skillContainer.Show(skills, canTrigger: true);
        foreach (var skill in skills)
        {
            skill.SetTarget(game);
            skill.SetTarget(game.healthBar!);
        }
    }

    /// <summary>The player's own zoom is meant for the stage, not for what covers it at the end.</summary>
    private void KeepLoseAnimationApart(MapData stage)
    {
        if (stage.animCustomGameOver.OrNone()?.GameObject is not { } animation)
            return;
        // Moved out beside the background, then freed of the zoom: at a zoom of 1.25, a scale of
        // 1.25 becomes 1.
        animation.SetParent(game.background!.Parent);
        animation.Transform.LocalScale /= SettingController.GetMapZoomSetting(game.songID);
    }
}
