using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// A picture that the program paints, to be shown by a <see cref="Painting"/>. Records that are equal look the same and
/// share what was painted, so everything that changes the picture has to be in them.
/// </summary>
public abstract record Artwork
{
    /// <summary>How far it reaches beyond its rectangle, in units: the room for a shadow or a glow.</summary>
    public virtual Margins Reach => default;

    /// <summary>
    /// How wide it has to be, in units, for both of its ends to be whole. Wider ones stretch the middle of that picture.
    /// None, by default, paints every width on its own.
    /// </summary>
    public virtual float? WidthOfEnds(float height) => null;

    /// <summary>Paints it once, in units: 0, 0 is the upper left corner of the rectangle, y downwards as Skia has it.</summary>
    protected internal abstract void Paint(SKCanvas canvas, Vector2 size);
}
