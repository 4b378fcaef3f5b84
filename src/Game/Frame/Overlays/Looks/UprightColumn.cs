using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Has the part of a canvas that an upright scene has of the window. What lies over a change of scenes stands there, so that it
/// stays where it is when a scene with all of a wide window comes or goes.
/// </summary>
public sealed class UprightColumn : Component
{
    internal static GameObject Add(GameObject canvas)
    {
        var column = new GameObject("column", canvas);
        column.Add<Rectangle>().Fill();
        column.Add<UprightColumn>();
        return column;
    }

    /// <summary>The town comes before a wide scene at both sides.</summary>
    /// <param name="strength">How much of it is seen, from 0 to 1.</param>
    public void ShowTown(float strength) =>
        (World.Screen.Surroundings as NightTown)?.Cover(strength);

    protected override void OnWake() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        var screen = World.Screen;
        float beside = MathF.Max(0, 0.5f - screen.UprightArea.Width / screen.Size.X / 2);
        var rectangle = Transform.Rectangle!;
        (rectangle.AnchorMin, rectangle.AnchorMax) = (new(beside, 0), new(1 - beside, 1));
    }
}
