using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Content;

/// <summary>
/// Brings an object from one source. A load is a routine that yields one <see cref="LoadedObjectResult"/> or
/// <see cref="LoadFailedResult"/>; all else that it yields is to be waited for.
/// </summary>
public interface IObjectLoader
{
    /// <summary>A component of the template, or an asset.</summary>
    IEnumerator Load<T>(Action<T?>? onSuccess = null, Action? onFailed = null)
        where T : class;

    /// <summary>The template object itself.</summary>
    [Promised]
    IEnumerator Load(Action<object?>? onSuccess = null, Action? onFailed = null);
}

/// <summary>Disposing a loader gives back what it holds.</summary>
public abstract class ObjectLoader : IObjectLoader, IDisposable
{
    public abstract IEnumerator Load<T>(Action<T?>? onSuccess = null, Action? onFailed = null)
        where T : class;

    public virtual IEnumerator Load(Action<object?>? onSuccess = null, Action? onFailed = null) =>
        Load<GameObject>(onSuccess, onFailed);

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    protected virtual void Dispose(bool isDisposing) { }
}

/// <summary>What a loading routine yields when it has found what was asked for.</summary>
public sealed record LoadedObjectResult(object? Object);

/// <summary>What a loading routine yields when there is nothing.</summary>
public sealed record LoadFailedResult;
