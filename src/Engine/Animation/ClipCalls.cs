using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>A component that clip events can call. It offers the same table for all components of its type.</summary>
public interface IClipTarget
{
    ClipCalls ClipCalls { get; }
}

/// <summary>The operations that clip events can call. Nothing else can be reached from an animation file.</summary>
public abstract class ClipCalls
{
    private readonly Dictionary<(string, ClipArgument), Action<object, ClipEvent>> calls = [];

    /// <summary>Whether there is such an operation.</summary>
    internal bool Call(object target, ClipEvent called)
    {
        if (!calls.TryGetValue((called.Name, called.Argument), out var call))
            return false;
        call(target, called);
        return true;
    }

    private protected void Add(string name, ClipArgument kind, Action<object, ClipEvent> call) =>
        calls[(name, kind)] = call;
}

/// <inheritdoc/>
public sealed class ClipCalls<T> : ClipCalls
    where T : Component
{
    public ClipCalls<T> On(string name, Action<T> call)
    {
        Add(name, ClipArgument.None, (target, _) => call((T)target));
        return this;
    }

    public ClipCalls<T> OnText(string name, Action<T, string> call)
    {
        Add(name, ClipArgument.Text, (target, called) => call((T)target, called.Text));
        return this;
    }

    public ClipCalls<T> OnNumber(string name, Action<T, float> call)
    {
        Add(name, ClipArgument.Number, (target, called) => call((T)target, (float)called.Number));
        return this;
    }

    public ClipCalls<T> OnInteger(string name, Action<T, int> call)
    {
        Add(name, ClipArgument.Integer, (target, called) => call((T)target, (int)called.Number));
        return this;
    }

    /// <summary>
    /// Brings the object at the event's path, looked for below the animated object, then below each one above it. Null
    /// when there is none.
    /// </summary>
    public ClipCalls<T> OnObject(string name, Action<T, GameObject?> call)
    {
        Add(
            name,
            ClipArgument.Object,
            (target, called) => call((T)target, Near(((T)target).GameObject, called.Text))
        );
        return this;
    }

    /// <summary>Brings the resource at the event's path; null when there is none.</summary>
    public ClipCalls<T> OnAsset<TAsset>(string name, Action<T, TAsset?> call)
        where TAsset : class
    {
        Add(
            name,
            ClipArgument.Asset,
            (target, called) =>
                call((T)target, ((T)target).World.Resources.Load<TAsset>(called.Text))
        );
        return this;
    }

    private static GameObject? Near(GameObject start, string path)
    {
        for (var above = start; above != null; above = above.Parent)
            if (above.Find(path) is { } found)
                return found;
        return null;
    }
}
