/*
 * Draws the note, the target and the tail of a lane, all in the colours that Tone.OfLane gives, so
 * that the three match. Each method paints from the back to the front and keeps nothing between
 * calls. Only the note has the spray around it, which DrawSpray lays down before the body covers
 * its roots.
 */
namespace Lanternfall.Art.Skins.Fireworks;

/// <summary>Sparklers that burn white in the middle and spray all around. The targets are rows of embers.</summary>
public sealed class BurningStars : NoteSet
{
    protected override void DrawNote(SKCanvas canvas, int lane, SKPath shape)
    {
        var tone = Tone.OfLane(lane);
        using var fire = Paints.Radial(
            0,
            8,
            86,
            [SKColors.White, tone.Light, tone.Middle, Palette.Mix(tone.Middle, tone.Dark, .5f)],
            [0, .3f, .62f, 1]
        );
        // The order makes the rims: the wide dark stroke comes first, the narrower light one over
        // it, and the fill hides the inner half of both.
        canvas.Drop(shape, 34);
        DrawSpray(canvas, shape, tone);
        canvas.Stroke(shape, tone.Dark, 21);
        canvas.Stroke(shape, tone.Light, 11);
        canvas.DrawPath(shape, fire);
    }

    /// <summary>
    /// Being lit changes colours only; shape and dashes stay the same, so nothing jumps when it
    /// lights up.
    /// </summary>
    protected override void DrawTarget(SKCanvas canvas, int lane, SKPath shape, bool isLit)
    {
        var tone = Tone.OfLane(lane);
        canvas.Sheet(
            shape,
            Palette.Night0,
            Palette.Mix(Palette.Night0, tone.Middle, isLit ? .7f : .14f),
            shadow: 0,
            lip: 0
        );
        canvas.Stroke(shape, Palette.Night0, 24);
        canvas.Dashes(shape, Palette.Mix(tone.Middle, Palette.Night1, isLit ? 0 : .25f), 15, 0, 20);
        // Has the same spacing as the wider dashes below, so that each small bright one sits in
        // the middle of a coloured one.
        canvas.Dashes(shape, isLit ? SKColors.White : tone.Light.Opacity(.55f), 5, 0, 20);
    }

    /// <summary>A fuse that glows from inside.</summary>
    protected override void DrawTail(SKCanvas canvas, int lane, float above, float below)
    {
        var tone = Tone.OfLane(lane);
        using var fuse = Shapes.Between(-26, -above, 26, below, 26);
        // Runs across the fuse from edge to edge, so its ends must change along with the fuse's
        // width. The stops mirror each other around .5 (.34 and .66, .16 and .84), which keeps the
        // white in the middle.
        using var light = Paints.Linear(
            -26,
            0,
            26,
            0,
            [
                Palette.Hex("#1A0F3A"),
                tone.Dark,
                tone.Middle,
                SKColors.White,
                tone.Middle,
                tone.Dark,
                Palette.Hex("#1A0F3A"),
            ],
            [.04f, .16f, .34f, .5f, .66f, .84f, .96f]
        );
        canvas.Sheet(fuse, light, lift: 7, shadow: .55f, lip: 0);
    }

    /// <summary>Thin lines of light, every other one with a spark that has just left it.</summary>
    private static void DrawSpray(SKCanvas canvas, SKPath shape, Tone tone)
    {
        using var halo = Paints.Stroke(tone.Middle.Opacity(.55f), 44).Blur(7);
        canvas.DrawPath(shape, halo);
        canvas.Around(
            shape,
            25,
            i =>
            {
                // Odd rays have a spark too, only smaller and closer: a long ray ends at 25 with
                // its spark around 35, a short one at 19 with its spark around 28.
                bool isLong = i % 2 == 0;
                using var ray = Shapes.Capsule(0, 0, 0, isLong ? -25 : -19, 2.4f);
                using var spark = Shapes.Circle(0, isLong ? -35 : -28, isLong ? 4.5f : 3);
                canvas.Fill(ray, tone.Light);
                canvas.Fill(spark, SKColors.White);
            }
        );
    }
}
