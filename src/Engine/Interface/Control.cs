using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

public enum ControlState
{
    Normal,
    Pressed,
    Selected,
    Disabled,
}

/// <summary>Something that answers to the player's finger. It holds back every press on its rectangle.</summary>
public abstract class Control : Component
{
    /// <summary>Whether it answers. Switched off it still holds back presses.</summary>
    [Setting]
    public bool IsUsable
    {
        get;
        set => Change(ref field, value);
    } = true;

    /// <summary>Chosen among others, such as the open tab of a bar.</summary>
    [Setting]
    public bool IsSelected
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Whether a finger rests on it.</summary>
    public bool IsPressed
    {
        get;
        private set => Change(ref field, value);
    }

    public ControlState VisualState =>
        !IsUsable ? ControlState.Disabled
        : IsPressed ? ControlState.Pressed
        : IsSelected ? ControlState.Selected
        : ControlState.Normal;

    /// <summary>A finger was put on it.</summary>
    [Setting]
    public Signal Pressed { get; private set; } = new();

    /// <summary>That finger was lifted, wherever it had gone.</summary>
    [Setting]
    public Signal Released { get; private set; } = new();

    public Rectangle Rectangle => Transform.Rectangle!;

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>();
    }

    private protected void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return;
        setting = value;
    }
}
