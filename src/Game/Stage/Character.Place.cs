using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Where it stands. Characters are put in place by their feet.</summary>
public partial class Character
{
    private const string Foot = "foot";

    /// <summary>How far its left and right points are from its middle.</summary>
    public float offsetShowCam = 1;

    /// <summary>Where it touches the ground.</summary>
    public Transform? footTranform;

    /// <summary>Where the camera looks when it looks at this character.</summary>
    public Transform? focusCameraTranform;

    /// <summary>Its size in menus; characters that change places are made as large as each other by it.</summary>
    public float characterSelectionScale = 1;
    public float focusScale = 1;

    /// <summary>The space that it takes in the world.</summary>
    protected internal virtual Bounds Body =>
        spriteRenderer.Exists()
            ? spriteRenderer.Bounds
            : Bounds.Around(Transform.Position, Vector2.Zero);

    public virtual Vector2 GetCenterPosition() => Body.Center;

    public virtual Vector2 GetLeftPosition() => SidePosition(-1);

    public virtual Vector2 GetRightPosition() => SidePosition(1);

    [Promised]
    public virtual Vector2 GetBottomPosition() => Body.Center with { Y = Body.Min.Y };

    [Promised]
    public Vector2 GetTopPosition() => Body.Center with { Y = Body.Max.Y };

    public virtual Vector2 GetFootPosition() => (footTranform.OrNone() ?? Transform).Position;

    /// <summary>Moves it so that its foot lands on the point.</summary>
    public virtual void SetPosition(Vector2 point) => Transform.Move(point - GetFootPosition());

    /// <summary>Moves it so that it stands where the other does.</summary>
    public virtual void SetPosition(Character other) => SetPosition(other.GetFootPosition());

    public virtual Transform? GetFocusTransform() => focusCameraTranform.OrNone();

    [Promised]
    public virtual Vector2 GetFocusScale() =>
        GetFocusTransform() == null ? Vector2.One : new Vector2(focusScale);

    public void SetFocusTransform(Transform? point) => focusCameraTranform = point;

    /// <summary>Gives it a foot of its own at the place where the anchor is under its parent.</summary>
    public void SetFootTransform(Transform? anchor)
    {
        if (anchor == null)
            return;
        if (footTranform == null || anchor.GameObject.Parent != GameObject.Parent)
            footTranform = (GameObject.Find(Foot) ?? anchor.GameObject.Copy(GameObject)).Transform;
        footTranform.GameObject.Name = Foot;
        footTranform.LocalPosition = anchor.LocalPosition;
    }

    public void ResetScale(bool flip) =>
        Transform.LocalScale = characterSelectionScale * new Vector2(flip ? -1 : 1, 1);

    public void ResetSpritePosition()
    {
        if (spriteRenderer.Exists())
            spriteRenderer.Transform.LocalPosition = default;
    }

    private Vector2 SidePosition(int side) =>
        spriteRenderer.Exists()
            ? Body.Center + new Vector2(side * offsetShowCam, 0)
            : Transform.Position;
}
