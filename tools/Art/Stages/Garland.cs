/*
 * Hangs paper lanterns along a sagging wire. With a beat, each lantern is drawn unlit and a lit
 * copy is laid over it through Moves, so only the copy's light has to change.
 */
namespace Lanternfall.Art.Stages;

public static partial class Scenery
{
    /// <summary>Every other bulb is lit, and they take turns on the beat. Without one, all are lit.</summary>
    public static void Garland(
        SKCanvas canvas,
        float x0,
        float y0,
        float x1,
        float y1,
        float sag,
        int count,
        float size,
        Func<int, SKColor> colour,
        Beat? beat = null,
        SKColor? wire = null
    )
    {
        // A curve goes only half the way to its control point, so twice the sag there lowers the
        // middle by just the sag.
        using (
            var line = Shapes.Svg(
                $"M {x0},{y0} Q {(x0 + x1) / 2},{(y0 + y1) / 2 + sag * 2} {x1},{y1}"
            )
        )
            canvas.Stroke(line, wire ?? Palette.Hex("#120B2C"), 4.5f * size);
        for (int i = 0; i < count; i++)
        {
            var at = PaperLantern.Sag(x0, y0, x1, y1, sag, (i + .5f) / count);
            float turn = i % 2 == 0 ? 3 : -3;
            PaperLantern.Draw(canvas, at.X, at.Y - 2, size, colour(i), lit: beat == null, turn);
            // A copy for this round: the lambda would otherwise share i with the loop and read a
            // later value if it were run after it.
            int number = i;
            if (beat is { } now)
                canvas.Moves(
                    now,
                    at.X,
                    at.Y - 2,
                    b => new(Light: b.IsOn(number, 2) ? .75f + .25f * b.Pulse : 0),
                    () => PaperLantern.Draw(canvas, 0, 0, size, colour(number), lit: true, turn)
                );
        }
    }
}
