using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Tells the board of a song how well the player sang it. Each best score goes there once.</summary>
internal static class BestSongScore
{
    /// <param name="key">Under which the score is stored.</param>
    /// <param name="next">Called in any case, when there is nothing left to wait for.</param>
    public static void Post(Song song, GameMode mode, string key, Action? next = null)
    {
        int best = LocalProgressStore.GetHighScore(mode, key);
        if (
            !SongLeaderboardController.IsSongLeaderboardEnable
            || best < 1
            || LocalProgressStore.IsHighScorePosted(mode, key, best)
            || !LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName()
        )
        {
            next?.Invoke();
            return;
        }
        ApplicationClient.Instance.LeaderboardClient.PostSongScore(
            new(song, mode, best),
            _ =>
            {
                LocalProgressStore.SetPostedHighScore(mode, key, best);
                next?.Invoke();
            },
            next
        );
    }
}
