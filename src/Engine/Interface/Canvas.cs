using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// The top of a part of the interface. Its rectangle covers the screen, measured in units of its own, so that a layout made
/// for the reference size serves every screen. A canvas below another one is an ordinary rectangle with an order of its
/// own.
/// </summary>
public sealed class Canvas : Component, IScreenSpace
{
    private Vector2 shownSize;
    private Matrix3x2 shownAt;

    /// <summary>The size that the layout was made for.</summary>
    [Setting]
    public Vector2 ReferenceSize
    {
        get;
        set => Change(ref field, value);
    } = new(640, 640 * 16 / 9f);

    /// <summary>0 keeps the reference width on every screen, 1 the reference height; between them both give way.</summary>
    [Setting]
    public float Match
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>
    /// Whose view it covers as a part of the world, in one order with the sprites. Without one the canvas lies on the
    /// screen itself, over everything that cameras see, and its world points are screen points.
    /// </summary>
    [Setting]
    public Camera? Camera
    {
        get;
        set => Change(ref field, value);
    }

    public int sortingLayer;

    /// <summary>Canvases with higher numbers lie over those with lower ones. One below another canvas may be moved up too.</summary>
    public int sortingOrder;

    /// <summary>Whether no canvas lies above it.</summary>
    public bool IsRoot => Above == null;

    public bool IsOnScreen => Above?.IsOnScreen ?? Camera == null;

    /// <summary>How many pixels of the screen one of its units takes.</summary>
    public float ScaleFactor
    {
        get
        {
            if (Above is { } above)
                return above.ScaleFactor;
            var scale = ScreenArea.Size / ReferenceSize;
            return MathF.Pow(scale.X, 1 - Match) * MathF.Pow(scale.Y, Match);
        }
    }

    /// <summary>What decides whether it lies over another canvas.</summary>
    internal (bool, int, int, int) Order =>
        (IsOnScreen, Root.Camera.OrNone()?.order ?? 0, sortingLayer, sortingOrder);

    public Rectangle Rectangle => Transform.Rectangle!;

    private Canvas? Above => GameObject.Parent?.InParents<Canvas>(includeInactive: true);
    internal Canvas Root => Above?.Root ?? this;
    private Bounds ScreenArea => Camera.OrNone()?.Area ?? new(default, World.Renderer.ScreenSize);

    /// <summary>Leads from the screen to the world that the canvas lies in.</summary>
    private Matrix3x2 ToWorld =>
        Camera.OrNone() is { } camera
            ? Affine.Inverse(camera.WorldToScreenMatrix)
            : Matrix3x2.Identity;

    /// <summary>The canvas that an object belongs to.</summary>
    public static Canvas Of(GameObject member) =>
        member.InParents<Canvas>(includeInactive: true)
        ?? throw new InvalidOperationException($"{member} lies on no canvas");

    /// <summary>The point of the world that the canvas shows at a point of the screen.</summary>
    public Vector2 ScreenToWorld(Vector2 point) => Vector2.Transform(point, Root.ToWorld);

    /// <summary>Where on the screen it shows a part of the world.</summary>
    public Bounds WorldToScreen(in Bounds part) => part.Placed(Affine.Inverse(Root.ToWorld));

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>();
    }

    internal override void OnJoined()
    {
        World.Layout.Join(this);
        Follow();
    }

    internal override void OnLeft() => World.Layout.Leave(this);

    /// <summary>Keeps up with the screen and the camera.</summary>
    internal void Follow()
    {
        if (IsRoot && (shownSize != ScreenArea.Size || shownAt != ToWorld))
            Rectangle.PlaceAgain();
    }

    /// <summary>Scales and turns the object to cover the screen; answers where its pivot and what its size must be.</summary>
    internal (Vector2 Position, Vector2 Size) Cover()
    {
        var screen = ScreenArea;
        shownSize = screen.Size;
        shownAt = ToWorld;
        float scale = ScaleFactor;
        float unit = new Vector2(shownAt.M11, shownAt.M12).Length();
        var position = Vector2.Transform(screen.Min + screen.Size * Rectangle.Pivot, shownAt);
        Transform.LocalScale = new Vector2(scale * unit);
        Transform.LocalRotation = MathF.Atan2(shownAt.M12, shownAt.M11) * 180 / MathF.PI;
        return (position, screen.Size / scale);
    }

    private void Change<T>(ref T setting, T value)
    {
        setting = value;
        if (IsAttached)
            Rectangle.PlaceAgain();
    }
}
