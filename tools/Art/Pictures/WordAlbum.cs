/*
 * Writes the album pictures/words: the five judgements, and two sets of digits with a times sign,
 * one for the combo and a smaller one. DrawNumber shines a whole number in the size and look of
 * the combo digits, so both stay alike.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Words and digits that shine over the lanes.</summary>
public static class WordAlbum
{
    private const float WordSize = 62;
    private const float ComboSize = 74;

    /// <summary>
    /// Has to stand above Judgements, because static fields are set in the order of the text and
    /// that table copies this value.
    /// </summary>
    private static readonly LetterLight Cheer = LetterLight.Cheer with { Rim = .2f };

    /// <summary>The better, the warmer.</summary>
    private static readonly (string Word, LetterLight Look)[] Judgements =
    [
        ("Perfect", Cheer),
        ("Good", Look("#FFFFFF", "#7FE6A8", "#14596A")),
        ("Cool", Look("#FFFFFF", "#7FD0FF", "#1F3F96")),
        ("Bad", Look("#FFFFFF", "#FF8FAA", "#7A1F4F")),
        ("Miss", LetterLight.Cold with { Rim = .2f }),
    ];

    public static void Save(string content)
    {
        var album = new Album("pictures/words");
        foreach (var (word, look) in Judgements)
            album.Add(word.ToLowerInvariant(), canvas => canvas.Shine(word, 0, 0, WordSize, look));
        AddDigits(album, "combo", ComboSize, Cheer);
        AddDigits(album, "digit", 44, LetterLight.Title with { Halo = 0 });
        album.Save(content);
    }

    /// <summary>Digits in one piece, as the combo has them.</summary>
    public static void DrawNumber(SKCanvas canvas, string number) =>
        canvas.Shine(number, 0, 0, ComboSize, Cheer);

    /// <summary>All equally wide, so that numbers stand still while they count.</summary>
    private static void AddDigits(Album album, string name, float size, LetterLight look)
    {
        // Half of the widest sign, plus 12 % of the size as a margin for the rim: 8.88 on either
        // side for the combo's 74. A sign added below has to be measured here too.
        float half =
            "0123456789×".Max(digit => Words.Width(digit.ToString(), size, Fonts.Title)) / 2
            + size * .12f;
        var frame = new SKRect(-half, -size * .62f, half, size * .68f);
        for (int digit = 0; digit <= 9; digit++)
            Add($"{digit}", $"{digit}");
        // The sprite's name has a plain letter x, while the picture shows the real times sign.
        Add("x", "×");

        void Add(string suffix, string text) =>
            album.Add($"{name}-{suffix}", frame, canvas => canvas.Shine(text, 0, 0, size, look));
    }

    private static LetterLight Look(string top, string bottom, string edge) =>
        new(Palette.Hex(top), Palette.Hex(bottom), Palette.Hex(edge), .2f, 0);
}
