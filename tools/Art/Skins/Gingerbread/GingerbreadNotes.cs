/*
 * Paints notes, targets and hold tails in one biscuit style, taking the outline from the caller
 * and the colours from the lane. The overrides share no state; lane picks the tone and, for a
 * note, also the piping, so it must be a valid index there. Each builds depth by painting the same
 * shape again, slightly shifted, from dark to light.
 */
namespace Lanternfall.Art.Skins.Gingerbread;

/// <summary>Iced biscuits, each with its own icing. The targets are the cutters that they came from.</summary>
public sealed class GingerbreadNotes : NoteSet
{
    /// <summary>
    /// Shared by the drop shadow and both biscuit strokes, which have to stay equally wide to look
    /// like one solid rim.
    /// </summary>
    private const float Rim = 25;

    /// <summary>Lines of piped sugar, by lane.</summary>
    private static readonly string[] Piping =
    [
        "M -14,-48 L -34,-38 L -24,-22 L -46,-10 L -30,4 L -46,18 L -22,28 L -28,46 L -6,50",
        "M -46,-22 C -46,-44 -18,-44 0,-18 C 18,-44 46,-44 46,-22 C 46,6 14,30 0,40",
        "M -6,52 C -44,44 -38,6 -8,12 C 14,16 6,38 -6,30",
        "M 0,-42 L 0,38 M -36,-12 L 34,24 M 36,-12 L -34,24",
    ];

    protected override void DrawNote(SKCanvas canvas, int lane, SKPath shape)
    {
        var tone = Tone.OfLane(lane);
        canvas.Drop(shape, Rim);
        // Lies 6 lower than the light rim, so only its lower edge shows, as the side of the
        // biscuit.
        canvas.At(0, 6, 1, () => canvas.Stroke(shape, "#A85F2C", Rim));
        canvas.Stroke(shape, "#F0B36C", Rim);
        canvas.Sheet(
            shape,
            Palette.Mix(tone.Light, tone.Middle, .6f),
            tone.Middle,
            shadow: 0,
            lip: 0
        );
        canvas.Inside(
            shape,
            () =>
            {
                using var piping = Shapes.Svg(Piping[lane]);
                canvas.Crescent(shape, tone.Dark.Opacity(.5f), -7, -8);
                // The same line, darker and 4 lower, makes the sugar look raised.
                canvas.At(0, 4, 1, () => canvas.Stroke(piping, tone.Dark.Opacity(.6f), 9));
                canvas.Stroke(piping, SKColors.White, 9);
            }
        );
        // Runs along the outline itself, outside the clip, to cover the seam between icing and
        // biscuit.
        canvas.Dashes(shape, SKColors.White, 11, 0, 17);
    }

    protected override void DrawTarget(SKCanvas canvas, int lane, SKPath shape, bool isLit)
    {
        var tone = Tone.OfLane(lane);
        // A lit target keeps more of the lane's colour, with .1 of grey against .35.
        var metal = Palette.Mix(tone.Middle, Palette.Hex("#7D86B8"), isLit ? .1f : .35f);
        canvas.Sheet(
            shape,
            Palette.Night0,
            Palette.Mix(Palette.Night1, tone.Middle, isLit ? .7f : .2f),
            shadow: 0,
            lip: 0
        );
        canvas.InnerShadow(shape, Palette.Night0.Opacity(.7f), 18, 7);
        // Three ever narrower strokes, each moved further up, read as a metal edge lit from above.
        canvas.Stroke(shape, Palette.Mix(metal, Palette.Night0, .45f), 22);
        canvas.At(0, -2, 1, () => canvas.Stroke(shape, metal, 12));
        canvas.At(
            0,
            -4,
            1,
            () => canvas.Stroke(shape, Palette.Mix(metal, SKColors.White, isLit ? .8f : .3f), 3)
        );
    }

    /// <summary>A wafer, filled in the lane's colour.</summary>
    protected override void DrawTail(SKCanvas canvas, int lane, float above, float below)
    {
        var tone = Tone.OfLane(lane);
        // The tail spans from -above to below around the note at 0, so its full height is above +
        // below.
        using var wafer = Shapes.Between(-32, -above, 32, below, 14);
        // Ends 12 short of the wafer, which leaves a biscuit edge at the lower end.
        using var cream = Shapes.Between(-19, -above, 19, below - 12, 8);
        canvas.Sheet(wafer, "#F0B36C", "#F0B36C", lift: 7, shadow: .55f, lip: 0);
        canvas.Inside(
            wafer,
            () =>
            {
                using var shade = Paints.Fill(Palette.Hex("#C27C3E"));
                // Reaches x 34, while the wafer ends at 32; the clip trims the rest.
                canvas.DrawRect(24, -above, 10, above + below, shade);
            }
        );
        canvas.Fill(cream, tone.Middle);
        canvas.Inside(
            cream,
            () =>
            {
                using var sugar = Paints.Fill(SKColors.White);
                canvas.DrawRect(-11, -above, 6, above + below, sugar);
            }
        );
    }
}
