/*
 * Begins and ends a play together with its scene. OnWake makes the controller known as THIS;
 * OnFirstFrame prepares input, starts the current song through initGame, reports the start and
 * subscribes to changes of sound device and banner. initGame makes a fresh record, clears the
 * score and has the map loaded by a routine. OnDestroyed takes the subscriptions back and undoes
 * what would reach beyond the scene.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>How a play begins and ends with its scene.</summary>
public partial class GameController
{
    /// <summary>Notes that play themselves are gone as soon as they have passed the hit line.</summary>
    private const float BottomInAutoPlay = -2.85f;

    /// <inheritdoc cref="BottomInAutoPlay"/>
    private const float EndOfRisingInAutoPlay = 3.75f;

    /// <summary>The chart has the player's notes on the opponent's side.</summary>
    internal bool isSongDataSwapped;

    public virtual GamePlayRecord PlayRecord { get; set; } = new();

    public virtual void initGame(Song song, string text, int number)
    {
        // Without a level controller the play counts as one of normal difficulty.
        var difficulty = LevelController.ins?.gameDifficultMode ?? GameDifficulty.normal;
        PlayRecord = CreateGamePlayRecord(song.id, song.week, song.weekId, difficulty);
        PlayerInfoController.CountTimePlaySong(song.id);
        AchievementEventHandler.Prepare();
        songID = song.id;
        isSongDataSwapped = song.isDataSwap;
        // The score lies in a shared instance and not in this controller, so it has to be cleared
        // for each song.
        DataTransaction.Instance.songScore = 0;
        LoadConfig();
        StartRoutine(LoadMapData(song));
    }

    public virtual void LoadConfig()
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

    protected override void OnWake()
    {
        base.OnWake();
        THIS = this;
        if (LevelController.ins is { } level)
            DebugLog.Log("Time loaded scene game : " + (Clock.RealTime - level.timeStartLoadGame));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (GameConfig.AUTO_PLAY)
            ShortenLanes();
        ListenToKeys();
        UnloadOtherAssets();
        // Without a current song no map is loaded, but the rest of the scene is still set up.
        if (LevelController.ins?.GetCurrentSong() is { } song)
            initGame(song, "", 0);
        // Comes after initGame, which has set the score to 0 by then.
        gameUI?.UpdateScoreInfo();
        AudioManager2.Instance.StopBGM();
        ReportStart();
        // This subscription and the next have their counterparts in OnDestroyed. One added here
        // needs its own there, or the event would keep calling a controller whose scene is gone.
        World.Sound.DeviceChanged += OnDeviceChanged;
        BannerArea.ins?.onSizeChanged += RefreshTapAreaPosition;
        if (AdsManager.IsBannerNoRefreshInGameEnable())
            AdsManager.ins?.showBannerView(checkInGame: false);
        StartRoutine(MakeAhead());
    }

    /// <summary>What opens in mid-song or at its end is there before, while the song still loads.</summary>
    private IEnumerator MakeAhead()
    {
        // The waits put the popup and the painting into different frames, so that their work does
        // not add up in one.
        yield return Wait.NextFrame;
        // Only the reading of ins matters; its value is not needed.
        _ = CommonPopup.ins;
        yield return Wait.NextFrame;
        yield return PaintAhead();
    }

    protected override void OnDestroyed()
    {
        DebugLog.Log("GameController cleans up its resources");
        World.Sound.DeviceChanged -= OnDeviceChanged;
        BannerArea.ins?.onSizeChanged -= RefreshTapAreaPosition;
        // A tween that belongs to this controller must not go on changing it once it is destroyed.
        World.Tweens.Kill(this);
        // The clock is shared, so a play left at another time scale would hand it on to the next
        // scene.
        Clock.TimeScale = 1;
        musicController?.Dispose();
        StopAutoPlay();
    }

    /// <summary>Whether game pads count is the player's wish; keys always do.</summary>
    protected virtual void ListenToKeys() => GameObject.GetOrAdd<GameControllerHandler>();

    /// <summary>For notes that play themselves.</summary>
    protected virtual void ShortenLanes()
    {
        // Only the height changes: the end goes to 3.75 for rising notes and to -2.85 for falling
        // ones.
        bottom1Transform.LocalPosition = new(
            bottom1Transform.LocalPosition.X,
            isNoteDownToUp ? EndOfRisingInAutoPlay : BottomInAutoPlay
        );
    }

    private void OnDeviceChanged() => OnAudioOutputChanged(deviceWasChanged: true);

    private void ReportStart()
    {
        // Stands before the return, so the boosts are remembered even when there is no level
        // controller and nothing is reported.
        ActiveBoosts.Remember();
        if (LevelController.ins == null)
            return;
        AnalyticsEvents.CustomGame.OnSongStarted(SongIndexName);
        // Sends one event for each active boost: with speed and health active, BoostItem:Speed and
        // BoostItem:Health.
        foreach (
            var (isActive, name) in new[]
            {
                (ActiveBoosts.speed, "Speed"),
                (ActiveBoosts.luckyStar, "LuckyStar"),
                (ActiveBoosts.health, "Health"),
                (ActiveBoosts.ghostTap, "GhostTap"),
            }
        )
            if (isActive)
                AnalyticsService.Instance.SendDesignEvent("BoostItem:" + name);
    }
}
