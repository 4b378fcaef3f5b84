using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Content;

/// <summary>Something to wear that is no character, such as a health bar.</summary>
public class CustomObjectResource : CharacterResource
{
    /// <summary>Loads it in the background, on behalf of the host. Only what is on the device is found.</summary>
    [Promised]
    public void Load(Component host, Action<object?>? onSuccess, Action? onFailed) =>
        Sources(host).LoadCallbacks(onSuccess, onFailed);

    /// <summary>Yields its template object.</summary>
    public override IEnumerator Load(Component host) =>
        CloudAssetUrl.Length > 0 ? LoadFromCloud<GameObject>() : Sources(host).Load();
}
