using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// Brings pictures to the graphics card soon after they were read, some in each frame: who shows one for the first time does
/// not wait for it, and the machine's own memory is free again.
/// </summary>
internal sealed class CardMemory(GRContext card)
{
    /// <summary>What may be taken from a frame. A machine without a graphics card copies many times as slowly.</summary>
    private static readonly TimeSpan MostAFrame = TimeSpan.FromMilliseconds(4);

    /// <summary>In pixels, about 10 ms of work on the slowest machines. A larger picture comes in strips.</summary>
    private const long MostWhole = 3_300_000;

    private const long MostAStrip = 400_000;

    private readonly ConcurrentQueue<WeakReference<Picture>> arrived = new();
    private readonly ConcurrentQueue<SKImage> leaving = new();
    private (Picture Picture, Crossing Way)? crossing;

    public bool IsBusy => !arrived.IsEmpty || crossing != null;

    /// <summary>May be called from any thread.</summary>
    public void Expect(Picture picture) => arrived.Enqueue(new(picture));

    /// <summary>To be called between two frames.</summary>
    public void Step()
    {
        while (leaving.TryDequeue(out var image))
            image.Dispose();
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < MostAFrame; )
            if (crossing is var (large, way))
                GoOn(large, way);
            else if (arrived.TryDequeue(out var next))
                Take(next);
            else
                return;
    }

    private void Take(WeakReference<Picture> next)
    {
        if (!next.TryGetTarget(out var picture) || picture.IsOnCard)
            return;
        if ((long)picture.Width * picture.Height > MostWhole)
            crossing = (picture, new Crossing(card, picture));
        // With its halved copies: the first frame to show it small would take several times as long to make them.
        else if (picture.Image.ToTextureImage(card, mipmapped: true, budgeted: false) is { } taken)
            picture.MoveTo(new Lease(taken, leaving));
    }

    private void GoOn(Picture picture, Crossing way)
    {
        if (way.Step(MostAStrip))
            return;
        if (way.Arrive() is { } taken)
            picture.MoveTo(new Lease(taken, leaving));
        way.Dispose();
        crossing = null;
    }

    /// <summary>
    /// Keeps an image on the card for as long as its picture is used. Only the thread that draws may let go of it, so it goes
    /// back there when the collector finds it.
    /// </summary>
    public sealed class Lease
    {
        private readonly ConcurrentQueue<SKImage> leaving;

        public Lease(SKImage image, ConcurrentQueue<SKImage> leaving)
        {
            (Image, this.leaving) = (image, leaving);
            GC.SuppressFinalize(image);
        }

        ~Lease() => leaving.Enqueue(Image);

        public SKImage Image { get; }
    }
}
