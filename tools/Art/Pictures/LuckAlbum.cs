/*
 * Draws the lucky star, lit and unlit, the hand, and the shadow for a skill that is still filling
 * up, and saves them as one album. Both stars go through DrawStar and DrawFace, where a flag
 * changes colours, glow and eyes but not the size or place of rays and star. All pictures lie
 * around the origin, so they can be stacked.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>What helps the player for a while: lucky stars, and the skills of characters.</summary>
public static class LuckAlbum
{
    public static void Save(string content)
    {
        var album = new Album("pictures/luck");
        album.Add("star", canvas => DrawStar(canvas, isLit: true));
        album.Add("star-off", canvas => DrawStar(canvas, isLit: false));
        album.Add("hand", DrawHand);
        album.Add("shadow", DrawShadow);
        album.Save(content);
    }

    /// <summary>It must not be taken for a note: it is gold, has rays and smiles.</summary>
    private static void DrawStar(SKCanvas canvas, bool isLit)
    {
        // The glow must come first, or it would wash over the star.
        if (isLit)
            canvas.Glow(0, 0, 150, Palette.Glow, .9f);
        using var rays = Shapes.Star(104, .8f, 10, .1f, 18);
        using var star = Shapes.Star(82, .56f, 5, .34f).At(0, 4);
        if (isLit)
            canvas.Sheet(rays, SKColors.White, Palette.AmberLight, lift: 6, lip: 0);
        else
            canvas.Sheet(rays, "#B9A6DE", "#8C76BC", lift: 6, lip: 0);
        // The sheet that follows covers the inner half of this stroke, so a rim of 6 remains.
        canvas.Stroke(star, isLit ? "#E4702A" : "#5C4793", 12);
        if (isLit)
            canvas.Sheet(star, "#FFD964", "#FF9E2C", shadow: 0, lip: .6f);
        else
            canvas.Sheet(star, "#DCCBF0", "#A894CF", shadow: 0, lip: .4f);
        DrawFace(canvas, isLit);
    }

    private static void DrawFace(SKCanvas canvas, bool isAwake)
    {
        var ink = Palette.Hex(isAwake ? "#7A2B1E" : "#4A3A7E");
        foreach (int side in new[] { -1, 1 })
        {
            // Open eyes are closed shapes and can be filled. Sleeping ones are open curves, which
            // need a stroke, since a fill would close them into a sliver.
            using var eye = isAwake
                ? Shapes.Oval(side * 19, 2, 7, 10)
                : Shapes.Svg("M -9,0 C -5,6 5,6 9,0").At(side * 19, 2);
            if (isAwake)
                canvas.Fill(eye, ink);
            else
                canvas.Stroke(eye, ink, 5);
        }
        using var mouth = Shapes.Svg("M -12,18 C -7,29 7,29 12,18");
        canvas.Stroke(mouth, ink, 6);
    }

    /// <summary>Lies over a skill that still fills up.</summary>
    private static void DrawShadow(SKCanvas canvas)
    {
        using var disc = Shapes.Circle(0, 0, 49);
        // At .62 the skill beneath stays visible.
        canvas.Fill(disc, Palette.Night0.Opacity(.62f));
    }

    /// <summary>The forefinger points upwards, the others are curled.</summary>
    private static void DrawHand(SKCanvas canvas) =>
        canvas.At(
            0,
            0,
            1,
            () =>
            {
                // Joined into one shape, so that the stroke runs around the hand and not around
                // each finger. The forefinger reaches up to -78, the next one only to -26. A
                // radius of half the width makes the fingertips round.
                using var hand = Scissors.Union(
                    Shapes.Between(-40, -78, -14, 30, 13),
                    Shapes.Between(-16, -26, 10, 30, 13),
                    Shapes.Between(8, -20, 33, 30, 12),
                    Shapes.Between(30, -10, 53, 34, 11),
                    Shapes.RoundRect(-40, 0, 93, 62, 26),
                    Shapes.Capsule(-58, 2, -30, 34, 13)
                );
                canvas.Stroke(hand, Palette.Hex("#A8643C"), 11);
                canvas.Sheet(hand, Palette.Paper, Palette.PaperLow, shadow: 0, lip: .5f);
                // The union swallows the borders between the fingers, so these lines bring them
                // back. They stand where neighbours overlap: -16 to -14, 8 to 10, and 30 to 33.
                foreach (int x in new[] { -14, 9, 31 })
                {
                    using var fold = Shapes.Capsule(x, 2, x, 20, 2);
                    canvas.Fill(fold, "#D9A878");
                }
            },
            -14
        );
}
