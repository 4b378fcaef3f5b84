/*
 * Drives the whole game in a window to check the neighbour who talks beside the screens when there
 * is room. The constructor waits before and after it opens the result scene, so that he is there
 * when a test begins, and Dispose ends the driver.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Economy;

public sealed class NeighbourBesideTests : IDisposable
{
    private readonly Driver driver = new(new DriverOptions { Width = 1280, Height = 720 });

    public NeighbourBesideTests()
    {
        driver.Wait(2);
        driver.Open(SceneController.SCENE_GAME_RESULT);
        driver.Wait(2);
    }

    public void Dispose() => driver.Dispose();

    /// <summary>
    /// Looked up anew at each use, so it turns null once he has gone.
    /// </summary>
    private NeighbourBeside? Shown => driver.World.FindFirst<NeighbourBeside>();

    [Fact]
    public void SpeaksBesideTheScreensAndTakesNoRoomFromThem()
    {
        Assert.NotNull(Shown);
        // The banner area takes no height while he is shown. In the narrow window below he goes,
        // and it needs room again.
        Assert.Equal(0, BannerArea.heightDevideWidth);

        driver.Resize(540, 960);
        driver.Wait(0.2);
        Assert.Null(Shown);
        Assert.True(BannerArea.heightDevideWidth > 0);
    }

    [Fact]
    public void WhoClicksHimHearsMore()
    {
        var words = Shown!.neighbour.words;
        var place = Canvas.Of(words.GameObject).WorldToScreen(words.WorldBounds!.Value).Center;
        var said = words.Text;
        // A click 300 away must change nothing, which shows that it is his words that are clicked
        // and not just any place.
        Click(place + new Vector2(0, 300));
        Assert.Equal(said, words.Text);

        // To the left of the screens.
        Assert.True(place.X < 0);
        Click(place);
        Assert.NotEqual(said, words.Text);
    }

    private void Click(Vector2 place)
    {
        driver.World.Input.Mouse.ClickBeside(place);
        driver.Wait(1);
    }
}
