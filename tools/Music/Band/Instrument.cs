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

    public required double HomePitch { get; init; }

    /// <summary>The MIDI keys of a drum's pieces.</summary>
    public required IReadOnlyDictionary<string, int> Pieces { get; init; }

    public required ChannelStrip Strip { get; init; }
}
