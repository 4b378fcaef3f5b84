using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

public static class CoroutineUtils
{
    /// <summary>A routine, not started yet, that waits in game time and then calls. It never calls in the frame it starts in.</summary>
    public static IEnumerator WaitAndCall(float seconds, Action? func)
    {
        yield return Wait.Seconds(seconds);
        func?.Invoke();
    }
}
