/*
 * Checks the banners that come from the server: when they are fetched, which are shown, how views
 * are counted and where a click on an update leads. Visit builds a controller with four views that
 * begin hidden, so a view that is active later has been switched on by the code under test.
 * Banners, counters and the dates of both live in the banner storage, which outlasts a controller
 * and lets a second visit find what the first one left. Answers from the server take time, so
 * tests wait for them with PlayUntil.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;

namespace Lanternfall.Game.Tests.Economy;

public sealed class ServerBannerTests : OnlineTest
{
    private static IAdsBannerStorage Storage => LocalStoreHub.Instance.GetAdsBannerStorage();

    [Fact]
    public void BannersAreFetchedOnceADayAndTheirViewsCounted()
    {
        new GameObject("remote").Add<RemoteConfig>();
        var first = Visit();
        // The first visit has nothing stored, so the banner appears once the server has answered.
        PlayUntil(() => first.homeAdsBanner.GameObject.IsActive);
        Assert.False(first.supportAdsBanner.GameObject.IsActive);
        Assert.Equal("marrowbeat-ashore", first.homeAdsBanner.currentBanner!.Id);
        Assert.Equal([("", 2), ("marrowbeat-ashore", 1)], Views());

        // The second visit must find the banners in storage, so this waits until they are there.
        // After that a single Play is enough to show them.
        PlayUntil(() => !Storage.GetCachedBanners().Expired);
        var second = Visit();
        Play();
        Assert.True(second.homeAdsBanner.GameObject.IsActive);
        // What was counted until then is on its way to the server.
        Assert.Equal([("", 2), ("marrowbeat-ashore", 1)], Views());
        // The counts were handed over on this visit, so no more are due today. Had they been kept,
        // the views above would have added up to 4 and 2.
        Assert.False(Storage.ShouldSubmitBannerEvents());

        // The ids come in no fixed order, so the pairs are sorted; the empty id comes first.
        static IEnumerable<(string, int)> Views() =>
            Storage
                .GetBannerCounters()
                .bannerCounters.Select(one => (one.bannerId, one.viewed))
                .Order();
    }

    /// <summary>The last one: the clock was wrong when they came.</summary>
    [Theory]
    [InlineData(23, false)]
    [InlineData(25, true)]
    [InlineData(24 * 40, true)]
    [InlineData(-25, true)]
    public void BannersAndTheirCountsAreGoodForADay(int hoursLater, bool isOver)
    {
        // Both dates are set to the present before the clock moves. 23 hours later they still
        // hold, and 25 hours later they do not. Forty days later the time of day is the same, so
        // comparing hours alone would fail.
        Storage.SaveCachedBanners(new());
        Storage.SaveBannerEventSubmissionDate();
        Time.AdjustTime(Time.GetUtcNow().AddHours(hoursLater));
        Assert.Equal(isOver, Storage.GetCachedBanners().Expired);
        Assert.Equal(isOver, Storage.ShouldSubmitBannerEvents());
    }

    /// <summary>
    /// Version 99 is newer than the running game, so it asks. The same version does not, nor does a
    /// newer version of another game.
    /// </summary>
    [Theory]
    [InlineData(ApplicationInfo.Identifier, "99", true)]
    [InlineData(ApplicationInfo.Identifier, ApplicationInfo.Version, false)]
    [InlineData("com.example.other", "99", false)]
    public void OnlyAnOlderVersionOfThisGameIsAskedToUpdate(string game, string version, bool asks)
    {
        var controller = Visit();
        controller.ShowBanners(
            new CloudAdsBannerCollection
            {
                banners =
                [
                    new()
                    {
                        id = "newer",
                        adsId = "force-update",
                        gamePackageIds = [game],
                        gameVersion = version,
                    },
                ],
            }
        );
        var view = controller.forceUpdateBanner;
        Assert.Equal(asks, view.GameObject.IsActive);
        // The label shows the player's backup id along with the request, and stays empty when
        // nothing is asked.
        Assert.Equal(
            asks ? LocalStoreHub.Instance.GetPlayerDataStorage().GetBackupDataId() : "",
            view.backupDataId.Text
        );
        // A banner that is held back must not be counted as seen.
        Assert.Equal(
            asks,
            Storage.GetBannerCounters().bannerCounters.Any(one => one.bannerId == "newer")
        );
    }

    /// <summary>
    /// The id names the file that the picture is stored under. One that leads to another folder, or
    /// is empty, gets no picture, though its address is a good one.
    /// </summary>
    [Theory]
    [InlineData("lantern", true)]
    [InlineData("../gamedata.dat", false)]
    [InlineData("../../outside", false)]
    [InlineData("", false)]
    public void PicturesStayInTheirOwnFolder(string id, bool isShown)
    {
        var view = AddView(new CloudAdsBannerItemController());
        var image = new GameObject("icon", view.GameObject).Add<Image>();
        view.iconLoader = image.GameObject.Add(new ImageLoader { image = image });
        var banner = new HomeAdsBanner
        {
            Id = id,
            IconUrl = Server.Address + "/pictures/lantern.png",
        };
        view.Show([banner]);
        // A picture has to be fetched first. Where none may be shown there is nothing to wait for,
        // and the image must be hidden right after Show.
        if (isShown)
            PlayUntil(() => image.Sprite != null);
        Assert.Equal(isShown, image.GameObject.IsActive);
    }

    [Fact]
    public void AnUpdateTakesTheProgressAlongOnlyIfThePlayerSaysSo()
    {
        new GameObject("level").Add<LevelController>();
        LocalProgressStore.SetPlayerCoin(5000);
        new ForceUpdateAdsBanner { Id = "update" }.OnClick();
        // Waits until the server has noted a trouble and then a little longer. The coins must
        // still be there, as the player has not answered yet.
        PlayUntil(() => Server.Troubles.Count > 0);
        Play(20);
        Assert.Equal(5000, LocalProgressStore.GetPlayerCoin());

        // The player's yes. The loading screen appears at once, and the progress goes a little
        // later.
        CommonPopup.ins.OnClickButton2();
        Assert.True(SmallLoadingUI.Instance.GameObject.IsActive);
        // Coins back at the amount for new players are the sign that the old progress has been put
        // away.
        PlayUntil(() => LocalProgressStore.GetPlayerCoin() == GameConfig.DEFAULT_PLAYER_COIN);
    }

    private static CloudAdsBannerController Visit() =>
        new GameObject("banners").Add(
            new CloudAdsBannerController
            {
                fullScreenAdsBanner = AddView(new CloudAdsBannerItemController()),
                homeAdsBanner = AddView(new CloudAdsBannerItemController()),
                supportAdsBanner = AddView(new CloudAdsBannerItemController()),
                forceUpdateBanner = AddView(
                    new ForceUpdateCloudBannerItemController
                    {
                        backupDataId = new GameObject("code").Add<Label>(),
                    }
                ),
            }
        );

    /// <summary>
    /// The object is switched off before the view is added, so that nothing is shown until the
    /// controller decides so.
    /// </summary>
    private static T AddView<T>(T view)
        where T : CloudAdsBannerItemController
    {
        var place = new GameObject("view");
        place.SetActive(false);
        return place.Add(view);
    }
}
