/*
 * Holds the messages for reading and posting scores of one song, whose board is kept apart for
 * each game mode.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>The best of a song.</summary>
public sealed class GetSongLeaderboardRequest(string songId, GameMode mode) : ExtendedRequest
{
    /// <summary>
    /// Mode first, then song, after the package id: the key must be built just as in
    /// PostSongScoreRequest, or scores would be posted to one board and read from another.
    /// </summary>
    public string leaderboardKey = BoardKeys.Board($"{mode}_{songId}");
}

public sealed class GetSongLeaderboardResponse : IBackendRecord
{
    public SongLeaderboardPlayer[] board = [];
}

public sealed class PostSongScoreRequest : ExtendedRequest
{
    public string userKey;
    public string leaderboardKey;
    public float value;
    public GameMode gameMode;

    public PostSongScoreRequest(Song song, GameMode mode, float value)
    {
        gameMode = mode;
        // Taken when the request is made, with the name, avatar and frame of that moment.
        userKey = BoardKeys.Entry(deviceId);
        DebugLog.Log("PostSongScoreRequest userKey: " + userKey);
        leaderboardKey = BoardKeys.Board($"{mode}_{song.id}");
        this.value = value;
    }
}

public sealed class PostSongScoreResponse : IBackendRecord;
