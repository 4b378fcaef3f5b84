using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Brings a template object, or a component of it.</summary>
public abstract class TemplateLoader : ObjectLoader
{
    public sealed override IEnumerator Load<T>(
        Action<T?>? onSuccess = null,
        Action? onFailed = null
    )
        where T : class
    {
        GameObject? found = null;
        yield return Find(one => found = one);
        if (found == null)
        {
            onFailed?.Invoke();
            yield return new LoadFailedResult();
            yield break;
        }
        var wanted = found as T ?? found.Get<T>();
        onSuccess?.Invoke(wanted);
        yield return new LoadedObjectResult(wanted);
    }

    /// <summary>Tells it, or nothing when it is not there.</summary>
    protected abstract IEnumerator Find(Action<GameObject> tell);
}
