using System.Globalization;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Backend.Application;

public sealed class GetCloudSongsRequest(RequestFilter filter) : FilterableRequest(filter);

public sealed class GetCloudSongsResponse
{
    public CloudSong[] songs = [];
}

public sealed class GetPlayerCloudSongsRequest(RequestFilter filter) : FilterableRequest(filter)
{
    public string playerId = "";
}

public sealed class GetPlayerCloudSongsResponse
{
    public CloudSong[] songs = [];
}

public sealed class GetNewestCloudSongsResponse
{
    public CloudSong[] songs = [];
}

public sealed class GetTrendingCloudSongsResponse
{
    public TrendingCloudSong[] songs = [];
}

public sealed class GetHottestCloudSongsResponse
{
    public CloudSong[] songs = [];
}

public sealed class GetFavoriteCloudSongsRequest
{
    public string[] identifiers = [];
}

public sealed class GetFavoriteCloudSongsResponse
{
    public CloudSong[] songs = [];
}

public sealed class LikeSongRequest : IBackendRecord
{
    /// <summary>Who shared the song.</summary>
    public string playerId = "";
    public string songId = "";
}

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
    public string created = DateTime.UtcNow.ToString(CultureInfo.CurrentCulture);
}

public sealed class ConvertSongResponse
{
    public bool success;
    public string message = "";
    public string convertedPath = "";
}
