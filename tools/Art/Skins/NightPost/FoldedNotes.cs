/*
 * Paints notes, targets and hold tails as folded paper. A note is a flat shape on a paper rim,
 * over which DrawFolds lays a fan of facets around the lane's knot. Knots and Folds are both
 * indexed by lane and belong together: the angles are measured from the knot, and moving it shifts
 * every crease. The facets reach far beyond the shape and rely on the clip in DrawNote.
 */
namespace Lanternfall.Art.Skins.NightPost;

/// <summary>Letters folded into shapes, with the striped edge of air mail. The targets are postmarks.</summary>
public sealed class FoldedNotes : NoteSet
{
    private const float Rim = 25;

    /// <summary>Where the folds of a lane meet.</summary>
    private static readonly SKPoint[] Knots = [new(-26, 4), new(0, -8), new(2, 22), new(0, 6)];

    /// <summary>The edge between two folds, in degrees from the right, and how much light the one after it gets.</summary>
    private static readonly (float Degrees, float Light)[][] Folds =
    [
        [(-70, .34f), (5, .1f), (62, .5f), (130, .28f), (190, .62f), (245, .86f)],
        [(-90, .72f), (-20, .4f), (42, .16f), (90, .34f), (140, .56f), (205, .92f)],
        [(-88, .5f), (-20, .28f), (50, .1f), (110, .4f), (170, .64f), (225, .9f)],
        [(-90, .62f), (-18, .3f), (54, .12f), (126, .36f), (198, .6f), (234, .92f)],
    ];

    protected override void DrawNote(SKCanvas canvas, int lane, SKPath shape)
    {
        var tone = Tone.OfLane(lane);
        canvas.Drop(shape, Rim);
        canvas.At(0, 4, 1, () => canvas.Stroke(shape, "#C9B9A0", Rim));
        canvas.Stroke(shape, Palette.Paper, Rim);
        canvas.Notches(shape, tone.Dark, Rim, 15, 15);
        canvas.Fill(shape, tone.Middle);
        // The clip cuts the oversized facets to the note and keeps them off the rim.
        canvas.Inside(shape, () => DrawFolds(canvas, lane, tone));
    }

    protected override void DrawTarget(SKCanvas canvas, int lane, SKPath shape, bool isLit)
    {
        var tone = Tone.OfLane(lane);
        var ink = Palette.Mix(tone.Middle, Palette.Night2, isLit ? 0 : .25f);
        canvas.Sheet(
            shape,
            Palette.Night0,
            Palette.Mix(Palette.Night0, tone.Middle, isLit ? .7f : .16f),
            shadow: 0,
            lip: 0
        );
        canvas.Stroke(shape, ink, 23);
        // A narrower dark stroke over the middle of the first splits it into two thin lines.
        canvas.Stroke(shape, Palette.Night0, 13);
    }

    /// <summary>A ribbon with a fold along its middle.</summary>
    protected override void DrawTail(SKCanvas canvas, int lane, float above, float below)
    {
        var tone = Tone.OfLane(lane);
        using var paper = Shapes.RoundPolygon(
            3,
            (-31, -above),
            (31, -above),
            (31, below),
            (0, below - 20),
            (-31, below)
        );
        canvas.Sheet(paper, Palette.Paper, Palette.Paper, lift: 7, shadow: .55f, lip: 0);
        canvas.Inside(
            paper,
            () =>
            {
                using var light = Paints.Fill(Palette.Mix(tone.Middle, tone.Light, .45f));
                using var dark = Paints.Fill(Palette.Mix(tone.Middle, tone.Dark, .45f));
                // The two halves meet at x 0, lighter left and darker right, which makes the fold.
                // They stop at 22, so 9 of paper stay bare at either side.
                canvas.DrawRect(-22, -above, 22, above + below, light);
                canvas.DrawRect(0, -above, 22, above + below, dark);
            }
        );
    }

    private static void DrawFolds(SKCanvas canvas, int lane, Tone tone)
    {
        var folds = Folds[lane];
        for (int i = 0; i < folds.Length; i++)
        {
            var (degrees, light) = folds[i];
            // The last facet closes the circle: in lane 0 it runs from 245 to -70 + 360 = 290.
            float next = i + 1 < folds.Length ? folds[i + 1].Degrees : folds[0].Degrees + 360;
            var (from, to) = (Edge(lane, degrees), Edge(lane, next));
            using var fold = Shapes.Build(b =>
            {
                b.MoveTo(Knots[lane]);
                b.LineTo(from);
                // The extra point halfway pushes the outer edge out. Across the widest facet, 75
                // degrees, a straight line would come within 159 of the knot; with the point it
                // stays about 189 away.
                b.LineTo(Edge(lane, (degrees + next) / 2));
                b.LineTo(to);
                b.Close();
            });
            canvas.Fill(
                fold,
                light < .5f
                    ? Palette.Mix(tone.Dark, tone.Middle, light * 2)
                    : Palette.Mix(tone.Middle, tone.Light, light * 2 - 1)
            );
        }
    }

    private static SKPoint Edge(int lane, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        // The distance of 200 only has to lie outside the note, as the clip decides where a facet
        // ends.
        return Knots[lane] + new SKPoint(cos * 200, sin * 200);
    }
}
