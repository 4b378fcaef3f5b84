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
    private long pixels;

    /// <param name="size">Of the rectangle, in units.</param>
    /// <param name="scale">Pixels for a unit.</param>
    public Print Find(Artwork artwork, Vector2 size, float scale, long frame)
    {
        var order = PrintOrder.For(artwork, size, scale);
        if (prints.TryGetValue(order, out var print))
            return print;
        if (pixels > MostPixels)
            ThrowAway(frame - 1);
        print = new Print(order);
        Keep(order, print, frame);
        return print;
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
            // Somebody may have been quicker.
            if (!prints.ContainsKey(order))
                Keep(order, print, frame: 0);
    }

    private void Keep(PrintOrder order, Print print, long frame)
    {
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
