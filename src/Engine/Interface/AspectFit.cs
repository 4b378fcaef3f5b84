using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

public enum AspectRule
{
    /// <summary>The width stays, the height follows.</summary>
    KeepWidth,

    /// <summary>The height stays, the width follows.</summary>
    KeepHeight,

    /// <summary>As large as it can be without leaving the room that it has.</summary>
    Inside,

    /// <summary>As small as it can be while it covers the room that it has.</summary>
    Cover,
}

/// <summary>Keeps a rectangle in one shape.</summary>
public sealed class AspectFit : Component
{
    /// <summary>Width by height.</summary>
    [Setting]
    public float Ratio
    {
        get;
        set => Change(ref field, value);
    } = 1;

    [Setting]
    public AspectRule Rule
    {
        get;
        set => Change(ref field, value);
    } = AspectRule.Inside;

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>().PlaceAgain();
    }

    internal Vector2 Fit(Vector2 room)
    {
        if (Ratio <= 0)
            return room;
        bool isWide = room.X > room.Y * Ratio;
        bool keepsHeight = Rule switch
        {
            AspectRule.KeepWidth => false,
            AspectRule.KeepHeight => true,
            AspectRule.Inside => isWide,
            _ => !isWide,
        };
        return keepsHeight ? new(room.Y * Ratio, room.Y) : new(room.X, room.X / Ratio);
    }

    private void Change<T>(ref T setting, T value)
    {
        setting = value;
        if (IsAttached)
            Transform.Rectangle!.PlaceAgain();
    }
}
