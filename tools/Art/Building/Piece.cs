using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>A part of a layer that keeps its picture.</summary>
/// <param name="Picture">The whole layer, empty but for this piece.</param>
/// <param name="Place">Where it stands or hangs, in pixels of that picture; none for what never moves.</param>
/// <param name="Matrix">Leads from the lengths of its movement to pixels.</param>
public sealed record Piece(
    SKBitmap Picture,
    SKPoint? Place = null,
    SKMatrix Matrix = default,
    Func<Beat, Move>? Movement = null,
    int Loop = Moving.UsualLoop
);
