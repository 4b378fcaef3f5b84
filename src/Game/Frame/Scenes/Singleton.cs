using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>
/// A manager of which the game has one. Read <see cref="Instance"/>: it is found in the running scene or made, and from
/// then on survives every change of scene. One that merely stands in a scene goes with it.
/// </summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>, new()
{
    private static readonly Lock Making = new();
    private static T? instance;

    static Singleton() => ProcessState.OnReset(() => instance = null);

    /// <summary>Never none, not even while the game ends.</summary>
    public static T Instance
    {
        get
        {
            lock (Making)
                return instance.OrNone() ?? FindOrMake();
        }
    }

    /// <summary>Called once on a manager that <see cref="Instance"/> had to make, never on one that it found.</summary>
    protected virtual void Init() { }

    protected override void OnWake() => instance = (T)this;

    private static T FindOrMake()
    {
        var found = World.Current.FindAll<T>();
        if (found.Count == 0)
            return Make();
        instance = found[0];
        if (found.Count > 1)
        {
            Log.Error(
                "[Singleton] Something went really wrong  - there should never be more than 1 singleton! "
                    + "Reopening the scene might fix it."
            );
            return instance;
        }
        Log.Info($"[Singleton] Using instance already created: {instance.GameObject.Name}");
        instance.GameObject.KeepAcrossScenes();
        return instance;
    }

    private static T Make()
    {
        var host = new GameObject($"(singleton) {typeof(T).FullName}");
        host.KeepAcrossScenes();
        var made = instance = host.Add<T>();
        made.Init();
        Log.Info($"[Singleton] An instance of {typeof(T)} is needed in the scene: made {host}");
        return made;
    }
}
