/*
 * Draws the game's name as paper letters on an arc, with a flame on each l, and saves it as a
 * picture. Letters shapes and places the glyphs, OnWick sets the flames on the finished candles,
 * and Solid joins everything into the outline for the backing. Draw then paints from back to
 * front: backing, letters, highlights, flames.
 */
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Pictures;

/// <summary>The name of the game, cut from paper; its two l are candles.</summary>
public static class Logo
{
    private const string Name = "Lanternfall";
    private const float Size = 156;

    /// <summary>
    /// Drawn around its origin, with the foot at 54. Both candles use this one path, so it must be
    /// neither changed nor disposed.
    /// </summary>
    private static readonly SKPath Flame = Shapes.Svg(
        "M 2,-84 C 18,-48 40,-24 40,12 C 40,38 22,54 0,54 C -22,54 -40,38 -40,12 C -40,-12 -14,-40 2,-84 Z"
    );

    private sealed record Letter(SKPath Shape, float Degrees, bool IsCandle);

    public static void Save(string content) =>
        PictureFile.Save(
            Path.Combine(content, "pictures/logo.webp"),
            new(-500, -160, 500, 140),
            Album.Sharpness,
            Draw
        );

    /// <summary>Around the middle of the base line.</summary>
    public static void Draw(SKCanvas canvas)
    {
        var letters = Letters();
        var flames = letters.Where(letter => letter.IsCandle).Select(OnWick).ToArray();
        // The gradient spans the bounds of the whole word, so the letters share one fire instead
        // of each having its own. The flames are left out of these bounds.
        var all = Scissors.Union(letters.Select(letter => letter.Shape).ToArray());
        var (top, bottom) = (all.TightBounds.Top, all.TightBounds.Bottom);
        using var fire = Paints.Vertical(
            top,
            bottom,
            Palette.Hex("#FFC84A"),
            Palette.Hex("#F9862E"),
            Palette.Hex("#DF4A4E")
        );
        DrawBacking(canvas, Solid(Scissors.Union([all, .. flames])));
        foreach (var letter in letters)
            canvas.DrawPath(letter.Shape, fire);
        // A loop of its own, so that no letter painted later covers the highlight of its
        // neighbour.
        foreach (var letter in letters)
            canvas.Crescent(letter.Shape, Palette.Glow.Opacity(.95f), Size * .014f, Size * .028f);
        foreach (var flame in flames)
            DrawFire(canvas, flame);
    }

    /// <summary>They stand on a shallow arc and lean outwards with it.</summary>
    private static List<Letter> Letters()
    {
        var widths = Name.Select(letter =>
                Words.Width($"{letter}", Size, Fonts.Title) + Size * .012f
            )
            .ToArray();
        float half = widths.Sum() / 2;
        float left = -half;
        var letters = new List<Letter>();
        for (int i = 0; i < Name.Length; i++)
        {
            float middle = left + widths[i] / 2;
            // Runs from nearly -1 at the first letter to nearly 1 at the last. Its square lowers
            // both ends alike, while its sign decides the lean: at .5 a letter drops by .25 * 156
            // * .16 = 6.24 and leans 3.5 degrees to the right.
            float along = middle / half;
            float degrees = along * 7;
            // The glyph starts half its width left of zero, so it turns around the middle of its
            // own foot.
            using var glyph = Words.Outline($"{Name[i]}", -widths[i] / 2, 0, Size, Fonts.Title);
            var shape = glyph.At(middle, along * along * Size * .16f, i == 0 ? 1.12f : 1, degrees);
            bool isCandle = Name[i] == 'l';
            letters.Add(new(isCandle ? Taller(shape) : shape, degrees, isCandle));
            left += widths[i];
        }
        return letters;
    }

    private static SKPath Taller(SKPath letter)
    {
        var bounds = letter.TightBounds;
        // The bottom is the fixed point, so the candle grows upwards and its foot stays on the
        // arc.
        return letter.Transformed(SKMatrix.CreateScale(1, 1.04f, bounds.MidX, bounds.Bottom));
    }

    private static SKPath OnWick(Letter candle)
    {
        var bounds = candle.Shape.TightBounds;
        // The origin of the flame lies 11.7 above the candle, but its foot hangs 54 * .3276 = 17.7
        // below that origin. So they overlap by about 6 and no gap opens.
        return Flame.At(
            bounds.MidX + Size * .032f,
            bounds.Top - Size * .075f,
            Size * .0021f,
            candle.Degrees
        );
    }

    /// <summary>Without the holes in letters.</summary>
    private static SKPath Solid(SKPath letters)
    {
        // In path data each outline begins with an M. Split there, the hole of an a becomes a
        // filled shape of its own, which vanishes in the union with the outline around it. The
        // piece before the first M is empty and is skipped.
        var outlines = letters
            .ToSvgPathData()
            .Split('M')
            .Skip(1)
            .Select(outline => Shapes.Svg("M" + outline));
        return Scissors.Union(outlines.ToArray());
    }

    private static void DrawBacking(SKCanvas canvas, SKPath letters)
    {
        // The layers go from wide to narrow, so each leaves a rim of the one beneath. A stroke
        // lies half outside: .34 shows about 26 units, .27 about 21 and .15 about 12. Those that
        // are moved down peep out below as the thickness of the paper.
        Draw(.12f, Paints.Stroke(Palette.Night0.Opacity(.7f), Size * .34f).Blur(Size * .09f));
        Draw(.05f, Paints.Stroke(Palette.Hex("#4A2178"), Size * .27f));
        Draw(0, Paints.Stroke(Palette.Hex("#7A3FA6"), Size * .27f));
        Draw(.035f, Paints.Stroke(Palette.Hex("#E6BE86"), Size * .15f));
        Draw(0, Paints.Fill(Palette.Paper).Thicker(Size * .15f));

        void Draw(float lower, SKPaint pen)
        {
            using (pen)
                canvas.At(0, Size * lower, 1, () => canvas.DrawPath(letters, pen));
        }
    }

    private static void DrawFire(SKCanvas canvas, SKPath flame)
    {
        canvas.Glow(flame.Bounds.MidX, flame.Bounds.MidY, Size * .5f, Palette.Amber, .8f);
        canvas.Sheet(flame, "#FF8B2E", "#FFE27A", shadow: 0, lip: 0);
    }
}
