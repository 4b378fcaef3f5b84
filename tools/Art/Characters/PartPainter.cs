/*
 * Paints the parts of a limb for one pose. Draw bends all shapes first, strokes their outlines,
 * and then gives each part its wash, marks and fine line in turn. Washes and marks get their
 * brushes from the methods below, which send colours through Tone, so a dimmed pose cools them all
 * alike; only the white gleam fades instead.
 */
namespace Lanternfall.Art.Characters;

/// <summary>Puts parts on the canvas, bent as their limb is and as bright as the pose is alight.</summary>
public sealed class PartPainter(SKCanvas canvas, Figure figure, Pose pose)
{
    private static readonly SKColor ColdDark = Palette.Hex("#3F3578");
    private static readonly SKColor ColdLight = Palette.Hex("#CFC4F0");

    /// <summary>Parts under one common outline.</summary>
    public void Draw(Part[] parts, Bend bend, float outline)
    {
        var shapes = parts.Select(part => bend.Warp(part.Shape)).ToArray();
        // All outlines go down before any filling, so the parts of a limb merge into one
        // silhouette. The width is doubled because the fillings then cover the inner half.
        foreach (var shape in shapes)
            canvas.Stroke(shape, Palette.Outline, outline * 2);
        foreach (var (part, shape) in parts.Zip(shapes))
        {
            using (var fill = Brush(part.Wash, bend))
                canvas.DrawPath(shape, fill);
            canvas.Inside(shape, () => DrawMarks(part, shape, bend));
            if (part.Line)
                canvas.Stroke(shape, Palette.Outline, Puppet.FineLine);
            shape.Dispose();
        }
    }

    /// <summary>A lantern that went out tells its light and dark in cold lilac.</summary>
    public SKColor Tone(SKColor colour)
    {
        if (pose.Dim <= 0)
            return colour;
        // The weights add up to 1, so white gives 1 and black 0. The red #E5484D gives about .5
        // and lands midway between the two cold colours.
        float light = (colour.Red * .35f + colour.Green * .5f + colour.Blue * .15f) / 255;
        var cold = Palette.Mix(ColdDark, ColdLight, light);
        // Even at a Dim of 1 a share of .16 of the own colour remains. Alpha is put back because
        // the cold colours are opaque and would harden thinned shades.
        return Palette.Mix(colour, cold, pose.Dim * .84f).WithAlpha(colour.Alpha);
    }

    private void DrawMarks(Part part, SKPath on, Bend bend)
    {
        // A shade has no shape of its own: it follows the part's outline, which is already bent.
        foreach (var mark in part.Marks)
            if (mark is Shade shade)
                canvas.Crescent(on, Tone(shade.Colour), shade.X, shade.Y);
            else
                DrawMark(mark, bend);
    }

    private void DrawMark(Mark mark, Bend bend)
    {
        var (shape, brush) = mark switch
        {
            Patch m => (m.Shape, Brush(m.Wash, bend)),
            Seam m => (m.Shape, SeamBrush(m)),
            Rib m => (m.Shape, RibBrush(m, bend)),
            Gleam m => (m.Shape, GleamBrush(m)),
            _ => throw new ArgumentException("Nobody can draw a " + mark.GetType().Name),
        };
        using (brush)
        using (var bent = bend.Warp(shape))
            canvas.DrawPath(bent, brush);
    }

    private SKPaint Brush(Wash wash, Bend bend)
    {
        switch (wash)
        {
            case Flat flat:
                return Paints.Fill(Tone(flat.Colour));
            case Fall fall:
                return Paints.Vertical(fall.Top, fall.Bottom, Tones(fall.Colours));
            case Lit lit:
                var middle = bend.Map(lit.X, lit.Y);
                // Without stops the colours are spread evenly.
                float[]? stops = lit.Colours.Length == 4 ? [0, .35f, .73f, 1] : null;
                return Paints.Radial(middle.X, middle.Y, lit.Radius, Tones(lit.Colours), stops);
            default:
                throw new ArgumentException("Nobody can paint a " + wash.GetType().Name);
        }
    }

    private SKColor[] Tones(SKColor[] colours) => colours.Select(Tone).ToArray();

    private SKPaint SeamBrush(Seam seam)
    {
        var brush = Paints.Stroke(Tone(seam.Colour), seam.Width);
        if (seam.Dash != null)
            brush.PathEffect = SKPathEffect.CreateDash(seam.Dash, 3);
        return brush;
    }

    private SKPaint RibBrush(Rib rib, Bend bend)
    {
        const float clear = 87;
        const float full = 174;
        // The clear spot bends along with the face. Up to 87 units from it a rib is invisible, at
        // 130.5 it has half its strength, and from 174 on all of it.
        var face = bend.Map(figure.Face.X, figure.Face.Y);
        var colour = Tone(rib.Colour);
        SKColor[] steps = [colour.Opacity(0), colour.Opacity(0), colour];
        var brush = Paints.Radial(face.X, face.Y, full, steps, [0, clear / full, 1]);
        brush.Style = SKPaintStyle.Stroke;
        brush.StrokeWidth = rib.Width;
        return brush;
    }

    private SKPaint GleamBrush(Gleam gleam) =>
        Paints.Stroke(SKColors.White.Opacity(gleam.Strength * (1 - pose.Dim * .5f)), gleam.Width);
}
