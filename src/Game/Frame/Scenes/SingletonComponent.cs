using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>
/// A component of which the game has one, found or made by <see cref="Instance"/> and kept across scenes. A second one
/// that wakes removes itself and leaves its object standing.
/// </summary>
public abstract class SingletonComponent<T> : Component
    where T : SingletonComponent<T>, new()
{
    private static T? instance;

    static SingletonComponent() => ProcessState.OnReset(() => instance = null);

    public static T Instance
    {
        get
        {
            if (!instance.Exists())
            {
                instance = World.Current.FindFirst<T>() ?? Make();
                instance.GameObject.KeepAcrossScenes();
            }
            return instance;
        }
    }

    /// <summary>Whether this is the shared one; if not, it is destroyed.</summary>
    public bool CheckInstance()
    {
        if (Instance == this)
            return true;
        Destroy();
        return false;
    }

    protected override void OnWake() => CheckInstance();

    private static T Make()
    {
        var host = new GameObject(typeof(T).FullName!);
        host.KeepAcrossScenes();
        return host.Add<T>();
    }
}
