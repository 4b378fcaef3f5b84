/*
 * Keeps small facts in the preferences under text keys, either fixed ones or a prefix followed by
 * a song id or a number. A getter and its setter build the same key separately, so a prefix
 * changed in one alone cuts off what was stored before. The checks for song data and music look at
 * files under the data folder instead, and both go through HasFile.
 */
using System.Text.Json;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>What the game noted about single songs, and a few flags.</summary>
public sealed partial class GameStatic
{
    private const string ExtraSongs = "list_song_extra_id";
    private const string RecentlyAdded = "recent_add_new_songs";
    private const string SongDataVersion = "setup_song_data_version";

    [Promised]
    public string getSongName(string songId) => World.Preferences.GetText("song_name_" + songId);

    [Promised]
    public void setSongName(string songId, string name) => SaveText("song_name_" + songId, name);

    [Promised]
    public string getSingerName(string songId) =>
        World.Preferences.GetText("singer_name_" + songId);

    [Promised]
    public void setSingerName(string songId, string name) =>
        SaveText("singer_name_" + songId, name);

    /// <summary>An absent value when nothing readable is stored.</summary>
    [Promised]
    public JsonTree getSongInfo(string songId)
    {
        // Empty text means that nothing is known of the song. It is not valid JSON, so it skips
        // the parser and no error is logged for it.
        var json = World.Preferences.GetText("song_info_" + songId);
        try
        {
            return json.Length > 0 ? JsonTree.Parse(json) : default;
        }
        catch (JsonException damage)
        {
            // The damaged text stays stored, so the next call fails and logs again until
            // setSongInfo replaces it.
            DebugLog.LogError($"What is known of {songId} cannot be read: {damage.Message}");
            return default;
        }
    }

    [Promised]
    public void setSongInfo(string songId, string json) => SaveText("song_info_" + songId, json);

    public string[] getListSongsExtra() => ReadList(ExtraSongs);

    /// <param name="ids">Separated by commas.</param>
    public void setListSongsExtra(string ids) => SaveText(ExtraSongs, ids);

    [Promised]
    public void addSongExtra(string songId)
    {
        // The whole list is read and written back with the id at its end: "a,b" and "c" give
        // "a,b,c". Ids already there are not compared.
        setListSongsExtra(string.Join(',', getListSongsExtra().Append(songId)));
        World.Preferences.SetInt(RecentlyAdded, 1);
    }

    [Promised]
    public static void SetRecentAddNewSongsFlag(int value) => SaveNumber(RecentlyAdded, value);

    /// <summary>
    /// Any number but 0 counts as clicked, whereas isBanned accepts 1 alone.
    /// </summary>
    [Promised]
    public static bool isClickAdsID(int number) =>
        Current.Preferences.GetInt($"click_ads_{number}") != 0;

    [Promised]
    public static void setClickAdsID(int number, int value) =>
        SaveNumber($"click_ads_{number}", value);

    [Promised]
    public bool isBanned() => World.Preferences.GetInt("is_banned") == 1;

    [Promised]
    public void setBannedStatus(int value) => SaveNumber("is_banned", value);

    /// <summary>The song list was set up for this version of the catalogue, or for a later one.</summary>
    [Promised]
    public bool isSetupStatusListSong(int version) =>
        World.Preferences.GetInt(SongDataVersion) >= version;

    /// <summary>
    /// With 5 stored, isSetupStatusListSong is true for 4 and 5 and false for 6.
    /// </summary>
    [Promised]
    public void setupStatusListSong(int version) => SaveNumber(SongDataVersion, version);

    /// <summary>The song is in the list, or its chart was downloaded.</summary>
    [Promised]
    public bool hasSongData(string songId) =>
        DisplayUtils.ContainsIgnoreCase([.. Songs.Select(song => song.id)], songId)
        || HasFile(songId + ".json");

    [Promised]
    public bool HasSongAudioFile(Song song) => HasFile($"MusicData/{song.GetFileId()}.mp3");

    [Promised]
    public static void openStore() => Current.Device.OpenLink(GameConfig.GAME_URL);

    /// <summary>
    /// A name that the guard resolves to no path counts as an absent file.
    /// </summary>
    private bool HasFile(string name) =>
        PathGuard.Resolve(World.Data.Path, name) is { } path && File.Exists(path);
}
