using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Keeps a part of a stage at a corner or an edge of the screen, whatever its shape.</summary>
public sealed class WorldObjectPositionController : Component
{
    public ScreenAnchor anchor = ScreenAnchor.MIDDLE_CENTER;

    /// <summary>From the part to the place that it is kept at.</summary>
    public Vector2 offsetPosition;

    private Vector2 startPosition;

    [Promised]
    public void SetOffsetPosition(Vector2 offset) => offsetPosition = offset;

    /// <summary>At an edge it moves only towards that edge. Without a camera for stages it stays.</summary>
    public void OnUpdatePosition()
    {
        if (World.Find("MapCamera")?.Get<Camera>() is not { } camera)
            return;
        var screen = World.Screen.Size;
        var low = camera.ScreenToWorld(default) - offsetPosition;
        var high = camera.ScreenToWorld(screen) - offsetPosition;
        Transform.Position = new(
            anchor switch
            {
                ScreenAnchor.TOP_LEFT or ScreenAnchor.MIDDLE_LEFT or ScreenAnchor.BOTTOM_LEFT =>
                    low.X,
                ScreenAnchor.TOP_RIGHT or ScreenAnchor.MIDDLE_RIGHT or ScreenAnchor.BOTTOM_RIGHT =>
                    high.X,
                _ => startPosition.X,
            },
            anchor switch
            {
                ScreenAnchor.TOP_LEFT or ScreenAnchor.TOP_CENTER or ScreenAnchor.TOP_RIGHT =>
                    high.Y,
                ScreenAnchor.BOTTOM_LEFT
                or ScreenAnchor.BOTTOM_CENTER
                or ScreenAnchor.BOTTOM_RIGHT => low.Y,
                _ => startPosition.Y,
            }
        );
    }

    protected override void OnWake() => startPosition = Transform.Position;
}

/// <summary>A corner or an edge of the screen.</summary>
public enum ScreenAnchor
{
    TOP_LEFT = 0,
    TOP_CENTER = 1,
    TOP_RIGHT = 2,
    MIDDLE_LEFT = 3,
    MIDDLE_CENTER = 4,
    MIDDLE_RIGHT = 5,
    BOTTOM_LEFT = 6,
    BOTTOM_CENTER = 7,
    BOTTOM_RIGHT = 8,
}
