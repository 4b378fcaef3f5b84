using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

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
