using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Leads a song from loading to its result. Every way to play has its own kind, which overrides what it does differently.
/// Public fields are what the scene brings. Each concern has a class of its own; the other files of this one only lead there.
/// </summary>
public partial class GameController : SceneController, IGameScoreCounter, IAutoPlaySkillObject
{
    /// <summary>Notes hang under it, and it carries them along the lanes.</summary>
    public GameObject boxsContainer = null!;
    public GameObject boxSquareTemplate = null!;
    public GameObject boxSquareLongTemplate = null!;
    public GameObject? touchEffectTemplate;

    /// <summary>For stages that bring no tap area of their own.</summary>
    public GameObject gDefaultTapArea = null!;

    /// <summary>Where notes set out, by lane.</summary>
    public Transform[] defaulBoxPos = [];
    public Transform bottom1Transform = null!;
    public Transform topTransform = null!;

    /// <summary>Sees the lanes.</summary>
    public Camera mainCamera = null!;

    /// <summary>Sees the stage.</summary>
    public Camera? mapCamera;
    public MusicController? musicController;
    public TextScoreBonusEffect? defaultTextScoreBonusEffect;

    /// <summary>The stage stands on it. It moves, so that whoever sings is in the middle.</summary>
    public GameObject? background;
    public HealthBar? healthBar;
    public MusicTimeBar? timeBar;
    public GameUI? gameUI;
    public SkillContainerController? skillContainer;
    public GameObject? playerCombo200EffectTemplate;
    public Material? playerCombo200EffectMaterial;

    /// <summary>Notes rise from the bottom instead of falling.</summary>
    public bool isNoteDownToUp;

    /// <summary>Two players share the screen.</summary>
    public bool isTwoBrawlerMode;

    /// <summary>The stage begins to move with the music.</summary>
    public Signal onGameStart = new();

    /// <summary>The loaded stage.</summary>
    internal MapData? mapData;
    internal string songID = "";

    /// <summary>The lanes answer to the player.</summary>
    internal bool canTouchedNote = true;

    public GamePlayRecord PlayRecord { get; set; } = new();

    /// <summary>The lanes stand beside the stage, not below or above it.</summary>
    public bool IsWide { get; internal set; }

    /// <summary>The stage stands between two lanes and two lanes.</summary>
    internal bool AreLanesParted => IsWide && WideWindow.IsParted;

    /// <summary>Notes come along lanes. Where they don't, stage and notes share all of the window.</summary>
    internal virtual bool HasLanes => true;

    internal PlayFlow Flow { get; } = new();
    internal NoteClock NoteClock => field ??= new(this);
    internal Countdown Countdown => field ??= new(this);
    internal SongJumps Jumps => field ??= new(this);
    internal SongLoss Loss => field ??= new(this);
    internal SongReport Report => field ??= new(this);
    internal Interruptions Interruptions => field ??= new(this);
    internal TurnedWindow Turned => field ??= new(this);

    internal GameState gameState => Flow.State;

    public bool isPlaying() => gameState == GameState.PLAYING;

    public bool isPreparing() => gameState == GameState.PREPARING;

    protected override void OnWake()
    {
        base.OnWake();
        if (PresentPlay.ins is { } play)
            DebugLog.Log("Time loaded scene game : " + (Clock.RealTime - play.AskedAt));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (GameConfig.AUTO_PLAY)
            ShortenLanes();
        ListenToKeys();
        StageChoice.UnloadOthers();
        if (PresentPlay.ins?.Song is { } song)
            initGame(song, "", 0);
        gameUI?.UpdateScoreInfo();
        AudioManager2.Instance.StopBGM();
        if (Turned.Before == null)
        {
            ActiveBoosts.Remember();
            Report.Start();
        }
        World.Sound.DeviceChanged += Interruptions.ChangeSpeakers;
        BannerArea.ins?.onSizeChanged += RefreshTapAreaPosition;
        if (AdsManager.IsBannerNoRefreshInGameEnable())
            AdsManager.ins?.showBannerView(checkInGame: false);
        StartRoutine(MakeAhead());
    }

