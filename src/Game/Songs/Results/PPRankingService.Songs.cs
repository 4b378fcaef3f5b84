using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>
/// What the player's songs brought him, for each table in which players are ranked: the best ones, which count there, and
/// all that he ever sang.
/// </summary>
public sealed partial class PPRankingService
{
    private const string AllSongs = "_AllSongPP";

    /// <summary>How much less each song counts than the one before it, in percent.</summary>
    public static int WeightStep => 100 / GameConfig.TOP_PP_EACH_PLAYER;

    public static ListPlayerPPData LoadAllSongPP(string key) =>
        BinaryDataStorage.Instance.Load<ListPlayerPPData>(key + AllSongs) ?? new();

    public static void SavePlayerPPList(string key, ListPlayerPPData songs) =>
        BinaryDataStorage.Instance.SaveSoon(songs, key + AllSongs);

    public static void UpdateAllSongPP(string key, string songId, int pp)
    {
        var all = LoadAllSongPP(key);
        if (SetIfHigher(all.listPlayerPP, songId, pp))
            SavePlayerPPList(key, all);
    }

    /// <summary>None before the first song.</summary>
    public static PlayerPPData? GetBestSongPP(string key) =>
        LoadAllSongPP(key).listPlayerPP.MaxBy(song => song.pp);

    public static int GetTotalPP(string key) =>
        LoadAllSongPP(key).listPlayerPP.Sum(song => song.pp);

    /// <summary>The best songs, the first one first.</summary>
    public static ListPlayerPPData LoadPlayerPPList(string key) =>
        JsonRecords.ReadOrNull<ListPlayerPPData>(LocalProgressStore.GetPlayerPPList(key)) ?? new();

    /// <returns>Whether the song changes the best ones.</returns>
    public static bool UpdatePlayerPPList(string key, string songId, int pp)
    {
        if (pp < 1)
            return false;
        var songs = LoadPlayerPPList(key).listPlayerPP;
        bool isFull = songs.Count >= GameConfig.TOP_PP_EACH_PLAYER;
        if (isFull && !songs.Exists(song => song.songId == songId))
        {
            var lowest = songs.MinBy(song => song.pp)!;
            if (lowest.pp >= pp)
                return false;
            songs.Remove(lowest);
        }
        if (!SetIfHigher(songs, songId, pp))
            return false;
        var best = new ListPlayerPPData
        {
            listPlayerPP = [.. songs.OrderByDescending(song => song.pp)],
        };
        LocalProgressStore.SetPlayerPPList(key, JsonRecords.Write(best, indented: false));
        return true;
    }

    /// <summary>What the player is ranked by.</summary>
    public static int GetWeightedTotalPP(string key) =>
        LoadPlayerPPList(key)
            .listPlayerPP.Take(GameConfig.TOP_PP_EACH_PLAYER)
            .Select((song, place) => Weigh(song.pp, GetWeight(place)))
            .Sum();

    /// <summary>Tells the board what all songs of the player come to.</summary>
    public static void PostTotal(string key)
    {
        int total = GetWeightedTotalPP(key);
        ApplicationClient.Instance.LeaderboardClient.PostTotalPP(
            new(key, total),
            _ => LocalProgressStore.SetPostedPoints(key, total),
            null
        );
    }

    /// <summary>Only what it has not heard yet.</summary>
    public static void SendOpenTotal(string key)
    {
        if (GetWeightedTotalPP(key) > LocalProgressStore.GetPostedPoints(key))
            PostTotal(key);
    }

    /// <summary>How much a song counts, in percent.</summary>
    /// <param name="place">Among the player's best songs, from 0.</param>
    public static int GetWeight(int place) => Math.Max(0, 100 - WeightStep * place);

    public static int Weigh(float pp, int weight) => (int)MathF.Ceiling(pp * weight / 100);

    private static bool SetIfHigher(List<PlayerPPData> songs, string songId, int pp)
    {
        var song = songs.Find(one => one.songId == songId);
        if (song == null)
            songs.Add(new PlayerPPData { songId = songId, pp = pp });
        else if (song.pp >= pp)
            return false;
        else
            song.pp = pp;
        return true;
    }
}
