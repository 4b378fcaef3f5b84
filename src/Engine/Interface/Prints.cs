namespace Lanternfall.Engine.Interface;

/// <summary>
/// What was painted, shared by all who show the same. When it takes too much memory, everything goes that was not seen in
/// the last frame.
/// </summary>
internal sealed class Prints
{
    /// <summary>About 100 MB.</summary>
    private const long MostPixels = 25_000_000;

    private readonly Dictionary<(Artwork, Vector2, float), Print> prints = [];
    private long pixels;

    /// <param name="size">Of the rectangle, in units.</param>
    /// <param name="scale">Pixels for a unit.</param>
    public Print Find(Artwork artwork, Vector2 size, float scale, long frame)
    {
        bool isStretched = artwork.WidthOfEnds(size.Y) is { } ends && ends < size.X;
        if (isStretched)
            size.X = artwork.WidthOfEnds(size.Y)!.Value;
        if (prints.TryGetValue((artwork, size, scale), out var print))
            return print;
        if (pixels > MostPixels)
            ThrowAway(frame - 1);
        print = new Print(artwork, size, isStretched, scale) { LastShown = frame };
        pixels += print.Pixels;
        return prints[(artwork, size, scale)] = print;
    }

    private void ThrowAway(long before)
    {
        foreach (var (key, print) in prints)
            if (print.LastShown < before)
            {
                prints.Remove(key);
                pixels -= print.Pixels;
                print.Dispose();
            }
    }
}
