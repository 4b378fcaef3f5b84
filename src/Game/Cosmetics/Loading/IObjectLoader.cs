namespace Lanternfall.Game.Cosmetics;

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
    IEnumerator Load(Action<object?>? onSuccess = null, Action? onFailed = null);
}
