/*
 * Checks the client of the leaderboards: the keys it builds for boards and entries, how it reads a
 * player back from such a key, and the way of a score to the board and back. The keys pack several
 * values into one string, so writing and reading must agree on the separators.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Backend;

public sealed class BoardClientTests : OnlineTest
{
    private const string Application = ApplicationInfo.Identifier;

    private readonly Song song = new() { id = "abc" };

    [Fact]
    public void NamesBoardsAndEntriesAsTheServerKnowsThem()
    {
        // The name becomes part of the user key, so it is set before the requests are made.
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Ann");
        var device = World.Data.DeviceId;
        var score = new PostSongScoreRequest(song, GameMode.FreePlay, 7);
        var points = new PostPlayerPPRequest("pp", "my_song", 10, 20, 1, 2);
        Assert.Equal(
            [
                Application + "_FreePlay_abc",
                device + "_Ann_|default",
                device + "_Ann_|default|-1",
                "my+song_1_20_2",
                $"{Application}_pp_{device}",
            ],
            [
                score.leaderboardKey,
                score.userKey,
                new PostLeaderboardRequest("event", 5, -1).userKey,
                points.userKey,
                points.leaderboardKey,
            ]
        );
        // Pins the names and the order of the fields that are sent, so renaming a property shows
        // up here.
        Assert.Equal(
            ["deviceId", "gamePackageId", "os", "userKey", "leaderboardKey", "value", "gameMode"],
            JsonTree.Parse(JsonRecords.Write(score)).Members.Select(member => member.Name)
        );
    }

    /// <summary>
    /// The first two underscores separate device, name and avatar; further ones belong to the
    /// avatar, as in "a_b". Missing parts become empty, and a missing frame becomes "default".
    /// </summary>
    [Theory]
    [InlineData("dev_Ann_12|gold", "Ann", "12", "gold")]
    [InlineData("dev_Ann", "Ann", "", "default")]
    [InlineData("dev_Ann_a_b|f", "Ann", "a_b", "f")]
    [InlineData("dev_Ann_12", "Ann", "12", "default")]
    [InlineData("dev", "", "", "default")]
    public void ReadsAPlayerFromTheKeyOfAnEntry(
        string key,
        string name,
        string avatar,
        string frame
    )
    {
        var player = new SongLeaderboardPlayer { playerId = key };
        Assert.Equal(
            ("dev", name, avatar, frame),
            (player.PlayerId, player.Name, player.AvatarId, player.FrameId)
        );
    }

    /// <summary>The id of a shared song is its name, in which a letter of another script takes nine.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(200)]
    public void BringsAScoreOntoTheBoardUnlessBoardsAreOff(int letters)
    {
        song.id = new string('a', letters);
        var boards = ApplicationClient.Instance.LeaderboardClient;
        GetSongLeaderboardResponse? board = null;
        // With boards off, neither callback may run, now or while the game plays on below.
        GameConfig.IS_ENABLE_SONG_LEADERBOARD = 0;
        boards.PostSongScore(
            new(song, GameMode.FreePlay, 1),
            _ => Assert.Fail(),
            () => Assert.Fail()
        );
        GameConfig.IS_ENABLE_SONG_LEADERBOARD = 1;
        // Reads the board only from the callback of the post, when the score has been booked.
        boards.PostSongScore(
            new(song, GameMode.FreePlay, 1_000_000),
            _ =>
                boards.GetSongLeaderboard(
                    new(song.id, GameMode.FreePlay),
                    got => board = got,
                    null
                ),
            null
        );
        PlayUntil(() => board != null);
        Assert.Equal((true, 1_000_000f), (board!.board[0].IsMainPlayer, board.board[0].score));
    }
}
