/*
 * Checks how a Canvas scales its layout to the screen and when CanvasHelper tells of changes. Each
 * test sets the size or orientation on World, and plays frames where a change has to be noticed
 * after the canvas exists.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Frame;

public sealed class CanvasTests : GameTest
{
    /// <summary>
    /// Match 0 fits the width and 1 the height. At 1080 by 1920 a width of 640 units makes 1.6875
    /// pixels a unit, so the height is 1137.8 units, just above the bound.
    /// </summary>
    [Theory]
    [InlineData(1080, 2400, 0)]
    [InlineData(1080, 1920, 0)]
    [InlineData(1536, 2048, 1)]
    [InlineData(1920, 1080, 1)]
    public void ShowsTheWholeLayoutOnEveryScreen(int width, int height, float match)
    {
        World.Renderer.ScreenSize = new(width, height);
        var canvas = Screens.AddCanvas("canvas").Get<Canvas>()!;
        Assert.Equal(match, canvas.Match);
        Assert.True(canvas.Rectangle.Width >= 639.9f);
        Assert.True(canvas.Rectangle.Height >= 1137.7f);
    }

    [Fact]
    public void FitsAgainWhenOnlyTheHeightChanges()
    {
        World.Renderer.ScreenSize = new(810, 1080);
        var canvas = Screens.AddCanvas("canvas").Get<Canvas>()!;
        // The width in pixels stays 810, so a check of the width alone would miss this change and
        // leave the canvas wider than 640 units.
        World.Renderer.ScreenSize = new(810, 1800);
        Play();
        Assert.Equal(640, canvas.Rectangle.Width, 0.1f);
    }

    [Fact]
    public void TellsWhenTheScreenTurnsOrChangesItsSize()
    {
        var told = new List<string>();
        Screens.AddCanvas("canvas");
        CanvasHelper.onOrientationChange += () => told.Add($"turned {CanvasHelper.isLandscape}");
        CanvasHelper.onResolutionChange += () => told.Add($"sized {CanvasHelper.isLandscape}");
        // This frame passes before anything changes and must tell nothing, or the list below would
        // be longer.
        Play();
        World.Screen.Orientation = ScreenOrientation.Landscape;
        Play(2);
        World.Renderer.ScreenSize *= 2;
        Play(2);
        Assert.Equal(["turned True", "sized True"], told);
    }
}
