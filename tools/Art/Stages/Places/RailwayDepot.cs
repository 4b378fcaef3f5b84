/*
 * Builds an animated railway scene out of layers, each pairing a name and a number with a method
 * that draws on a Skia canvas for a given beat. The Stage field holds the list of layers, and
 * their methods hand repeated parts such as arches, carriages, lenses and ripples to private
 * helpers. Movement is a lambda that turns a beat into a Move, passed to Moves together with a
 * drawing made around the origin. The class keeps no changing state between calls. Within a method
 * later calls paint over earlier ones, so the order of statements is the stacking order.
 */
namespace Lanternfall.Art.Stages.Places;

/// <summary>
/// Week 4. The engine's lamp is the moon here; it lets off steam on every beat, and the audience brought umbrellas.
/// </summary>
public static class RailwayDepot
{
    /// <summary>
    /// The numbers climb from 0 for the sky to 1.3 for the audience and never drop along the list;
    /// platform and rain share 1, with rain listed second.
    /// </summary>
    public static readonly Stage Stage = new(
        "depot",
        "Railway depot in rain",
        ["#FFD98C", "#F0645A", "#7FA6D8", "#3D5A9C", "#1B2356"],
        new("sky", 0, Sky),
        new("shed", .1f, Shed),
        new("engine", .35f, Engine),
        new("carriages", .45f, Carriages),
        new("signals", .6f, Signals),
        new("platform", 1, Platform),
        new("rain", 1, Rain),
        new("audience", 1.3f, Audience)
    );

    private static void Sky(SKCanvas canvas, Beat beat)
    {
        Stage.Light(
            canvas,
            400,
            780,
            (0, "#FFE8B0"),
            (.16f, "#F8C49A"),
            (.34f, "#B9A6CC"),
            (.56f, "#6E8FC8"),
            (.8f, "#40609F"),
            (1, "#26336F")
        );
        Stage.Opening(canvas, 420, 470, 400, 9, "#35508F", "#5F86BE", .04f);
        Stage.Opening(canvas, 420, 600, 480, 10, "#232F6A", "#3D5A9C", .04f);
    }

    private static void Shed(SKCanvas canvas, Beat beat)
    {
        const float x = Stage.Middle,
            spring = 440;
        // The truss is the band left between two arches: 40 units thick at the sides (386 - 346)
        // and 38 at the crown (340 - 302). The inner arch also bounds the glazing, so glass and
        // truss share one edge.
        using var outer = Arch(x, spring, 386, 340);
        using var inner = Arch(x, spring, 346, 302);
        using var truss = outer.Without(inner);
        canvas.Inside(
            inner,
            () =>
            {
                using (
                    var glass = Paints.Radial(
                        x,
                        420,
                        400,
                        [
                            Palette.Hex("#FFE9B4"),
                            Palette.Hex("#F5C7A0"),
                            Palette.Hex("#A9B4DC"),
                            Palette.Hex("#7D9BD0"),
                        ]
                    )
                )
                    canvas.DrawPath(inner, glass);
                // Eight bars fan out from the middle of the spring line, 20 to 160 degrees above
                // it; 0 and 180 are left out because those bars would lie on the spring line
                // itself. At 400 long they overshoot the inner radius of 346 and depend on Inside
                // to trim them.
                for (int i = 1; i < 9; i++)
                    canvas.At(
                        x,
                        spring,
                        1,
                        () =>
                        {
                            using var bar = Paints.Fill(Palette.Hex("#4A69AC"));
                            canvas.DrawRect(0, -4, 400, 8, bar);
                        },
                        -i * 20
                    );
                foreach (float radius in new[] { 180f, 262f })
                    using (var ring = Arch(x, spring, radius, radius))
                        canvas.Stroke(ring, "#4A69AC", 8);
            }
        );
        canvas.Sheet(truss, "#5B7CBC", "#3D5A9C", lift: 6, shadow: .45f, lip: .4f);
        // Thirteen lamps follow the middle of the truss: 366 and 321 are the averages of the outer
        // and inner radii. The angle runs from pi to two pi, where the sine is negative and y
        // points up the canvas, so lamp 0 sits at the left foot, lamp 6 at the crown (y 119) and
        // lamp 12 at the right foot.
        for (int i = 0; i < 13; i++)
        {
            float angle = MathF.PI * (1 + i / 12f),
                lampX = x + 366 * MathF.Cos(angle),
                lampY = spring + 321 * MathF.Sin(angle);
            // A for loop has one i for all its rounds, so a lambda that captured i would see later
            // values if it ran later. The copy gives each lamp its own number.
            int number = i;
            Stage.Lamp(canvas, lampX, lampY, 8, beat, b => b.IsOn(number, 3), loop: 3);
        }
    }

