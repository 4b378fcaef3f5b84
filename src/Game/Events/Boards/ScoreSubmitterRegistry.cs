using System.Collections.Immutable;
using Lanternfall.Engine;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Knows who keeps the board of each way to play. The boards live as long as the game runs.</summary>
public sealed class ScoreSubmitterRegistry
{
    private static ScoreSubmitterRegistry? instance;

    private readonly ImmutableArray<ILeaderboardService> services =
    [
        new StoryModeLeaderboardService(),
        new FreePlayLeaderboardService(),
        new NoteUpLeaderboardService(),
        new TilesHopLeaderboardService(),
    ];

    static ScoreSubmitterRegistry() => ProcessState.OnReset(() => instance = null);

    private ScoreSubmitterRegistry() { }

    public static ScoreSubmitterRegistry Instance => instance ??= new ScoreSubmitterRegistry();

    public ILeaderboardService GetSubmitter(GameMode mode) =>
        services.FirstOrDefault(service => service.GameMode == mode)
        ?? new OfflineLeaderboardService();
}
