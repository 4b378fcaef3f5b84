using System.Buffers.Text;
using System.Diagnostics;
using Lanternfall.Desktop;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Microsoft.Win32.SafeHandles;

namespace Lanternfall.Driving;

/// <summary>
/// A real window for the game, in which a second lasts a second. It remembers which frames a player would have seen stumble.
/// </summary>
internal sealed class LiveWindow(DataFolder data) : IDisposable
{
    private const double LongestUnseen = 0.05;
    private const int MostListed = 30;
    private const string ThreadTimes = "/proc/thread-self/schedstat";

    /// <summary>Stays open: to open it for each frame would leave more garbage than the whole game.</summary>
    private readonly SafeFileHandle? threadTimes = File.Exists(ThreadTimes)
        ? File.OpenHandle(ThreadTimes)
        : null;

    private readonly GameWindow window = new("Lanternfall", data);
    private readonly List<(TimeSpan Time, string Place)> stumbles = [];
    private World world = null!;
    private FrameLoop loop = null!;
    private long shown;
    private int frames;
    private bool isFirstOfScene;

    public Device Device => window.Device;

    public void Begin(World playing)
    {
        world = playing;
        loop = new FrameLoop(world, window);
        world.Scenes.Loaded += _ => isFirstOfScene = true;
    }

    /// <summary>Answers how long it is since the last one.</summary>
    public TimeSpan Frame()
    {
        if (frames == 0)
            ShowFirst();
        isFirstOfScene = false;
        // What the script did before, such as taking a picture, is nothing that a player waits for.
        long begun = Stopwatch.GetTimestamp();
        double worked = ProcessorTime();
        var collected = GC.GetTotalPauseDuration();
        loop.Step();
        var time = Stopwatch.GetElapsedTime(begun);
        frames++;
        if (time.TotalSeconds > LongestUnseen && !isFirstOfScene)
            stumbles.Add(
                (
                    time,
                    $"{1000 * loop.Work, 4:0} before the display had it, {ProcessorTime() - worked, 4:0} at work and {(GC.GetTotalPauseDuration() - collected).TotalMilliseconds, 3:0} clearing memory, {world.Scenes.Active.Name} after {world.Clock.TimeInScene:0.0} s"
                )
            );
        var passed = Stopwatch.GetElapsedTime(shown);
        shown = Stopwatch.GetTimestamp();
        return passed;
    }

    /// <summary>Only now: a script may have something to prepare before the game opens.</summary>
    private void ShowFirst()
    {
        shown = Stopwatch.GetTimestamp();
        loop.Begin();
        WarmUp.Begin();
    }

    /// <summary>
    /// What this thread has had of the processor, in milliseconds. In the rest of its time it waited: for the disk, for the
    /// display or for other programs. Only Linux tells.
    /// </summary>
    private double ProcessorTime()
    {
        if (threadTimes == null)
            return 0;
        Span<byte> text = stackalloc byte[64];
        text = text[..RandomAccess.Read(threadTimes, text, 0)];
        return Utf8Parser.TryParse(text, out long nanoseconds, out _) ? nanoseconds / 1e6 : 0;
    }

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
        threadTimes?.Dispose();
    }
}
