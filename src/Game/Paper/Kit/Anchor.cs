using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>The nine points that a part can hang on.</summary>
public static class Anchor
{
    public static readonly Vector2 TopLeft = new(0, 1);
    public static readonly Vector2 Top = new(0.5f, 1);
    public static readonly Vector2 TopRight = new(1, 1);
    public static readonly Vector2 Left = new(0, 0.5f);
    public static readonly Vector2 Middle = new(0.5f, 0.5f);
    public static readonly Vector2 Right = new(1, 0.5f);
    public static readonly Vector2 BottomLeft = new(0, 0);
    public static readonly Vector2 Bottom = new(0.5f, 0);
    public static readonly Vector2 BottomRight = new(1, 0);

    /// <summary>Hangs a part on the same point of what it lies on, in its own size.</summary>
    /// <param name="x">How far inwards from the edge; from the middle, to the right.</param>
    /// <param name="y">How far inwards from the edge; from the middle, upwards.</param>
    public static GameObject At(this GameObject part, Vector2 anchor, float x = 0, float y = 0)
    {
        var inwards = new Vector2(anchor.X == 1 ? -x : x, anchor.Y == 1 ? -y : y);
        var rectangle = part.Transform.Rectangle!;
        rectangle.Place(anchor, inwards, rectangle.Size);
        return part;
    }

    /// <inheritdoc cref="At(GameObject, Vector2, float, float)"/>
    public static T At<T>(this T part, Vector2 anchor, float x = 0, float y = 0)
        where T : Component
    {
        part.GameObject.At(anchor, x, y);
        return part;
    }

    /// <summary>Lets a part reach from side to side of what it lies on, in its own height.</summary>
    /// <param name="anchor">The top, the middle or the bottom.</param>
    /// <param name="y">As for <see cref="At(GameObject, Vector2, float, float)"/>.</param>
    public static GameObject Across(
        this GameObject part,
        Vector2 anchor,
        float left,
        float right,
        float y = 0
    )
    {
        part.At(anchor, (left - right) / 2, y);
        var rectangle = part.Transform.Rectangle!;
        (rectangle.AnchorMin, rectangle.AnchorMax) = (new(0, anchor.Y), new(1, anchor.Y));
        rectangle.SizeOffset = rectangle.SizeOffset with { X = -left - right };
        return part;
    }

    /// <inheritdoc cref="Across(GameObject, Vector2, float, float, float)"/>
    public static T Across<T>(this T part, Vector2 anchor, float left, float right, float y = 0)
        where T : Component
    {
        part.GameObject.Across(anchor, left, right, y);
        return part;
    }

    /// <summary>Gives a part one of several equal places beside each other, with the usual gap between them.</summary>
    public static T InColumn<T>(this T part, int column, int columns)
        where T : Component
    {
        const float gap = Space.Gap;
        part.Across(Middle, gap * column / columns, gap - gap * (column + 1) / columns);
        var rectangle = part.Transform.Rectangle!;
        rectangle.AnchorMin = new((float)column / columns, 0.5f);
        rectangle.AnchorMax = new((column + 1f) / columns, 0.5f);
        return part;
    }
}
