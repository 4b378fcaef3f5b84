/*
 * Checks how screens and the advert banner share the lower edge. The tests start the manager
 * through Adverts.Begin and play some frames, so that banner and layout can settle before anything
 * is read. Heights are compared in canvas units, which are the banner's height divided by the
 * canvas's scale factor. The dialog test watches the strip's alpha and presses instead, since the
 * banner is hidden there without being taken away.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Economy;

public sealed class BannerTests : GameTest
{
    [Fact]
    public void ScreensEndAboveABannerAndComeBackWhenItGoes()
    {
        GameConfig.AD_NETWORK_BANNER_ID = "lower-edge";
        var screen = Screens.AddCanvas("screen").SafeArea().Transform.Rectangle!;
        int changes = 0;
        BannerArea.ins!.onSizeChanged += () => changes++;
        // Measured before there is a banner, as the height to which the screen must return.
        float whole = screen.Height;
        var ads = Adverts.Begin(World);
        Play(5);

        Assert.True(ads.IsBannerDisplayed());
        float scale = Canvas.Of(screen.GameObject).ScaleFactor;
        // The screen loses the banner's height plus a gap of 10 units: at a scale of 2, a banner
        // of 100 would cost 60.
        Assert.Equal(ads.GetBannerHeight() / scale + 10, whole - screen.Height, 1);
        var late = new GameObject("late", Canvas.Of(screen.GameObject).GameObject);
        late.Add<Rectangle>().Fill();
        Assert.Equal(screen.Height, late.EndsAboveBanner().Transform.Rectangle!.Height, 1);
        // Starts the count again, so the 1 below belongs to the hiding alone.
        changes = 0;
        ads.hideBannerView(force: true);
        Play(5);
        Assert.Equal((whole, 1), (screen.Height, changes));
    }

    [Fact]
    public void ScreensMakeRoomForABannerThatGrowsWithTheWindow()
    {
        GameConfig.AD_NETWORK_BANNER_ID = "lower-edge";
        var screen = Screens.AddCanvas("screen").SafeArea().Transform.Rectangle!;
        float whole = screen.Height;
        var ads = Adverts.Begin(World);
        Play(5);
        // The strip doubles its size without a call to the manager or the screen, which must
        // notice by themselves.
        World.FindFirst<StandInBanner>()!.strip!.SizeOffset *= 2;
        Play(5);
        float scale = Canvas.Of(screen.GameObject).ScaleFactor;
        Assert.Equal(ads.GetBannerHeight() / scale + 10, whole - screen.Height, 1);
    }

    [Fact]
    public void ABannerThatASongHasSentAwayIsBackBeforeTheNextScreenIsSeen()
    {
        GameConfig.AD_NETWORK_BANNER_ID = "lower-edge";
        var ads = Adverts.Begin(World);
        Play(5);
        ads.hideBannerView(force: true);

        World.Scenes.Define(new SceneDefinition("next", _ => { }));
        World.Scenes.Load("next");
        Play(2);
        Assert.True(ads.IsBannerDisplayed());
    }

    [Fact]
    public void ABannerIsGoneWhileThereIsADialog()
    {
        GameConfig.AD_NETWORK_BANNER_ID = "lower-edge";
        var screen = Screens.AddCanvas("screen");
        screen.AddNight();
        var dialog = screen.AddPopupLayer();
        Adverts.Begin(World);
        Play(5);
        var strip = World.FindFirst<StandInBanner>()!.group!;
        Assert.Equal((1, true), (strip.alpha, strip.holdsPresses));

        dialog.SetActive(true);
        Play(5);
        Assert.Equal((0, false), (strip.alpha, strip.holdsPresses));
        var (ground, place) = (screen.Get<BannerArea>()!.ground!, strip.Get<Rectangle>()!);
        // The strip is out of sight, but the ground keeps its height, so the place stays filled.
        Assert.Equal((true, place.Height), (ground.GameObject.IsActive, ground.Rectangle.Height));
        // Once another screen lies above the dialog, the banner must return, and go again when
        // that screen is switched off.
        var next = Screens.AddCanvas("screen that the dialog leads to", order: 40);
        next.AddNight();
        Play(5);
        Assert.Equal((1, true), (strip.alpha, strip.holdsPresses));
        next.SetActive(false);
        Play(5);
        Assert.Equal(0, strip.alpha);
        dialog.SetActive(false);
        Play(5);
        Assert.Equal(1, strip.alpha);
    }

    [Fact]
    public void ThereIsNoneWithoutAPlaceForIt()
    {
        AdsData.Get().banner_id = "";
        var ads = Adverts.Begin(World);
        // Even a direct request must not bring up a banner.
        ads.showBannerView(checkInGame: false);
        Play(5);
        Assert.False(ads.IsBannerDisplayed());
        Assert.Null(World.FindFirst<StandInBanner>());
    }
}
