/*
 * Collects the badges that the Badges class draws into one album and saves it. Each goes through
 * the private Add, which gives it the same frame of 180 by 180 around 0, 0, except the difficulty
 * marks, which are added to the album without a frame.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Ratings, letter grades and difficulty marks.</summary>
public static class BadgeAlbum
{
    private static readonly Skin Hell = new(
        Palette.Hex("#E2476A"),
        Palette.Hex("#7E1B4E"),
        Palette.Glow
    );

    public static void Save(string content)
    {
        var album = new Album("pictures/badges");
        AddRatings(album);
        foreach (string grade in new[] { "S+", "S", "A", "B", "C", "D", "E", "F", "X" })
            Add(album, "grade-" + grade, canvas => Badges.DrawGrade(canvas, grade));
        // The place in this list is both the number in the name and the level that is drawn:
        // difficulty-0 is Leaf with one flame, difficulty-3 is Hell with four.
        Skin[] difficulties = [Skin.Leaf, Skin.Sky, Skin.Gold, Hell];
        for (int level = 0; level < difficulties.Length; level++)
        {
            // The drawing needs its own copy, since all rounds share the loop's variable, which is
            // 4 after the last one.
            int flames = level;
            album.Add(
                $"difficulty-{level}",
                canvas => Badges.DrawDifficulty(canvas, flames, difficulties[flames])
            );
        }
        album.Save(content);
    }

    private static void AddRatings(Album album)
    {
        Add(album, "bad", Badges.DrawSmoke);
        Add(album, "good", canvas => Badges.DrawStars(canvas, 1, Skin.Leaf));
        Add(album, "great", canvas => Badges.DrawStars(canvas, 2, Skin.Sky));
        Add(album, "excellent", canvas => Badges.DrawStars(canvas, 3, Skin.Berry));
        Add(album, "perfect", canvas => Badges.DrawCrown(canvas, Skin.Violet, hasRays: false));
        Add(album, "perfect-gold", canvas => Badges.DrawCrown(canvas, Skin.Gold, hasRays: true));
    }

    /// <summary>All of one size, because they take each other's place.</summary>
    private static void Add(Album album, string name, Action<SKCanvas> draw) =>
        album.Add(name, new(-90, -90, 90, 90), draw);
}
