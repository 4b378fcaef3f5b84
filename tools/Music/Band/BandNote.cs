namespace Lanternfall.Music.Band;

/// <summary>Times are in seconds, the strength goes from 0 to 1. Struck things have no length: they ring out.</summary>
public readonly record struct BandNote(double Start, double Length, int Key, double Strength);
