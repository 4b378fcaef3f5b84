using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>
/// Where the player is among the songs, and how the present one is played. The first scene brings it, and it stays.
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
        ChooseDifficulty(DefaultDifficulty);
        ConvertHighScoreOldToNew();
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
        ChooseDifficulty(DefaultDifficulty);
        SettingController.ApplySetting();
    }
}
