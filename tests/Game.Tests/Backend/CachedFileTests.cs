/*
 * Checks how downloaded files are kept on disk, when a copy stands in for the server, and to which
 * places an address or an id can lead. The tests of copies run a downloader's routine through Get,
 * which plays the game until the routine has ended and hands back its last step as the result.
 * Server.Troubles.Count serves as a count of requests: it is noted before a step and compared
 * after it, to tell whether the server was asked.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

public sealed class CachedFileTests : OnlineTest
{
    private static ICachedFileDownloader Downloader =>
        ApplicationClient.Instance.FileDownloaderClient;

    /// <summary>The folder "content" of the server has a copy of a bundle for any path.</summary>
    private string Url => Server.Address + "/content/looks/bells?version=2";

    /// <summary>
    /// The host and the query leave no trace in the place: "/content/looks/bells?version=2" is kept
    /// as downloads/content/looks/bells.
    /// </summary>
    private string Copy => World.Data.Path + "/downloads/content/looks/bells";

    [Fact]
    public void AFreshCopyNeedsNoServer()
    {
        Assert.True(
            Get(Downloader.DownloadAssetBundle(Url, true, 12))
                is HttpAssetBundleResult { Bundle: not null }
        );
        Assert.True(File.Exists(Copy));
        // Noted after the first download, so only the second one could still change it.
        int asked = Server.Troubles.Count;

        Assert.IsType<HttpAssetBundleResult>(Get(Downloader.DownloadAssetBundle(Url, true, 12)));

        Assert.Equal(asked, Server.Troubles.Count);
    }

    [Fact]
    public void AnOldCopyIsFetchedAnewAndServesWhereThereIsNoServer()
    {
        Get(Downloader.DownloadAssetBundle(Url, true, 12));
        var times = LocalStoreHub.Instance.GetCachedAssetDataStorage();
        // Only the noted time is moved. Thirteen hours are more than a copy may have to count as
        // fresh, while its file stays as it was.
        times.SetCachedTime(World.Device.UtcNow.AddHours(-13), Url);
        int asked = Server.Troubles.Count;

        Assert.False(Downloader.IsCached(Url, true, 12));
        // The second argument decides about an old copy: false refuses it with an error, true
        // takes it as it is. Neither call asks the server.
        Assert.IsType<HttpErrorResult>(Get(Downloader.LoadCachedAssetBundle(Url, false, 12)));
        Assert.IsType<HttpAssetBundleResult>(Get(Downloader.LoadCachedAssetBundle(Url, true, 12)));
        Assert.Equal(asked, Server.Troubles.Count);
        Get(Downloader.DownloadAssetBundle(Url, true, 12));

        // The one request more is that of DownloadAssetBundle, which doesn't settle for the old
        // copy. It also renews the noted time, so IsCached holds again.
        Assert.Equal(asked + 1, Server.Troubles.Count);
        Assert.True(Downloader.IsCached(Url, true, 12));
        Assert.True(Downloader.DeleteCachedFile(Url));
        Assert.False(Downloader.DeleteCachedFile(Url));
    }

    [Theory]
    [InlineData("/preferences")]
    [InlineData("/device-key")]
    [InlineData("/lock")]
    [InlineData("/MusicData/wick.ogg")]
    [InlineData("//preferences")]
    [InlineData("/%2e%2e/preferences")]
    public void NoAddressLeadsToWhatTheGameKeeps(string path)
    {
        var downloads = World.Data.Path + "/downloads/";

        Assert.StartsWith(downloads, Downloader.GetLocalPath(Server.Address + path));
        // OfDownload may refuse a path with an empty string, whereas GetLocalPath has to name a
        // place below the downloads for each of these addresses.
        var place = DataPaths.OfDownload(path);
        Assert.True(place.Length == 0 || place.StartsWith(downloads, StringComparison.Ordinal));
    }

    /// <summary>Another player's picture could be a stage, too, at an address like that of one of the game's.</summary>
    [Fact]
    public void PicturesOfBuiltSingersStandForNothingElse()
    {
        // It has the path of one of the game's bundles but another host. GetLocalPath leaves the
        // host out, so a picture kept by the same rule would share the bundle's file.
        var own = "https://pictures.example/content/looks/bells";
        Assert.StartsWith(World.Data.Path + "/downloads/", DataPaths.OfPicture(own));
        Assert.NotEqual(Downloader.GetLocalPath(own), DataPaths.OfPicture(own));
        Assert.NotEqual(
            DataPaths.OfPicture(own),
            DataPaths.OfPicture(own.Replace("pictures", "others"))
        );
    }

    /// <summary>A player may have written it.</summary>
    [Fact]
    public void WhatIsNoAddressBringsNoFile()
    {
        Assert.Equal("", Downloader.GetLocalPath("Juniper"));
        Assert.IsType<HttpErrorResult>(Get(Downloader.DownloadAssetBundle("Juniper", true, 1)));
        var client = ApplicationClient.Instance.AssetClient;
        Assert.IsType<HttpErrorResult>(Get(client.Download("Juniper", "", 1, true, "", true)));
    }

    /// <summary>Such as the page of a harbour's network that wants a log-in.</summary>
    [Fact]
    public void WhatIsNoListOfSingersIsNotKeptForOne()
    {
        var address = Server.Address + "/content/customCharacters/characters.json";
        GameConfig.CUSTOM_CHARACTER_CLOUD_URL = address;
        // Only one answer is spoilt: the first download gets nonsense and must leave no file, the
        // second gets the real list and keeps it.
        Server.Troubles.Begin(Trouble.Nonsense, 1);
        Get(SelectedCharacterResource.Instance.DownloadCustomCharacterCor());
        Assert.False(File.Exists(Downloader.GetLocalPath(address)));
        Get(SelectedCharacterResource.Instance.DownloadCustomCharacterCor());
        Assert.True(File.Exists(Downloader.GetLocalPath(address)));
    }

    /// <summary>
    /// A row without a second value expects the id's own place, as "song" leads to cache/song. An
    /// empty second value means that the id is refused.
    /// </summary>
    [Theory]
    [InlineData("song")]
    [InlineData("..", "")]
    [InlineData("a/b", "")]
    [InlineData("a\\b", "")]
    [InlineData("", "")]
    [InlineData(null, "")]
    public void AnIdNamesOnePlaceAndNoOther(string? id, string? name = null) =>
        Assert.Equal(name ?? $"{World.Data.Path}/cache/{id}", DataPaths.OfId("cache", id));

    /// <summary>
    /// Runs the routine to its end and returns the last thing it yielded, or null if it yielded
    /// nothing. Each step is passed on to the game, so waits inside the routine still work.
    /// </summary>
    private object? Get(IEnumerator routine)
    {
        object? last = null;
        bool isDone = false;
        ApplicationClient.Instance.StartRoutine(Follow());
        PlayUntil(() => isDone);
        return last;

        IEnumerator Follow()
        {
            foreach (var step in routine.Steps())
            {
                last = step;
                yield return step;
            }
            isDone = true;
        }
    }
}
