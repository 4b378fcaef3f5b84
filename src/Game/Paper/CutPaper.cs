using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// The canvas as a table for cut paper. World and interface have no outlines: sheets are told apart by the
/// shadow that they throw. Lengths fit a window 1080 pixels wide.
/// </summary>
public static class CutPaper
{
    public static void Fill(this SKCanvas canvas, SKPath shape, SKColor colour)
    {
        using var fill = Paints.Fill(colour);
        canvas.DrawPath(shape, fill);
    }

    public static void Fill(this SKCanvas canvas, SKPath shape, string colour) =>
        canvas.Fill(shape, Palette.Hex(colour));

    public static void Stroke(this SKCanvas canvas, SKPath line, SKColor colour, float width)
    {
        using var pen = Paints.Stroke(colour, width);
        canvas.DrawPath(line, pen);
    }

    public static void Stroke(this SKCanvas canvas, SKPath line, string colour, float width) =>
        canvas.Stroke(line, Palette.Hex(colour), width);

    /// <summary>
    /// The one shade of a thing: what is left of the shape when the light has moved over it by x, y. A light from the
    /// upper left has negative x and y.
    /// </summary>
    public static void Crescent(
        this SKCanvas canvas,
        SKPath shape,
        SKColor colour,
        float x,
        float y
    )
    {
        using var lit = shape.At(x, y);
        canvas.Save();
        canvas.ClipPath(lit, SKClipOperation.Difference, true);
        canvas.Fill(shape, colour);
        canvas.Restore();
    }

    /// <summary>A sheet of paper that floats above the next one.</summary>
    /// <param name="lift">How high it floats: the higher, the softer its shadow. A negative one throws it upwards.</param>
    /// <param name="shadow">Opacity of the shadow; 0 leaves it out.</param>
    /// <param name="lip">Opacity of the light on the upper edge; about .2 on the night, .6 on paper.</param>
    /// <param name="shade">Colour of the shadow: the night's, if none is given.</param>
    public static void Sheet(
        this SKCanvas canvas,
        SKPath shape,
        SKPaint fill,
        float lift = 8,
        float shadow = .45f,
        float lip = .2f,
        SKColor? shade = null
    )
    {
        if (shadow > 0)
        {
            float blur = 2 + MathF.Abs(lift) * 1.4f;
            var colour = shade ?? Palette.Night0;
            canvas.Shadow(shape, colour.Opacity(shadow), lift, blur);
            canvas.Shadow(shape, colour.Opacity(shadow * .55f), lift * .3f, blur * .25f);
        }
        canvas.DrawPath(shape, fill);
        if (lip > 0)
            canvas.Crescent(shape, SKColors.White.Opacity(lip), 0, 3.2f);
    }

    /// <summary>A sheet whose colour changes from top to bottom.</summary>
    public static void Sheet(
        this SKCanvas canvas,
        SKPath shape,
        SKColor top,
        SKColor bottom,
        float lift = 8,
        float shadow = .45f,
        float lip = .2f,
        SKColor? shade = null
    )
    {
        var bounds = shape.TightBounds;
        using var fill = Paints.Vertical(bounds.Top, bounds.Bottom, top, bottom);
        canvas.Sheet(shape, fill, lift, shadow, lip, shade);
    }

    public static void Sheet(
        this SKCanvas canvas,
        SKPath shape,
        string top,
        string bottom,
        float lift = 8,
        float shadow = .45f,
        float lip = .2f
    ) => canvas.Sheet(shape, Palette.Hex(top), Palette.Hex(bottom), lift, shadow, lip);

    /// <summary>What lies below the edge of a hole gets less light.</summary>
    public static void InnerShadow(
        this SKCanvas canvas,
        SKPath hole,
        SKColor colour,
        float width = 12,
        float blur = 7
    ) =>
        canvas.Inside(
            hole,
            () =>
            {
                using var edge = Paints.Stroke(colour, width).Blur(blur);
                canvas.Translate(0, 3);
                canvas.DrawPath(hole, edge);
            }
        );

    /// <summary>Light that falls on what is already drawn.</summary>
    public static void Glow(
        this SKCanvas canvas,
        float x,
        float y,
        float radius,
        SKColor colour,
        float strength
    )
    {
        // Squaring the colour at each step saturates it outwards, so that amber never turns grey over indigo.
        var near = Squared(colour);
        var far = Squared(near);
        SKColor[] steps =
        [
            colour.Opacity(strength),
            near.Opacity(strength * .62f),
            far.Opacity(strength * .24f),
            far.Opacity(0),
        ];
        using var light = Paints
            .Radial(x, y, radius, steps, [0, .3f, .62f, 1])
            .Blend(SKBlendMode.Screen);
        canvas.DrawCircle(x, y, radius, light);
    }

    private static void Shadow(
        this SKCanvas canvas,
        SKPath shape,
        SKColor colour,
        float lift,
        float blur
    )
    {
        using var soft = Paints.Fill(colour).Blur(blur);
        canvas.Save();
        canvas.Translate(0, lift);
        canvas.DrawPath(shape, soft);
        canvas.Restore();
    }

    private static SKColor Squared(SKColor c) =>
        new(
            (byte)(c.Red * c.Red / 255),
            (byte)(c.Green * c.Green / 255),
            (byte)(c.Blue * c.Blue / 255)
        );
}
