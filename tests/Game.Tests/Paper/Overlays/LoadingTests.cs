/*
 * Drives three loading overlays: SceneLoading with its percentage and skip button, AlphaLoading
 * for short waits and SceneLoadingIcon with its pictures. They are started and ended by hand while
 * Play and Wait move the frames on, since hiding takes some time after the end is asked for.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Paper;

public sealed class LoadingTests : OverlayTest
{
    private static SceneLoading Loading => SceneLoading.Instance;

    [Fact]
    public void CreepsOnButNeverArrivesByItself()
    {
        Loading.StartLoading();
        Play(20);
        Assert.InRange(Loading.percent, 1, 98);
        Play(400);
        Assert.Equal("99%", Loading.loadingText!.Text);
        Loading.EndLoading();
        Wait(1);
        Assert.Equal(100, Loading.percent);
        Assert.False(Loading.content!.IsActive);
    }

    [Fact]
    public void GoesAwayOverASongThatIsPausedAtOnce()
    {
        Loading.StartLoading();
        Loading.EndLoading();
        // With the clock stopped, hiding must not depend on scaled time, or the overlay would stay
        // for good.
        World.Clock.TimeScale = 0;
        Play(60);
        Assert.False(Loading.content!.IsActive);
    }

    [Fact]
    public void LetsThePlayerOutOfAStalledLoad()
    {
        Loading.StartLoading();
        // The button comes after about 10 seconds: it is hidden at 9.9 and seen at 10.1.
        Wait(9.9f);
        Assert.False(Loading.btnSkip!.IsActive);
        Wait(0.2f);
        Assert.True(Loading.btnSkip.IsActive);
        Loading.OnClickSkip();
        Wait(0.3f);
        Assert.False(Loading.content!.IsActive);
    }

    [Fact]
    public void ForgetsWhatAnEarlierLoadAskedFor()
    {
        int skips = 0;
        Loading.ShowCustomLoadingTextWithSkipButton("Songs", () => skips++, endOnSkip: false);
        Loading.OnClickSkip();
        Assert.True(Loading.content!.IsActive);
        Loading.EndLoading();
        // The custom load has ended, so neither this press nor the one after the next load may
        // call its action: skips stays 1.
        Loading.OnClickSkip();
        Loading.StartLoading();
        // Long enough for the hiding begun by EndLoading to have closed the new load, had
        // StartLoading not stopped it.
        Wait(11);
        Assert.True(Loading.content.IsActive);
        Assert.EndsWith("%", Loading.loadingText!.Text);
        Loading.OnClickSkip();
        Wait(0.3f);
        Assert.Equal(1, skips);
        Assert.False(Loading.content.IsActive);
    }

    [Fact]
    public void GivesEachShortWaitAnOverlayOfItsOwn()
    {
        var first = AlphaLoading.Instance;
        first.StartLoading(0.1f);
        first.EndLoading(0.5f);
        // Starting again calls off the end that was under way, so the same overlay is there a
        // second later.
        first.StartLoading(0.1f);
        Wait(1);
        Assert.Same(first, AlphaLoading.Instance);
        first.EndLoading(0.5f);
        Wait(0.6f);
        Assert.False(first.Exists());
        World.Clock.TimeScale = 0;
        // The first is destroyed by now, so Instance gives another, which was never started and is
        // gone within a frame.
        AlphaLoading.Instance.EndLoading(0.5f);
        Play();
        Assert.Null(World.FindFirst<AlphaLoading>(includeInactive: true));
    }

    [Fact]
    public void CoversTheScreenWithEveryPictureOnce()
    {
        var icons = SceneLoadingIcon.Instance;
        icons.StartLoading();
        Wait(1);
        Assert.All(icons.loadingImage, one => Assert.Equal(1, one.Transform.LocalScale.X));
        icons.EndLoading();
        Wait(1);
        Assert.All(icons.loadingImage, one => Assert.Equal(0, one.Transform.LocalScale.X));
        Assert.False(icons.content!.IsActive);
    }
}
