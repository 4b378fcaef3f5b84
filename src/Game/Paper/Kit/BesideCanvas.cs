using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Puts a canvas before the stage that a wide window shows beside its upright screens: there it takes no room from them. Everywhere
/// else it lies on the screen like any other.
/// </summary>
internal sealed class BesideCanvas : Component
{
    /// <summary>Far from all that the scenes show. All of one kind lie there, one over the other.</summary>
    private static readonly Vector2 BelowVeils = new(0, 3000),
        OverVeils = new(0, 4000);
    private static readonly Vector2 Upright = new(640, 640 * 16 / 9f);
    private static readonly List<BesideCanvas> Open = [];

    private Camera eye = null!;

    static BesideCanvas() => ProcessState.OnReset(Open.Clear);

    /// <summary>It stays bright when a dialog darkens the window.</summary>
    public bool isOverVeils;

    /// <summary>How much larger all on it is than on a screen.</summary>
    public float larger = 1;

    public Canvas Canvas => Get<Canvas>()!;

    public bool IsBeside => Canvas.Camera != null;

    /// <summary>An empty one that outlives the scene. It is switched off.</summary>
    public static BesideCanvas Make(string name, float larger, bool isOverVeils = false)
    {
        var window = new GameObject(name);
        window.KeepAcrossScenes();
        window.SetActive(false);
        window.Add<Canvas>();
        return window.Add(new BesideCanvas { larger = larger, isOverVeils = isOverVeils });
    }

    /// <summary>Whether the window has such a place now.</summary>
    public static bool HasPlace(World world) =>
        world.Screen is { Orientation: ScreenOrientation.Portrait, BesideArea.IsEmpty: false };

    /// <summary>Draws all of one kind where they are seen, which is not on the screen.</summary>
    public static void Draw(SKCanvas canvas, World world, bool areOverVeils)
    {
        foreach (var one in Open)
            if (one.IsBeside && one.isOverVeils == areOverVeils)
            {
                var (place, height) = (one.eye.Transform.Position, 2 * one.eye.size);
                world.Renderer.DrawPlace(canvas, world.Screen.BesideArea, place, height);
                return;
            }
    }

    /// <summary>Whether a part of the canvas was clicked there.</summary>
    public bool WasClicked(Rectangle part) =>
        IsBeside
        && World.Input.Mouse.ClickedBeside is { } point
        && part.WorldBounds.Contains(Canvas.ScreenToWorld(point));

    protected override void OnWake()
    {
        // Nothing is seen by the camera itself.
        eye = new GameObject("eye").Add(new Camera { layerMask = 0 });
        eye.GameObject.KeepAcrossScenes();
        eye.Transform.LocalPosition = isOverVeils ? OverVeils : BelowVeils;
    }

    protected override void OnEnabled()
    {
        Open.Add(this);
        Follow();
    }

    /// <summary>After all that may turn the screen.</summary>
    protected override void OnLateFrame() => Follow();

    protected override void OnDisabled() => Open.Remove(this);

    protected override void OnDestroyed() => eye.OrNone()?.GameObject.Destroy();

    private void Follow()
    {
        bool isBeside = HasPlace(World);
        if (isBeside)
        {
            var (scene, stage) = (World.Screen.SceneArea, World.Screen.BesideArea);
            float left = (float)(stage.Left - scene.Left) / scene.Width;
            eye.viewport = new(left, 0, (float)stage.Width / scene.Width, 1);
            Canvas.ReferenceSize =
                new Vector2((float)stage.Width / stage.Height, 1) * Upright.Y / larger;
        }
        else
            Canvas.ReferenceSize = Upright;
        Canvas.Camera = isBeside ? eye : null;
    }
}
