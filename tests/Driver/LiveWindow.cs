using System.Diagnostics;
using System.Globalization;
using Lanternfall.Desktop;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Driving;

/// <summary>
/// A real window for the game, in which a second lasts a second. It remembers which frames a player would have seen stumble.
/// </summary>
internal sealed class LiveWindow(DataFolder data) : IDisposable
{
    private const double LongestUnseen = 0.05;
    private const int MostListed = 30;
    private const string ThreadTimes = "/proc/thread-self/schedstat";

    private readonly GameWindow window = new("Lanternfall", data);
    private readonly List<(TimeSpan Time, string Place)> stumbles = [];
    private World world = null!;
    private FrameLoop loop = null!;
    private long shown;
    private double worked;
    private TimeSpan collected;
    private int frames;
    private bool isFirstOfScene;

    public Device Device => window.Device;

    public void Begin(World playing)
    {
        world = playing;
        loop = new FrameLoop(world, window);
        loop.Begin();
        world.Scenes.Loaded += _ => isFirstOfScene = true;
        world.Post(WarmUp.Begin);
        shown = Stopwatch.GetTimestamp();
    }

    /// <summary>Answers how long it took.</summary>
    public TimeSpan Frame()
    {
        isFirstOfScene = false;
        loop.Step();
        var time = Stopwatch.GetElapsedTime(shown);
        double working = ProcessorTime() - worked;
        worked += working;
        var collecting = GC.GetTotalPauseDuration() - collected;
        collected += collecting;
        shown = Stopwatch.GetTimestamp();
        frames++;
        if (time.TotalSeconds > LongestUnseen && !isFirstOfScene)
            stumbles.Add(
                (
                    time,
                    $"{1000 * loop.Work, 4:0} before the display had it, {working, 4:0} at work and {collecting.TotalMilliseconds, 3:0} clearing memory, {world.Scenes.Active.Name} after {world.Clock.TimeInScene:0.0} s"
                )
            );
        return time;
    }

    /// <summary>
    /// What this thread has had of the processor, in milliseconds. In the rest of its time it waited: for the disk, for the
    /// display or for other programs. Only Linux tells.
    /// </summary>
    private static double ProcessorTime() =>
        File.Exists(ThreadTimes)
            ? long.Parse(File.ReadAllText(ThreadTimes).Split(' ')[0], CultureInfo.InvariantCulture)
                / 1e6
            : 0;

    /// <summary>The worst first.</summary>
    public string Describe() =>
        string.Join(
            '\n',
            stumbles
                .OrderDescending()
                .Take(MostListed)
                .Select(one => $"{one.Time.TotalMilliseconds, 5:0} ms, of them {one.Place}")
                .Prepend(
                    $"{frames} frames, of which {stumbles.Count} took more than {1000 * LongestUnseen:0} ms and began no scene"
                )
        );

    public void Dispose()
    {
        loop.Dispose();
        window.Dispose();
    }
}
