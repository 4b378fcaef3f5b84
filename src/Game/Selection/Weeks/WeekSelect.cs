using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>Shows the current week of the story, steps to its neighbours and lets the player begin it.</summary>
public sealed partial class WeekSelect : Component
{
    private const float MapSeconds = 0.5f;

    private static WeekSelect? instance;

    public HighScore? highScore;

    /// <summary>Names the way to play.</summary>
    public Label? title;

    /// <summary>The week's name.</summary>
    public Label? currentWeek;

    /// <summary>What can be done with a week that is still locked, and with one that is open.</summary>
    public GameObject? gLockWeek;

    /// <inheritdoc cref="gLockWeek"/>
    public GameObject? gStartGame;
    public GameObject? btnDownloadWeek;

    /// <summary>Covers the week where there is only a banner.</summary>
    public BannerAds? bannerAds;

    /// <summary>Leads the dancers.</summary>
    public BPMTick? bPMTick;

    static WeekSelect() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where weeks cannot be chosen.</summary>
    public static WeekSelect? ins => instance.OrNone();

    private static LevelController Level => LevelController.ins!;

    /// <summary>The first one of the week that the player looks at.</summary>
    internal static Song? ChosenSong => Level.Songs.OfWeek(Level.Play.Week).FirstOrDefault();

    /// <summary>Of the music that all menus have.</summary>
    private int menuTempo;

    /// <summary>To where weeks are fought for.</summary>
    public void OnOnlineButtonClicked()
    {
        ModeSelectController.ins?.LoadScene(SceneController.SCENE_BATTLE);
        AnalyticsEvents.NavigationMenu.OnClick(SceneController.SCENE_BATTLE);
    }

    public void SelectWeek(int week)
    {
        if (Level.Play.Week == week)
            return;
        Level.Play.Week = week;
        RefreshWeek();
    }

    /// <summary>Goes round from the first week to the last one, and back.</summary>
    public void PrevWeek() => StepTo(week => week < 1 ? Level.Songs.LastWeekOrBanner : week - 1);

    /// <inheritdoc cref="PrevWeek"/>
    public void NextWeek() => StepTo(week => week >= Level.Songs.LastWeekOrBanner ? 0 : week + 1);

    public static bool CanPlayWeek(int week) => Level.Story.IsOpen(Level.Play.Mode, week);

    /// <summary>False when there is nothing to show for the current week.</summary>
    public bool RefreshWeek()
    {
        int week = Level.Play.Week;
        var songs = Level.Songs.OfWeek(week);
        if (songs.Count == 0)
        {
            gLockWeek?.SetActive(false);
            gStartGame?.SetActive(false);
            return ShowBanner();
        }
        bannerAds?.gShow.SetActive(false);
        ShowTracks(songs);
        ShowArt(songs[0].weekId);
        highScore?.RefreshInfo(Level.Play.Mode, Level.Score.KeyOfWeek(songs[0].weekId));
        currentWeek?.Text = Level.Songs.GetWeekTitle(week).ToUpperInvariant();
        bool isOpen = CanPlayWeek(week);
        gLockWeek?.SetActive(!isOpen);
        gStartGame?.SetActive(isOpen);
        WeekProgressionUI.ins?.Follow(week, MapSeconds);
        ModListUI.ins?.OnSelectWeekItem(week);
        Level.StageAhead.Load(
            playMusic: GameObject.IsActive,
            isThere => DanceTo(isThere ? Level.StageAhead.Stage : null)
        );
        return true;
    }

    protected override void OnWake()
    {
        instance = this;
        menuTempo = bPMTick?.bpm ?? 0;
    }

    protected override void OnFirstFrame()
    {
        if (SongDataLoaderController.ins is { } loader)
            loader.onDownloadedSongData += OnSongDataDownloaded;
    }

    protected override void OnEnabled()
    {
        bool isRising = Level.Play.Mode == GameMode.StoryModeNoteUp;
        title?.Say(() => (isRising ? "Notes up" : "Story").Translated());
        if (Level.Play.Week < 1)
            Level.Play.Week = Level.Story.FindLastOpen(Level.Play.Mode);
        if (Level.Songs.OfWeek(Level.Play.Week).Count == 0)
            Level.Play.Week = 0;
        Level.Play.Week = Math.Clamp(Level.Play.Week, 0, Level.Songs.LastWeekOrBanner);
        RefreshWeek();
    }

    protected override void OnDisabled()
    {
        Level.StageAhead.StopLoading();
        DanceTo(null);
    }

    protected override void OnDestroyed()
    {
        if (ins == this)
            instance = null;
        if (SongDataLoaderController.ins is { } loader)
            loader.onDownloadedSongData -= OnSongDataDownloaded;
    }

    /// <summary>For a week that only another game has.</summary>
    private bool ShowBanner()
    {
        int index = Level.Play.Week - Level.Songs.LastWeek - 1;
        if (bannerAds == null || index < 0 || index >= BannerAds.listWeekBanner.Count)
            return false;
        var banner = BannerAds.listWeekBanner[index];
        bannerAds.SetData(banner);
        currentWeek?.Text = banner.week.ToUpperInvariant();
        highScore?.GameObject.SetActive(false);
        return true;
    }

    private void DanceTo(GameObject? stage) =>
        bPMTick?.bpm = stage?.Get<MapData>()?.bpm ?? menuTempo;

    /// <summary>Weeks without songs are passed over.</summary>
    private void StepTo(Func<int, int> step)
    {
        int tries = Level.Songs.LastWeekOrBanner + 1;
        do Level.Play.Week = step(Level.Play.Week);
        while (!RefreshWeek() && --tries > 0);
    }
}
