/*
 * Reads a written syllable such as "dow" into an opening consonant, a vowel, the vowel it glides
 * to and the way it ends. Parse cuts the text at its first vowel letter, matches the longest
 * spelling there and passes the rest to ParseCoda. Performance turns the result into movements.
 */
namespace Lanternfall.Music.Voice;

/// <param name="Glide">Where the vowel moves while it is held, as in "dow".</param>
public sealed record Syllable(Consonant Onset, MouthShape Vowel, MouthShape Glide, Coda Coda)
{
    /// <summary>
    /// The first match wins, so longer spellings must stand before their first letter alone: with
    /// "o" ahead of "ow", "dow" would leave a "w" that no coda accepts.
    /// </summary>
    private static readonly (string Spelling, string Start, string End)[] Spellings =
    [
        ("ah", "ah", "ah"),
        ("ay", "eh", "ee"),
        ("ow", "ah", "oo"),
        ("a", "ah", "ah"),
        ("ee", "ee", "ee"),
        ("eh", "eh", "eh"),
        ("e", "eh", "eh"),
        ("i", "ee", "ee"),
        ("oo", "oo", "oo"),
        ("oh", "oh", "oh"),
        ("oy", "oh", "ee"),
        ("o", "oh", "oh"),
        ("u", "oo", "oo"),
    ];

    public static Syllable Parse(string text)
    {
        // A syllable may start with its vowel, because the consonant table has an entry for the
        // empty text.
        var vowelAt = text.IndexOfAny(['a', 'e', 'i', 'o', 'u']);
        if (vowelAt < 0 || !Phonemes.Consonants.TryGetValue(text[..vowelAt], out var onset))
            throw new FormatException(
                $"\"{text}\" cannot be sung: it needs one opening consonant and a vowel."
            );

        // Always finds one, since each of the five vowel letters has an entry of its own.
        var spelling = Spellings.First(s => text[vowelAt..].StartsWith(s.Spelling));
        return new(
            onset,
            Phonemes.Vowels[spelling.Start],
            Phonemes.Vowels[spelling.End],
            ParseCoda(text, text[(vowelAt + spelling.Spelling.Length)..])
        );
    }

    private static Coda ParseCoda(string text, string ending) =>
        ending switch
        {
            "" => Coda.Open,
            "p" or "t" or "k" or "b" or "d" => Coda.Stopped,
            "m" or "n" => Coda.Hummed,
            _ => throw new FormatException(
                $"\"{text}\" cannot be sung: it may end in p, t, k, b, d, m or n."
            ),
        };
}

/// <summary>
/// Performance fades an Open syllable, shuts a Stopped one quickly and closes a Hummed one to a
/// quieter murmur.
/// </summary>
public enum Coda
{
    Open,
    Stopped,
    Hummed,
}
