using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events;

/// <summary>Shows the best of a way to play.</summary>
internal sealed class LeaderboardController : BoardController
{
    private const string StoryKey = "mode-story";

    public GameMode gameMode = GameMode.StoryMode;

    private ILeaderboardService Service => ScoreSubmitterRegistry.Instance.GetSubmitter(gameMode);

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
