/*
 * Hands out one syllable for each note, from the written words or, without any, from the singer's
 * own long and short ones.
 */
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Notation;

/// <summary>Words start again with every bar, so that one written bar serves a whole sequence.</summary>
public sealed class Lyrics(Field? words, Singer singer)
{
    private readonly IReadOnlyList<Syllable>[] bars = words is null
        ? []
        : [.. words.Value.Split('|').Select(bar => Parse(bar, words))];

    /// <summary>
    /// Next counts calls, so it must be called once a note and in the order of singing.
    /// </summary>
    private int currentBar = -1;
    private int sungInBar;

    public Syllable Next(int bar, bool isLong)
    {
        sungInBar = bar == currentBar ? sungInBar + 1 : 0;
        currentBar = bar;
        // Written bars start again when they run out: with two of them, bar 2 takes the first.
        // Likewise a bar's syllables repeat when it has more notes.
        var choice =
            bars.Length > 0 ? bars[bar % bars.Length]
            : isLong ? singer.LongSyllables
            : singer.ShortSyllables;
        return choice[sungInBar % choice.Count];
    }

    private static IReadOnlyList<Syllable> Parse(string bar, Field words) =>
        NotationException.Locate(
            words.Place,
            () =>
                bar.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                    .Select(Syllable.Parse)
                    .ToArray()
        );
}
