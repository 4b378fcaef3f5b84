/*
 * Checks how a camera converts between world and screen points, and how much of the world it sees,
 * on a screen of 200 by 100 pixels.
 */
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Engine.Tests.Drawing;

public sealed class CameraTests : IDisposable
{
    private readonly Studio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void LeadsFromTheWorldToTheScreenAndBack()
    {
        var camera = studio.Camera;
        studio.World.Renderer.ScreenSize = new Vector2(200, 100);
        Assert.Equal(new Vector2(100, 50), camera.WorldToScreen(default));
        // The view is 10 units high, so a unit is 10 pixels, and y grows upwards on the screen as
        // in the world.
        Assert.Equal(new Vector2(200, 100), camera.WorldToScreen(new Vector2(10, 5)));

        camera.Transform.Position = new Vector2(3, 4);
        camera.Transform.LocalRotation = 30;
        camera.viewport = new Bounds(0.5f, 0, 0.5f, 1);
        camera.size = 2;
        // The camera's own position falls in the middle of its viewport, here the right half,
        // whatever its rotation and size.
        Assert.Equal(new Vector2(150, 50), camera.WorldToScreen(new Vector2(3, 4)));
        var point = new Vector2(7, -3);
        var back = camera.ScreenToWorld(camera.WorldToScreen(point));
        Assert.True((point - back).Length() < 0.001f, $"{back}");
    }

    [Fact]
    public void SeesAsMuchAsItsSizeSays()
    {
        studio.World.Renderer.ScreenSize = new Vector2(200, 100);
        Assert.Equal(2, studio.Camera.Aspect);
        Assert.Equal(new Bounds(-10, -5, 20, 10), studio.Camera.View);
    }
}
