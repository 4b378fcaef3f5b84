/*
 * Starts the game with the mark in its preferences that the first film was seen set back to 0, and
 * checks that the film runs, ends at a key or a skip, and never blocks the way to the title. Three
 * tests drive the whole game through a Driver and must reset the mark before the first wait. The
 * last one starts the game as usual, then builds a controller of its own around a film that cannot
 * be played. Each test looks both at what is on the screen and at what is remembered for the next
 * start.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Home;

public sealed class IntroFilmTests
{
    private const string Seen = "gameintro-films/first-light";

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Return)]
    public void TheFirstStartShowsAFilmThatAKeyEnds(Key key)
    {
        // Only this test needs the film to run for real, so it alone is left out where the decoder
        // is missing.
        Assert.SkipUnless(HasFFmpeg(), "There is no FFmpeg here.");
        using var driver = new Driver();
        driver.World.Preferences.SetInt(Seen, 0);
        driver.See("Skip", 5);
        driver.Wait(2);
        // The mark is set two seconds in, while the film still runs, so a film broken off by a key
        // counts as seen.
        driver.Preference(Seen, "1");
        Assert.Null(driver.World.Find("Home"));
        Assert.False(AdsManager.ins!.IsBannerDisplayed());
        driver.Press(key, 0.1);
        driver.See("Press to start", 1);
        driver.Wait(1);
        Assert.Null(driver.World.Find("Film"));
        Assert.True(AdsManager.ins.IsBannerDisplayed());
    }

    [Fact]
    public void AFilmThatIsSkippedBeforeItBeginsNeverDoes()
    {
        using var driver = new Driver();
        driver.World.Preferences.SetInt(Seen, 0);
        driver.See("Skip", 5);
        // The skip is called directly as soon as its button shows, ahead of the film's first
        // picture. The two seconds waited below give a late start time to betray itself.
        GameIntroController.ins!.SkipGameIntro();
        driver.See("Press to start", 5);
        driver.Wait(2);
        driver.Preference(Seen, "1");
        Assert.DoesNotContain(driver.World.FindAll<VideoPlayer>(true), film => film.IsPlaying);
    }

    /// <summary>FFmpeg may be there and never answer. A player that is switched off is never ready either.</summary>
    [Fact]
    public void AFilmThatDoesNotComeHoldsUpNobody()
    {
        using var driver = new Driver();
        driver.World.Preferences.SetInt(Seen, 0);
        driver.WaitFor(() => GameIntroController.ins != null, "the first scene", 1);
        // A player that is switched off never becomes ready, so the loading screen has to give up
        // by itself, here within six seconds.
        GameIntroController.ins!.videoPlayer!.GameObject.SetActive(false);
        driver.WaitFor(() => SceneLoading.CoversScreen, "the loading screen", 1);
        driver.WaitFor(() => !SceneLoading.CoversScreen, "its end", 6);
        driver.Tap("Skip");
        driver.See("Press to start", 2);
    }

    /// <summary>There are only its name and its length.</summary>
    [Fact]
    public void AFilmThatCannotBeShownHidesNothingAndWaitsForALaterStart()
    {
        using var driver = new Driver();
        driver.See("Press to start", 5);
        var content = Directory.CreateTempSubdirectory("lanternfall-film");
        // Reading this description succeeds, which lets the preload finish. Only playing fails, as
        // no film lies beside it.
        File.WriteAllText(
            Path.Combine(content.FullName, "torn.video.json"),
            """{ "width": 36, "height": 64, "frameRate": 30, "length": 5 }"""
        );
        driver.World.Resources.Add(content.FullName);
        var film = new GameIntroData { url = "torn" };
        var (container, other) = (new GameObject("container"), new GameObject("other"));
        var intro = new GameObject("intro").Add(
            new GameIntroController
            {
                listGameIntroData = [film],
                videoPlayer = new GameObject("player", container).Add<VideoPlayer>(),
                gameIntroContainer = container,
                objectsDisableWhenPlay = [other],
            }
        );
        intro.PreloadGameIntro();
        Assert.True(intro.HasGameIntroAvailable);
        // Preloading already hides what the film would cover, so a film that fails must bring it
        // back.
        Assert.False(other.IsActive);
        driver.WaitFor(intro.IsPreloaded, "the film was read", 2);
        intro.PlayGameIntro();
        driver.Wait(0.1);
        Assert.Equal((false, true), (container.IsActive, other.IsActive));
        // A failed film is not recorded as shown, which leaves it available for another start.
        Assert.False(LocalStoreHub.Instance.GetGameIntroStorage().IsGameIntroShown(film));
        content.Delete(recursive: true);
    }

    private static bool HasFFmpeg() =>
        (Environment.GetEnvironmentVariable("PATH") ?? "")
            .Split(Path.PathSeparator)
            .Any(folder => File.Exists(Path.Combine(folder, "ffmpeg")));
}
