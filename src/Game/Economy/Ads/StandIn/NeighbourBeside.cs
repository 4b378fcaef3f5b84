using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Economy;

/// <summary>A neighbour at the foot of what a wide window shows beside its screens.</summary>
internal sealed class NeighbourBeside : Component
{
    /// <summary>Far from all that the scenes show.</summary>
    private static readonly Vector2 Place = new(0, 3000);

    /// <summary>How much larger he is than on a screen: there is room, and a stage behind him.</summary>
    private const float Larger = 1.35f;
    private const float Height = 78;

    public required Camera eye;
    public required Canvas canvas;
    public required Neighbour neighbour;
    public Action? pressed;

    public static NeighbourBeside Make()
    {
        var window = new GameObject("neighbour beside");
        window.KeepAcrossScenes();
        window.SetActive(false);
        // Nothing is seen by itself: the town shows what lies before it.
        var eye = new GameObject("eye", window).Add(new Camera { layerMask = 0 });
        eye.Transform.LocalPosition = Place;
        var canvas = new GameObject("canvas", window).Add(new Canvas { Camera = eye, Match = 1 });
        canvas.ReferenceSize /= Larger;
        var neighbour = Neighbour.Add(canvas.GameObject, Height, align: 0);
        return window.Add(
            new NeighbourBeside
            {
                eye = eye,
                canvas = canvas,
                neighbour = neighbour,
            }
        );
    }

    protected override void OnEnabled() => Fit();

    protected override void OnFrame()
    {
        Fit();
        if (
            World.Input.Mouse.ClickedBeside is { } point
            && Veil.Below(canvas) == 0
            && neighbour.Transform.Rectangle!.WorldBounds.Contains(canvas.ScreenToWorld(point))
        )
            pressed?.Invoke();
    }

    protected override void OnDisabled() => NightTown.Show(null);

    /// <summary>His canvas lies where the stage does, beside the screen.</summary>
    private void Fit()
    {
        var screen = World.Screen;
        var (scene, stage) = (screen.SceneArea, screen.BesideArea);
        eye.viewport = new(
            (float)(stage.Left - scene.Left) / scene.Width,
            0,
            (float)stage.Width / scene.Width,
            1
        );
        NightTown.Show(eye);
    }
}
