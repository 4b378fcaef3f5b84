/*
 * Draws notes, targets and tails in the colours of their lane. NoteSet passes the lane's shape to
 * DrawNote and DrawTarget, and lengths to DrawTail. Notes and tails mix the same pale edge from
 * the lane's tone, so a change to one should be made to the other to keep them one glass. Depth
 * comes from drawing wide strokes first and narrower ones or the filling over them.
 */
namespace Lanternfall.Art.Skins.SeaGlass;

/// <summary>Glass that the sea has rounded: light goes through it. The targets are loops of a fishing net.</summary>
public sealed class GlassNotes : NoteSet
{
    private const float Rim = 20;

    /// <summary>Air that was caught inside, by lane.</summary>
    private static readonly (float X, float Y, float Radius)[][] Bubbles =
    [
        [(-30, 30, 9), (-8, 48, 6), (-44, 8, 5)],
        [(18, 20, 9), (34, -2, 6), (-4, 36, 5)],
        [(22, 30, 9), (-16, 40, 6), (34, 8, 5)],
        [(14, 28, 8), (-22, 30, 6), (28, 6, 5)],
    ];

    /// <summary>
    /// The strokes are centred on the edge and the glass covers their inner halves. What stays
    /// outside is 9 of the pale edge, from a stroke of 18, and then 3 of the dark one, from a
    /// stroke of 24.
    /// </summary>
    protected override void DrawNote(SKCanvas canvas, int lane, SKPath shape)
    {
        var tone = Tone.OfLane(lane);
        var edge = Palette.Mix(tone.Light, SKColors.White, .45f);
        using var glass = Paints.Linear(
            -50,
            -70,
            40,
            75,
            [tone.Middle, Palette.Mix(tone.Middle, tone.Dark, .45f), tone.Middle, tone.Light],
            [0, .42f, .72f, 1]
        );
        canvas.Drop(shape, Rim);
        canvas.Stroke(shape, tone.Dark, Rim + 4);
        canvas.Stroke(shape, edge, Rim - 2);
        canvas.DrawPath(shape, glass);
        canvas.Inside(shape, () => DrawInside(canvas, lane, shape));
    }

    protected override void DrawTarget(SKCanvas canvas, int lane, SKPath shape, bool isLit)
    {
        var tone = Tone.OfLane(lane);
        // While it is not pressed, the rope is mixed with a dull blue, which keeps it quieter than
        // the notes that pass over it.
        var rope = Palette.Mix(tone.Middle, Palette.Hex("#5B6FA8"), isLit ? 0 : .4f);
        canvas.Sheet(
            shape,
            Palette.Mix(Palette.Night0, tone.Dark, isLit ? .5f : .1f),
            Palette.Mix(Palette.Night1, tone.Middle, isLit ? .9f : .25f),
            shadow: 0,
            lip: 0
        );
        // Reaches 12 outside the shape and leaves a dark border of 3.5 on both sides of the rope.
        canvas.Stroke(shape, Palette.Mix(rope, Palette.Night0, .6f), 24);
        canvas.Stroke(shape, rope, 17);
        // As long across as the rope is wide, so the marks end at its edges; one comes every 14.5.
        canvas.Notches(shape, Palette.Mix(rope, Palette.Night0, .5f), 17, 3.5f, 11);
    }

    /// <summary>A rod of the same glass.</summary>
    protected override void DrawTail(SKCanvas canvas, int lane, float above, float below)
    {
        var tone = Tone.OfLane(lane);
        var edge = Palette.Mix(tone.Light, SKColors.White, .45f);
        using var rod = Shapes.Between(-27, -above, 27, below, 27);
        // Runs only from side to side. Since no colour changes along the rod, it can be stretched
        // without showing it.
        using var light = Paints.Linear(
            -27,
            0,
            27,
            0,
            [edge, tone.Middle, Palette.Mix(tone.Middle, tone.Dark, .6f), tone.Middle, edge],
            [.08f, .3f, .55f, .8f, .95f]
        );
        canvas.Sheet(rod, light, lift: 7, shadow: .55f, lip: 0);
        canvas.Inside(
            rod,
            () =>
            {
                using var gleam = Paints.Fill(SKColors.White.Opacity(.8f));
                // As long as the whole rod for the same reason: a gleam with ends would be pulled
                // out of shape.
                canvas.DrawRect(-13, -above, 6, above + below, gleam);
            }
        );
    }

    private static void DrawInside(SKCanvas canvas, int lane, SKPath shape)
    {
        canvas.Crescent(shape, SKColors.White.Opacity(.5f), -7, -10);
        canvas.Crescent(shape, SKColors.White.Opacity(.75f), 6, 9);
        // Needs one row in Bubbles for each lane, in the order of the lanes.
        foreach (var (x, y, radius) in Bubbles[lane])
        {
            using var bubble = Shapes.Circle(x, y, radius);
            canvas.Stroke(bubble, SKColors.White.Opacity(.85f), 3.5f);
        }
    }
}
