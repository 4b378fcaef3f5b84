namespace Lanternfall.Engine.Interface;

/// <summary>
/// An artwork, and how large it is to be painted. Not a struct: lists and dictionaries of those are compiled when a frame first
/// needs them.
/// </summary>
/// <param name="Size">Of the rectangle, in units.</param>
/// <param name="IsStretched">Whether the picture may be shown wider than that.</param>
/// <param name="Scale">Pixels for a unit.</param>
internal sealed record PrintOrder(Artwork Artwork, Vector2 Size, bool IsStretched, float Scale)
{
    /// <summary>About as many as the picture will have.</summary>
    public long Pixels => (long)(Size.X * Scale * Size.Y * Scale);

    /// <param name="size">Of the rectangle that shows it.</param>
    public static PrintOrder For(Artwork artwork, Vector2 size, float scale)
    {
        bool isStretched = artwork.WidthOfEnds(size.Y) is { } ends && ends < size.X;
        return new(
            artwork,
            isStretched ? size with { X = artwork.WidthOfEnds(size.Y)!.Value } : size,
            isStretched,
            scale
        );
    }
}