    public virtual void initGame(Song song, string text, int number)
    {
        var difficulty = PresentPlay.ins?.Difficulty ?? GameDifficulty.normal;
        PlayRecord = CreateGamePlayRecord(song.id, song.week, song.weekId, difficulty);
        songID = song.id;
        Turned.Arrive();
        if (Turned.Before == null)
            PlayerInfoController.CountTimePlaySong(song.id);
        AchievementEventHandler.Prepare();
        Spawner.IsChartSwapped = song.isDataSwap;
        DataTransaction.Instance.songScore = 0;
        LoadConfig();
        StartRoutine(LoadMapData(song));
    }

    public void LoadConfig()
    {
        TapAreas.ReadHeights();
        NoteClock.ReadPlayersDelay();
    }

    public virtual GamePlayRecord CreateGamePlayRecord(
        string songId,
        int week,
        string weekId,
        GameDifficulty difficulty
    ) =>
        new()
        {
            songId = songId,
            week = week,
            weekId = weekId,
            difficulty = difficulty,
        };

    /// <summary>Whether game pads count is the player's wish; keys always do.</summary>
    protected virtual void ListenToKeys() => GameObject.GetOrAdd<GameControllerHandler>();

    /// <summary>What opens in mid-song or at its end is there before, while the song still loads.</summary>
    private IEnumerator MakeAhead()
    {
        yield return Wait.NextFrame;
        _ = CommonPopup.ins;
        yield return Wait.NextFrame;
        yield return PaintAhead();
    }

    /// <summary>Starts the countdown, once the stage and the music are ready.</summary>
    /// <param name="startMode">0 leaves notes held back, 1 releases them, 2 does not even wait for the music.</param>
    public void startGame(int startMode)
    {
        if (!StageShow.IsOver || startMode != 2 && musicController?.CanStartGame() != true)
            return;
        Flow.Start();
        if (startMode > 0)
            musicController?.SetCanGenerateNextNote(true);
        if (!Turned.GoOn())
            Countdown.Start(isResume: false);
    }

    protected override void OnFrame()
    {
        WindowFit.Follow();
        if (isPlaying())
            PlayOn(Clock.FrameTime);
        if (gameState is GameState.PLAYING or GameState.PAUSE_TUTORIAL && canTouchedNote)
            HandleTouch();
    }

    protected override void OnLateFrame()
    {
        if (gameState is GameState.PLAYING or GameState.PAUSE_TUTORIAL)
            StageFocus.GoOnFollowing(Clock.FrameTime);
    }

    private void PlayOn(float frameTime)
    {
        StagePulse.GoOn();
        foreach (var area in TapAreas.Both)
            area.ReadPosition();
        NoteClock.GoOn(frameTime);
        if (NoteClock.IsRunning)
            PlayNotes();
        if (!isPlaying())
            return;
        StageFocus.TakeTurns(frameTime);
        Turned.Watch(frameTime);
    }

    private void PlayNotes()
    {
        NoteClock.Read();
        Travel.GoOnChanging();
        GenerateNextNotes(mirror: false);
        Travel.Carry();
        Moment.GoOn(NoteClock.Time - Travel.Time);
        if (musicController?.CheckEndSong() == true)
            EndSong();
    }

    /// <summary>Somebody on another device hears the song at the same time.</summary>
    internal virtual bool IsCountedInWithOthers => false;

    /// <summary>The song goes on here. What all songs count comes by itself, later.</summary>
    /// <param name="before">The same way to play, in the scene that was left.</param>
    internal virtual void TakeOver(GameController before) { }

    public virtual void PauseGame()
    {
        Flow.Pause();
        musicController?.PauseMusic();
        StageMotion.Pause();
        CameraNudge.End();
        canTouchedNote = false;
    }

