using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>A control by which the player sets a value.</summary>
public abstract class ValueControl<T> : Control
{
    private T value;

    private protected ValueControl(T start) => value = start;

    /// <summary>Setting it raises <see cref="Changed"/>, if it really changed.</summary>
    public T Value
    {
        get => value;
        set
        {
            if (TrySet(value))
                Changed.Raise(this.value);
        }
    }

    [Setting]
    public Signal<T> Changed { get; private set; } = new();

    /// <summary>Sets the value without telling anybody.</summary>
    public void SetSilently(T value) => TrySet(value);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        value = Limit(value);
        Show();
    }

    protected internal override void OnCopied(Component original) =>
        value = ((ValueControl<T>)original).value;

    /// <summary>The nearest value that the control can have.</summary>
    private protected virtual T Limit(T value) => value;

    /// <summary>Lets the player see the value.</summary>
    private protected virtual void Show() { }

    private bool TrySet(T wanted)
    {
        // The limits may not be set yet while the control is made.
        if (IsAttached)
            wanted = Limit(wanted);
        if (EqualityComparer<T>.Default.Equals(wanted, value))
            return false;
        value = wanted;
        if (IsAttached)
            Show();
        return true;
    }
}
