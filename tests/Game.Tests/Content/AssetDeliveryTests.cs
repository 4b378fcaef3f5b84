/*
 * Checks how stages of a song outside the build are fetched, opened and released: per difficulty,
 * through a queue and with a backup address. Bring runs DownloadServerMap to its outcome, after
 * which GetMap, IsLoaded or the files on disk show the result. The constructor gives the song an
 * address where no answer is expected, so a success normally comes from a bundle file the test has
 * put on disk. Tests that need a real transfer use Server.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Content;

public sealed class AssetDeliveryTests : OnlineTest
{
    private readonly Song song = new() { id = "far-song", isIncludeInBuild = false };
    private readonly LevelController level;

    public AssetDeliveryTests()
    {
        level = new GameObject("level").Add<LevelController>();
        // Slot 1 is the one in use before a difficulty is chosen, and its file has no ending.
        song.songUrlCollection.songUrls[1].assetUrl = "http://127.0.0.1:1/";
    }

    private static AssetDeliveryDownload Delivery => AssetDeliveryDownload.Instance;

    private string Bundle => World.Data.Path + "/bundles/far-song";

    [Fact]
    public void OpensADownloadedStageAndForgetsItLater()
    {
        BundleFile.Write(Bundle, "maps/far-song");

        Assert.Equal("success", Bring());

        Assert.Equal("far-song", Delivery.GetMap(song)?.Name);
        // The list names the songs to keep: far-song survives while it is on it and is released by
        // the empty list.
        Delivery.UnloadAllCurrentAssets(["far-song"]);
        Assert.NotNull(Delivery.GetMap(song));
        Delivery.UnloadAllCurrentAssets([]);
        Assert.Null(Delivery.GetMap(song));
    }

    /// <summary>
    /// With 0 no file is written and the download itself fails; otherwise a damaged file lies there
    /// already. It must be deleted, or it would go on passing for a finished download.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(500)]
    [InlineData(5000)]
    public void AStageThatCannotBeHadIsAFailure(int damagedBytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Bundle)!);
        if (damagedBytes > 0)
            File.WriteAllBytes(Bundle, new byte[damagedBytes]);

        Assert.Equal("failure", Bring());

        Assert.Equal((false, false), (File.Exists(Bundle), Delivery.IsLoaded(song)));
    }

    /// <summary>The hardest songs have a file of their own, but share the stage of the hard ones.</summary>
    [Theory]
    [InlineData(GameDifficulty.hard, "-hard", "far-song-hard")]
    [InlineData(GameDifficulty.hell, "-hell", "far-song-hard")]
    [InlineData(GameDifficulty.easy, "-easy", "far-song")]
    public void EachDifficultyHasItsFileAndItsStage(
        GameDifficulty difficulty,
        string ending,
        string stage
    )
    {
        // The chosen difficulty needs an address of its own, or it would share the stage that is
        // open.
        song.songUrlCollection.songUrls[(int)difficulty].assetUrl = "http://127.0.0.1:1/";
        BundleFile.Write(Bundle, "maps/far-song");
        // The file holds the plain stage as well, so for hard and hell the test shows that the
        // -hard one is preferred.
        BundleFile.Write(Bundle + ending, "maps/" + stage, "maps/far-song");
        Bring();

        level.Play.ChooseDifficulty(difficulty);
        Assert.True(Delivery.IsDownloaded(song));
        Bring();

        Assert.Equal(stage, Delivery.GetMap(song)?.Name);
    }

    [Fact]
    public void ADifficultyWithoutAnAddressSharesTheStageThatIsOpen()
    {
        BundleFile.Write(Bundle, "maps/far-song");
        Bring();
        // With the file gone and no address for hard, success can only come from the stage that is
        // already open.
        File.Delete(Bundle);

        level.Play.ChooseDifficulty(GameDifficulty.hard);

        Assert.True(Delivery.IsLoaded(song));
        Assert.Equal("success", Bring());
    }

    [Fact]
    public void TheQueueBringsOneAfterTheOtherAndLeavesTheOpenStageAlone()
    {
        BundleFile.Write(Bundle, "maps/far-song");
        Bring();
        var queue = new GameObject("queue").Add<DownloadManager>();
        var ashore = new Song { id = "marrowbeat-ashore", isIncludeInBuild = false };
        ashore.songUrlCollection.songUrls[1].assetUrl =
            Server.Address + "/bundles/marrowbeat-ashore";
        var lost = new Song { id = "lost", isIncludeInBuild = false };
        lost.songUrlCollection.songUrls[1].assetUrl = Server.Address + "/bundles/lost";
        var told = new List<string>();

        // The song wanted twice is reported once, so two answers are awaited for three requests.
        // The failure of the first must not hold up the next.
        foreach (var wanted in (Song[])[lost, ashore, ashore])
            queue.DownloadSong(
                wanted,
                came => told.Add(came.id + " came"),
                failed => told.Add(failed.id + " failed"),
                null
            );
        Assert.True(queue.IsDownloadingSong(ashore));
        PlayUntil(() => told.Count == 2);

        Assert.Equal(["lost failed", "marrowbeat-ashore came"], told);
        Assert.NotNull(Delivery.GetMap(song));
        Assert.False(queue.IsDownloadingSong(ashore));
    }

    [Fact]
    public void ASecondServerHelpsWhereTheFirstFails()
    {
        // Both addresses lead to the same bundle; the query only tells them apart. The backup is
        // tried after the first transfer is cut.
        var url = song.songUrlCollection.songUrls[1];
        (url.assetUrl, url.backupAssetUrl) = (
            Server.Address + "/bundles/marrowbeat-ashore?first",
            Server.Address + "/bundles/marrowbeat-ashore"
        );
        Server.Troubles.Begin(Trouble.Cut, 1);

        Assert.Equal("success", Bring());
    }

    /// <summary>"success" or "failure".</summary>
    private string Bring()
    {
        var outcome = "";
        song.DownloadServerMap(
            new GameObject("host").Add<LevelData>(),
            () => outcome = "success",
            () => outcome = "failure"
        );
        // The callbacks arrive while frames are played, so the outcome stays empty until one of
        // them has run.
        PlayUntil(() => outcome != "");
        return outcome;
    }
}
