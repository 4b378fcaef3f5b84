/*
 * Compares the player's best results with what was last sent and posts those that differ, at most
 * one round a run. CheckAndUpdatePlayerInfoCloud leads: it first fills the play counts and asks
 * for the character counts, then posts total points, best song and favourite song. What was sent
 * is remembered in LocalProgressStore only after the server confirms it, so an unconfirmed value
 * is tried again in a later run. Answers arrive in callbacks, after the calling method may have
 * returned.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Shows others what this player is good at. Only what got better is sent, once a run.</summary>
public sealed partial class PlayerInfoController
{
    /// <summary>
    /// Static, so it holds for the whole run whichever instance asks, until the process state is
    /// reset.
    /// </summary>
    private static bool IsUpdatePlayerInfoToCloud;

    static PlayerInfoController() => ProcessState.OnReset(() => IsUpdatePlayerInfoToCloud = false);

    public static bool IsPlayerInfoCloudEnable => GameConfig.PLAYER_INFO_CLOUD_ENABLE > 0;

    private static IPlayerInfoClient Client => ApplicationClient.Instance.PlayerInfoClient;

    /// <param name="ppTableKey">Names the list of the player's performance points.</param>
    public void CheckAndUpdatePlayerInfoCloud(string ppTableKey)
    {
        // Goes first because the favourite song below is read from the play counts that this may
        // fill. Counts built from local points are there in time; those from the server come with
        // its answer.
        CheckAndUpdatePlayerStatisticsDataFromSongPPLeadeboard(ppTableKey);
        SyncCharacterSelectCounts();
        if (!IsPlayerInfoCloudEnable || IsUpdatePlayerInfoToCloud)
            return;
        // Set before anything is posted, so further calls in this run send nothing, even if a post
        // fails.
        IsUpdatePlayerInfoToCloud = true;
        int total = PPRankingService.GetTotalPP(ppTableKey);
        // With 1200 sent before and 1500 now, 1500 is posted and, once confirmed, stored. At 1500
        // again nothing is sent.
        if (LocalProgressStore.GetCloudTotalPP() < total)
            Post(
                PlayerInfoType.TotalPP,
                total,
                "",
                () => LocalProgressStore.SetCloudTotalPP(total),
                "total pp"
            );
        if (
            PPRankingService.GetBestSongPP(ppTableKey) is { } best
            && LocalProgressStore.GetCloudMaxSongPP() < best.pp
        )
            Post(
                PlayerInfoType.MaxPPOfSong,
                best.pp,
                best.songId,
                () => LocalProgressStore.SetCloudMaxSongPP(best.pp),
                "max pp song"
            );
        // Compares the song's id and not its count: more plays of the same favourite send nothing.
        // The pp of this record is the number of plays, not points.
        if (
            GetSongPlayMost() is { } favorite
            && LocalProgressStore.GetCloudFavoriteSongs() != favorite.songId
        )
            Post(
                PlayerInfoType.FavoriteSong,
                favorite.pp,
                favorite.songId,
                () => LocalProgressStore.SetCloudFavoriteSongs(favorite.songId),
                "favorite song"
            );
    }

    /// <summary>A device that never saw the player choose a singer asks the server how often he did.</summary>
    public static void SyncCharacterSelectCounts()
    {
        // One count above 0 is enough to skip the request. If the server knows neither, both stay
        // 0 and the next call asks again.
        if (
            LocalProgressStore.GetBFSelectCount() != 0
            || LocalProgressStore.GetGFSelectCount() != 0
        )
            return;
        Client.GetPlayerInfo(
            new GetPlayerInfoRequest(GamePlayer.CurrentPlayer.PlayerId),
            answer =>
            {
                int boyfriend = MostOf(answer.board, PlayerInfoType.FavoriteCharacterBF);
                int girlfriend = MostOf(answer.board, PlayerInfoType.FavoriteCharacterGF);
                LocalProgressStore.SetBFSelectCount(boyfriend);
                LocalProgressStore.SetGFSelectCount(girlfriend);
                DebugLog.Log(
                    $"sync BF select count from server: {boyfriend} - GF select count: {girlfriend}"
                );
            },
            () => DebugLog.Log("Failed to sync BF select count from server")
        );
    }

    /// <summary>Once an installation: every song that ever brought points counts as played once.</summary>
    public static void CheckAndUpdatePlayerStatisticsDataFromSongPPLeadeboard(string ppTableKey)
    {
        if (!IsPlayerInfoCloudEnable || LocalProgressStore.IsStatisticsFromPPInfo())
            return;
        // Marked before the work is done, so a request that fails is not repeated by later calls.
        LocalProgressStore.SetStatisticsFromPPInfo();
        // Points on this device come first; the server is asked only when there are none.
        var older = PPRankingService.LoadPlayerPPList(ppTableKey).listPlayerPP;
        if (older.Count > 0)
        {
            DebugLog.Log("handle data from local :: " + older.Count + " songs");
            BeginCounts(ppTableKey, older);
            return;
        }
        DebugLog.Log("Get data from server for user = " + GamePlayer.CurrentPlayer.PlayerId);
        ApplicationClient.Instance.LeaderboardClient.GetPlayerPPLeaderboard(
            new GetPlayerPPLeaderboardRequest(ppTableKey),
            answer =>
            {
                DebugLog.Log("handle data get from server :: " + GameUtils.ToPrettyJson(answer));
                BeginCounts(ppTableKey, [.. answer.board.Select(ToPoints)]);
                SmallLoadingUI.Instance.HideLoading();
            },
            static () => SmallLoadingUI.Instance.HideLoading()
        );
    }

    private static void Post(
        PlayerInfoType type,
        int score,
        string about,
        Action onSent,
        string name
    ) =>
        Client.PostPlayerInfo(
            new PlayerInfoRowRequest(
                new PlayerInfoRowData
                {
                    type = type,
                    score = score,
                    subData = about,
                }
            ),
            answer =>
            {
                // An answer without success leaves the stored value as it was, just as a failed
                // request does.
                if (!answer.success)
                    return;
                onSent();
                DebugLog.Log($"Post player {name} success");
            },
            () => DebugLog.Log($"Post player {name} failed")
        );

    /// <summary>
    /// Rows of 3 and 7 give 7. Without a matching row DefaultIfEmpty supplies 0, where Max alone
    /// would throw on an empty sequence.
    /// </summary>
    private static int MostOf(PlayerInfoRowData[] board, PlayerInfoType type) =>
        board
            .Where(row => row.ReceivedType == type)
            .Select(row => row.Score)
            .DefaultIfEmpty()
            .Max();

    /// <summary>
    /// In this board the row's PlayerId carries the song's id. The cast drops any fraction of the
    /// score.
    /// </summary>
    private static PlayerPPData ToPoints(LeaderboardSongPP row) =>
        new() { songId = row.PlayerId, pp = (int)row.score };

    private static void BeginCounts(string ppTableKey, List<PlayerPPData> points)
    {
        // An empty list must not go on, or it would overwrite the stored points and counts with
        // nothing.
        if (points.Count == 0)
            return;
        PPRankingService.SavePlayerPPList(
            ppTableKey,
            new ListPlayerPPData { listPlayerPP = points }
        );
        // New records are made so that the points stay untouched. Songs with 310 and 90 points
        // both get a count of 1, and the first in the list is then the favourite until another is
        // played more.
        var counts = points.Select(song => new PlayerPPData { songId = song.songId, pp = 1 });
        SetListTimePlaySongData(new ListPlayerPPData { listPlayerPP = [.. counts] });
    }
}
