namespace Lanternfall.Music.Voice;

/// <summary>Everything that tells one character's voice from another's.</summary>
public sealed record Singer(string Name)
{
    private const double MansTractCentimetres = 17.5;

    /// <summary>The id under which the game knows the one who sings.</summary>
    public required string Character { get; init; }

    /// <summary>The instrument that sings in songs with sampled voices, if any does.</summary>
    public required string? Samples { get; init; }

    /// <summary>The middle of the range, as a MIDI key.</summary>
    public required double HomePitch { get; init; }

    /// <summary>From the vocal folds to the lips: the shorter, the smaller the character sounds.</summary>
    public required double TractCentimetres { get; init; }

    /// <summary>Fant's Rd: 0.5 is pressed, 1 everyday singing, 2 breathy.</summary>
    public required double Softness { get; init; }

    /// <summary>How closely the upper resonances gather into the peak that carries over a band, 0 to 1.</summary>
    public required double Ring { get; init; }

    public required double Nasality { get; init; }
    public required double Breath { get; init; }

    /// <summary>How much weaker every other pulse is on accents.</summary>
    public required double Growl { get; init; }

    public required double VibratoHertz { get; init; }
    public required double VibratoCents { get; init; }

    /// <summary>How far below the note long notes start.</summary>
    public required double ScoopCents { get; init; }

    /// <summary>How far the pitch strays on its own.</summary>
    public required double WanderCents { get; init; }

    public required IReadOnlyList<Syllable> ShortSyllables { get; init; }
    public required IReadOnlyList<Syllable> LongSyllables { get; init; }
    public required double Level { get; init; }
    public required double Pan { get; init; }

    public double FormantScale => MansTractCentimetres / TractCentimetres;
}
