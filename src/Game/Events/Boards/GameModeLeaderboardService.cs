/*
 * Loads one mode's rows from the server, keeps them in memory and sends only scores that could
 * still change the board. Subclasses just name their mode, which goes into both requests and into
 * the preference key of the last confirmed score. SubmitScore judges a score by the rows of the
 * last successful LoadBoard; before that, only the confirmed score can make sending needless.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Keeps a board that lies on the server. While requests are switched off, it fails at once.</summary>
public abstract class GameModeLeaderboardService : ILeaderboardService
{
    private const int FullBoard = 100;

    private SongLeaderboardPlayer[] board = [];

    public abstract GameMode GameMode { get; }

    public SongLeaderboardPlayer[] Board => [.. board.OrderByDescending(player => player.score)];

    /// <summary>What has to be beaten; 0 while there is room for everybody.</summary>
    public float LowestBoardScore =>
        board.Length < FullBoard ? 0 : board.Min(player => player.score);

    private static bool IsOnline => GameConfig.IS_CALL_API_REQUEST > 0;

    private static ILeaderboardClient Client => ApplicationClient.Instance.LeaderboardClient;

    private static Engine.Storage.Preferences Preferences => World.Current.Preferences;

    /// <summary>
    /// The mode is part of the key, so that a score confirmed in one mode never holds back
    /// another's.
    /// </summary>
    private string PostedKey => "Leaderboard" + GameMode;

    /// <summary>The server has confirmed this score or a higher one.</summary>
    public bool IsScorePosted(int score) => Preferences.GetInt(PostedKey) >= score;

    public void LoadBoard(Action<SongLeaderboardPlayer[]>? onSuccess, Action? onFailed)
    {
        if (!IsOnline)
        {
            onFailed?.Invoke();
            return;
        }
        Client.GetGameModeLeaderboard(
            new GetGameModeLeaderboardRequest(GameMode),
            answer =>
            {
                // Replaced before the callback runs, so that it already sees the new rows; a
                // failed load leaves the old ones.
                board = answer.board;
                onSuccess?.Invoke(Board);
            },
            onFailed
        );
    }

    public void SubmitScore(int score, Action? onSuccess, Action? onFailed)
    {
        // With 100 rows and a lowest score of 1200, 1200 is not sent but 1201 is. With 40 rows the
        // lowest counts as 0, so any new score above 0 is sent.
        if (IsScorePosted(score) || (board.Length > 0 && LowestBoardScore >= score))
            onSuccess?.Invoke();
        else if (!IsOnline)
            onFailed?.Invoke();
        else
            Client.PostGameModeScore(
                new PostGameModeScoreRequest(GameMode, score),
                answer =>
                {
                    // A refused score is not remembered, so the next call sends it again.
                    if (answer.success)
                        Preferences.SetInt(PostedKey, score);
                    (answer.success ? onSuccess : onFailed)?.Invoke();
                },
                onFailed
            );
    }
}

public sealed class StoryModeLeaderboardService : GameModeLeaderboardService
{
    public override GameMode GameMode => GameMode.StoryMode;
}

public sealed class FreePlayLeaderboardService : GameModeLeaderboardService
{
    public override GameMode GameMode => GameMode.FreePlay;
}

public sealed class NoteUpLeaderboardService : GameModeLeaderboardService
{
    public override GameMode GameMode => GameMode.FreePlayNoteUp;
}

public sealed class TilesHopLeaderboardService : GameModeLeaderboardService
{
    public override GameMode GameMode => GameMode.TilesHopFreePlay;
}
