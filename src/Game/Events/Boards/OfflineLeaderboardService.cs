/*
 * Answers at once without a server, so that callers go on as usual; ScoreSubmitterRegistry falls
 * back on it.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>For ways to play in which nobody is compared.</summary>
public sealed class OfflineLeaderboardService : ILeaderboardService
{
    /// <summary>
    /// The same whichever mode the registry was asked for.
    /// </summary>
    public GameMode GameMode => GameMode.FreePlay;

    public SongLeaderboardPlayer[] Board => [];

    public void LoadBoard(Action<SongLeaderboardPlayer[]>? onSuccess, Action? onFailed) =>
        onSuccess?.Invoke([]);

    public void SubmitScore(int score, Action? onSuccess, Action? onFailed) => onSuccess?.Invoke();
}