    /// <summary>
    /// Joins an oval to a rectangle that runs from the spring line down to 780. The oval's lower
    /// half stays hidden in the rectangle only while spring + radiusY is at most 780; the outer
    /// arch reaches exactly that, 440 + 340. The caller disposes of the path.
    /// </summary>
    private static SKPath Arch(float x, float spring, float radiusX, float radiusY) =>
        Scissors.Union(
            Shapes.Oval(x, spring, radiusX, radiusY),
            Shapes.Between(x - radiusX, spring, x + radiusX, 780)
        );

    private static void Engine(SKCanvas canvas, Beat beat)
    {
        const float x = Stage.Middle,
            y = 458;
        // Steam goes first so that the red beam, which reaches 206 units from the centre, later
        // covers the inner edge of the clouds.
        foreach (float side in new[] { -1f, 1 })
            Steam(canvas, x + side * 190, 660, side, beat);
        using (
            var cab = Scissors.Union(
                Shapes.Between(x - 176, 300, x + 176, 700, 40),
                Shapes.Between(x - 196, 292, x + 196, 326, 16)
            )
        )
            canvas.Sheet(cab, "#34569C", "#243A7C", lift: 6, shadow: .5f, lip: .35f);
        using (
            var chimney = Scissors.Union(
                Shapes.RoundPolygon(8, (x - 44, 214), (x + 44, 214), (x + 30, 330), (x - 30, 330)),
                Shapes.Between(x - 54, 200, x + 54, 226, 12)
            )
        )
            canvas.Sheet(chimney, "#42589A", "#2C3A78", lift: 5, shadow: .5f, lip: .4f);
        using (var boiler = Shapes.Circle(x, y, 160))
            canvas.Sheet(boiler, "#6A94D4", "#36559C", shadow: .5f, lip: .5f);
        using (var door = Shapes.Circle(x, y, 128))
            canvas.Sheet(door, "#4C78BC", "#2C4A92", lift: 4, shadow: .4f, lip: .35f);
        // Rivets stand 30 degrees apart at radius 144, halfway between the door's edge at 128 and
        // the boiler's at 160; a change to either circle calls for a new radius here.
        for (int i = 0; i < 12; i++)
            using (
                var rivet = Shapes.Circle(
                    x + 144 * MathF.Cos(i * MathF.PI / 6),
                    y + 144 * MathF.Sin(i * MathF.PI / 6),
                    5.5f
                )
            )
                canvas.Fill(rivet, "#9DB8E8");
        // Only the halo moves: it grows from .8 to full size as Pulse goes from 0 to 1. It is
        // painted before the rim and lamp, which stay still on top of it.
        canvas.Moves(
            beat,
            x,
            y - 26,
            b => new(Wide: .8f + .2f * b.Pulse, High: .8f + .2f * b.Pulse),
            () => canvas.Glow(0, 0, 212, Palette.Amber, .7f)
        );
        using (var rim = Shapes.Circle(x, y - 26, 80))
            canvas.Sheet(rim, "#FFD98C", "#E88A4A", lift: 5, shadow: .4f, lip: .5f);
        // The gradient's centre lies 12 left of and 14 above the centre of the disc, which puts
        // the brightest spot off to the upper left.
        using (
            var lamp = Paints.Radial(
                x - 12,
                y - 40,
                92,
                [SKColors.White, Palette.Hex("#FFF3C4"), Palette.Hex("#FFD278")]
            )
        )
            canvas.DrawCircle(x, y - 26, 64, lamp);
        Buffers(canvas, x);
    }

    private static void Buffers(SKCanvas canvas, float x)
    {
        using (var beam = Shapes.Between(x - 206, 612, x + 206, 664, 14))
            canvas.Sheet(beam, "#F0645A", "#B03A62", lift: 7, shadow: .5f, lip: .5f);
        // Both buffers sit at 638, the middle of the beam's height (612 to 664), so they must move
        // along with it.
        foreach (float side in new[] { -1f, 1 })
        {
            using (var buffer = Shapes.Circle(x + side * 142, 638, 38))
                canvas.Sheet(buffer, "#6F8CCB", "#34498C", lift: 6, shadow: .5f, lip: .5f);
            using var plate = Shapes.Circle(x + side * 142, 638, 22);
            canvas.Sheet(plate, "#48639F", "#2E4184", lift: 2, shadow: .3f, lip: .3f);
        }
        using var guard = Shapes.RoundPolygon(
            10,
            (x - 150, 668),
            (x + 150, 668),
            (x + 186, 760),
            (x - 186, 760)
        );
        canvas.Sheet(guard, "#34498C", "#222E66", lift: 4, shadow: .5f, lip: .35f);
    }

