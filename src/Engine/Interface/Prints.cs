using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// What was painted, shared by all who show the same. When it takes too much memory, everything goes that was not seen in
/// the last frame.
/// </summary>
internal sealed class Prints
{
    /// <summary>About 100 MB.</summary>
    private const long MostPixels = 25_000_000;

    /// <summary>With more than this, nothing is painted that nobody sees yet.</summary>
    private const long MostAhead = MostPixels / 2;

    private readonly Dictionary<PrintOrder, Print> prints = [];
    private readonly Dictionary<PrintOrder, Task<Print>> coming = [];
    private readonly List<PrintOrder> fresh = [];
    private readonly List<Label> labels = [];
    private long pixels;

    public Print Find(PrintOrder order, long frame)
    {
        if (prints.TryGetValue(order, out var print))
            return print;
        print = new Print(order);
        Keep(order, print, frame);
        return print;
    }

    /// <summary>
    /// Paints what the coming frame shows for the first time, side by side: a screen that opens brings dozens of pictures at
    /// once.
    /// </summary>
    public void PaintNew(List<Drawable?> drawables, long frame)
    {
        foreach (var drawable in drawables)
            if (drawable is Label { IsToBePainted: true } label)
                labels.Add(label);
            else if (
                drawable is Painting { FirstOrder: { } order }
                && !prints.ContainsKey(order)
                && !fresh.Contains(order)
            )
                fresh.Add(order);
        if (fresh.Count + labels.Count > 1)
            Guard.Run(() => PaintSideBySide(frame));
        fresh.Clear();
        labels.Clear();
    }

    private void PaintSideBySide(long frame)
    {
        var painted = new Print[fresh.Count];
        Parallel.For(
            0,
            fresh.Count + labels.Count,
            i =>
            {
                if (i < painted.Length)
                    painted[i] = new Print(fresh[i]);
                else
                    labels[i - painted.Length].PaintAhead();
            }
        );
        for (int i = 0; i < painted.Length; i++)
            Keep(fresh[i], painted[i], frame);
    }

    /// <summary>Has it painted on another thread; none until it is there.</summary>
    public Print? FindSoon(PrintOrder order, long frame)
    {
        if (prints.TryGetValue(order, out var known))
            return known;
        if (!coming.ContainsKey(order))
            coming[order] = Task.Run(() => new Print(order));
        // All of them: who has asked for one may have gone.
        foreach (var (one, painting) in coming)
            if (painting.IsCompleted)
            {
                coming.Remove(one);
                Take(one, painting.Result, frame);
            }
        return prints.GetValueOrDefault(order);
    }

    /// <summary>
    /// A routine that is done when everything is painted that these will show. Another thread does it: artworks know nothing
    /// of the game that goes on meanwhile.
    /// </summary>
    public IEnumerator PaintAhead(IEnumerable<Painting> unseen)
    {
        var wanted = unseen
            .Select(one => one.Order)
            .OfType<PrintOrder>()
            .Where(order => !prints.ContainsKey(order))
            .ToHashSet();
        if (wanted.Count == 0)
            yield break;
        long room = MostAhead - pixels;
        var painting = Task.Run(() =>
            wanted
                .TakeWhile(order => (room -= order.Pixels) > 0)
                .Select(order => (order, new Print(order)))
                .ToList()
        );
        yield return Wait.Until(() => painting.IsCompleted);
        foreach (var (order, print) in painting.Result)
            Take(order, print, frame: 0);
    }

    /// <summary>From another thread. Whoever could not wait for it may have been quicker.</summary>
    private void Take(PrintOrder order, Print print, long frame)
    {
        if (prints.ContainsKey(order))
            print.Dispose();
        else
            Keep(order, print, frame);
    }

    private void Keep(PrintOrder order, Print print, long frame)
    {
        if (pixels > MostPixels)
            ThrowAway(frame - 1);
        print.LastShown = frame;
        pixels += print.Pixels;
        prints[order] = print;
    }

    private void ThrowAway(long before)
    {
        foreach (var (order, print) in prints)
            if (print.LastShown < before)
            {
                prints.Remove(order);
                pixels -= print.Pixels;
                print.Dispose();
            }
    }
}
