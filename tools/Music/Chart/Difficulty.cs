namespace Lanternfall.Music.Chart;

/// <param name="Suffix">What the names of its charts end in.</param>
/// <param name="Speed">Chosen so that a note is seen for 1.1, 0.9, 0.75 and 0.6 seconds.</param>
public sealed record Difficulty(string Name, string Suffix, double Speed)
{
    /// <summary>Seconds for which a note covers its place on the lane, at a speed of 1.</summary>
    private const double Cover = 0.2;

    public static readonly IReadOnlyList<Difficulty> All =
    [
        new("easy", "-easy", 0.72) { Density = (1.5, 2.5), Closest = 0.31 },
        new("normal", "", 0.88) { Density = (2.5, 4.5), Closest = 0.12 },
        new("hard", "-hard", 1.05)
        {
            Density = (4, 8),
            WithBand = 4.4,
            BandApart = 0.16,
            WithChords = 5.9,
            ChordEvery = 2,
        },
        new("hell", "-hell", 1.3)
        {
            Density = (6, 12),
            WithBand = 6.5,
            BandApart = 0.084,
            WithChords = 8,
            ChordEvery = 1,
            LeansOnSyncopations = true,
        },
    ];

    /// <summary>Notes a second that the player's densest two seconds should have.</summary>
    public required (double Least, double Most) Density { get; init; }

    /// <summary>Seconds between two notes of a melody at the least.</summary>
    public double Closest { get; private init; }

    /// <summary>
    /// Notes a second up to which the player also plays what the band does between his own. 0 where he only sings.
    /// </summary>
    public double WithBand { get; private init; }

    /// <summary>
    /// Seconds that these notes keep from all others. On hard one finger alone can follow, which some ways to play ask for; on
    /// hell they may be sixteenths of the fastest song.
    /// </summary>
    public double BandApart { get; private init; }

    /// <summary>Notes a second up to which both hands play together.</summary>
    public double WithChords { get; private init; }

    /// <summary>
    /// In seconds. About so often a sung note is hit with both hands if a drum falls together with it, besides written accents.
    /// </summary>
    public double ChordEvery { get; private init; }

    /// <summary>Both hands hit syncopations too, and both singers have chords.</summary>
    public bool LeansOnSyncopations { get; private init; }

    /// <summary>Seconds between two notes of a lane that fingers can play and eyes can part.</summary>
    public double Reach => Cover / Speed;
}
