/*
 * Checks how pictures come from the server or from a copy on disk, and what is shown when they
 * don't come. The loader sits on an object together with the image it fills; most tests call it,
 * play until the file or the sprite is there, and look at both. The last two use ImageDownloader
 * directly, which hands its results to callbacks.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

public sealed class PictureTests : OnlineTest
{
    private readonly ImageLoader loader;

    public PictureTests()
    {
        var cell = new GameObject("cell");
        loader = cell.Add(new ImageLoader { image = cell.Add<Image>() });
    }

    private string Url => Server.Address + "/pictures/lantern.png";

    private string Copy => World.Data.Path + "/cache/resources/SongStage/1/avatar.png";

    private Sprite? Shown => loader.image!.Sprite;

    [Fact]
    public void ShowsItsCopyAgainWithoutTheServer()
    {
        loader.LoadFromUrl(Url, Copy, 72);
        PlayUntil(() => File.Exists(Copy));
        var width = Shown!.Picture.Width;
        // Emptied so that the sprite awaited below can only come from the second load.
        loader.image!.Sprite = null;
        Server.Troubles.Begin(Trouble.Silence);

        loader.LoadFromUrl(Url, Copy, 72);
        PlayUntil(() => Shown != null);

        // The count is zero although the first load did ask, because Begin starts it anew. So the
        // second picture came from the copy.
        Assert.Equal((width, 0), (Shown.Picture.Width, Server.Troubles.Count));
    }

    [Fact]
    public void AnErrorPageShowsAPlaceholderAndIsNotKept()
    {
        Server.Troubles.Begin(Trouble.Nonsense);

        loader.LoadFromUrl(Url, Copy, 72);
        PlayUntil(() => Shown != null);
        // The placeholder may show before a wrong copy would be written, so some frames pass
        // before the disk is checked.
        Play(10);

        Assert.False(File.Exists(Copy));
    }

    [Fact]
    public void WhatWasAskedForLastShowsWhateverComesLater()
    {
        loader.LoadFromUrl(Url, Copy, 0);
        // An empty address asks for no picture and hides the object. The first one still arrives
        // and is kept, but it must not appear in a cell that has moved on.
        loader.LoadFromUrl("", "", 0);
        PlayUntil(() => File.Exists(Copy));

        Assert.Null(Shown);
        Assert.False(loader.GameObject.IsActive);
    }

    [Fact]
    public void HidesWithoutAConnectionAndComesBackWithOne()
    {
        Server.Troubles.Begin(Trouble.Silence);
        // Without a copy to fall back on, silence leaves nothing to show and the object is hidden.
        // The later call must reach it even though it is inactive.
        loader.LoadFromUrlWithoutCache(Url);
        PlayUntil(() => !loader.GameObject.IsActive);
        Server.Troubles.End();

        loader.LoadFromUrlWithoutCache(Url);
        PlayUntil(() => loader.GameObject.IsActive);

        Assert.NotNull(Shown);
    }

    [Fact]
    public void DownloadsHandOverPicturesThatAreKeptForGood()
    {
        var came = new List<Picture?>();
        void Ask() =>
            loader.StartRoutine(
                ImageDownloader.DownloadImageCor(
                    Url,
                    Copy,
                    (Picture? picture) => came.Add(picture),
                    () => came.Add(null),
                    allowCache: true
                )
            );

        Ask();
        PlayUntil(() => came.Count == 1);
        // From here on the server only fails, so the second picture has to be the kept one. A
        // failure would add null and break the comparison of widths.
        Server.Troubles.Begin(Trouble.Failure);
        Ask();
        PlayUntil(() => came.Count == 2);

        Assert.Equal(came[0]!.Width, came[1]!.Width);
    }

    [Fact]
    public void KeepsFilesByTheirNameButNeverThoseOfOthers()
    {
        var kept = new List<bool>();

        ImageDownloader.download(Url, "meet-gale", "image", kept.Add);
        PlayUntil(() => kept.Count == 1);
        // The name would lead out of the folder. The routine ends without calling back at all,
        // neither with true nor with false, which is why kept has a single entry.
        var refused = ImageDownloader.download(Url, "../preferences", "json", kept.Add);
        PlayUntil(() => refused.IsDone);
        Play(10);

        Assert.NotNull(ImageDownloader.loadSprite("meet-gale"));
        Assert.Single(kept);
        // A missing text reads as an empty string, not as null or an exception.
        Assert.Equal("", ImageDownloader.loadText("missing.json"));
    }
}
