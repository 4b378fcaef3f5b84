using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Band;

/// <summary>Levels, sends and drive are in decibels.</summary>
public sealed record ChannelStrip
{
    public required double Level { get; init; }

    /// <summary>-1 is far left, 1 far right.</summary>
    public required double Pan { get; init; }

    /// <summary>1 leaves the stereo sound as it was recorded, 0 makes it mono.</summary>
    public required double Width { get; init; }

    public required IReadOnlyList<Tone> Tones { get; init; }

    /// <summary>How far the kick drum pushes it down.</summary>
    public required double Duck { get; init; }

    public required double Room { get; init; }
    public required double Drive { get; init; }
}
