using Lanternfall.Music.Theory;

namespace Lanternfall.Music.Score;

/// <summary>All beats are counted from the start of the song.</summary>
public sealed record Section(string Name, double Start, int Bars, Key Key)
{
    public required IReadOnlyList<ChordSpan> Chords { get; init; }
    public required IReadOnlyList<Part> Parts { get; init; }
    public required IReadOnlyList<SungNote> SungNotes { get; init; }
    public required Dynamics Dynamics { get; init; }
    public required int RiserBars { get; init; }
    public required IReadOnlyList<StageEvent> Events { get; init; }
    public required IReadOnlyList<LooseNote> LooseNotes { get; init; }

    /// <summary>From this beat to the end the band is silent, so that the next section strikes.</summary>
    public required double BandStops { get; init; }

    public double End => Start + Bars * Meter.BeatsPerBar;

    public double LoudnessAt(double beat) =>
        Dynamics.From + (Dynamics.To - Dynamics.From) * (beat - Start) / (End - Start);
}

/// <summary>A note on the player's lanes that nobody sings.</summary>
/// <param name="Hurts">It is soot, which has to be left alone; else a spark, which may be missed.</param>
public readonly record struct LooseNote(double Beat, bool Hurts);

/// <summary>Loudness from 0 to 1 at a section's start and end.</summary>
public readonly record struct Dynamics(double From, double To);

/// <summary>What an instrument has to play, bar by bar, still as it is written.</summary>
public sealed record Part(string Instrument, IReadOnlyList<string> Bars, string Place);

public readonly record struct ChordSpan(Chord Chord, double Start);

public static class ChordSpans
{
    public static ChordSpan At(this IReadOnlyList<ChordSpan> chords, double beat) =>
        chords.Last(span => span.Start <= beat + Meter.Rounding);
}
