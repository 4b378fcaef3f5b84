/*
 * Runs the action as often as asked without measuring, collects the garbage of that, then runs it
 * as often again for the mean, the best time and the bytes per run. The action is therefore called
 * twice as often as the number says.
 */
using System.Diagnostics;

namespace Lanternfall.Benchmarks;

internal static class Measure
{
    /// <summary>Runs something often and prints what one time took, once it has warmed up.</summary>
    public static void Run(string name, int times, Action action)
    {
        for (int i = 0; i < times; i++)
            action();
        GC.Collect();
        var best = TimeSpan.MaxValue;
        // Counts this thread alone: what the action allocates on other threads does not show.
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        var total = Stopwatch.StartNew();
        for (int i = 0; i < times; i++)
        {
            long start = Stopwatch.GetTimestamp();
            action();
            best = TimeSpan.FromTicks(Math.Min(best.Ticks, Stopwatch.GetElapsedTime(start).Ticks));
        }
        var mean = total.Elapsed / times;
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / times;
        Console.WriteLine(
            $"{name, -50} {mean.TotalMilliseconds, 9:F3} ms  best {best.TotalMilliseconds, 9:F3} ms  {bytes, 12:N0} bytes"
        );
    }
}