    /// <summary>
    /// Side is -1 or 1 and mirrors both the starting place and the drift. Age is 1 - Pulse, so a
    /// cloud is small and near the engine at Pulse 1 and spreads as Pulse falls. For dx 96 it
    /// starts 67.2 units out and has drifted 48 more at age 1, when its light is still .6.
    /// </summary>
    private static void Steam(SKCanvas canvas, float x, float y, float side, Beat beat)
    {
        foreach (
            var (dx, dy, radius) in new[] { (96f, -16f, 50f), (52f, 2f, 42f), (20f, 14f, 30f) }
        )
            canvas.Moves(
                beat,
                x + side * dx * .7f,
                y + dy,
                b => Puff(side * dx * .5f, 1 - b.Pulse),
                () => Cloud(canvas, radius * 1.15f)
            );
    }

    /// <summary>Steam drifts away, grows and thins out.</summary>
    private static Move Puff(float way, float age) =>
        new(way * age, 20 * age, 0, .6f + .4f * age, .6f + .4f * age, 1 - .4f * age);

    private static void Cloud(SKCanvas canvas, float radius)
    {
        using var puff = Shapes.Circle(0, 0, radius);
        canvas.Sheet(puff, "#DCE4FA", "#9DB4E4", lift: 4, shadow: .3f, lip: .4f);
    }

    private static void Carriages(SKCanvas canvas, Beat beat)
    {
        // The outer ends run 40 units past the stage, which keeps the carriages' rounded ends, of
        // radius 26, beyond its edges.
        Carriage(canvas, Stage.Left - 40, 246, Palette.Hex("#A8436E"), 0, beat);
        Carriage(canvas, 834, Stage.Right + 40, Palette.Hex("#3F7F98"), 5, beat);
    }

    private static void Carriage(
        SKCanvas canvas,
        float left,
        float right,
        SKColor colour,
        int crew,
        Beat beat
    )
    {
        using (var body = Shapes.Between(left, 448, right, 712, 26))
            canvas.Sheet(
                body,
                Palette.Mix(colour, Palette.Paper, .1f),
                Palette.Mix(colour, Palette.Hex("#1B2356"), .5f),
                shadow: .5f,
                lip: .3f
            );
        using (var roof = Shapes.Between(left - 16, 424, right + 16, 466, 20))
            canvas.Sheet(roof, "#4A69AC", "#2E4184", lift: 6, shadow: .5f, lip: .5f);
        using (var stripe = Shapes.Between(left, 640, right, 654))
            canvas.Fill(stripe, Palette.Hex("#FFC98C").Opacity(.8f));
        // Crew is the number of the first passenger and goes up with each window, so neighbours
        // differ; the right carriage starts at 5. Windows are 84 wide at a pitch of 116, leaving
        // 32 between them. The frame is stroked last to cover the edge where the figure is cut
        // off.
        for (float x = left + 70; x < right - 40; x += 116, crew++)
        {
            using var window = Shapes.Between(x - 42, 496, x + 42, 616, 20);
            canvas.Glow(x, 556, 110, Palette.Amber, .5f);
            canvas.Sheet(window, "#FFE9AE", "#F7A85A", shadow: 0, lip: 0);
            canvas.Inside(window, () => Townsfolk.Watching(canvas, x, 622, 1.4f, crew, beat));
            canvas.Stroke(window, Palette.Mix(colour, Palette.Hex("#1B2356"), .55f), 7);
        }
        for (float x = left + 60; x < right; x += 116)
            using (var wheel = Shapes.Circle(x, 722, 32))
                canvas.Sheet(wheel, "#35477F", "#1B2356", lift: 3, shadow: .4f, lip: .4f);
    }

    private static void Signals(SKCanvas canvas, Beat beat)
    {
        Signal(canvas, 284, 262, 0, beat);
        Signal(canvas, 796, 262, 1, beat);
    }

    /// <summary>
    /// The two lenses get neighbouring turns in a cycle of 2, so red and green take it in turns.
    /// Starting the second post one turn later sets it against the first.
    /// </summary>
    private static void Signal(SKCanvas canvas, float x, float y, int turn, Beat beat)
    {
        using (
            var post = Scissors.Union(
                Shapes.Between(x - 7, y, x + 7, 760, 5),
                Shapes.RoundRect(x - 27, y - 46, 54, 108, 25)
            )
        )
            canvas.Sheet(post, "#2C3A78", "#1B2356", lift: 5, shadow: .5f, lip: .35f);
        Lens(canvas, x, y - 18, Palette.Hex("#FF6A5E"), turn + 1, beat);
        Lens(canvas, x, y + 32, Palette.Hex("#7FF0A8"), turn, beat);
    }

