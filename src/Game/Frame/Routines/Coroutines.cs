using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Runs routines that must outlive the object or scene that starts them.</summary>
public sealed class CoroutineFunction : SingletonComponent<CoroutineFunction>
{
    public IEnumerator WaitAndCall(float seconds, Action? func) =>
        CoroutineUtils.WaitAndCall(seconds, func);

    /// <summary>Calls after some game time, whatever scenes load meanwhile.</summary>
    public void PlayAfterTime(float seconds, Action? func) =>
        StartRoutine(WaitAndCall(seconds, func));
}

public static class Coroutiner
{
    /// <summary>Runs the routine on an object of its own, which survives scenes and goes when the routine has ended.</summary>
    public static Routine Run(IEnumerator routine)
    {
        var host = new GameObject("Coroutiner");
        host.KeepAcrossScenes();
        return host.Add<CoroutinerInstance>().ProcessWork(routine);
    }
}

/// <summary>The host of one routine.</summary>
public sealed class CoroutinerInstance : Component
{
    public Routine ProcessWork(IEnumerator iterationResult) =>
        StartRoutine(DestroyWhenComplete(iterationResult));

    private IEnumerator DestroyWhenComplete(IEnumerator iterationResult)
    {
        yield return StartRoutine(iterationResult);
        GameObject.Destroy();
    }
}

public static class CoroutineUtils
{
    /// <summary>A routine, not started yet, that waits in game time and then calls. It never calls in the frame it starts in.</summary>
    public static IEnumerator WaitAndCall(float seconds, Action? func)
    {
        yield return Wait.Seconds(seconds);
        func?.Invoke();
    }
}
