/*
 * Draws each badge as a coloured sheet with a white or inked sign on top. Nearly all share one
 * rosette; the difficulty marks lie on a pill that grows with the level. The order of the calls is
 * the order of the layers: rays first, then the rosette, then the sign. The methods keep no state
 * of their own between calls, and colours come from the Skin that is passed in or chosen by grade.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Rosettes of cut paper for whatever is awarded, their middle at 0, 0.</summary>
public static class Badges
{
    private const float Radius = 60;

    /// <summary>
    /// The band begins at 29 while the points end at 22, so a gap of 7 lets the rosette show
    /// between them.
    /// </summary>
    private static readonly SKPath Crown = Scissors.Union(
        Shapes.RoundPolygon(
            5,
            (-41, -20),
            (-19, 2),
            (0, -32),
            (19, 2),
            (41, -20),
            (33, 22),
            (-33, 22)
        ),
        Shapes.RoundRect(-33, 29, 66, 12, 6),
        Shapes.Circle(-43, -24, 7),
        Shapes.Circle(0, -37, 8),
        Shapes.Circle(43, -24, 7)
    );

    /// <summary>A letter for how well a song was sung: the better, the more light.</summary>
    public static void DrawGrade(SKCanvas canvas, string grade)
    {
        // Only this grade has two signs, so its letters are set at 57.6 instead of 69.6 to fit the
        // same rosette.
        bool isBest = grade == "S+";
        if (isBest)
            DrawRays(canvas);
        DrawRosette(canvas, SkinOf(grade));
        using var letters = Words.Outline(
            grade,
            0,
            0,
            Radius * (isBest ? .96f : 1.16f),
            Fonts.Grade,
            .5f
        );
        // The line goes under the white fill, which covers its inner half and leaves the letters
        // as wide as they were.
        if (isBest)
            canvas.Stroke(letters, "#B8401F", 11);
        canvas.Fill(letters, SKColors.White);
    }

    /// <summary>One to three stars.</summary>
    public static void DrawStars(SKCanvas canvas, int count, Skin skin)
    {
        DrawRosette(canvas, skin);
        for (int i = 0; i < count; i++)
        {
            // Counts from the middle of the row: -1, 0, 1 for three stars, -0.5 and 0.5 for two, 0
            // for one.
            float aside = i - (count - 1) / 2f;
            float size =
                count == 1 ? 31
                : count == 2 ? 22
                : 18;
            // The square lowers the outer stars into an arch: of three, the outer ones lie at 33.3
            // to each side and 5 down, the middle one 3 up. Two lie level at 0.
            using var star = Shapes
                .Star(size, .54f, 5, .3f)
                .At(aside * size * 1.85f, aside * aside * 8 - count);
            canvas.Fill(star, SKColors.White);
        }
    }

    public static void DrawCrown(SKCanvas canvas, Skin skin, bool hasRays)
    {
        if (hasRays)
            DrawRays(canvas);
        DrawRosette(canvas, skin);
        using var crown = Crown.At(0, 4, .74f);
        if (hasRays)
            canvas.Stroke(crown, "#B8401F", 9);
        canvas.Fill(crown, SKColors.White);
    }

    /// <summary>A lantern that went out.</summary>
    public static void DrawSmoke(SKCanvas canvas)
    {
        DrawRosette(canvas, Faint);
        using var flame = NoteShapes.Of(2).At(0, 12, .42f);
        using var smoke = Shapes.Svg("M 2,-24 C 16,-34 -10,-40 4,-52");
        canvas.Fill(flame, SKColors.White.Opacity(.55f));
        canvas.Stroke(smoke, SKColors.White.Opacity(.8f), 6);
    }

    /// <summary>How hard a song is: the count of flames says it without colour.</summary>
    /// <param name="level">0 for easy, 3 for hell.</param>
    public static void DrawDifficulty(SKCanvas canvas, int level, Skin skin)
    {
        const float step = 27;
        // Each level adds 13.5 to both sides, from 30 at level 0 to 70.5 at level 3, which makes
        // room for one more flame.
        float half = 30 + level * step / 2;
        using var pill = Shapes.Between(-half, -29, half, 29, 29);
        DrawSheet(canvas, pill, skin);
        // One flame more than the level, so that level 0 shows one too. At level 3 they stand at
        // -40.5, -13.5, 13.5 and 40.5.
        for (int i = 0; i <= level; i++)
        {
            using var flame = NoteShapes.Of(2).At((i - level / 2f) * step, 1, .22f);
            canvas.Fill(flame, skin.Ink);
        }
    }

    private static readonly Skin Faint = new(
        Palette.Hex("#A898C4"),
        Palette.Hex("#75659A"),
        SKColors.White
    );

    /// <summary>
    /// F, X and any unknown grade end in Faint, the skin that DrawSmoke uses as well.
    /// </summary>
    private static Skin SkinOf(string grade) =>
        grade switch
        {
            "S+" => Skin.Gold with { Top = Palette.Hex("#FFE48A") },
            "S" => Skin.Gold,
            "A" => Skin.Berry,
            "B" => Skin.Sky,
            "C" => Skin.Leaf,
            "D" => Skin.Violet,
            "E" => new(Palette.Hex("#BBAAD2"), Palette.Hex("#8E78AE"), SKColors.White),
            _ => Faint,
        };

    private static void DrawRosette(SKCanvas canvas, Skin skin)
    {
        using var rosette = Shapes.Star(Radius, .84f, 10, .12f);
        DrawSheet(canvas, rosette, skin);
    }

    private static void DrawSheet(SKCanvas canvas, SKPath shape, Skin skin)
    {
        using var fill = skin.Paint(shape.Bounds);
        canvas.Sheet(shape, fill, lift: 5, shadow: .36f, lip: .45f);
    }

    /// <summary>
    /// Has to come before the rosette, which covers all but the tips: the rays reach 76.8, the
    /// rosette 60. The glow's 88.8 just fits the 90 that BadgeAlbum's frame allows on each side.
    /// </summary>
    private static void DrawRays(SKCanvas canvas)
    {
        canvas.Glow(0, 0, Radius * 1.48f, Palette.Glow, .74f);
        using var rays = Shapes.Star(Radius * 1.28f, .82f, 10, .1f, 18);
        canvas.Sheet(rays, SKColors.White, Palette.AmberLight, lift: 4, lip: 0);
    }
}
