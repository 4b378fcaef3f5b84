/*
 * Gives loaders a common base: the untyped load is the typed one asked for a GameObject, so a
 * subclass has to write only the typed load.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Cosmetics;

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
