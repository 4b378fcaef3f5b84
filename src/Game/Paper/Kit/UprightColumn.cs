using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Has the part of a canvas that an upright scene has of the window: for whatever is upright, or has to stay where it is, while a
/// scene has all of a wide window.
/// </summary>
public sealed class UprightColumn : Component
{
    /// <summary>How much of the town comes before a wide scene at both sides, from 0 to 1.</summary>
    public float town;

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

    private void CoverSides() => (World.Screen.Surroundings as NightTown)?.Cover(town);

    private void Follow()
    {
        var screen = World.Screen;
        // A game without a window has no town either.
        float width = screen.Window.IsEmpty ? 1 : screen.UprightArea.Width / screen.Size.X;
        float beside = MathF.Max(0, 0.5f - width / 2);
        var rectangle = Transform.Rectangle!;
        (rectangle.AnchorMin, rectangle.AnchorMax) = (new(beside, 0), new(1 - beside, 1));
    }
}
