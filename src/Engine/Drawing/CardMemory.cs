using System.Collections.Concurrent;
using System.Diagnostics;
using Lanternfall.Engine.Platform;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// Brings pictures to the graphics card soon after they were read, beside the frames: who shows one for the first time does
/// not wait for it, and the machine's own memory is free again.
/// </summary>
internal sealed class CardMemory : IDisposable
{
    /// <summary>
    /// What is done on the one thread that makes textures: Linux keeps some memory for each that ever took any. It never ends: when
    /// a window closes meanwhile, both would let go of the same memory of OpenGL.
    /// </summary>
    [Cache]
    private static readonly BlockingCollection<Task> Work = StartWorking();

    /// <summary>To let go of one large picture can take a few milliseconds.</summary>
    private static readonly TimeSpan MostAFrame = TimeSpan.FromMilliseconds(1);

    private readonly GRContext card;
    private readonly TextureMaker maker = new();
    private readonly ConcurrentQueue<Crossing> arrived = new();
    private readonly ConcurrentQueue<SKImage> leaving = new();
    private readonly Lock turn = new();
    private volatile bool isClosed;

    /// <summary>To be called by the thread that draws.</summary>
    public CardMemory(GRContext card) => this.card = card;

    /// <summary>Done when everything that is expected by now can be drawn from the card in the next frame.</summary>
    public Task Crossings { get; private set; } = Task.CompletedTask;

    /// <summary>To be called by the thread that draws, or by another one before it gives the picture away.</summary>
    public void Expect(Picture picture)
    {
        var image = picture.Image;
        var pixels = image.PeekPixels();
        // It may be there already. Grey ones are so rare that Skia may bring them when they are shown.
        if (pixels?.ColorType is not (SKColorType.Rgba8888 or SKColorType.Bgra8888))
            return;
        var next = new Crossing(picture, image, pixels, image.ToShader());
        lock (turn)
            if (!isClosed)
                Work.Add(Crossings = new Task(() => Cross(next)));
    }

    /// <summary>To be called before a frame is drawn.</summary>
    public void Step()
    {
        LetGo();
        while (arrived.TryDequeue(out var next))
        {
            Take(next);
            // Even to give the memory of a large picture back takes a while.
            Task.Run(next.Hold.Dispose);
        }
    }

    public void Dispose()
    {
        lock (turn)
            isClosed = true;
        // A picture that failed is no reason to stay.
        Task.WaitAny(Crossings);
        maker.Dispose();
    }

    private static BlockingCollection<Task> StartWorking()
    {
        var work = new BlockingCollection<Task>();
        var thread = new Thread(() =>
        {
            foreach (var crossing in work.GetConsumingEnumerable())
                crossing.RunSynchronously();
        });
        thread.IsBackground = true;
        thread.Start();
        return work;
    }

    /// <summary>A scene that ends leaves hundreds: the rest of them can wait for the next frame.</summary>
    private void LetGo()
    {
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < MostAFrame && leaving.TryDequeue(out var image))
            image.Dispose();
    }

    private void Cross(Crossing next)
    {
        if (isClosed)
            return;
        next.Texture = maker.Make(next.Pixels);
        arrived.Enqueue(next);
    }

    private void Take(Crossing next)
    {
        using var texture = next.Texture;
        if (texture == null)
            return;
        var taken = SKImage.FromAdoptedTexture(
            card,
            texture,
            GRSurfaceOrigin.TopLeft,
            SKColorType.Rgba8888,
            next.Pixels.AlphaType,
            next.Pixels.ColorSpace
        );
        if (next.Picture.Image == next.Image)
            next.Picture.MoveTo(new Lease(taken, leaving));
        else
            taken.Dispose();
    }

    /// <param name="Hold">Keeps the pixels when the program gives the picture another image meanwhile.</param>
    private sealed record Crossing(Picture Picture, SKImage Image, SKPixmap Pixels, SKShader Hold)
    {
        /// <summary>None when the card has no room.</summary>
        public GRBackendTexture? Texture { get; set; }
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
