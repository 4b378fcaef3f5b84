/*
 * Draws a paper lantern once for each step of the countdown, with another text on it, and saves
 * the pictures as one album. All have the same frame, so one can take the place of another without
 * a jump. Draw lays the lit paper first, then ribs, tassel and caps, and the text at the end, so
 * that nothing crosses it. The parts take their places from the lantern's half width and half
 * height.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>
/// The last beats before a song: a lantern hangs over the lanes, and the number is a shadow on its paper.
/// </summary>
public static class Countdown
{
    /// <summary>
    /// Measured from the middle: the paper is 524 wide and 452 high.
    /// </summary>
    private const float Wide = 262;
    private const float High = 226;

    public static void Save(string content)
    {
        var album = new Album("pictures/countdown");
        // The word gets 250 instead of 380, because three signs have to fit on the same paper.
        foreach (
            var (name, text, size) in new[]
            {
                ("3", "3", 380),
                ("2", "2", 380),
                ("1", "1", 380),
                ("go", "Go!", 250),
            }
        )
            album.Add(name, new(-300, -290, 300, 400), canvas => Draw(canvas, text, size));
        album.Save(content);
    }

    private static void Draw(SKCanvas canvas, string text, float size)
    {
        SKColor[] fire =
        [
            SKColors.White,
            Palette.Glow,
            Palette.Hex("#FFDF94"),
            Palette.Amber,
            Palette.Ember,
        ];
        using var paper = Shapes.Oval(0, 0, Wide, High);
        // One stop for each colour of the list above. The radius of about 278 goes past the
        // paper's 262, so the edge at the sides is not yet wholly Ember.
        using var light = Paints.Radial(0, -10, Wide * 1.06f, fire, [0, .34f, .6f, .86f, 1]);
        canvas.Sheet(paper, light, lift: 16, shadow: .7f, lip: 0);
        canvas.Inside(paper, () => DrawRibs(canvas));
        DrawTassel(canvas);
        DrawCap(canvas, -High, 96);
        DrawCap(canvas, High, 80);
        DrawShadow(canvas, text, size);
    }

    private static void DrawRibs(SKCanvas canvas)
    {
        for (int i = -3; i <= 3; i++)
        {
            // Ribs lie 61 apart. The bend grows with the distance from the middle: the rib at 0 is
            // straight, those above bow upwards and those below downwards, which makes the paper
            // look round.
            float y = i * High * .27f;
            using var rib = Shapes.Svg($"M {-Wide},{y} Q 0,{y + i * 16} {Wide},{y}");
            canvas.Stroke(rib, Palette.Ember.Opacity(.28f), 5);
        }
    }

    private static void DrawCap(SKCanvas canvas, float y, float half)
    {
        // The trim is as long as the cap is wide and its round ends stick out, so it is drawn
        // within Inside.
        using var cap = Shapes.Between(-half, y - 24, half, y + 24, 17);
        using var trim = Shapes.Capsule(-half, y + 10, half, y + 10, 4);
        canvas.Sheet(cap, Palette.Berry, Palette.BerryDark, lift: 6, lip: .35f);
        canvas.Inside(cap, () => canvas.Fill(trim, Palette.AmberLight));
    }

    private static void DrawTassel(SKCanvas canvas)
    {
        // Starts 44 below the paper's edge, at 270. The threads end near 370, which is why the
        // frame in Save goes down to 400 but up only to 290.
        const float y = High + 44;
        using var threads = Shapes
            .Svg("M -14,0 C -24,40 -30,64 -32,92 C -12,100 12,100 32,92 C 30,64 24,40 14,0 Z")
            .At(0, y);
        // These lines end at 104, below the threads, and are cut at their hem by Inside.
        using var gaps = Shapes.Svg("M -6,30 L -12,104 M 6,30 L 12,104").At(0, y);
        using var bead = Shapes.Circle(0, y, 18);
        canvas.Sheet(threads, Palette.Berry, Palette.BerryDark, lift: 6);
        canvas.Inside(threads, () => canvas.Stroke(gaps, Palette.BerryDark, 4));
        canvas.Sheet(bead, Palette.AmberLight, Palette.Amber, lift: 4, lip: .5f);
    }

    private static void DrawShadow(SKCanvas canvas, string text, float size)
    {
        using var letters = Words.Outline(text, 0, 0, size, Fonts.Title, .5f);
        // A wider, blurred copy goes below the sharp letters, so that they look like a shadow cast
        // on paper.
        using var soft = Paints.Fill(Palette.Ember.Opacity(.6f)).Thicker(16).Blur(9);
        canvas.DrawPath(letters, soft);
        canvas.Fill(letters, Palette.BerryDark);
    }
}
