/*
 * Paints the countdown pictures, choosing by step between a rising rocket and a burst of rays.
 * Steps 0 to 2 look up their offset in Heights and pass the step on to the fire; step 3 draws the
 * burst instead. The letters come last in each picture, so they stay readable over both.
 */
namespace Lanternfall.Art.Skins.Fireworks;

/// <summary>A rocket is lit, takes off, and bursts at "Go!".</summary>
public sealed class Rocket : CountdownSet
{
    /// <summary>How high it has come, by step.</summary>
    private static readonly float[] Heights = [64, 36, 8];

    protected override void Draw(SKCanvas canvas, int step)
    {
        if (step == 3)
            DrawFlower(canvas);
        else
            canvas.At(0, Heights[step], 1, () => DrawRocket(canvas, step));
        // The letters rise with the rocket, 14 below its offset: 78, 50, then 22. At the burst
        // they are centred and larger.
        float y = step == 3 ? 0 : Heights[step] + 14;
        using var letters = Letters(step, y, step == 3 ? 360 : 250);
        canvas.Stroke(letters, "#3A0F3A", 38);
        canvas.Stroke(letters, "#FFB23E", 16);
        canvas.Sheet(letters, "#FFFFFF", "#FFF0C2", shadow: 0, lip: 0);
    }

    private static void DrawRocket(SKCanvas canvas, int step)
    {
        using var stick = Shapes.Between(84, 100, 106, 330, 8);
        using var body = Shapes.Between(-118, -120, 118, 160, 24);
        using var tip = Shapes.RoundPolygon(26, (0, -286), (158, -96), (-158, -96));
        using var foot = Shapes.Between(-102, 140, 102, 178, 12);
        canvas.Sheet(stick, "#FFE9C4", "#C98F5A", lift: 6, shadow: .5f);
        // Painted after the stick but before foot and body, which cover the upper ends of fuse and
        // flames.
        DrawFire(canvas, step);
        canvas.Sheet(foot, "#FFE3A0", "#E8963A", lift: 6, shadow: .5f);
        canvas.Sheet(body, "#7A55D8", "#3E2790", lift: 14, shadow: .7f, lip: 0);
        canvas.Inside(body, () => DrawPaper(canvas));
        canvas.Sheet(tip, "#FF7F9D", "#C9344F", lift: 10, shadow: .5f, lip: .6f);
    }

    /// <summary>At first only the fuse burns.</summary>
    private static void DrawFire(SKCanvas canvas, int step)
    {
        if (step == 0)
        {
            using var fuse = Shapes.Svg("M 0,170 C 0,200 -34,196 -40,226");
            using var spark = Shapes.Star(34, .36f, 9, .04f).At(-42, 232);
            canvas.Stroke(fuse, "#E8C79A", 11);
            canvas.Fill(spark, Palette.Glow);
            return;
        }
        // Three flames nest from large to small. The outer one moves from y 222 at scale .96 in
        // step 1 to y 274 at scale 1.22 in step 2, so the fire grows with the step.
        foreach (
            var (colour, size) in new[] { ("#F2762E", 1f), ("#FFB23E", .74f), ("#FFF3C9", .44f) }
        )
        {
            using var flame = NoteShapes
                .Of(2)
                .At(0, 170 + 52 * size * step, size * (.7f + .26f * step), 180);
            canvas.Fill(flame, colour);
        }
    }

    private static void DrawPaper(SKCanvas canvas)
    {
        for (int i = 0; i < 4; i++)
        {
            using var star = Shapes.Star(17, .5f).At(i % 2 == 0 ? -88 : 88, i < 2 ? -62 : 112);
            canvas.Fill(star, Palette.AmberLight);
        }
        using var shade = Paints.Fill(Palette.Night0.Opacity(.25f));
        // Reaches past the right and lower edges of the body; the caller's clip trims it.
        canvas.DrawRect(84, -120, 40, 300, shade);
    }

    private static void DrawFlower(SKCanvas canvas)
    {
        for (int i = 0; i < 24; i++)
        {
            // Long and short rays alternate, 15 degrees apart, so 24 close the circle. The trails
            // start 110 from the centre and leave room for the letters.
            float reach = i % 2 == 0 ? 268 : 222;
            using var trail = Shapes.Svg($"M -5,-110 L 0,{-reach} L 5,-110 Z");
            using var star = Shapes.Star(i % 2 == 0 ? 22 : 14, .4f, 4, .1f).At(0, -reach);
            // Neighbours share a lane colour in pairs: rays 0 and 1 take lane 0, rays 2 and 3 lane
            // 1, and ray 8 starts again at lane 0.
            var tone = Tone.OfLane(i / 2 % 4);
            canvas.At(
                0,
                0,
                1,
                () =>
                {
                    canvas.Fill(trail, tone.Middle);
                    canvas.Fill(star, tone.Light);
                },
                i * 15
            );
        }
    }
}
