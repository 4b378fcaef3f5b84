using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>A picture or a part of one, ready to stand in the world.</summary>
public sealed class Sprite : Asset
{
    public const float DefaultPixelsPerUnit = 100;

    /// <summary>The whole picture, held at its middle.</summary>
    public Sprite(Picture picture, float pixelsPerUnit = DefaultPixelsPerUnit)
        : this(
            picture,
            new Bounds(0, 0, picture.Width, picture.Height),
            new Vector2(0.5f),
            pixelsPerUnit
        ) { }

    /// <param name="area">The part of the picture, in pixels, y upwards.</param>
    /// <param name="pivot">The point that stands on the object's position, as a fraction of the area.</param>
    public Sprite(
        Picture picture,
        Bounds area,
        Vector2 pivot,
        float pixelsPerUnit = DefaultPixelsPerUnit
    )
    {
        Picture = picture;
        Area = area;
        Pivot = pivot;
        PixelsPerUnit = pixelsPerUnit;
        Bounds = new Bounds(
            -pivot * area.Size / pixelsPerUnit,
            (Vector2.One - pivot) * area.Size / pixelsPerUnit
        );
        Source = new SKRect(
            area.Min.X,
            picture.Height - area.Max.Y,
            area.Max.X,
            picture.Height - area.Min.Y
        );
        PixelsToUnits = new Matrix3x2(
            1 / pixelsPerUnit,
            0,
            0,
            -1 / pixelsPerUnit,
            Bounds.Min.X,
            Bounds.Max.Y
        );
    }

    public Picture Picture { get; }
    public Bounds Area { get; }
    public Vector2 Pivot { get; }
    public float PixelsPerUnit { get; }

    /// <summary>
    /// In pixels: how much of each side keeps its size when the interface stretches the sprite over a rectangle.
    /// </summary>
    public Margins Border { get; init; }

    /// <summary>In pixels: what lies outside the rectangle that it is stretched over, such as a shadow or a glow.</summary>
    public Margins Outset { get; init; }

    /// <summary>The space it takes around the object's position, in units.</summary>
    public Bounds Bounds { get; }

    /// <summary>The area as Skia counts it, y downwards.</summary>
    internal SKRect Source { get; }

    /// <summary>Leads from the area's pixels, counted from its upper left corner, to units around the pivot.</summary>
    internal Matrix3x2 PixelsToUnits { get; }

    /// <summary>Units of the interface for one pixel: one, for a sprite with the default pixels per unit.</summary>
    internal float InterfaceScale => DefaultPixelsPerUnit / PixelsPerUnit;

    /// <summary>Where the border cuts the sprite.</summary>
    internal SKLattice Parts =>
        field.XDivs != null
            ? field
            : field = new SKLattice
            {
                Bounds = SKRectI.Round(Source),
                XDivs = Cut(Source.Left, Source.Right, Border.Left, Border.Right),
                YDivs = Cut(Source.Top, Source.Bottom, Border.Top, Border.Bottom),
            };

    /// <summary>What lies between the two cuts is stretched. A cut at the very end is none.</summary>
    private static int[] Cut(float start, float end, float before, float behind)
    {
        int first = (int)(start + before);
        return behind > 0 ? [first, (int)(end - behind)] : [first];
    }
}
