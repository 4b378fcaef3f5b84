namespace Lanternfall.Engine;

/// <summary>
/// Whatever static state the process has, set back to its first value by one call, so that one process can play many
/// games. A class with static state registers how to reset it, in its static constructor or field initialiser.
/// </summary>
public static class ProcessState
{
    private static readonly List<Action> Resets = [];

    public static void OnReset(Action reset)
    {
        lock (Resets)
            Resets.Add(reset);
    }

    public static void Reset()
    {
        Action[] resets;
        lock (Resets)
            resets = [.. Resets];
        foreach (var reset in resets)
            reset();
    }
}
