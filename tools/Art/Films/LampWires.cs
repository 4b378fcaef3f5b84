/*
 * Hangs lanterns on curved wires and finds for each beat how brightly each one shines. The tables
 * are built once: Wires gives Lamps, and Lamps gives First, the four that the song lights. OutAt
 * and LitAt turn a lantern's place into two beats, and LightOf makes a brightness of them. Draw
 * paints with it, Light passes it on as holes for the night, and Goal tells where and when a note
 * has to land.
 */
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Films;

/// <summary>
/// The lanterns above the square. The wind blows them out from left to right; each of the notes that were sung lights one in the
/// middle, and from these the light runs outwards.
/// </summary>
public static class LampWires
{
    private const float GoingOut = 8,
        LastOut = 11.4f,
        Lighting = 20;

    private static readonly SKColor[] Colours = [Palette.Amber, Palette.Rose, Palette.Teal];

    private static readonly Wire[] Wires =
    [
        new(-260, -430, 1340, -400, 80, 11, 1.5f),
        new(-260, -200, 1340, -235, 90, 12, 1.6f),
        new(-40, 336, 368, 246, 34, 6, 1.1f),
        new(712, 246, 1120, 336, 34, 6, 1.1f),
        new(-260, 10, 1340, 0, 90, 14, 1.7f),
    ];

    /// <summary>
    /// Static fields are set in the order in which they are written, so this must stay below Wires
    /// and above First.
    /// </summary>
    private static readonly Lamp[] Lamps = Wires.SelectMany(Hang).ToArray();

    /// <summary>Those that the notes light, in the order of the notes.</summary>
    private static readonly Lamp[] First = Lamps
        .Where(lamp => lamp.Wire == Wires[^1])
        .OrderBy(lamp => Math.Abs(lamp.X - Stage.Middle))
        .Take(4)
        .ToArray();

    /// <summary>
    /// Records compare by value, and Array.IndexOf finds wires that way: two equal rows would both
    /// count as the first.
    /// </summary>
    private sealed record Wire(
        float X0,
        float Y0,
        float X1,
        float Y1,
        float Sag,
        int Count,
        float Size
    );

    private sealed record Lamp(Wire Wire, int Number, float X, float Y);

    /// <summary>The middle of the lantern that a note lights, and when it gets there.</summary>
    public static (SKPoint Place, float Beat) Goal(int note) =>
        (new(First[note].X, First[note].Y + 40), Lighting + note);

    /// <param name="wind">How hard it blows from the left.</param>
    public static void Draw(SKCanvas canvas, float beat, float wind)
    {
        foreach (var wire in Wires)
        {
            // A quadratic curve gets only half way to its control point, hence Sag * 2: the first
            // wire has its chord's middle at -415 and its control at -255, and hangs through -335,
            // 80 lower.
            using var line = Shapes.Svg(
                $"M {wire.X0},{wire.Y0} Q {(wire.X0 + wire.X1) / 2},{(wire.Y0 + wire.Y1) / 2 + wire.Sag * 2} {wire.X1},{wire.Y1}"
            );
            canvas.Stroke(line, "#1B1248", 5);
        }
        foreach (var lamp in Lamps)
            Draw(canvas, lamp, beat, wind);
    }

    /// <summary>What each lantern lights around itself.</summary>
    public static IEnumerable<(SKPoint Place, float Radius)> Light(float beat) =>
        Lamps
            .Where(lamp => LightOf(lamp, beat) > 0)
            .Select(lamp =>
                (
                    new SKPoint(lamp.X, lamp.Y + 26 * lamp.Wire.Size),
                    150 * lamp.Wire.Size * LightOf(lamp, beat)
                )
            );

    private static IEnumerable<Lamp> Hang(Wire wire) =>
        Enumerable
            .Range(0, wire.Count)
            .Select(i =>
            {
                float along = (i + .5f) / wire.Count;
                var at = PaperLantern.Sag(wire.X0, wire.Y0, wire.X1, wire.Y1, wire.Sag, along);
                return new Lamp(wire, i, at.X, at.Y - 2);
            });

    private static void Draw(SKCanvas canvas, Lamp lamp, float beat, float wind)
    {
        float light = LightOf(lamp, beat);
        float lit = beat - LitAt(lamp);
        // Starts at .55 and swings out. After 2 beats only exp(-8), about .0003, is left, so the
        // cut is not seen.
        float jump = lit is > 0 and < 2 ? .55f * MathF.Exp(-4 * lit) * MathF.Cos(9 * lit) : 0;
        float dance =
            beat is < GoingOut or > 24 && lamp.Number % 2 == (int)beat % 2
                ? .12f * new Beat(beat).Pulse
                : 0;
        float size = lamp.Wire.Size * (1 + jump + dance);
        float turn =
            4 * MathF.Sin(beat * 1.6f + lamp.X * .01f)
            - wind * (26 + 9 * MathF.Sin(beat * 7 + lamp.X));
        var colour = Colours[lamp.Number % Colours.Length];
        // While the light changes, the lit lantern lies over the dark one. The layer fades it as a
        // whole, not part by part.
        if (light < 1)
            PaperLantern.Draw(canvas, lamp.X, lamp.Y, size, colour, lit: false, turn);
        if (light > 0)
        {
            using var veil = Paints.Fill(SKColors.White.Opacity(light));
            canvas.SaveLayer(veil);
            PaperLantern.Draw(canvas, lamp.X, lamp.Y, size, colour, lit: true, turn);
            canvas.Restore();
        }
        DrawSmoke(canvas, lamp, beat - OutAt(lamp));
    }

    /// <summary>Curls away with the wind.</summary>
    private static void DrawSmoke(SKCanvas canvas, Lamp lamp, float age)
    {
        if (age is <= 0 or >= 2)
            return;
        using var curl = Shapes
            .Svg("M 0,0 C 26,-20 -22,-34 2,-56 C 18,-72 -4,-82 -10,-74")
            .At(lamp.X + 34 * age, lamp.Y - 26 * age, .7f + .5f * age, 24 * age);
        canvas.Stroke(curl, Palette.Hex("#B9A7D9").Opacity(.7f * (1 - age / 2)), 9);
    }

    /// <summary>
    /// The two halves meet at beat 12. The last lanterns start to go out at 8 + 3.4 + .2 = 11.6 and
    /// take .2 more, so a much later LastOut would make them snap off.
    /// </summary>
    private static float LightOf(Lamp lamp, float beat) =>
        beat < GoingOut + 4
            ? 1 - Ease.Part(beat, OutAt(lamp), OutAt(lamp) + .2f)
            : Ease.Part(beat, LitAt(lamp), LitAt(lamp) + .12f);

    private static float OutAt(Lamp lamp) =>
        GoingOut
        + (LastOut - GoingOut) * Ease.Part(lamp.X, -200, 1280)
        + .2f * (Array.IndexOf(Wires, lamp.Wire) % 3);

    private static float LitAt(Lamp lamp)
    {
        int note = Array.IndexOf(First, lamp);
        if (note >= 0)
            return Lighting + note;
        float way =
            MathF.Abs(lamp.X - Stage.Middle) / 800
            + .2f * (Wires.Length - 1 - Array.IndexOf(Wires, lamp.Wire)) / 4;
        // The root lets the light gather speed on its way out: a way of .25 is reached at 21.4 +
        // 1.25 = 22.65, and the other three quarters take no longer. The limit of 1 has all of
        // them lit from 23.9 at the latest.
        return 21.4f + 2.5f * MathF.Sqrt(Math.Min(1, way));
    }
}
