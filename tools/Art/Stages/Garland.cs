namespace Lanternfall.Art.Stages;

public static partial class Scenery
{
    /// <summary>A tiny lantern for garlands; no outline, it belongs to the world and not to the cast.</summary>
    public static void Bulb(
        SKCanvas canvas,
        float x,
        float y,
        float size,
        SKColor colour,
        bool lit,
        float degrees = 0
    ) =>
        canvas.At(
            x,
            y,
            size,
            () =>
            {
                if (lit)
                    canvas.Glow(0, 26, 62, colour, .62f);
                using var caps = Scissors.Union(
                    Shapes.RoundRect(-8, 4, 16, 9, 3),
                    Shapes.RoundRect(-6, 42, 12, 6, 3)
                );
                using var paper = Shapes.Oval(0, 27, 19, 17);
                using var light = Paints.Radial(
                    -2,
                    24,
                    22,
                    [SKColors.White, Palette.Mix(colour, Palette.Glow, .6f), colour]
                );
                using var dark = Paints.Vertical(
                    8,
                    44,
                    Palette.Hex("#5A47A4"),
                    Palette.Hex("#3B2D80")
                );
                canvas.Fill(caps, lit ? Palette.BerryDark : Palette.Night1);
                canvas.DrawPath(paper, lit ? light : dark);
            },
            degrees
        );

    /// <summary>The point of a sagging wire: along runs from 0 to 1.</summary>
    public static SKPoint Sag(float x0, float y0, float x1, float y1, float sag, float along) =>
        new(x0 + (x1 - x0) * along, y0 + (y1 - y0) * along + sag * 4 * along * (1 - along));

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
        using (
            var line = Shapes.Svg(
                $"M {x0},{y0} Q {(x0 + x1) / 2},{(y0 + y1) / 2 + sag * 2} {x1},{y1}"
            )
        )
            canvas.Stroke(line, wire ?? Palette.Hex("#120B2C"), 4.5f * size);
        for (int i = 0; i < count; i++)
        {
            var at = Sag(x0, y0, x1, y1, sag, (i + .5f) / count);
            float turn = i % 2 == 0 ? 3 : -3;
            Bulb(canvas, at.X, at.Y - 2, size, colour(i), lit: beat == null, turn);
            int number = i;
            if (beat is { } now)
                canvas.Moves(
                    now,
                    at.X,
                    at.Y - 2,
                    b => new(Light: b.IsOn(number, 2) ? .75f + .25f * b.Pulse : 0),
                    () => Bulb(canvas, 0, 0, size, colour(number), lit: true, turn)
                );
        }
    }
}
