namespace Lanternfall.Music.Band;

public enum PlayingStyle
{
    Drums,
    Bass,
    Notes,
    Noise,
}

public sealed record Instrument(string Name, PlayingStyle Plays)
{
    /// <summary>The General MIDI program; drums follow the song's kit instead.</summary>
    public required int Program { get; init; }

    /// <summary>
    /// One hears each of its notes begin: drums, keys, mallets, guitars and basses. Bows, winds, pads and soft synth basses
    /// swell, and plucked strings of an orchestra drown in a full band.
    /// </summary>
    public bool IsStruck =>
        Plays == PlayingStyle.Drums || Program is < 16 or (>= 24 and < 39) or (>= 104 and < 120);

    public required double HomePitch { get; init; }

    /// <summary>The MIDI keys of a drum's pieces.</summary>
    public required IReadOnlyDictionary<string, int> Pieces { get; init; }

    public required ChannelStrip Strip { get; init; }
}
