namespace Lanternfall.Game.Gameplay;

/// <summary>The judgements of a play, and what they are worth together.</summary>
public readonly record struct Tally(int Perfect, int Good, int Cool, int Bad, int Miss)
{
    private const int ManyMisses = 10;

    public int Judged => Perfect + Good + Cool + Bad + Miss;

    /// <summary>In percent, cut to two decimals; 100 when nothing was judged.</summary>
    public float Accuracy =>
        Judged == 0 ? 100 : Cut((Perfect + Good * 0.75f + Cool * 0.5f + Bad * 0.25f) / Judged);

    public string Rating =>
        Accuracy switch
        {
            >= 99 => "S+",
            >= 95 => "S",
            >= 90 => "A",
            >= 80 => "B",
            >= 70 => "C",
            >= 60 => "D",
            >= 50 => "E",
            >= 40 => "F",
            _ => "X",
        };

    /// <summary>How clean it was: full combos first, then by the misses.</summary>
    public string FullComboRating =>
        this switch
        {
            { Miss: >= ManyMisses } => "Clear",
            { Miss: > 0 } => "SDCB",
            { Cool: > 0 } or { Bad: > 0 } => "FC",
            { Good: > 0 } => "GFC",
            { Perfect: > 0 } => "SFC",
            _ => "?",
        };

    /// <summary>How many in a hundred notes of the player were perfect, cut to two decimals.</summary>
    /// <param name="passed">Notes of the player that have left the lanes.</param>
    public float PerfectPercent(int passed) => passed == 0 ? 0 : Cut(Perfect / (float)passed);

    /// <summary>An estimate of how few players do better, from 1 to 99.</summary>
    /// <inheritdoc cref="PerfectPercent"/>
    public int TopPercent(int passed)
    {
        int rest = (int)(200 - 2 * Accuracy - 0.5f * PerfectPercent(passed));
        return Math.Clamp(rest, 1, 99);
    }

    private static float Cut(float share) => (int)(share * 10000) / 100f;
}
