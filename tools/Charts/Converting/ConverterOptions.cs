namespace Lanternfall.Charts.Converting;

/// <param name="player2">The opponent.</param>
/// <param name="speedFactor">How much faster than the beatmap's difficulty suggests the notes come.</param>
/// <param name="ownFolder">The chart gets a new folder to itself.</param>
public sealed record ConverterOptions(
    string player2 = "gf",
    string player1 = "bf",
    float speedFactor = 1,
    bool ownFolder = false
);
