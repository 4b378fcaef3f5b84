/*
 * Draws a cover for each song in the table and saves them all as one album. Save scales a scene
 * from the units of Covers to those of the album, keeps it inside a rounded square and adds it
 * under the song's id. A new song needs a scene in Covers and an entry here.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>The small paper picture of each song. The sprites bear the songs' ids.</summary>
public static class CoverAlbum
{
    private static readonly Dictionary<string, Action<SKCanvas>> Songs = new()
    {
        ["tutorial"] = Covers.Match,
        ["marrowbeat"] = Covers.Pulse,
        ["candle-thief"] = Covers.Thief,
        ["low-tide-lullaby"] = Covers.Boat,
        ["salt-and-candles"] = Covers.Anchor,
        ["matchstick-parade"] = Covers.Matches,
        ["moss-on-the-chimney"] = Covers.Sprout,
        ["sparrow-hop"] = Covers.Bird,
        ["nine-bells-late"] = Covers.Bell,
        ["soot-stomp"] = Covers.Soot,
        ["seven-kettles"] = Covers.Kettle,
        ["two-tins-one-string"] = Covers.Tins,
        ["paper-hearts"] = Covers.Heart,
        ["comet-for-two"] = Covers.Comet,
        ["hundred-moths"] = Covers.Moths,
    };

    public static void Save(string content)
    {
        const float half = 108;
        var album = new Album("pictures/covers", isSoft: false);
        // The side is 216, so a scene of 150 grows by 1.44. The callbacks draw with this path, so
        // it must live until the album is saved.
        using var frame = Shapes.RoundRect(-half, -half, half * 2, half * 2, half * .4f);
        foreach (var (song, draw) in Songs)
            album.Add(
                song,
                new(-half, -half, half, half),
                canvas =>
                    canvas.Inside(
                        frame,
                        () => canvas.At(-half, -half, half * 2 / Covers.Size, () => draw(canvas))
                    )
            );
        album.Save(content);
    }
}
