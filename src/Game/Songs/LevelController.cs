using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>
/// All that outlives a scene about songs: which ones there are, how far the story is and what is being played. Each of these has
/// a class of its own. The first scene brings it, and it stays.
/// </summary>
public partial class LevelController : Component
{
    private static LevelController? instance;

    static LevelController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before the first scene that brings one.</summary>
    public static LevelController? ins => instance.OrNone();

    public SongCatalogue Catalogue { get; } = new();
    public SongList Songs => field ??= new(this);
    public StoryProgress Story => field ??= new(this);
    public WeekBonus WeekBonus => field ??= new(this);
    public PresentPlay Play => field ??= new(this);
    public RunScore Score => field ??= new(this);
    public LiveEventPlay LiveEvent => field ??= new(this);
    public SharedSongPlay SharedSong => field ??= new(this);
    public StageAhead StageAhead => field ??= new(this);
    public ScreenWish Wish => field ??= new(this);
    public EventLeaderboardService eventService { get; } = new();

    /// <summary>For a scene that may be the first one.</summary>
    public static LevelController FindOrMake() =>
        ins ?? new GameObject("Level").Add<LevelController>();

    protected override void OnWake()
    {
        if (ins is { } first)
        {
            Catalogue.HandOver(first.Catalogue);
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
        Catalogue.Load(World.Resources);
        _ = AnalyticsService.Instance;
        ListSongs();
        Play.ChooseDifficulty(DefaultDifficulty);
        Score.ConvertOld();
        if (RemoteConfig.ins is { } remote)
            remote.onRemoteConfigLoad += OnRemoteConfigLoaded;
    }

    /// <summary>Makes this the main catalogue.</summary>
    public void PrepareListSong(SongData catalogue)
    {
        Catalogue.Main = catalogue;
        ListSongs();
    }

    private void ListSongs()
    {
        Songs.Prepare();
        Catalogue.LinkWeeks();
        Story.OpenFirstWeek();
    }

    private static GameDifficulty DefaultDifficulty =>
        (GameDifficulty)GameConfig.DEFAULT_GAME_DIFFICULT_MODE;

    private void OnRemoteConfigLoaded()
    {
        Songs.Prepare();
        Play.ChooseDifficulty(DefaultDifficulty);
        SettingController.ApplySetting();
    }
}
