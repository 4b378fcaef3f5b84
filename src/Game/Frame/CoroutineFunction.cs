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