    /// <summary>A song is counted in again. Where none runs, only what the pause held goes on.</summary>
    public virtual void ResumeGame()
    {
        canTouchedNote = true;
        if (Turned.Follow(GameState.PAUSE))
            return;
        if (Flow.Resume())
            Countdown.Start(isResume: NoteClock.IsRunning);
        else
            StageMotion.GoOn();
        AdsManager.ins?.hideBannerView(force: false);
    }

    /// <summary>Holds the notes until the player has done what the tutorial asks for.</summary>
    public void PauseTutorial()
    {
        if (Flow.PauseTutorial())
            musicController?.PauseMusic();
    }

    public void ResumeTutorial()
    {
        if (Flow.ResumeTutorial())
            musicController?.PlayMusic();
    }

    /// <summary>Everything that a song counts starts from 0.</summary>
    public void ResetGame()
    {
        Travel.Reset();
        ResetNotes(destroy: true);
        if (Turned.Before == null)
            LocalProgressStore.IncreaseNumberTimePlaySong();
        StageFocus.Unlock();
        Score.Reset();
        DataTransaction.Instance.songScore = 0;
    }

    /// <summary>Health is used up.</summary>
    public virtual void PreGameOver() => Loss.Begin();

    /// <param name="halfHealth">Otherwise the player gets all of it back.</param>
    public virtual void Revival(bool halfHealth)
    {
        if (!Flow.Revive())
            return;
        PresentPlay.ins?.CountRevival();
        healthBar?.SetPlayerHealth(GetHealthAfterRevival(halfHealth));
        PlayerHealth2.ins?.RecoverFull();
        if (!Turned.Follow(GameState.GAME_OVER))
            Jumps.GoBack();
    }

    protected virtual float GetHealthAfterRevival(bool halfHealth) =>
        healthBar!.MAX_HEALTH * (halfHealth ? 0.5f : 1);

    /// <summary>The last note has gone: the stage closes.</summary>
    public virtual void EndSong()
    {
        if (!Flow.End())
            return;
        DebugLog.Log("Song end. Start bonus time");
        musicController?.PauseMusic();
        // Until the result has music of its own.
        AudioManager2.Instance.PlayCheers();
        if (songID == Song.TutorialId)
            LevelController.ins?.Story.CloseLesson();
        StageFocus.TurnTo(null);
        CameraNudge.End();
        LastWords.AddToWin();
        // At once: a player who leaves while the stage closes keeps what he has earned, and all of it.
        World.Preferences.SaveTogether(() =>
        {
            Outcome.CountScore();
            if (!LastWords.LeadHome)
                Outcome.Settle(SongResult.WIN);
        });
        StageShow.Close(mapData?.listEndAnimation, PlayEndAnimations, FinishSongWin);
    }

    public virtual void FinishSongWin()
    {
        if (!Flow.Decide())
            return;
        AudioManager2.Instance.StopBGM();
        StageShow.End();
        ActiveBoosts.Reset();
        AdsManager.ins?.showBannerView(checkInGame: true);
        StageSingers.RememberDownload();
        Outcome.GoOnFromWin();
    }

    /// <summary>Nothing that the song or its stage would still do comes any more.</summary>
    /// <returns>Whether the player is not on the way already.</returns>
    internal bool Leave()
    {
        if (!Flow.Leave())
            return false;
        Countdown.Stop();
        StageShow.Stop();
        musicController?.PauseMusic();
        return true;
    }

    protected override void OnDestroyed()
    {
        DebugLog.Log("GameController cleans up its resources");
        World.Sound.DeviceChanged -= Interruptions.ChangeSpeakers;
        BannerArea.ins?.onSizeChanged -= RefreshTapAreaPosition;
        World.Tweens.Kill(this);
        Clock.TimeScale = 1;
        musicController?.Dispose();
        StopAutoPlay();
    }
}
