using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

public enum ControlState
{
    Normal,

    /// <summary>The mouse rests on it.</summary>
    Hovered,
    Pressed,
    Selected,
    Disabled,
}

/// <summary>
/// Something that answers to the player's finger. It holds back every press on its rectangle, and shows its state through
/// the <see cref="ControlLook"/>s on it and below it.
/// </summary>
public abstract class Control : Component
{
    private Press? press;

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

    /// <summary>The arrow keys pass it by: a control on it does the same, or nobody would want it in his way.</summary>
    [Setting]
    public bool IsForFingers { get; set; }

    /// <summary>What most want of the row on which it lies: keys that come from outside the list come here.</summary>
    public bool LeadsRow { get; set; }

    /// <summary>When it last appeared, on the clock's real time.</summary>
    internal double AppearedAt { get; private set; }

    /// <summary>Whether a finger rests on it.</summary>
    public bool IsPressed
    {
        get;
        private protected set => Change(ref field, value);
    }

    /// <summary>Whether the mouse rests on it, and a click would reach it.</summary>
    public bool IsHovered
    {
        get;
        internal set => Change(ref field, value);
    }

    /// <summary>A finger was put on it.</summary>
    [Setting]
    public Signal Pressed { get; private set; } = new();

    /// <summary>That finger was lifted, wherever it had gone, or was taken over by a scroll area.</summary>
    [Setting]
    public Signal Released { get; private set; } = new();

    public Rectangle Rectangle => Transform.Rectangle!;

    /// <summary>Usable, and so is all that it belongs to.</summary>
    public bool IsAnswering => IsUsable && IsRunning && AlphaGroup.IsUsableIn(GameObject);

    public ControlState VisualState =>
        !IsUsable || !AlphaGroup.IsUsableIn(GameObject) ? ControlState.Disabled
        : IsPressed ? ControlState.Pressed
        : IsSelected ? ControlState.Selected
        : IsHovered ? ControlState.Hovered
        : ControlState.Normal;

    /// <summary>Whether a drag this way is meant for the control, and not for a scroll area around it.</summary>
    protected internal virtual bool WantsDrag(Vector2 way) => false;

    protected virtual void OnPressed(Press press) { }

    protected virtual void OnDragged(Press press) => IsPressed = press.IsOn(Rectangle);

    /// <param name="isTap">False when the finger was taken away by a scroll area or the system.</param>
    protected virtual void OnReleased(Press press, bool isTap) { }

    protected internal override void OnEnabled()
    {
        AppearedAt = Clock.RealTime;
        ShowState();
    }

    protected internal override void OnDisabled()
    {
        press = null;
        IsPressed = IsHovered = false;
    }

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>();
    }

    internal void Begin(Press begun)
    {
        if (!IsAnswering || press != null)
            return;
        press = begun;
        IsPressed = true;
        OnPressed(begun);
        Pressed.Raise();
    }

    internal void Follow(Press moved)
    {
        if (moved == press)
            OnDragged(moved);
    }

    internal void End(Press ended, bool isTap)
    {
        if (ended != press)
            return;
        press = null;
        IsPressed = false;
        OnReleased(ended, isTap && IsAnswering);
        Released.Raise();
    }

    internal void ShowState()
    {
        using var looks = Scratch<ControlLook>.Take();
        GameObject.CollectInChildren(looks.Items, includeInactive: true);
        foreach (var look in looks.Items)
            if (look.GameObject.InParents<Control>(includeInactive: true) == this)
                look.Show(this);
    }

    private void Change(ref bool setting, bool value)
    {
        if (setting == value)
            return;
        setting = value;
        if (IsAttached)
            ShowState();
    }
}
