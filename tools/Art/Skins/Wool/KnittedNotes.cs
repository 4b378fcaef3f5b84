/*
 * Paints notes, targets and tails as if made of yarn, in the colours that Tone.OfLane gives for
 * the lane. DrawNote lays a pale edge over the knitted body, and DrawTarget shows an edge of
 * stitches around a dark hollow. DrawTail is a strip with ribs. The three share no state but Rim,
 * from which DrawNote takes its widths.
 */
namespace Lanternfall.Art.Skins.Wool;

/// <summary>Knitted by somebody's grandmother, with a crocheted edge. The targets are the edges that still wait for theirs.</summary>
public sealed class KnittedNotes : NoteSet
{
    private const float Rim = 17;

    protected override void DrawNote(SKCanvas canvas, int lane, SKPath shape)
    {
        var tone = Tone.OfLane(lane);
        canvas.Drop(shape, Rim + 8);
        canvas.At(0, 5, 1, () => canvas.Stroke(shape, tone.Dark, Rim + 6));
        canvas.Knit(shape, tone, 26);
        // Drawn after the body, so that the whole width of 21 shows, half of it inside the
        // outline. The lighter stroke of 14 on top leaves 3.5 of the darker yarn on either side.
        canvas.Stroke(shape, Palette.Hex("#E8D4C0"), Rim + 4);
        canvas.Stroke(shape, Palette.Hex("#FFF8EC"), Rim - 3);
        canvas.Notches(shape, Palette.Hex("#D9BFA6"), Rim - 4, 3, 13);
    }

    protected override void DrawTarget(SKCanvas canvas, int lane, SKPath shape, bool isLit)
    {
        var tone = Tone.OfLane(lane);
        // A lit target has no grey in its yarn, an unlit one .35. The ground inside changes with
        // it, from .1 to .55 of the lane's colour.
        var yarn = Palette.Mix(tone.Middle, Palette.Hex("#7D86B8"), isLit ? 0 : .35f);
        canvas.Fill(shape, Palette.Mix(Palette.Night0, tone.Middle, isLit ? .55f : .1f));
        canvas.InnerShadow(shape, Palette.Night0.Opacity(.7f), 18, 7);
        canvas.Stroke(shape, Palette.Mix(yarn, Palette.Night0, .55f), 19);
        canvas.Dashes(shape, yarn, 13, 9, 15);
        // Has the same lengths as the stitches below but is 5 wide instead of 13, so it lies as a
        // light thread in the middle of each.
        if (isLit)
            canvas.Dashes(shape, tone.Light, 5, 9, 15);
    }

    /// <summary>A scarf with ribs along it.</summary>
    protected override void DrawTail(SKCanvas canvas, int lane, float above, float below)
    {
        var tone = Tone.OfLane(lane);
        using var scarf = Shapes.Between(-33, -above, 33, below, 12);
        canvas.Sheet(scarf, tone.Dark, tone.Dark, lift: 7, shadow: .55f, lip: 0);
        canvas.Inside(
            scarf,
            () =>
            {
                using var rib = Paints.Fill(tone.Middle);
                using var light = Paints.Fill(tone.Light);
                using var edge = Paints.Fill(Palette.Hex("#FFF8EC"));
                // Gives three ribs, at -21, -6.5 and 8; the next would be at 22.5, past the limit.
                // Each is 12 wide, so 2.5 of the dark scarf shows between them as a furrow.
                for (float x = -21; x < 20; x += 14.5f)
                {
                    canvas.DrawRect(x, -above, 12, above + below, rib);
                    canvas.DrawRect(x + 2, -above, 4, above + below, light);
                }
                // The pale edges cover -33 to -24 and 24 to 33. The ribs end at 20, so they stay
                // clear of both. The clip to the scarf rounds the corners.
                canvas.DrawRect(-33, -above, 9, above + below, edge);
                canvas.DrawRect(24, -above, 9, above + below, edge);
            }
        );
    }
}
