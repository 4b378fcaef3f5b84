using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>A song that a player put into the cloud.</summary>
public partial class CloudSong : IBackendRecord
{
    /// <summary>Names the folder of the song's files on the device, and every mark that the player gave it.</summary>
    public string identifier = "";

    /// <summary>Who shared it, perhaps as an address.</summary>
    public string owner = "";
    public string songName = "";
    public string songId = "";

    /// <summary>Who shared it.</summary>
    public string playerId = "";
    public int like;
    public int dislike;

    /// <summary>The charts. Empty for a difficulty that the song does not have.</summary>
    public string easyUrl = "";

    /// <inheritdoc cref="easyUrl"/>
    public string normalUrl = "";

    /// <inheritdoc cref="easyUrl"/>
    public string hardUrl = "";
    public string audioUrl = "";

    /// <summary>Empty when the song has no voices.</summary>
    public string voiceUrl = "";
    public string creatd = "";
    public SongCharacter character = new DefaultSongCharacter();
    public SongStage stage = new DefaultSongStage();
    public SongOpponent opponent = new DefaultSongOpponent();
    public SongGirlfriend girlFriend = new DefaultSongGirlfriend();

    /// <summary>Where the song was last shown.</summary>
    public CloudSongHeaderType inTab;

    /// <summary>The player searched for it.</summary>
    public bool isFounded;
    public bool isFavorite;
    public bool isLiked;
    public bool isDisliked;
    public int requireAds = DefaultRequireAds;

    public static int DefaultRequireAds => GameConfig.Online.REQUIRE_ADS_TO_UNLOCK_CLOUD_SONG;

    /// <summary>An <see cref="EmptySongEvent"/> when it is played outside every event.</summary>
    public SongEvent SongEvent { get; set; } = new EmptySongEvent();

    [Promised]
    public bool IsPlayedInEvent => false;

    /// <summary>No song is held back behind advertisements.</summary>
    [Promised]
    public bool RequiresAds => false;

    public string OwnerDisplayName => owner.Split('@')[0];

    public IEnumerable<GameDifficulty> AvailableDifficulties =>
        Enum.GetValues<GameDifficulty>().Where(one => GetChartUrl(one).Length > 0);

    /// <summary>The song brings its own player character.</summary>
    public bool IsUsingCharacter =>
        character is not DefaultSongCharacter
        && character.AssetId != Profile.PlayerDataStorage.DefaultBoyfriendId;

    public string GetChartUrl(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => easyUrl,
            GameDifficulty.normal => normalUrl,
            GameDifficulty.hard => hardUrl,
            _ => "",
        };

    public LikedCloudSong ToLikedCloudSong() => new() { identifier = identifier };

    public DislikedCloudSong ToDislikedCloudSong() => new() { identifier = identifier };

    /// <summary>After one more advertisement.</summary>
    [Promised]
    public AdsCloudSong ToAdsCloudSong() =>
        new() { identifier = identifier, requireAds = Math.Max(requireAds - 1, 0) };
}

public sealed class TrendingCloudSong : CloudSong
{
    /// <summary>How often it was played.</summary>
    public int totalPlayed;
}
