using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Puts the rectangles below it in their places. Those that are switched off or free take no part. A member keeps the size
/// that it has or fits to its content.
/// </summary>
public abstract class Arrangement : Component, IContent
{
    /// <summary>Kept free inside the own rectangle.</summary>
    [Setting]
    public Margins Padding
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Between two members.</summary>
    [Setting]
    public Vector2 Spacing
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Where the members stand when there is room left: 0, 1 is the upper left corner.</summary>
    [Setting]
    public Vector2 Align
    {
        get;
        set => Change(ref field, value);
    } = new(0, 1);

    public abstract float PreferredWidth { get; }
    public abstract float PreferredHeight(float width);

    internal abstract void Arrange(Rectangle rectangle);

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>();
    }

    internal override void OnJoined() => Transform.Rectangle!.PlaceAgain();

    internal override void OnLeft() => Transform.Rectangle!.PlaceAgain();

    /// <summary>Whether it places this child.</summary>
    internal static bool Takes(Rectangle child) => !child.IsFree && child.GameObject.IsSwitchedOn;

    /// <summary>The members in order, in a list that the caller gives back.</summary>
    private protected Scratch<Rectangle> TakeMembers()
    {
        var members = Scratch<Rectangle>.Take();
        foreach (var child in GameObject.ChildList)
            if (child.Transform.Rectangle is { } member && Takes(member))
                members.Items.Add(member);
        return members;
    }

    private protected void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return;
        setting = value;
        if (IsAttached)
            Transform.Rectangle!.PlaceAgain();
    }
}
