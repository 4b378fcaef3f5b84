using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events;

/// <summary>Shows the best of a way to play.</summary>
internal sealed class LeaderboardController : BoardController
{
    private const string StoryKey = "mode-story";

    public GameMode gameMode = GameMode.StoryMode;

    /// <summary>Leads to those with the most performance points.</summary>
    public GameObject? buttonLeaderboardPP;

    private ILeaderboardService Service => ScoreSubmitterRegistry.Instance.GetSubmitter(gameMode);

    public void OnClickPPRanking() =>
        PlayerPPRankingController.Instance.ShowPPRankingScreen(GameConfig.PP_RANKING_TABLE_KEY);

    protected override void OnEnabled()
    {
        buttonLeaderboardPP?.SetActive(PPRankingService.IsEnabled);
        base.OnEnabled();
    }

    protected override void Submit(Action next)
    {
        if (gameMode == GameMode.StoryMode && HasName)
            Service.SubmitScore(LocalProgressStore.GetHighScore(gameMode, StoryKey), next, next);
        else
            next();
    }

    protected override void Load(Action<SongLeaderboardPlayer[]> onLoaded, Action onFailed) =>
        Service.LoadBoard(onLoaded, onFailed);
}
