/*
 * Draws the head of a note, its burnt-out form and the target it has to meet, all from the outline
 * that NoteShapes has for the lane. Each painter lays down shadow and rim first and the face last,
 * because the face has to cover whatever part of them reaches into the shape. The lane also picks
 * the colours from the palette, so it has to be an index that these tables have. OutlineOfTarget
 * repeats the rim and scale of DrawTarget as a path, for callers that need the covered area.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Notes and the holes that they have to meet, their middle at 0, 0.</summary>
public static class Notes
{
    private const float Rim = 21;
    private const float TargetSize = 1.08f;
    private const float TargetRim = 24;

    /// <summary>
    /// One stroke of light for each lane, in the order of the lanes. A lane without an entry here
    /// would make Draw fail.
    /// </summary>
    private static readonly string[] Gleams =
    [
        "M -40,-14 C -37,-28 -30,-38 -20,-45",
        "M -54,-24 C -52,-38 -44,-46 -33,-47",
        "M -42,14 C -42,2 -38,-6 -32,-13",
        "M -40,-10 C -33,-14 -26,-15 -18,-17",
    ];

    public static void Draw(SKCanvas canvas, int lane)
    {
        using var shape = NoteShapes.Of(lane);
        using var gleam = Shapes.Svg(Gleams[lane]);
        // Widened by the rim, so that the blur shows around the paper edge and not only around the
        // shape within it.
        using var shadow = Paints.Fill(Palette.Night0.Opacity(.75f)).Thicker(Rim).Blur(9);
        using var fill = Paints.Vertical(
            -76,
            74,
            Palette.Mix(Palette.LaneLight[lane], Palette.Lane[lane], .45f),
            Palette.Lane[lane],
            Palette.LaneDark[lane]
        );
        canvas.At(0, 10, 1, () => canvas.DrawPath(shape, shadow));
        // The same rim in a darker tone, 4 lower. The paper rim drawn next hides all but its lower
        // edge, which looks like thickness.
        canvas.At(0, 4, 1, () => canvas.Stroke(shape, "#E9C793", Rim));
        canvas.Stroke(shape, Palette.Paper, Rim);
        canvas.DrawPath(shape, fill);
        // Clipped to the shape, so that neither the crescent nor the gleam runs onto the rim.
        canvas.Inside(
            shape,
            () =>
            {
                canvas.Crescent(shape, Palette.LaneDark[lane].Opacity(.55f), -8, -9);
                canvas.Stroke(gleam, SKColors.White.Opacity(.9f), 11);
            }
        );
    }

    /// <summary>A missed note is a lantern that went out: cold, tilted, with a curl of smoke.</summary>
    public static void DrawGoneOut(SKCanvas canvas, int lane) =>
        canvas.At(0, 0, .96f, () => DrawCold(canvas, lane), 11);

    /// <summary>The hole in the lane that a note has to meet.</summary>
    public static void DrawTarget(SKCanvas canvas, int lane, bool isLit) =>
        canvas.At(
            0,
            0,
            TargetSize,
            () =>
            {
                using var shape = NoteShapes.Of(lane);
                using var shadow = Paints.Stroke(Palette.Night0.Opacity(.7f), 26).Blur(8);
                var edge = isLit
                    ? Palette.LaneLight[lane]
                    : Palette.Mix(Palette.Lane[lane], Palette.Night1, .12f);
                // A lit target mixes in .8 of the lane's colour and is filled with it evenly. An
                // unlit one takes .28, and only for the second colour of its sheet, below Night0.
                var depth = Palette.Mix(Palette.Night2, Palette.Lane[lane], isLit ? .8f : .28f);
                canvas.At(0, 8, 1, () => canvas.DrawPath(shape, shadow));
                canvas.Stroke(shape, edge, TargetRim);
                canvas.Sheet(shape, isLit ? depth : Palette.Night0, depth, shadow: 0, lip: 0);
                canvas.InnerShadow(shape, Palette.Night0.Opacity(isLit ? .4f : .8f), 18, 7);
            }
        );

    /// <summary>What a target covers, with its rim.</summary>
    public static SKPath OutlineOfTarget(int lane)
    {
        // Rim and scale have to stay those of DrawTarget, or the outline no longer fits the
        // picture. The rim is added before scaling, so it grows by 1.08 as well, from 24 to 25.92.
        using var shape = NoteShapes.Of(lane);
        using var pen = Paints.Fill(SKColors.White).Thicker(TargetRim);
        return pen.GetFillPath(shape)!.At(0, 0, TargetSize);
    }

    private static void DrawCold(SKCanvas canvas, int lane)
    {
        using var shape = NoteShapes.Of(lane);
        using var smoke = Shapes.Svg(
            "M 4,-78 C 34,-100 -22,-116 6,-142 C 24,-160 -4,-172 -12,-162"
        );
        // The caller has already shrunk and tilted the canvas, so the smoke leans along with the
        // note.
        canvas.Stroke(shape, "#8D80BC", 18);
        canvas.Sheet(shape, "#7E72B0", "#4A3F86", shadow: 0, lip: 0);
        canvas.Stroke(smoke, Palette.Hex("#B9A7D9").Opacity(.8f), 11);
    }
}
