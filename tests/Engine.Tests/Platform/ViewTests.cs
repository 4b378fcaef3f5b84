/*
 * Checks the arithmetic of View: which part of a window the scenes get, how large the first window
 * is, and how points are converted between window and scenes.
 */
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Platform;

public sealed class ViewTests
{
    /// <summary>
    /// Upright views are 9:16 to 3:4 here, or 5:12 at the slimmest. In wide windows they end at the
    /// right edge of a centred 16:9 area: 3440 by 1440 has that area from 440 to 3000, so a width
    /// of 810 starts at 2190. Landscape keeps 1920 by 970 whole but cuts 3440 by 1440 to 16:9.
    /// </summary>
    [Theory]
    [InlineData(540, 960, ScreenOrientation.Portrait, 0, 0, 540, 960)]
    [InlineData(810, 1080, ScreenOrientation.Portrait, 0, 0, 810, 1080)]
    [InlineData(1024, 768, ScreenOrientation.Portrait, 224, 0, 576, 768)]
    [InlineData(1920, 1080, ScreenOrientation.Portrait, 1312, 0, 608, 1080)]
    [InlineData(3440, 1440, ScreenOrientation.Portrait, 2190, 0, 810, 1440)]
    [InlineData(3840, 1080, ScreenOrientation.Portrait, 2272, 0, 608, 1080)]
    [InlineData(300, 900, ScreenOrientation.Portrait, 0, 90, 300, 720)]
    [InlineData(1920, 1080, ScreenOrientation.Landscape, 0, 0, 1920, 1080)]
    [InlineData(1920, 970, ScreenOrientation.Landscape, 0, 0, 1920, 970)]
    [InlineData(3440, 1440, ScreenOrientation.Landscape, 440, 0, 2560, 1440)]
    [InlineData(1024, 768, ScreenOrientation.Landscape, 0, 0, 1024, 768)]
    [InlineData(540, 960, ScreenOrientation.Landscape, 0, 277, 540, 405)]
    public void GivesScenesWhatTheyCanFill(
        int width,
        int height,
        ScreenOrientation orientation,
        int left,
        int top,
        int viewWidth,
        int viewHeight
    ) =>
        Assert.Equal(
            new View(left, top, viewWidth, viewHeight),
            View.Within(0, 0, width, height, orientation)
        );

    [Theory]
    [InlineData(1920, 1080, 1440, 810)]
    [InlineData(3440, 1440, 1920, 1080)]
    [InlineData(1080, 1920, 810, 1440)]
    public void TheFirstWindowLiesAsTheDisplayDoesAndHasThreeQuartersOfIt(
        int displayWidth,
        int displayHeight,
        int width,
        int height
    )
    {
        // Three quarters apply to the height; 3440 by 1440 gives 1080, and the width follows as
        // 16:9, not as 2580.
        var window = View.FirstSize(new(displayWidth, displayHeight), 0.75f);
        Assert.Equal(new(width, height), window);
    }

    [Fact]
    public void CountsPointersFromTheLowerLeftCornerOfTheScenes()
    {
        var view = View.Within(0, 0, 1920, 1080, ScreenOrientation.Portrait);
        // The view starts at 1312 and is 1080 high: 1317 - 1312 = 5 and 1080 - 1070 = 10.
        Assert.Equal(new Vector2(5, 10), view.ToScreen(new(1317, 1070)));
        Assert.Equal(new Vector2(1317, 1070), view.ToWindow(new(5, 10)));
        Assert.False(view.Shows(view.ToScreen(new(1300, 500))));
    }
}
