/*
 * Draws the light and small pictures of one album and writes them below the content folder. Save
 * hands each picture's name and drawing method to the album and saves last, so a new picture has
 * to be added before that call. What fills a stage gets a fixed frame and keeps its empty edges,
 * while the small things are drawn around 0, 0, which becomes their pivot.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Light and small things with which every stage answers to the player. Soft as they are, they are stretched.</summary>
public static class AnswerAlbum
{
    public const string Place = "pictures/answers";

    /// <summary>How much larger the game shows what fills a stage.</summary>
    public const float Stretched = 5;

    /// <summary>
    /// Half of the frame, so the picture is 324 by 216 pixels of the window, and 1620 by 1080 once
    /// multiplied by Stretched.
    /// </summary>
    private const float HalfWidth = 162,
        HalfHeight = 108;

    public static void Save(string content)
    {
        var album = new Album(Place);
        var all = new SKRect(-HalfWidth, -HalfHeight, HalfWidth, HalfHeight);
        album.Add("gloom", all, DrawGloom);
        album.Add("warmth", all, DrawWarmth);
        album.Add("lantern", DrawLantern);
        album.Add("firefly", canvas => DrawGlimmer(canvas, "#FFE79A"));
        album.Add("ember", canvas => DrawGlimmer(canvas, "#FF7A3A"));
        album.Save(content);
    }

    /// <summary>The lamps go down, and it gets red at the feet.</summary>
    private static void DrawGloom(SKCanvas canvas)
    {
        using var night = Paints.Vertical(
            -HalfHeight,
            HalfHeight,
            Palette.Hex("#0A0520").Opacity(.62f),
            Palette.Hex("#3A0A2E").Opacity(.6f),
            Palette.Hex("#B0203A").Opacity(.72f)
        );
        canvas.DrawPaint(night);
    }

    /// <summary>Three lamps from above.</summary>
    private static void DrawWarmth(SKCanvas canvas)
    {
        // Each pair holds the middle of a beam at its upper and its lower end: the outer two lean
        // outwards, from 70 to 112, and the middle one falls straight.
        foreach (var (from, to) in new[] { (-70f, -112f), (0f, 0f), (70f, 112f) })
        {
            // It widens from 14 to 88 and begins 8 above the frame and ends 12 below it, so that
            // its rounded ends lie outside the picture.
            using var beam = Shapes.RoundPolygon(
                2,
                (from - 7, -HalfHeight - 8),
                (from + 7, -HalfHeight - 8),
                (to + 44, HalfHeight + 12),
                (to - 44, HalfHeight + 12)
            );
            using var light = Paints.Vertical(
                -HalfHeight,
                HalfHeight * .8f,
                Palette.Hex("#FFE3A0").Opacity(.85f),
                Palette.Hex("#FFB23E").Opacity(.12f)
            );
            canvas.DrawPath(beam, light.Blur(7));
        }
    }

    private static void DrawLantern(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 90, Palette.Amber, .8f);
        using var paper = Shapes.Svg("M -20,-26 C -10,-34 10,-34 20,-26 L 15,26 L -15,26 Z");
        canvas.Sheet(paper, "#FFF0B8", "#FF9A3E", shadow: 0, lip: .4f);
    }

    private static void DrawGlimmer(SKCanvas canvas, string colour)
    {
        canvas.Glow(0, 0, 22, Palette.Hex(colour), 1);
        using var heart = Shapes.Circle(0, 0, 4.5f);
        canvas.Fill(heart, Palette.Glow);
    }
}
