using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Has the part of a canvas that an upright scene has of the window: for whatever is upright, or has to stay where it is, while a
/// scene has all of a wide window.
/// </summary>
public sealed class UprightColumn : Component
{
    /// <summary>How much of the town comes before a wide scene at both sides, from 0 to 1.</summary>
    public float town;

    /// <summary>Has all of the scene instead, as long as nothing can be seen beside it.</summary>
    public bool isWhole;

    /// <returns>As good as a canvas, with a safe area of its own.</returns>
    internal static GameObject Add(GameObject canvas, float town = 0)
    {
        var column = new GameObject("column", canvas);
        column.Add<Rectangle>().Fill();
        new GameObject("SafeArea", column).Add<Rectangle>().Fill();
        column.Add(new UprightColumn { town = town });
        return column;
    }

    protected override void OnWake() => Follow();

    protected override void OnEnabled() => CoverSides();

    protected override void OnFrame() => CoverSides();

    /// <summary>After all that may turn the screen: the next scene can be long in coming.</summary>
    protected override void OnLateFrame() => Follow();

    private void CoverSides() => World.Screen.Surroundings?.Cover(town);

    private void Follow()
    {
        var screen = World.Screen;
        // A game without a window has no town either.
        var scene = screen.SceneArea;
        var column = isWhole ? scene : screen.UprightArea;
        var (left, right) = screen.Window.IsEmpty
            ? (0, 1)
            : (
                (column.Left - scene.Left) / screen.Size.X,
                (column.Right - scene.Left) / screen.Size.X
            );
        var rectangle = Transform.Rectangle!;
        rectangle.AnchorMin = new(Math.Clamp(left, 0, 1), 0);
        rectangle.AnchorMax = new(Math.Clamp(right, 0, 1), 1);
    }
}
