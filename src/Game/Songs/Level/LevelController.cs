using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>
/// Where the player is among the songs, and how the present one is played. The first scene brings it, and it stays. All that
/// others ask it about songs is in Lists, about weeks in Weeks.
/// </summary>
public partial class LevelController : Component
{
    private static LevelController? instance;

    static LevelController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before the first scene that brings one.</summary>
    public static LevelController? ins => instance.OrNone();

    /// <summary>For a scene that may be the first one.</summary>
    public static LevelController FindOrMake() =>
        ins ?? new GameObject("Level").Add<LevelController>();

    protected override void OnWake()
    {
        if (ins is { } first)
        {
            HandOver(first);
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
        LoadCatalogues();
        _ = AnalyticsService.Instance;
        PrepareListSong();
        BuildWeekRelationships();
        ChooseDifficulty(DefaultDifficulty);
        UnlockFirstWeek();
        ConvertHighScoreOldToNew();
        ForgetScoresOfOldCharts();
        if (RemoteConfig.ins is { } remote)
            remote.onRemoteConfigLoad += OnRemoteConfigLoaded;
    }

    private static GameDifficulty DefaultDifficulty =>
        (GameDifficulty)GameConfig.DEFAULT_GAME_DIFFICULT_MODE;

    private void OnRemoteConfigLoaded()
    {
        PrepareListSong();
        ChooseDifficulty(DefaultDifficulty);
        SettingController.ApplySetting();
    }
}
