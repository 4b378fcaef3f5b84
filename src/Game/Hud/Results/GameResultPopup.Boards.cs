/*
 * Decides which boards the result offers, and opens them when their buttons are pressed.
 * ShowBoards first sends the story score, if there is one to send, and then switches each button
 * by its own condition on the mode, the song or the game's configuration. A button that is null is
 * skipped.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>How the player stands among the others.</summary>
public partial class GameResultPopup
{
    /// <summary>Whoever is further behind would hardly come onto a board.</summary>
    private const int BestTopPercent = 6;

    /// <summary>Opens the song's board.</summary>
    public GameObject? buttonLeaderboard;

    /// <summary>Opens the ranking by performance points.</summary>
    public GameObject? buttonLeaderboardPP;

    /// <summary>Opens the board of the live event that the song was sung for.</summary>
    public GameObject? buttonLeaderboardEvent;

    /// <summary>
    /// Built at the first press and kept for later ones.
    /// </summary>
    private EventLeaderboardController? eventLeaderboard;

    public void OnClickLeaderboardEvent()
    {
        eventLeaderboard ??= EventLeaderboardController.Build();
        eventLeaderboard.ShowLeaderboard(Level.Play.EventId);
    }

    public void OnClickLeaderboardPP() =>
        PlayerPPRankingController.Instance.ShowPPRankingScreen(GameConfig.PP_RANKING_TABLE_KEY);

    public void OnClickLeaderboard()
    {
        if (Level.Play.Song is { } song)
            SongLeaderboardController.Instance.Show(song);
    }

    private void ShowBoards()
    {
        PostStoryScore();
        buttonLeaderboard?.SetActive(
            SongLeaderboardController.HasBoard(Level.Play.Song, Level.Play.Mode)
        );
        buttonLeaderboardPP?.SetActive(
            PPRankingService.IsEnabled && Level.Play.Mode != GameMode.EventMode
        );
        buttonLeaderboardEvent?.SetActive(
            GameConfig.EVENT_SYSTEM_ENABLE >= 1 && Level.Play.IsEventForPoints
        );
    }

    /// <summary>
    /// Sends nothing outside the story, for a song whose week is below 1, or for a player without a
    /// name.
    /// </summary>
    private static void PostStoryScore()
    {
        if (
            Level.Play.Mode != GameMode.StoryMode
            || Level.Play.Song is not { week: >= 1 } song
            || !LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName()
        )
            return;
        var story = ScoreSubmitterRegistry.Instance.GetSubmitter(GameMode.StoryMode);
        // A topPercent of 5 is sent in any case, one of 6 only if the submitter's Board is not
        // empty. What goes out is the result of GetBest, not the bare total of this run.
        if (Last.topPercent < BestTopPercent || story.Board.Length > 0)
            story.SubmitScore(Level.Score.GetBest(Level.Score.Total, song.id), null, null);
    }
}
