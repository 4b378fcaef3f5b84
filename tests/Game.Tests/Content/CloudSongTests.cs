/*
 * Checks what a song from the cloud makes of its record: its paths in the cache, its difficulties
 * and the texts that are shown. Songs are built in code or read from JSON, and none is downloaded.
 * The last test sends a list through the cleaning step of the song server.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Content;

public sealed class CloudSongTests : GameTest
{
    /// <summary>
    /// An empty file means that no path is expected at all: with "../.." or "" as identifier the
    /// song has no folder of its own.
    /// </summary>
    [Theory]
    [InlineData("a", "http://x/mp3s/song.ogg", "/Inst.mp3")]
    [InlineData("a", "http://x/song.MP3", "/Inst.ogg")]
    [InlineData("../..", "http://x/song.ogg", "")]
    [InlineData("", "http://x/song.ogg", "")]
    public void KeepsItsMusicInAFolderOfItsOwn(string identifier, string url, string file)
    {
        var song = new CloudSong { identifier = identifier, audioUrl = url };
        var folder = World.Data.Path + "/cache/MusicData/" + identifier;
        Assert.Equal(file.Length > 0 ? folder + file : "", song.GetInstrumentalFilePath());
        Assert.Equal("", song.GetVoicesFilePath());
    }

    [Fact]
    public void ReadsWhatItBringsFromItsRecord()
    {
        var song = JsonRecords.Read<CloudSong>(
            """
            {
              "identifier": "s1", "owner": "nell@lanterns", "easyUrl": "e", "hardUrl": "h",
              "character": { "characterId": "moth", "assetId": "moth", "assetBundleUrl": "http://x/moth" }
            }
            """
        )!;
        // Only easyUrl and hardUrl are in the record, so only these two difficulties are offered.
        // The owner is shown up to the @, and a record without a stage gets default-map.
        Assert.Equal([GameDifficulty.easy, GameDifficulty.hard], song.AvailableDifficulties);
        Assert.Equal(
            ("nell", true, "default-map"),
            (song.OwnerDisplayName, song.IsUsingCharacter, song.stage.AssetId)
        );
        Assert.False(new CloudSong { character = new SongCharacter() }.IsUsingCharacter);
        var file = Assert.Single(song.CloudFiles);
        Assert.Equal(
            World.Data.Path + "/cache/resources/SongCharacter/moth/bundle",
            file.localPath
        );
        Assert.EndsWith("/s1/note.normal.json", song.GetNoteFilePath(GameDifficulty.normal));
    }

    /// <summary>It stands on the pause screen, and among the score.</summary>
    [Fact]
    public void BringsNoMarkupOrNewLineInItsName()
    {
        var name = "<size=900>Big\n" + new string('a', 1_000_000);
        // The null entry has to be dropped, or Single would fail.
        var song = Assert.Single(
            CloudSongServer.Clean([new CloudSong { songName = name, owner = name }, null!])
        );
        foreach (var shown in (string[])[song.songName, song.owner])
        {
            Assert.DoesNotContain("<size", shown, StringComparison.Ordinal);
            // Only the opening bracket goes, which is enough to break the tag, and the line break
            // becomes a space.
            Assert.Contains("size=900>Big a", shown, StringComparison.Ordinal);
            Assert.InRange(shown.Length, 20, 200);
        }
    }
}
