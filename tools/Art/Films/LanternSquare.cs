/*
 * Draws the square at one beat, from back to front: sky, layers, crowd and lanterns, foreground,
 * then a sheet of night with holes in it, and on top of that what has to stay bright in the dark.
 * Follow finds the camera that the whole scene shares, while wind and confetti go straight onto
 * the frame. LampWires brings the lanterns and the goals of the notes, SmallFlame brings the
 * singer, and their beats have to agree with the ones here.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Stages;
using Lanternfall.Art.Stages.Places;

namespace Lanternfall.Art.Films;

/// <summary>The market square loses its light, and gets it back from the smallest lantern.</summary>
public static class LanternSquare
{
    private const float Wind = 6,
        Dark = 12,
        Song = 16,
        Answer = 20,
        Feast = 24;
    /// <summary>
    /// FirstLight goes on to the next scene at this beat, and Follow spreads its last slow push
    /// from Feast to here.
    /// </summary>
    public const float End = 28;

    /// <summary>
    /// The holes, the rings, the notes and the close-up are placed from this point, and the crowd
    /// takes its X from it, so they move along when it changes.
    /// </summary>
    private const float WickX = Stage.Middle,
        WickY = 655,
        WickSize = .62f;

    /// <summary>When each layer of the square goes dark and is lit again.</summary>
    private static readonly Dictionary<string, (float Out, float Lit)> Turns = new()
    {
        ["far-houses"] = (9, 22.6f),
        ["near-houses"] = (10, 22),
        ["stalls"] = (10.8f, 21.3f),
        ["clock-tower"] = (11.4f, 23.5f),
        ["cobbles"] = (11, 22.5f),
        ["audience"] = (11, 22.5f),
    };

    /// <summary>The four notes of the song: when they are sung, and where they wait until all are there.</summary>
    private static readonly (float Beat, float X, float Y)[] Notes =
    [
        (16, -120, -95),
        (17, 122, -80),
        (17.5f, -62, -150),
        (17.75f, 66, -142),
    ];

    /// <summary>
    /// X counts from WickX, Y does not count from WickY. They are drawn in this order, so the two
    /// small ones come first and stand behind. DrawEyes reads the same rows to put the eyes where
    /// the bodies are.
    /// </summary>
    private static readonly (float X, float Y, float Size, int Who)[] Crowd =
    [
        (-132, 724, 1.2f, 6),
        (136, 720, 1.25f, 9),
        (-420, 752, 1.5f, 7),
        (426, 756, 1.45f, 4),
        (-338, 772, 1.6f, 2),
        (342, 770, 1.6f, 5),
        (-252, 756, 1.5f, 1),
        (258, 752, 1.55f, 8),
        (-166, 774, 1.55f, 10),
        (172, 776, 1.6f, 3),
    ];

    public static void Draw(SKCanvas canvas, Frame frame, float beat)
    {
        var camera = Follow(frame, beat);
        // Blows fully from 8.5 to 11, while the lanterns go out, and is 0 from 13 on.
        float wind = Ease.Smooth(beat, Wind, 8.5f) * (1 - Ease.Smooth(beat, 11, 13));
        // The town holds its breath in the dark.
        var pace = new Beat(beat is > 7.99f and < Feast ? 7.99f : beat);
        camera.Show(canvas, 0, () => DrawSky(canvas, beat));
        // A layer without a row in Turns is not drawn here at all, so a new one needs its beats
        // there.
        foreach (var layer in MarketSquare.Stage.Layers.Where(layer => layer.Depth <= 1))
            if (Turns.TryGetValue(layer.Name, out var turn))
                camera.Show(
                    canvas,
                    layer.Depth,
                    () => Dimmed(canvas, Lit(beat, turn), () => layer.Draw(canvas, pace))
                );
        camera.Show(
            canvas,
            1,
            () =>
            {
                // The crowd shares the beats of the stalls: it darkens from 10.8 and is lit from
                // 21.3.
                Dimmed(canvas, Lit(beat, Turns["stalls"]), () => DrawCrowd(canvas, beat));
                LampWires.Draw(canvas, beat, wind);
            }
        );
        camera.Show(
            canvas,
            1.3f,
            () =>
                Dimmed(
                    canvas,
                    Lit(beat, Turns["audience"]),
                    () => MarketSquare.Stage.DrawInFront(canvas, pace)
                )
        );
        // Has to come after all that the dark should cover. What follows is drawn over the night
        // and keeps its own light.
        DrawNight(canvas, frame, camera, beat);
        // The same depth as the lanterns, so that the notes land on them wherever the camera
        // stands.
        camera.Show(
            canvas,
            1,
            () =>
            {
                DrawEyes(canvas, beat);
                DrawRings(canvas, beat);
                StageLight.Spot(canvas, WickX, 790, 110, .8f);
                SmallFlame.Performance.Draw(canvas, beat, WickX, WickY, WickSize);
                DrawNotes(canvas, beat);
            }
        );
        DrawWind(canvas, frame, beat, wind);
        if (beat > Feast)
            DrawConfetti(canvas, frame, beat - Feast);
    }

    /// <summary>
    /// Each Way starts from the result of the one before, and a step whose beats have not come
    /// changes nothing, so the steps must stay in the order of their beats. The first begins at
    /// -.6, so the camera is already moving when the film opens.
    /// </summary>
    private static FilmCamera Follow(Frame frame, float beat)
    {
        var rest = new SKPoint(Stage.Middle, frame.IsWide ? 402 : 190);
        var lanterns = frame.IsWide ? new SKPoint(800, 210) : new SKPoint(640, -160);
        var near = new SKPoint(WickX, WickY - (frame.IsWide ? 20 : 30));
        var above = new SKPoint(Stage.Middle, frame.IsWide ? 330 : 120);
        var target = Way(lanterns, rest, Ease.Smooth(beat, -.6f, 5.6f));
        target = Way(target, near, Ease.Smooth(beat, 11, 14));
        target = Way(target, above, Ease.Smooth(beat, 19.4f, 22.5f));
        target = Way(target, rest, Ease.Smooth(beat, 23, Feast + .3f));
        // Push is added up from here on. In a wide frame it falls from 1.62 to 1, then gains .12,
        // 1.1 and .2, and stands at 2.42 at beat 19.4.
        float push = 1 + (frame.IsWide ? .62f : .42f) * (1 - Ease.Smooth(beat, -.6f, 5.6f));
        push += .12f * Ease.Smooth(beat, 7, 12);
        float closeUp = frame.IsWide ? 1.1f : .8f;
        push += closeUp * Ease.Smooth(beat, 11, 14.5f);
        push += .2f * Ease.Smooth(beat, 15, 19.4f);
        // Takes back the close-up and .22 more, which brings both shapes of frame to the same 1.1:
        // 2.42 - 1.32 when wide, 2.12 - 1.02 when upright.
        push -= (closeUp + .22f) * Ease.Smooth(beat, 19.4f, 23);
        // Leans in just before the feast and lets go on its first beat.
        push += .1f * Ease.Smooth(beat, 23, 23.9f) * (1 - Ease.Spring(beat - Feast));
        push += .05f * Ease.Part(beat, Feast, End);
        return new(rest, frame.IsWide ? 1.26f : 1.32f, target, push);
    }

    private static SKPoint Way(SKPoint from, SKPoint to, float way) =>
        new(Pose.Mix(from.X, to.X, way), Pose.Mix(from.Y, to.Y, way));

    /// <summary>
    /// Before 13 only Out counts, from then on only Lit. This needs Out + .5 to be no later than 13
    /// and Lit no earlier; the clock tower, the last to go, is dark at 11.9.
    /// </summary>
    private static float Lit(float beat, (float Out, float Lit) turn) =>
        beat < Dark + 1
            ? 1 - Ease.Part(beat, turn.Out, turn.Out + .5f)
            : Ease.Part(beat, turn.Lit, turn.Lit + .4f);

    /// <summary>From 0, where only shapes are left, to 1.</summary>
    private static void Dimmed(SKCanvas canvas, float light, Action draw)
    {
        // At full light the filter would change nothing, so no layer is made.
        if (light >= 1)
        {
            draw();
            return;
        }
        // The filter multiplies each channel by this colour and adds black, which is nothing. At
        // light 0 red keeps 90/255, about .35, and blue 154/255, about .6, so everything turns
        // violet; white, at light 1, would leave the colours as they are.
        var left = Palette.Mix(Palette.Hex("#5A4C9A"), SKColors.White, light);
        using var filter = SKColorFilter.CreateLighting(left, SKColors.Black);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        draw();
        canvas.Restore();
    }

    /// <summary>The sky of the square goes on upwards, sheet behind sheet.</summary>
    private static void DrawSky(SKCanvas canvas, float beat)
    {
        Dimmed(
            canvas,
            Lit(beat, (10.5f, 23)),
            () =>
            {
                MarketSquare.Glow(canvas);
                // The openings grow from sheet to sheet, so each leaves the rim of the one before
                // in sight. In the other order the narrowest would cover the rest.
                Open(430, 430, 11, "#6B3F9E", "#C4628F");
                Open(560, 600, 12, "#4A2E88", "#8E4A96");
                Open(720, 800, 14, "#35246F", "#40297F");
                Open(900, 1010, 15, "#241959", "#2B1D66");
                Scenery.Stars(canvas, new SKRect(-500, -1100, 1600, 260), 130, 21);
                if (beat > Feast - .5f)
                    StageLight.Rays(
                        canvas,
                        Stage.Middle,
                        390,
                        .8f * Ease.Spring(beat - Feast + .2f)
                    );
            }
        );

        void Open(float radiusX, float radiusY, int bows, string top, string bottom)
        {
            using var sheet = Shapes.Frame(
                new SKRect(-900, -1500, 2000, 1200),
                Stage.Middle,
                400,
                radiusX,
                radiusY,
                bows,
                .05f,
                bows * .7f
            );
            canvas.Sheet(sheet, top, bottom, lip: 0);
        }
    }

    /// <summary>Darkness over all, with holes where somebody still shines.</summary>
    private static void DrawNight(SKCanvas canvas, Frame frame, FilmCamera camera, float beat)
    {
        // Closes in from 10.5 to 13, starts to lift at 21.5 and is gone at 23.8, just before the
        // feast.
        float night = Ease.Smooth(beat, 10.5f, 13) * (1 - Ease.Smooth(beat, 21.5f, 23.8f));
        if (night <= 0)
            return;
        // The holes are cut with DstOut, which erases what is already there. In a layer of its own
        // that is only the dark; straight on the canvas it would be the picture.
        using var layer = new SKPaint();
        canvas.SaveLayer(layer);
        canvas.DrawColor(Palette.Hex("#0D0929").Opacity(.9f * night));
        camera.Show(
            canvas,
            1,
            () =>
            {
                Clear(new(WickX, WickY), LightOfWick(beat));
                foreach (var (place, radius) in LampWires.Light(beat))
                    Clear(place, radius);
            }
        );
        canvas.Restore();
        camera.Show(
            canvas,
            1,
            () =>
                canvas.Glow(
                    WickX,
                    WickY,
                    LightOfWick(beat) * 1.1f,
                    Palette.Hex("#FF9C4A"),
                    .55f * night
                )
        );

        void Clear(SKPoint place, float radius)
        {
            // Takes away as much as its alpha says: all in the centre, .75 at 45 percent of the
            // radius, nothing at the rim. Where holes overlap, each takes its share of what is
            // left, so .75 twice leaves a sixteenth of the dark.
            using var hole = Paints.Radial(
                place.X,
                place.Y,
                radius,
                [SKColors.Black, SKColors.Black.Opacity(.75f), SKColors.Black.Opacity(0)],
                [0, .45f, 1]
            );
            canvas.DrawCircle(place, radius, hole.Blend(SKBlendMode.DstOut));
        }
    }

    /// <summary>How far it reaches: each note that he sings carries it further.</summary>
    private static float LightOfWick(float beat)
    {
        // The wind brings it from 420 down to 190. The springs then add up to 260, 320, 380 and
        // 570, starting at 16, 17, 17.75 and 19, beats on which SmallFlame changes its pose, too.
        float reach = 420 - 230 * Ease.Smooth(beat, 11, 13);
        reach += 70 * Ease.Spring(beat - 16);
        reach += 60 * Ease.Spring(beat - 17);
        reach += 60 * Ease.Spring(beat - 17.75f);
        reach += 190 * Ease.Spring((beat - 19) * .7f);
        return reach * (1 + .03f * MathF.Sin(beat * 8));
    }

    private static void DrawCrowd(SKCanvas canvas, float beat)
    {
        bool dances = beat is < Wind + 2 or > Feast - .5f;
        foreach (var (x, y, size, who) in Crowd)
        {
            // Late by 0 to .27 beats, so that they do not hop as one; number 7, for example, has 7
            // % 4 = 3 and is .27 late.
            var own = new Beat(beat - who % 4 * .09f);
            // Half a sine for each count: highest in the middle and back on the ground when the
            // next one starts.
            float hop = dances
                ? (beat > Feast ? 34 : 15)
                    * MathF.Sin(MathF.PI * (own.Count - MathF.Floor(own.Count)))
                : 0;
            // Odd numbers turn one way and even ones the other.
            float turn = dances ? 6 * own.Swing * (who % 2 * 2 - 1) : 0;
            canvas.At(WickX + x, y - hop, size, () => Townsperson.Draw(canvas, who), turn);
        }
    }

    /// <summary>All that is seen of a crowd in the dark.</summary>
    private static void DrawEyes(SKCanvas canvas, float beat)
    {
        float seen = Ease.Smooth(beat, 12, 12.8f) * (1 - Ease.Smooth(beat, 16.6f, 18));
        if (seen <= 0)
            return;
        using var white = Paints.Fill(Palette.Glow.Opacity(seen));
        using var pupil = Paints.Fill(Palette.Outline.Opacity(seen));
        foreach (var (x, y, size, who) in Crowd)
        {
            // One round takes 1.9 / .8, about 2.4 beats, and the eyes are nearly shut for .16 / .8
            // = .2 beats of it. The number shifts the round, so they do not all blink together.
            float blink = (beat * .8f + who * .37f) % 1.9f;
            float open =
                beat < 12.3f + who * .13f ? 0
                : blink < .16f ? .12f
                : 1;
            // After 15 everybody looks at Wick. X counts from him, so one on the left has a
            // negative X and looks right.
            float look =
                beat > 15 ? -Math.Sign(x)
                : MathF.Sin(beat * 2 + who) > 0 ? 1
                : -1;
            // Place and size are those of the body in DrawCrowd, which does not hop from 8 to
            // 23.5, so the eyes stay in the faces.
            canvas.At(
                WickX + x,
                y,
                size,
                () =>
                {
                    foreach (int side in new[] { -8, 8 })
                    {
                        canvas.DrawOval(side, -24, 5.4f, 6.8f * open, white);
                        canvas.DrawOval(side + 2 * look, -24, 2.9f, 4 * open, pupil);
                    }
                }
            );
        }
    }

    /// <summary>Sound runs outwards.</summary>
    private static void DrawRings(SKCanvas canvas, float beat)
    {
        foreach (float sung in new[] { 16, 17, 17.75f, 19, 19.4f })
        {
            float age = (beat - sung) / 1.6f;
            if (age is <= 0 or >= 1)
                continue;
            // Fast at first, then slower: at half its age a ring has gone three quarters of the
            // way, to a radius of 90 + 247.5.
            float way = 1 - (1 - age) * (1 - age);
            using var ring = Shapes.Circle(WickX, WickY, 90 + 330 * way);
            using var light = Paints
                .Stroke(Palette.Amber.Opacity(.6f * (1 - age)), 3 + 12 * (1 - age))
                .Blur(4)
                .Blend(SKBlendMode.Screen);
            canvas.DrawPath(ring, light);
        }
    }

    /// <summary>What he sings takes the shapes that players know, waits around him and flies up to the lanterns.</summary>
    private static void DrawNotes(SKCanvas canvas, float beat)
    {
        // Row i here, lantern i of LampWires and lane i belong together. LampWires picks four
        // lanterns, so a fifth row would make Goal fail.
        for (int i = 0; i < Notes.Length; i++)
        {
            var (sung, x, y) = Notes[i];
            var (goal, arrival) = LampWires.Goal(i);
            if (beat < sung || beat > arrival)
                continue;
            var mouth = new SKPoint(WickX, WickY + 20);
            var wait = new SKPoint(WickX + x, WickY + y + 6 * MathF.Sin(beat * 4 + i));
            float up = Ease.Part(beat, arrival - 1.1f, arrival);
            var at = Way(mouth, wait, Ease.Spring((beat - sung) * .8f));
            // The cube holds the note back and then lets it shoot off: half way through its last
            // 1.1 beats it has gone only an eighth of the way.
            at = Way(at, goal, up * up * up);
            // Grows to .3 within .2 beats, and from there to .3 * 2.2 = .66 when it reaches the
            // lantern.
            float size = .3f * Math.Min(1, (beat - sung) * 5) * (1 + 1.2f * up);
            canvas.Glow(at.X, at.Y, 260 * size, Palette.Lane[i], .8f);
            int lane = i;
            canvas.At(
                at.X,
                at.Y,
                size,
                () => Pictures.Notes.Draw(canvas, lane),
                12 * MathF.Sin(beat * 3 + i)
            );
        }
    }

    private static void DrawWind(SKCanvas canvas, Frame frame, float beat, float wind)
    {
        if (wind <= 0)
            return;
        // The same seed in each frame, so that a gust keeps its numbers while it moves. Another
        // call to Next, or another order, changes all the gusts.
        var chance = new Chance(5);
        for (int i = 0; i < 22; i++)
        {
            float start = chance.Next() * 3,
                y = (chance.Next() - .5f) * frame.Height,
                length = 160 + 260 * chance.Next();
            // Runs from 0 to 1 and starts again. This takes x from -.8 to .8 of the width, past
            // the edges at .5, and the sine in the stroke is 0 at both ends, so the jump back is
            // not seen.
            float way = (beat * (.55f + .3f * chance.Next()) + start) % 1.6f / 1.6f;
            float x = frame.Width * (way * 1.6f - .8f);
            using var gust = Shapes.Svg(
                $"M {x - length},{y} C {x - length * .6f},{y - 46} {x - length * .3f},{y + 40} {x},{y - 8} C {x + 50},{y - 34} {x + 46},{y - 74} {x + 14},{y - 66}"
            );
            canvas.Stroke(gust, Palette.Lilac.Opacity(.5f * wind * MathF.Sin(MathF.PI * way)), 5);
        }
    }

    private static void DrawConfetti(SKCanvas canvas, Frame frame, float beats)
    {
        var chance = new Chance(11);
        for (int i = 0; i < 90; i++)
        {
            // Pieces start between 1.15 and .05 of the height above the middle. The upper edge is
            // at .5, so some are in sight at once and the others fall in after them.
            float x = (chance.Next() - .5f) * frame.Width * 1.1f,
                fall =
                    frame.Height * (chance.Next() * 1.1f - 1.15f)
                    + beats * (200 + 160 * chance.Next()),
                turn = chance.Next() * 360 + beats * 140;
            using var snippet = Shapes
                .RoundRect(-13, -7, 26, 14, 4)
                .At(x + 30 * MathF.Sin(beats * 2 + i), fall, .7f + chance.Next() * .8f, turn);
            canvas.Sheet(
                snippet,
                Palette.LaneLight[i % 4],
                Palette.Lane[i % 4],
                lift: 3,
                shadow: .3f,
                lip: 0
            );
        }
    }
}
