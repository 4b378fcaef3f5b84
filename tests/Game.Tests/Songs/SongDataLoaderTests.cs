/*
 * Checks how a downloaded catalogue is taken over, refused or done without. A download is a zip
 * package that lies beside the kept one under the same name with ".new" added;
 * OnSongDataDownloaded reads it and, if it is good, puts it in the place of the kept one. Some
 * tests write packages with Pack and call that method themselves, others let the loader run until
 * its flags are set. In those, the loader waits until RemoteConfig says it is loaded.
 */
using System.IO.Compression;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Network;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class SongDataLoaderTests : GameTest
{
    /// <summary>
    /// The null entry has to be dropped on reading, so that "fresh" comes out as the first song.
    /// </summary>
    private const string Good = """{"listSong":[null,{"id":"fresh"}]}""";
    private readonly LevelController level;
    private readonly SongDataLoaderController loader;

    public SongDataLoaderTests()
    {
        World.Resources.RegisterRecord<SongData>();
        level = new GameObject("level").Add<LevelController>();
        // These songs are in use before a download, so their id in the list shows that a package
        // was refused.
        level.PrepareListSong(new SongData { listSong = [new Song { id = "built-in" }] });
        loader = new GameObject("loader").Add(
            new SongDataLoaderController { defaultSongData = new(), defaultSongDataAds = new() }
        );
        GameConfig.SONG_DATA_ADS_URL = "";
    }

    private static string Kept => SongData.AbsoluteCachedSongDataAssetPath;

    private string Songs => string.Join(",", level.Songs.Listed.Select(song => song.id));

    [Fact]
    public void AGoodCatalogueIsUsedAndKept()
    {
        int raised = 0;
        loader.onDownloadedSongData += () => raised++;
        Pack(Kept + ".new", Good);
        loader.OnSongDataDownloaded(fromCache: false);
        Assert.Equal(("fresh", 1, true), (Songs, raised, loader.isDownloadedSongData));
        Assert.Equal("fresh", SongData.ReadPackage(Kept, "")!.listSong[0].id);
        Assert.False(loader.defaultSongData!.IsExpired);
    }

    /// <summary>
    /// Refused are, in order, a song that is neither built in nor has an address, an empty list,
    /// broken JSON and a file that is no zip package.
    /// </summary>
    [Theory]
    [InlineData("""{"listSong":[{"id":"a","isIncludeInBuild":false}]}""")]
    [InlineData("""{"listSong":[]}""")]
    [InlineData("{")]
    [InlineData(null)]
    public void ABadCatalogueLeavesEverythingAsItWas(string? json)
    {
        Pack(Kept, Good);
        if (json == null)
            File.WriteAllText(Kept + ".new", "no package");
        else
            Pack(Kept + ".new", json);
        loader.OnSongDataDownloaded(fromCache: false);
        // The loader counts as done even after a refusal, so whoever waits for the flag isn't held
        // up.
        Assert.Equal(("built-in", true), (Songs, loader.isDownloadedSongData));
        // The refused file is deleted and the kept package stays.
        Assert.Equal([Kept], Directory.GetFiles(Path.GetDirectoryName(Kept)!));
        Assert.True(loader.defaultSongData!.IsExpired);
    }

    [Fact]
    public void AKeptCatalogueThatCannotBeReadIsLookedForAgain()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Kept)!);
        File.WriteAllText(Kept, "no package");
        loader.OnSongDataDownloaded(fromCache: true);
        // The unreadable package is removed, so it can't be read again at a later start.
        Assert.Equal((true, false), (loader.isDownloadedSongData, File.Exists(Kept)));
    }

    [Fact]
    public void GoesOnWithTheBuiltInSongsWhenNoServerAnswers()
    {
        var asked = new List<string>();
        using var server = new LoopbackServer(
            (request, _) =>
            {
                asked.Add(request.Url!.AbsolutePath);
                return (404, "");
            }
        );
        GameConfig.IS_CALL_API_REQUEST = 1;
        GameConfig.SONG_DATA_URL = server.Address + "main";
        GameConfig.SONG_DATA_BACKUP_URL = server.Address + "backup";
        new GameObject("remote").Add<RemoteConfig>().isLoad = true;
        // The answers come over a real connection and not with the frames, hence the short sleeps;
        // the limit of 1000 turns keeps a failure from hanging the run.
        for (int i = 0; i < 1000 && !loader.isDownloadedSongData; i++)
        {
            Play();
            Thread.Sleep(5);
        }
        // The backup address is asked only after the main one has failed, and each just once.
        Assert.Equal(["/main", "/backup"], asked);
        Assert.Equal(("built-in", true), (Songs, loader.isDownloadedSongData));
    }

    [Fact]
    public void WaitsForTheRemoteValuesAndThenForNothingWithoutANetwork()
    {
        Play();
        Assert.False(loader.isDownloadedSongData);
        new GameObject("remote").Add<RemoteConfig>().isLoad = true;
        Play();
        Assert.True(loader.isDownloadedSongData && loader.isDownloadedSongDataAds);
    }

    private static void Pack(string path, string catalogue)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Create mode throws if the file exists, so a test can pack a path only once.
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        // The writer is declared after the archive and therefore closed first, which the archive
        // needs to finish its entry.
        using var text = new StreamWriter(archive.CreateEntry("SongData.asset.json").Open());
        text.Write(catalogue);
    }
}
