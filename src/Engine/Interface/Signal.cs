using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Those who want to hear of something, in two sets: listeners that belong to the scene, and listeners added while it runs.
/// A copy keeps the first, led to its own objects where they were meant, and starts without the second.
/// </summary>
public abstract class Listeners<T>
    where T : Delegate
{
    private T[] added = [];

    /// <summary>The listeners that belong to the scene.</summary>
    public T[] Bound = [];

    /// <summary>Adds a listener that belongs to the scene or template being built.</summary>
    public void Bind(T listener) => Bound = [.. Bound, listener];

    public void Add(T listener) => added = [.. added, listener];

    /// <summary>Takes one out that was added.</summary>
    public void Remove(T listener)
    {
        int place = Array.LastIndexOf(added, listener);
        if (place >= 0)
            added = [.. added[..place], .. added[(place + 1)..]];
    }

    /// <summary>Takes out all that were added; those of the scene stay.</summary>
    public void Clear() => added = [];

    private protected T[] Added => added;
}

/// <summary>Something that happens, such as a press of a button.</summary>
public sealed class Signal : Listeners<Action>
{
    public void Raise()
    {
        var added = Added;
        foreach (var listener in Bound)
            Guard.Run(listener);
        foreach (var listener in added)
            Guard.Run(listener);
    }
}

/// <summary>Something that happens and has a value, such as the change of a slider.</summary>
public sealed class Signal<T> : Listeners<Action<T>>
{
    public void Raise(T value)
    {
        var added = Added;
        foreach (var listener in Bound)
            Guard.Run(listener, value);
        foreach (var listener in added)
            Guard.Run(listener, value);
    }
}
