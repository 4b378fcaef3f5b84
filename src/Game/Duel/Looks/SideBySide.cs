using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Duel;

/// <summary>
/// A duel in a wide window: the lanes of both stand upright from top to bottom, with the stage between them. Each half of the
/// lanes' world is as long as the window is high then, and has a camera of its own. That of the upper half is turned round, so
/// that notes fall for both.
/// </summary>
internal sealed class SideBySide : Component
{
    /// <summary>What each player's lanes have of the window's width.</summary>
    public const float Share = 0.25f;

    /// <summary>
    /// From the middle of the lanes' world to the hit lines, which are about as high in the window as in other songs.
    /// </summary>
    public const float LineDistance = GameScene.Height / 2 + 3.6f;

    public required Camera lower;
    public required Camera upper;

    public static SideBySide Add(GameController game)
    {
        game.mainCamera.viewport = new(1 - Share, 0, Share, 1);
        game.mapCamera!.viewport = new(Share, 0, 1 - 2 * Share, 1);
        var end = game.bottom1Transform;
        end.LocalPosition = end.LocalPosition with { Y = -GameScene.Height - 1 };
        var eye = new GameObject("upper camera");
        eye.Transform.LocalRotation = 180;
        var upper = eye.Add(
            new Camera
            {
                viewport = new(0, 0, Share, 1),
                layerMask = game.mainCamera.layerMask,
                background = game.mainCamera.background,
            }
        );
        return eye.Add(new SideBySide { lower = game.mainCamera, upper = upper });
    }

    /// <summary>The point in the lanes that the touch stands for; none on the stage.</summary>
    /// <param name="touch">In screen points.</param>
    public Vector2? FindPoint(Vector2 touch) =>
        lower.Area.Contains(touch) ? lower.ScreenToWorld(touch)
        : upper.Area.Contains(touch) ? upper.ScreenToWorld(touch)
        : null;

    /// <summary>Both see as much, from the middle outwards.</summary>
    protected override void OnLateFrame()
    {
        upper.size = lower.size;
        upper.Transform.LocalPosition = new(0, upper.size);
        lower.Transform.LocalPosition = new(0, -lower.size);
    }
}
