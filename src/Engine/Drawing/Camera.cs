using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Shows a part of the world on the screen, without perspective. It looks at its object's position.</summary>
public sealed class Camera : Component
{
    /// <summary>Half of the height that it sees, in units.</summary>
    public float size = 5;

    /// <summary>The layers that it sees, one bit each; see <see cref="Layers"/>.</summary>
    public uint layerMask = uint.MaxValue;

    /// <summary>Cameras with higher numbers draw over those with lower ones.</summary>
    public int order;

    /// <summary>Where on the screen its picture goes, as fractions of the screen.</summary>
    public Bounds viewport = new(0, 0, 1, 1);

    /// <summary>Drawn behind everything; transparent to leave what earlier cameras drew.</summary>
    public SKColorF background;

    /// <summary>Seen beside what the player follows: where no graphics card draws, it is drawn smaller and less often.</summary>
    public bool isScenery;

    private SparseView? sparse;

    /// <summary>Width by height of its picture.</summary>
    public float Aspect => Area.Height == 0 ? 1 : Area.Width / Area.Height;

    /// <summary>The part of the world that it sees. For a turned camera, the upright rectangle around that.</summary>
    public Bounds View =>
        Bounds
            .Around(default, 2 * size * new Vector2(Aspect, 1))
            .Placed(
                Matrix3x2.CreateRotation(Transform.Rotation * MathF.PI / 180)
                    * Matrix3x2.CreateTranslation(Transform.Position)
            );

    /// <summary>Where its picture lies on the screen, in pixels.</summary>
    public Bounds Area
    {
        get
        {
            var screen = World.Renderer.ScreenSize;
            return new Bounds(viewport.Min * screen, viewport.Max * screen);
        }
    }

    /// <summary>Leads from the world to the screen: pixels, y upwards from the lower edge.</summary>
    public Matrix3x2 WorldToScreenMatrix
    {
        get
        {
            var area = Area;
            float scale = size == 0 ? 0 : area.Height / (2 * size);
            return Matrix3x2.CreateTranslation(-Transform.Position)
                * Matrix3x2.CreateRotation(-Transform.Rotation * MathF.PI / 180)
                * Matrix3x2.CreateScale(scale)
                * Matrix3x2.CreateTranslation(area.Center);
        }
    }

    /// <summary>The camera on the object tagged "MainCamera", if there is one.</summary>
    public static Camera? Main => World.Current.FindTagged("MainCamera")?.Get<Camera>();

    internal IReadOnlyList<Material?> Passes =>
        GameObject.Get<ICameraEffect>() is { } effect and not Component { IsRunning: false }
            ? effect.Passes
            : [];

    public Vector2 WorldToScreen(Vector2 point) => Vector2.Transform(point, WorldToScreenMatrix);

    public Vector2 ScreenToWorld(Vector2 point) =>
        Vector2.Transform(point, Affine.Inverse(WorldToScreenMatrix));

    internal override void OnJoined() => World.Renderer.Join(this);

    internal override void OnLeft()
    {
        World.Renderer.Leave(this);
        sparse?.Dispose();
    }

    /// <param name="area">Where its picture lies on the canvas.</param>
    internal void ShowSparsely(SKCanvas canvas, SKRectI area, Action<SKCanvas> draw) =>
        (sparse ??= new()).Show(canvas, area, Clock.RealTime, draw);
}
