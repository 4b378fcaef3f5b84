using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Keeps the board of one way to play.</summary>
public interface ILeaderboardService
{
    GameMode GameMode { get; }

    /// <summary>As it was last loaded, the best first.</summary>
    SongLeaderboardPlayer[] Board { get; }

    void LoadBoard(Action<SongLeaderboardPlayer[]>? onSuccess, Action? onFailed);

    /// <summary>Sends a best score, unless the server has it or it is too low for the board: that is a success too.</summary>
    void SubmitScore(int score, Action? onSuccess, Action? onFailed);
}

/// <summary>For ways to play in which nobody is compared.</summary>
public sealed class OfflineLeaderboardService : ILeaderboardService
{
    public GameMode GameMode => GameMode.FreePlay;

    public SongLeaderboardPlayer[] Board => [];

    public void LoadBoard(Action<SongLeaderboardPlayer[]>? onSuccess, Action? onFailed) =>
        onSuccess?.Invoke([]);

    public void SubmitScore(int score, Action? onSuccess, Action? onFailed) => onSuccess?.Invoke();
}
