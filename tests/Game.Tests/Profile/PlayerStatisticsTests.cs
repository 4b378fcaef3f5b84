/*
 * Checks how a player's statistics are put together, from rows of a server or from what the device
 * has stored, and how they travel between the two. PlayerStatisticsKeys does the summing up, while
 * PlayerInfoController sends improvements and fetches select counts. Requests are answered while
 * the game plays on, so the online tests wait with PlayUntil for a stored value or a callback
 * before they go on.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;

namespace Lanternfall.Game.Tests.Profile;

public sealed class PlayerStatisticsTests : OnlineTest
{
    private const string Table = "pp10";

    [Fact]
    public void TheHighestRowOfEachKindCountsWhateverItsIdHolds()
    {
        // The kind ends at the first underscore and the rest is the id, so "moth_waltz" and
        // "tin_twins" must come back whole. The rows of one kind stand in either order, because
        // the score decides and not the position. Kinds without a row give "???" for the song and
        // an empty id for the singer.
        var stats = new PlayerStatisticsKeys([
            Row("TotalPP_", 12),
            Row("MaxPPOfSong_moth_waltz", 7),
            Row("MaxPPOfSong_other", 5),
            Row("FavoriteCharacterBF_bobbin", 5),
            Row("FavoriteCharacterBF_tin_twins", 9),
        ]);
        Assert.Equal(
            (12, "moth_waltz", 7, "???", "tin_twins", ""),
            (
                stats.totalPP,
                stats.maxPPSongName,
                stats.maxPP,
                stats.favoriteSongName,
                stats.favoriteBFId,
                stats.favoriteGFId
            )
        );
    }

    [Fact]
    public void ADeviceKnowsItsPlayerWithoutAServer()
    {
        PPRankingService.SavePlayerPPList(
            GameConfig.PP_RANKING_TABLE_KEY,
            new ListPlayerPPData
            {
                listPlayerPP = [new() { songId = "a_b", pp = 30 }, new() { songId = "c", pp = 12 }],
            }
        );
        PlayerInfoController.CountTimePlaySong("c");
        var stats = PlayerStatisticsKeys.OfDevice();
        // The total is the sum 30 + 12, the best song is the one with 30, and the favorite is "c"
        // because only its play was counted.
        Assert.Equal(
            (42, "a_b", 30, "c"),
            (stats.totalPP, stats.maxPPSongName, stats.maxPP, stats.favoriteSongName)
        );
    }

    [Fact]
    public void WithoutAServerTheBestSongIsTheOneWithTheHighestScore()
    {
        var songs = new SongData { listSong = [new() { id = "a" }, new() { id = "b" }] };
        songs.listSong.ForEach(song => song.songName = "Song " + song.id);
        new GameObject("level").Add<LevelController>().Catalogue.Main = songs;
        // The two scores lie in different game modes, so the best one has to be sought across
        // modes. No pp is saved here, which leaves maxPP at -1.
        LocalProgressStore.SetHighScoreIfHigher(GameMode.FreePlay, "a", 300);
        LocalProgressStore.SetHighScoreIfHigher(GameMode.FreePlayNoteUp, "b", 400);
        var stats = PlayerStatisticsKeys.OfDevice();
        Assert.Equal(("Song b", 400, -1), (stats.maxPPSongName, stats.bestScore, stats.maxPP));
    }

    [Fact]
    public void OnlyWhatGotBetterIsSentAndOnceARun()
    {
        LocalProgressStore.SetPlayerPPList(
            Table,
            """{"listPlayerPP":[{"songId":"a_b","pp":30},{"songId":"c","pp":12}]}"""
        );
        PlayerInfoController.Instance.CheckAndUpdatePlayerInfoCloud(Table);
        // The cloud values are kept on the device as a mark of what was sent, so waiting for them
        // shows that each request has been answered.
        PlayUntil(() => LocalProgressStore.GetCloudFavoriteSongs() == "a_b");
        PlayUntil(() => LocalProgressStore.GetCloudMaxSongPP() == 30);
        PlayUntil(() => LocalProgressStore.GetCloudTotalPP() == 42);
        // The number of plays is carried in the pp field: this 1 is a count, not the 30 that the
        // song earned.
        Assert.Equal(1, PlayerInfoController.GetSongPlayMost()!.pp);
        BinaryDataStorage.Instance.Save(new ListPlayerPPData(), Table + "_AllSongPP");
        int asked = Server.Troubles.Count;
        // A select count of 3 would be news to the server, yet the second call must ask nothing,
        // since this run has already sent its update.
        LocalProgressStore.SetBFSelectCount(3);
        PlayerInfoController.Instance.CheckAndUpdatePlayerInfoCloud(Table);
        Play(20);
        Assert.Equal(asked, Server.Troubles.Count);
    }

    [Fact]
    public void ANewDeviceLearnsHowOftenSingersWereChosen()
    {
        int sent = 0;
        foreach (var (singer, count) in new[] { ("bobbin", 5), ("gale", 7) })
            Game.Backend.ApplicationClient.Instance.PlayerInfoClient.PostPlayerInfo(
                new PlayerInfoRowRequest(
                    new PlayerInfoRowData
                    {
                        type = PlayerInfoType.FavoriteCharacterBF,
                        subData = singer,
                        score = count,
                    }
                ),
                _ => sent++,
                null
            );
        // Both rows have to be on the server before the sync, or it could find 5 as the highest
        // count. The result is the maximum 7, not the sum 12.
        PlayUntil(() => sent == 2);
        PlayerInfoController.SyncCharacterSelectCounts();
        PlayUntil(() => LocalProgressStore.GetBFSelectCount() == 7);
        Assert.Equal(0, LocalProgressStore.GetGFSelectCount());
    }

    /// <summary>
    /// The key, which is kind and id together, goes into playerId, where a row from the server
    /// carries it. With two dollar signs single braces are plain JSON and double ones are filled
    /// in.
    /// </summary>
    private static PlayerInfoRowData Row(string key, int score) =>
        JsonRecords.Read<PlayerInfoRowData>($$"""{"playerId":"{{key}}","score":{{score}}}""")!;
}