    /// <summary>
    /// The dark disc is painted on all beats and the lit one is laid over it with light 1 or 0, so
    /// an unlit lens still shows. Both drawings use the same path, which is disposed of on return;
    /// they must have run by then.
    /// </summary>
    private static void Lens(SKCanvas canvas, float x, float y, SKColor colour, int turn, Beat beat)
    {
        using var lens = Shapes.Circle(0, 0, 16);
        var dark = Palette.Mix(colour, Palette.Hex("#1B2356"), .72f);
        canvas.At(x, y, 1, () => canvas.Fill(lens, dark));
        canvas.Moves(
            beat,
            x,
            y,
            b => new(Light: b.IsOn(turn, 2) ? 1 : 0),
            () =>
            {
                canvas.Glow(0, 0, 90, colour, .9f);
                canvas.Fill(lens, Palette.Mix(colour, SKColors.White, .35f));
            }
        );
    }

    private static void Platform(SKCanvas canvas, Beat beat)
    {
        using var ground = Scenery.Hill(
            Stage.Left,
            Stage.Right,
            Stage.Below,
            736,
            726,
            722,
            726,
            736
        );
        canvas.Sheet(ground, "#7288BE", "#303E80", lift: -6, shadow: .5f, lip: .45f);
        canvas.Inside(
            ground,
            () =>
            {
                foreach (
                    var (x, colour) in new[]
                    {
                        (100f, Palette.Rose),
                        (540f, Palette.Amber),
                        (980f, Palette.Teal),
                    }
                )
                    canvas.At(
                        x,
                        790,
                        1,
                        () =>
                        {
                            // The scale has to come before the glow: it flattens a circle of
                            // radius 210 to 63 units high, like light lying on wet ground.
                            canvas.Scale(1, .3f);
                            canvas.Glow(0, 0, 210, colour, .75f);
                        }
                    );
            }
        );
        foreach (
            var (x, y, late) in new[]
            {
                (90f, 784f, 0f),
                (350f, 770f, .5f),
                (560f, 800f, .25f),
                (740f, 768f, .7f),
                (1000f, 790f, .4f),
            }
        )
            Ripple(canvas, x, y, late, beat);
    }

    /// <summary>
    /// Late shifts a ring by part of a beat, so that the five puddles don't spread in step.
    /// </summary>
    private static void Ripple(SKCanvas canvas, float x, float y, float late, Beat beat)
    {
        canvas.Moves(beat, x, y, b => Spread(b.Late(late)), Draw);

        Move Spread(Beat b)
        {
            // Age is the fraction of the current beat, and Floor keeps it from 0 up to 1 even for
            // a negative count. At .5 the ring has .62 of its size and half its light; near 1 it
            // has faded out, which hides the jump back to the start.
            float age = b.Count - MathF.Floor(b.Count);
            return new(Wide: .24f + .76f * age, High: .24f + .76f * age, Light: 1 - age);
        }

        void Draw()
        {
            using var ring = Shapes.Oval(0, 0, 58, 15);
            canvas.Stroke(ring, Palette.Hex("#DCE8FF").Opacity(.8f), 4);
        }
    }

    /// <summary>Bands of drops that all fall by their own height in half a beat, so that it never stops raining.</summary>
    private static void Rain(SKCanvas canvas, Beat beat)
    {
        const float high = 330;
        // Four bands are stacked from -330 to 990. At the end of a fall each has reached the place
        // where the one below it began, and since their drops are identical the jump back can't be
        // seen. The extra band above the top fills the gap that the fall opens.
        for (int band = -1; band < 3; band++)
            canvas.Moves(
                beat,
                Stage.Middle,
                band * high,
                b => new(Up: -high * (b.Count * 2 - MathF.Floor(b.Count * 2))),
                () => Drops(canvas, high),
                loop: 1
            );
    }

    private static void Drops(SKCanvas canvas, float high)
    {
        // The fixed seed gives all bands and frames the same drops, which the seamless fall in
        // Rain needs. The order of the Next calls matters too, as swapping them would rearrange
        // the pattern.
        var chance = new Chance(4);
        for (int i = 0; i < 44; i++)
        {
            // X is centred on 0 because Rain places the band at the middle of the stage. One
            // number, near, sets length, opacity and thickness together: with near from 0 to 1 a
            // drop grows from 22 to 48 long and from 3 to 5 thick.
            float x = (chance.Next() - .5f) * (Stage.Right - Stage.Left),
                near = chance.Next(),
                y = chance.Next() * high,
                length = 22 + 26 * near;
            using var drop = Paints.Stroke(
                Palette.Hex("#D6E4FF").Opacity(.22f + .3f * near),
                3 + 2 * near
            );
            canvas.DrawLine(x, y, x - length * .26f, y + length, drop);
        }
    }

    /// <summary>
    /// The flag inRain belongs with the Rain layer, which is drawn separately, so the two should
    /// change together.
    /// </summary>
    private static void Audience(SKCanvas canvas, Beat beat) =>
        Townsfolk.FirstRow(canvas, 894, Palette.Hex("#1B2356"), beat, 1, inRain: true);
}
