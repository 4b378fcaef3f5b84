using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// The space that a part of the interface takes. It hangs on two anchors, given as fractions of the rectangle above:
/// where they fall together it keeps its size, where they lie apart it stretches with them. It places the object by its
/// pivot, and everything below follows.
/// </summary>
public sealed partial class Rectangle : Component
{
    /// <summary>The lower left anchor; 0, 0 is the lower left corner of the rectangle above.</summary>
    [Setting]
    public Vector2 AnchorMin
    {
        get;
        set => Change(ref field, value);
    } = new(0.5f);

    /// <summary>The upper right anchor.</summary>
    [Setting]
    public Vector2 AnchorMax
    {
        get;
        set => Change(ref field, value);
    } = new(0.5f);

    /// <summary>The point that is placed, turned and scaled about, as a fraction of the own size.</summary>
    [Setting]
    public Vector2 Pivot
    {
        get;
        set => Change(ref field, value);
    } = new(0.5f);

    /// <summary>How much larger it is than the space between its anchors.</summary>
    [Setting]
    public Vector2 SizeOffset
    {
        get;
        set => Change(ref field, value);
    } = new(100);

    /// <summary>Follow the text or the arranged children instead of the anchors.</summary>
    [Setting]
    public bool FitWidth
    {
        get;
        set => Change(ref field, value);
    }

    [Setting]
    public bool FitHeight
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Its share of the room that is left over (or missing) in a row or column; 0 keeps its size.</summary>
    [Setting]
    public float Grow
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Becomes narrower when a row lacks room, though it need not grow.</summary>
    [Setting]
    public bool GivesWay
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Stands where its anchors say, even in a row, column or grid.</summary>
    [Setting]
    public bool IsFree
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>From the anchors to the pivot. Changing it never rearranges a row, so that its members can be animated.</summary>
    [Setting]
    public Vector2 AnchoredPosition
    {
        get
        {
            Settle();
            return position;
        }
        set
        {
            position = value;
            if (!isStale)
                Transform.Place(Hook + position);
        }
    }

    /// <summary>Setting it changes <see cref="SizeOffset"/>.</summary>
    public Vector2 Size
    {
        get => IsSizeCertain ? SizeOffset : Area.Size;
        set => SizeOffset = value - (AnchorMax - AnchorMin) * (Above?.Size ?? default);
    }

    public float Width
    {
        get => Size.X;
        set => Size = new Vector2(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new Vector2(Size.X, value);
    }

    /// <summary>The space it takes around the object's position, in its own units.</summary>
    public Bounds Area
    {
        get
        {
            Settle();
            return area;
        }
    }

    /// <summary>The upright rectangle around it in the world; on the screen for what lies on the screen.</summary>
    public Bounds WorldBounds => Area.Placed(Transform.World);

    /// <summary>The width that the text, the picture or the arranged children would like.</summary>
    public float PreferredWidth => Ask(static (content, _) => content.PreferredWidth, 0);

    /// <summary>The height that they would like at a width.</summary>
    public float PreferredHeight(float width) =>
        Ask(static (content, width) => content.PreferredHeight(width), width);

    /// <summary>
    /// Whether a point of the world lies inside, turned as it may be. Nothing lies in what was scaled down to nothing.
    /// </summary>
    public bool Contains(Vector2 worldPoint) =>
        Transform.World.GetDeterminant() != 0 && Area.Contains(Transform.ToLocal(worldPoint));

    /// <summary>Hangs it on one point of the rectangle above, by the same point of its own.</summary>
    /// <param name="anchor">0, 0 is the lower left corner, 1, 1 the upper right one.</param>
    public Rectangle Place(Vector2 anchor, Vector2 position, Vector2 size)
    {
        AnchorMin = AnchorMax = Pivot = anchor;
        AnchoredPosition = position;
        SizeOffset = size;
        return this;
    }

    /// <summary>Lets it fill the rectangle above, but for these margins.</summary>
    public Rectangle Fill(Margins margins = default)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SizeOffset = -margins.Size;
        AnchoredPosition = margins.Corner - margins.Size * Pivot;
        return this;
    }

    private float Ask(Func<IContent, float, float> question, float width)
    {
        float most = 0;
        foreach (var component in GameObject.Components)
            if (component is IContent content)
                most = MathF.Max(most, question(content, width));
        return most;
    }

    private void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return;
        setting = value;
        if (IsAttached)
            PlaceAgain();
    }
}
