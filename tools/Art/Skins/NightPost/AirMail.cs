/*
 * Paints a pause card as an envelope with a striped edge, a postmark and a stamp. The stripes
 * cross the whole letter and a plain sheet then covers all but the border, so the sheet must
 * follow them. The stamp comes last and overlaps the ends of the postmark.
 */
namespace Lanternfall.Art.Skins.NightPost;

/// <summary>A letter that waits to be read on.</summary>
public sealed class AirMail : PauseSet
{
    protected override void Draw(SKCanvas canvas)
    {
        using var letter = Shapes.RoundRect(Card, 22);
        // The inset of 26 is the width of the striped border that stays visible.
        using var sheet = Shapes.RoundRect(SKRect.Inflate(Card, -26, -26), 10);
        canvas.Sheet(letter, "#FFF8E6", "#FFE6BC", lift: 14, shadow: .7f, lip: 0);
        canvas.Inside(letter, () => DrawStripes(canvas));
        canvas.Sheet(sheet, "#FFFDF4", "#FFEFD2", lift: 0, shadow: 0, lip: 0);
        DrawPostmark(canvas);
        canvas.At(296, -388, 1, () => DrawStamp(canvas), 6);
    }

    private static void DrawStripes(SKCanvas canvas)
    {
        for (int i = 0; i < 40; i++)
        {
            // Each stripe is 34 wide and leans at 45 degrees. Steps of 68 leave a gap of the same
            // 34, where the letter shows through.
            using var stripe = Shapes
                .Svg("M 0,-460 L 34,-460 L -926,500 L -960,500 Z")
                .At(-450 + i * 68, 0);
            canvas.Fill(stripe, i % 2 == 0 ? "#DF3A63" : "#3A8FD8");
        }
    }

    private static void DrawStamp(SKCanvas canvas)
    {
        using var paper = Perforated(-96, -112, 96, 112);
        using var picture = Shapes.Between(-74, -90, 74, 90, 6);
        using var moon = NoteShapes.Of(0).At(0, 0, .8f);
        canvas.Sheet(paper, "#FFFFFF", "#FFF0D6", lift: 7, shadow: .5f, lip: 0);
        canvas.Sheet(picture, "#6B50B2", "#2C2370", shadow: 0, lip: 0);
        canvas.Glow(0, 0, 90, Palette.Amber, .7f);
        canvas.Sheet(moon, "#FFF3C9", "#FFD886", shadow: 0, lip: 0);
    }

    /// <summary>Three waves that run up to the stamp.</summary>
    private static void DrawPostmark(SKCanvas canvas)
    {
        // The waves end at x 220, while the stamp's left edge lies near 200, so it hides their
        // ends.
        using var mark = Shapes.Svg(
            "M 60,-340 q 20,-16 40,0 t 40,0 t 40,0 t 40,0 M 60,-320 q 20,-16 40,0 t 40,0 t 40,0 t 40,0 M 60,-300 q 20,-16 40,0 t 40,0 t 40,0 t 40,0"
        );
        canvas.Stroke(mark, Palette.Quiet.Opacity(.55f), 5);
    }

    /// <summary>Paper with the bites of a stamp all around.</summary>
    public static SKPath Perforated(float left, float top, float right, float bottom)
    {
        const float gap = 21.4f;
        using var sheet = Shapes.Between(left, top, right, bottom, 2);
        using var measure = new SKPathMeasure(sheet, forceClosed: true);
        // Rounding to a whole number keeps the bites even all the way round. The stamp of 192 by
        // 224 has an outline of about 830, which gives 39 bites.
        int count = (int)MathF.Round(measure.Length / gap);
        var bites = Enumerable
            .Range(0, count)
            .Select(i => measure.GetPosition((i + .5f) * measure.Length / count))
            .Select(place => Shapes.Circle(place.X, place.Y, 6.5f));
        // The query is lazy and reads measure, so it has to be run here, before measure is
        // disposed.
        return sheet.Without([.. bites]);
    }
}
