/*
 * Checks where the night town is drawn around the scenes, and in which colours. ColourAt draws
 * only the town, on an empty picture, so an opaque pixel belongs to the town and an empty one is
 * left to the scenes or the song. Each test has a Driver of its own, in a window of 1280 by 720
 * until it is resized, and waits for fades to end before it compares colours.
 */
using Lanternfall.Driving;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Town;

public sealed class NightTownTests : IDisposable
{
    private static readonly SKPointI Sky = new(100, 300);
    private static readonly SKPointI Scenes = new(1100, 300);

    private readonly Driver driver = new(new DriverOptions { Width = 1280, Height = 720 });

    public void Dispose() => driver.Dispose();

    [Fact]
    public void StandsBesideTheScenesInTheColoursOfTheLastSong()
    {
        // At this width no stage has room beside the scenes, so the town itself is seen.
        driver.Resize(900, 720);
        driver.Wait(2);
        var usual = ColourAt(Sky);
        Assert.Equal(byte.MaxValue, usual.Alpha);
        Assert.Equal(SKColors.Empty, ColourAt(new(450, 300)));

        driver.Play("low-tide-lullaby", GameDifficulty.normal, GameMode.FreePlay);
        driver.Wait(4);
        driver.Open("Home");
        driver.Wait(2);
        // Two seconds after the song the sky still has its colours; four seconds later it has
        // faded back to the usual ones.
        Assert.NotEqual(usual, ColourAt(Sky));
        driver.Wait(4);
        Assert.Equal(usual, ColourAt(Sky));
    }

    [Fact]
    public void GrowsDarkWithTheScenes()
    {
        driver.Resize(900, 720);
        driver.Wait(2);
        var lit = ColourAt(Sky);
        // Escape brings up a question that darkens the scenes, and the town has to darken with
        // them. After "No" the colour must be exactly the one from before.
        driver.Press(Engine.Input.Key.Escape, 0.1);
        driver.See("No", 1);
        driver.Wait(1);
        Assert.True(ColourAt(Sky).Blue < lit.Blue);
        driver.Tap("No");
        driver.Wait(1);
        Assert.Equal(lit, ColourAt(Sky));
    }

    /// <summary>What covers the way into a song stays where it is when the song has all of the window.</summary>
    [Fact]
    public void ComesBeforeAWideSongAsLongAsItLoads()
    {
        driver.Wait(2);
        // The cover has to lie over the screen before the song is opened, as the test is about the
        // time when the song already has the whole window but is still hidden.
        SceneLoading.Instance.StartLoading();
        driver.Wait(0.2);
        driver.Play("low-tide-lullaby", GameDifficulty.normal, GameMode.FreePlay);
        Assert.Equal(1280, driver.World.Screen.SceneArea.Width);
        Assert.Equal(byte.MaxValue, ColourAt(Sky).Alpha);
        Assert.Equal(SKColors.Empty, ColourAt(Scenes));

        // By now the cover is gone and the song fills the window, so the town must have left it.
        driver.Wait(8);
        Assert.Equal(SKColors.Empty, ColourAt(Sky));
    }

    /// <summary>The song is still there when the screen turns, and may stay for long.</summary>
    [Fact]
    public void LeavesNoGapBesideWhatCoversAWideSongThatIsLeft()
    {
        driver.Play("low-tide-lullaby", GameDifficulty.normal, GameMode.FreePlay);
        driver.Wait(4);
        SceneLoading.Instance.StartLoading();
        driver.Wait(0.5);
        // The turn comes from a coroutine, so it happens within a frame and not between two frames
        // of the driver.
        SceneLoading.Instance.StartRoutine(
            CoroutineUtils.WaitAndCall(
                0.1f,
                () => SceneController.SetScreenOrientation(SceneController.SCENE_HOME)
            )
        );
        var screen = driver.World.Screen;
        // Stops at the first frame with the new size, because a cover that follows only later
        // would leave a gap for a moment.
        driver.WaitFor(() => screen.Size.X < 1280, "the screen to turn", 1);
        Assert.Equal(
            screen.Size.X,
            SceneLoading.Instance.bg!.Transform.Rectangle!.WorldBounds.Size.X,
            tolerance: 1
        );
    }

    [Fact]
    public void StandsAroundAWideSongInAWindowOfAnotherShape()
    {
        // The song keeps its wide shape. In an upright window the town stands above and below it,
        // in a very wide one to the left and right.
        driver.Play("low-tide-lullaby", GameDifficulty.normal, GameMode.FreePlay);
        driver.Resize(540, 960);
        driver.Wait(2);
        Assert.Equal(byte.MaxValue, ColourAt(new(300, 100)).Alpha);
        Assert.Equal(SKColors.Empty, ColourAt(new(300, 480)));
        Assert.Equal(byte.MaxValue, ColourAt(new(300, 900)).Alpha);

        driver.Resize(1920, 480);
        driver.Wait(2);
        Assert.Equal(byte.MaxValue, ColourAt(new(100, 200)).Alpha);
        Assert.Equal(SKColors.Empty, ColourAt(new(960, 200)));
        Assert.Equal(byte.MaxValue, ColourAt(new(1820, 200)).Alpha);
    }

    /// <summary>What the town alone shows there.</summary>
    private SKColor ColourAt(SKPointI pixel)
    {
        var window = driver.World.Screen.Window;
        using var picture = new SKBitmap(window.Width, window.Height);
        using var canvas = new SKCanvas(picture);
        // The town is drawn without the scenes, so what they would hide is seen here too. Rows
        // count from the top.
        driver.World.Screen.Surroundings!.Draw(canvas);
        return picture.GetPixel(pixel.X, pixel.Y);
    }
}
