using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Where lucky items shine: beside the player's end of the health bar, on the side of the lanes. In a wide window the bar lies
/// at the foot of the stage; there they have the same corner of the lanes, where notes come in.
/// </summary>
internal static class HealthBarAnchor
{
    private const float FromEdge = 0.6f;
    private const float FromBar = 0.65f;
    private const float Small = 0.5f;
    private const float Swollen = 0.7f;
    private const float PulseTime = 0.2f;

    public static Vector2 Point
    {
        get
        {
            if (GameStatic.Game is not { healthBar.Transform.Rectangle: { } bar } game)
                return default;
            bool isRising = game.isNoteDownToUp;
            var corner = game.IsWide
                ? RightCorner(game.mainCamera.View, isBelow: isRising)
                : RightCorner(FindBar(game.mainCamera, bar), isBelow: !isRising);
            return corner + new Vector2(-FromEdge, isRising ? FromBar : -FromBar);
        }
    }

    /// <summary>In the world of the lanes.</summary>
    private static Bounds FindBar(Camera camera, Rectangle bar)
    {
        var area = Canvas.Of(bar.GameObject).WorldToScreen(bar.WorldBounds);
        return new(camera.ScreenToWorld(area.Min), camera.ScreenToWorld(area.Max));
    }

    private static Vector2 RightCorner(Bounds area, bool isBelow) =>
        new(area.Max.X, isBelow ? area.Min.Y : area.Max.Y);

    public static void PulseSmall(this Transform item)
    {
        item.LocalScale = new(Small);
        item.ScaleTo(Swollen, PulseTime).Yoyo();
    }
}
