using Lanternfall.Engine;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>A song catalogue: the songs, the weeks and packs that they belong to, and where a newer catalogue is.</summary>
public sealed partial class SongData : Asset
{
    public List<Song> listSong = [];

    /// <summary>Weekly rewards, where the catalogue is that of an event.</summary>
    public EventData? eventData;
    public List<string> listNewSongsID = [];
    public List<string> listHotSongsID = [];
    public List<WeekRelationship> weeksRelationships = [];
    public List<ModInfo> modInfos = [];

    /// <summary>A newer catalogue, unless the configuration names another address.</summary>
    public string cloudSongDataUrl = "";
    public string cloudSongDataBackupUrl = "";

    /// <summary>The game for which the newer catalogue was made.</summary>
    public string cloudSongDataGamePackageId = "";
    public string cloudSongDataGameVersion = "";

    /// <summary>Of the newer catalogue, in megabytes.</summary>
    public float bundleFileSize;
    public int buildVersion;
    public int numSongBuild;

    /// <summary>The point events, with their times and rewards.</summary>
    public List<EventDataMaster> eventDataMasters = [];

    /// <summary>Banners for other games and places, as they would come from the server.</summary>
    public RawCloudAdsBanner[] localAdsBanners = [];
    public string songDataVersion = "4.0";

    /// <summary>
    /// None for the built-in shop. A newer catalogue can bring another one; this one would make the game's start wait for its
    /// pictures.
    /// </summary>
    public ShopData? shopData;

    public string SongDataVersion => songDataVersion;

    public string CloudSongDataUrl => FirstOf(GameConfig.SONG_DATA_URL, cloudSongDataUrl);

    public string CloudSongDataBackupUrl =>
        FirstOf(GameConfig.SONG_DATA_BACKUP_URL, cloudSongDataBackupUrl);

    /// <summary>For a catalogue of advertised songs.</summary>
    public string CloudSongDataAdsUrl => FirstOf(GameConfig.SONG_DATA_ADS_URL, cloudSongDataUrl);

    /// <summary>The songs whose stages are on the device; all songs when there are none.</summary>
    [Promised]
    public List<Song> listSongOffline
    {
        get
        {
            var offline = listSong.FindAll(AssetDeliveryDownload.Instance.IsDownloaded);
            if (offline.Count > 0)
                return offline;
            DebugLog.Log("No offline songs available, returning full song list as fallback");
            return [.. listSong];
        }
    }

    private static string FirstOf(string configured, string own) =>
        configured.Length > 0 ? configured : own;
}
