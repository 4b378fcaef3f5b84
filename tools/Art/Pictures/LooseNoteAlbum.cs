namespace Lanternfall.Art.Pictures;

/// <summary>Notes that nobody sings. Neither has the paper rim of the others, and each has one shape for all lanes.</summary>
public static class LooseNoteAlbum
{
    public const string Place = "pictures/loose";

    public static void Save(string content)
    {
        var album = new Album(Place);
        album.Add("soot", DrawSoot);
        album.Add("puff", DrawPuff);
        album.Add("spark", DrawSpark);
        album.Save(content);
    }

    /// <summary>It glows like a coal and scowls, so that nobody takes it for something to catch.</summary>
    private static void DrawSoot(SKCanvas canvas)
    {
        using var body = Shapes.Star(78, .8f, 11, .12f);
        using var heat = Paints.Fill(Palette.Hex("#FF4A3A").Opacity(.9f)).Thicker(22).Blur(13);
        canvas.DrawPath(body, heat);
        canvas.Stroke(body, Palette.Hex("#FF6A45"), 13);
        canvas.Sheet(body, "#5B2F74", "#1A0A33", shadow: 0, lip: .25f);
        foreach (int side in new[] { -1, 1 })
        {
            using var eye = Shapes.Svg("M -17,-13 C -6,-10 8,-2 15,6 C 13,20 -14,21 -17,-13 Z");
            canvas.At(
                side * -25,
                2,
                1,
                () =>
                {
                    canvas.Scale(side, 1);
                    canvas.Fill(eye, Palette.Glow);
                    using var pupil = Shapes.Circle(2, 7, 6);
                    canvas.Fill(pupil, Palette.Outline);
                }
            );
        }
        using var mouth = Shapes.Svg("M -15,38 C -6,28 6,28 15,38");
        canvas.Stroke(mouth, Palette.Glow, 7);
    }

    /// <summary>One of the flakes that it bursts into.</summary>
    private static void DrawPuff(SKCanvas canvas)
    {
        using var flake = Shapes.Star(30, .82f, 7, .16f);
        canvas.Fill(flake, Palette.Hex("#4A2466").Opacity(.9f));
    }

    private static void DrawSpark(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 100, Palette.Amber, .95f);
        using var rays = Shapes.Star(70, .34f, 4, .1f);
        using var heart = Shapes.Star(40, .4f, 4, .14f);
        canvas.Stroke(rays, "#FF9E2C", 8);
        canvas.Sheet(rays, "#FFE9A0", "#FFC04A", shadow: 0, lip: .4f);
        canvas.Fill(heart, SKColors.White);
    }
}
