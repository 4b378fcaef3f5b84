/*
 * Holds the questions and answers about songs that players share: lists, likes, dislikes, plays
 * and conversion. The list answers inherit their array from CloudSongsResponse, so code written
 * against that base can show any of them, while filtered questions hand their RequestFilter to
 * FilterableRequest. The records do no work of their own beyond setting their starting values.
 */
using System.Globalization;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

public abstract class CloudSongsResponse<T>
    where T : CloudSong
{
    public T[] songs = [];
}

public sealed class GetCloudSongsRequest(RequestFilter filter) : FilterableRequest(filter);

public sealed class GetCloudSongsResponse : CloudSongsResponse<CloudSong>;

public sealed class GetPlayerCloudSongsRequest(RequestFilter filter) : FilterableRequest(filter)
{
    public string playerId = "";
}

public sealed class GetPlayerCloudSongsResponse : CloudSongsResponse<CloudSong>;

public sealed class GetNewestCloudSongsResponse : CloudSongsResponse<CloudSong>;

/// <summary>
/// The one list with its own kind of song, and so the reason why the base takes a type parameter.
/// </summary>
public sealed class GetTrendingCloudSongsResponse : CloudSongsResponse<TrendingCloudSong>;

public sealed class GetHottestCloudSongsResponse : CloudSongsResponse<CloudSong>;

public sealed class GetFavoriteCloudSongsRequest
{
    public string[] identifiers = [];
}

public sealed class GetFavoriteCloudSongsResponse : CloudSongsResponse<CloudSong>;

/// <summary>
/// Whoever likes the song is not named here, because playerId is the sharer. Do not fill it with
/// the id of the player who presses the button.
/// </summary>
public sealed class LikeSongRequest : IBackendRecord
{
    /// <summary>Who shared the song.</summary>
    public string playerId = "";
    public string songId = "";
}

/// <summary>
/// Carries the new total, not a step: if 5 was shown and 6 comes, replace the 5 instead of adding
/// to it.
/// </summary>
public sealed class LikeSongResponse
{
    public string identifier = "";

    /// <summary>How many like the song now.</summary>
    public int like;
}

public sealed class DislikeSongRequest : IBackendRecord
{
    /// <summary>Who shared the song.</summary>
    public string playerId = "";
    public string songId = "";
}

public sealed class DislikeSongResponse
{
    public string identifier = "";

    /// <summary>How many dislike the song now.</summary>
    public int dislike;
}

public sealed class PlayedCloudSongRequest : IBackendRecord
{
    /// <summary>Who shared the song.</summary>
    public string ownerId = "";
    public string songId = "";
    public string identifier = "";
}

public sealed class ConvertSongRequest
{
    public string rawPath = "";
    /// <summary>
    /// Taken when the object is made, not when it is sent. The time is UTC, but its format follows
    /// the current culture and the text does not name the zone.
    /// </summary>
    public string created = DateTime.UtcNow.ToString(CultureInfo.CurrentCulture);
}

public sealed class ConvertSongResponse
{
    /// <summary>
    /// Starts as false, so an answer that leaves it out reads as a failed conversion with an empty
    /// convertedPath.
    /// </summary>
    public bool success;
    public string message = "";
    public string convertedPath = "";
}
