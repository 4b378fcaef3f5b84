namespace Lanternfall.Game.Frame;

/// <summary>Lets one routine run another and look at what it yields.</summary>
public static class LoadingSteps
{
    /// <summary>Whoever stops early ends the routine with its clean-up.</summary>
    public static IEnumerable<object?> Steps(this IEnumerator routine)
    {
        try
        {
            while (routine.MoveNext())
                yield return routine.Current;
        }
        finally
        {
            (routine as IDisposable)?.Dispose();
        }
    }
}
