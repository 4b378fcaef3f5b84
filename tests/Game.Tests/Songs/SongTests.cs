/*
 * Checks what a song derives from its data: audio names, addresses, paths of downloads, unlock
 * keys and dates. Downloads lie in the folder bundles under World.Data.Path, and the tests put
 * files there or beside it to see what a song accepts or deletes. The last test loads the built-in
 * catalogue and builds a chart for each song and difficulty.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class SongTests : GameTest
{
    /// <summary>
    /// Without a file id the id itself is used. A song without vocals has one recording, so both
    /// names are the same and have no ending.
    /// </summary>
    [Theory]
    [InlineData("", true, "id_Inst id_Voices")]
    [InlineData("", false, "id id")]
    [InlineData("file", true, "file_Inst file_Voices")]
    public void AudioIsNamedAfterTheFileId(string fileId, bool hasVocal, string names)
    {
        var song = new Song
        {
            id = "id",
            fileId = fileId,
            hasVocal = hasVocal,
        };
        Assert.Equal(names, $"{song.GetInstAudioName()} {song.GetVoiceAudioName()}");
    }

    /// <summary>
    /// A difficulty with neither address takes address and path from normal. A backup address alone
    /// is enough to stand for itself: easy then keeps its own path and an empty main address.
    /// </summary>
    [Theory]
    [InlineData("normal", GameDifficulty.hard, "main", "", "/bundles/id")]
    [InlineData("normal hard", GameDifficulty.hard, "main", "", "/bundles/id-hard")]
    [InlineData("easy-backup normal", GameDifficulty.easy, "", "backup", "/bundles/id-easy")]
    [InlineData("", GameDifficulty.hell, "", "", "/bundles/id")]
    public void ADifficultyWithoutAddressesSharesTheNormalOnes(
        string addresses,
        GameDifficulty difficulty,
        string url,
        string backupUrl,
        string path
    )
    {
        var urls = new SongUrlCollection();
        foreach (var one in urls.SongUrls)
        {
            // Whole words are compared here, so "easy-backup" gives easy no main address.
            one.assetUrl = addresses.Split(' ').Contains(one.difficultMode.ToString())
                ? "main"
                : "";
            one.backupAssetUrl = addresses.Contains(one.difficultMode + "-backup") ? "backup" : "";
        }
        Assert.Equal(
            (url, backupUrl, World.Data.Path + path),
            (
                urls.GetAssetUrl(difficulty),
                urls.GetBackupAssetUrl(difficulty),
                urls.GetCachedAssetPath("id", difficulty)
            )
        );
    }

    [Fact]
    public void AnIdCannotLeadOutOfTheFolderOfStages()
    {
        var secret = World.Data.Path + "/secret";
        File.WriteAllText(secret, "");
        // Seen from the folder bundles, this id leads to the file just written, so a plain joining
        // of paths would find it and then delete it.
        var song = new Song { id = "../secret", isIncludeInBuild = false };
        song.songUrlCollection.songUrls[1].assetUrl = "main";
        Assert.False(song.HasCachedAsset);
        song.ClearCachedAsset();
        Assert.True(File.Exists(secret));
    }

    [Fact]
    public void ClearingWhatWasNeverDownloadedIsFine()
    {
        var song = new Song { id = "id" };
        song.songUrlCollection.songUrls[1].assetUrl = "main";
        var level = new GameObject("level").Add<LevelController>();
        level.Catalogue.Main = new SongData { listSong = [song] };
        // There is no file to delete, and the test passes if nothing is thrown.
        level.Catalogue.DeleteDownloads();
    }

    /// <summary>
    /// Without a promised size 1024 bytes are the least. Otherwise nine tenths of the promise are
    /// enough: 0.1 MB is 104857.6 bytes, and 90 percent of that is 94371.84, so 94371 fails and
    /// 94372 passes.
    /// </summary>
    [Theory]
    [InlineData(1023, 0, false)]
    [InlineData(1024, 0, true)]
    [InlineData(94371, 0.1, false)]
    [InlineData(94372, 0.1, true)]
    public void ADownloadedStageHasAboutTheSizeThatWasPromised(
        int size,
        float promised,
        bool isValid
    )
    {
        var song = new Song
        {
            id = "id",
            isIncludeInBuild = false,
            bundleFileSize = promised,
        };
        song.songUrlCollection.songUrls[1].backupAssetUrl = "backup";
        Directory.CreateDirectory(World.Data.Path + "/bundles");
        File.WriteAllBytes(World.Data.Path + "/bundles/id", new byte[size]);
        Assert.Equal(isValid, song.IsValidCachedAsset);
    }

    [Fact]
    public void UnlocksAreKeptByMode()
    {
        var song = new Song { id = "id" };
        song.SetNoteUpUnlocked(GameMode.StoryMode);
        Assert.False(song.IsNoteUpUnlocked(GameMode.FreePlay));
        // The key begins with the mode, except in free play, where it has no such beginning.
        // Stored unlocks are found by these exact texts.
        Assert.Equal(1, World.Preferences.GetInt("StoryMode-unlock-note_up-id"));
        song.SetNoteUpUnlocked(GameMode.FreePlay);
        Assert.Equal(1, World.Preferences.GetInt("unlock-note_up-id"));
    }

    /// <summary>
    /// German dates put the day first, but the text is still read as month, day, year: 5 January.
    /// Text that is no date gives the least value instead of an error.
    /// </summary>
    [Fact]
    public void DatesReadTheSameEverywhere() =>
        InCulture(
            "de-DE",
            () =>
            {
                Assert.Equal(new(2026, 1, 5), new Song { createdDate = "01/05/2026" }.CreatedDate);
                Assert.Equal(DateTime.MinValue, new Song { createdDate = "soon" }.CreatedDate);
            }
        );

    [Fact]
    public void TheBuiltInCatalogueCanBePlayed()
    {
        // The record types have to be registered before the catalogue is loaded.
        GameStart.RegisterRecords(World.Resources);
        var catalogue = World.Resources.Load<SongData>("SongData")!;
        Assert.Contains(catalogue.listSong, song => song.id == Song.TutorialId);
        foreach (var song in catalogue.listSong)
        foreach (var difficulty in Enum.GetValues<GameDifficulty>())
        {
            var name = song.GetFileId() + difficulty.GetEnding();
            // A song from elsewhere may have one chart for all.
            if (World.Resources.Load<TextAsset>("Level/" + name) == null)
                name = song.GetFileId();
            var chart = new GameObject("chart").Add<LevelData>();
            chart.Init(song.id, name, null);
            // A chart in which the player has no note to hit couldn't be played.
            Assert.True(chart.boxes.Exists(note => note.mustHitSection), name);
            // Both ends of the range are the same, so the tempo of the chart has to equal that of
            // the catalogue.
            Assert.InRange(chart.bpm, song.bpm, song.bpm);
        }
        // This catches troubles in loading that were only logged and stopped nothing above.
        Assert.DoesNotContain(Logged, line => line.StartsWith("Error"));
    }
}
