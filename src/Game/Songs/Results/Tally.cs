using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Songs;

/// <summary>The judgements of a play, and what they are worth together.</summary>
public readonly record struct Tally(int Perfect, int Good, int Cool, int Bad, int Miss)
{
    private const int ManyMisses = 10;

    public int Hit => Perfect + Good + Cool + Bad;

    public int Judged => Hit + Miss;

    /// <summary>How much of everything was hit, from 0 to 1. Better judgements count more.</summary>
    public float Share =>
        Judged == 0 ? 1 : (Perfect + Good * 0.75f + Cool * 0.5f + Bad * 0.25f) / Judged;

    /// <summary><see cref="Share"/> in percent, cut to two decimals.</summary>
    public float Accuracy => Cut(Share);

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

    public static Tally operator +(Tally one, Tally other) =>
        new(
            one.Perfect + other.Perfect,
            one.Good + other.Good,
            one.Cool + other.Cool,
            one.Bad + other.Bad,
            one.Miss + other.Miss
        );

    /// <summary>One more hit.</summary>
    public Tally With(JudgementState hit) =>
        hit switch
        {
            JudgementState.PERFECT => this with { Perfect = Perfect + 1 },
            JudgementState.GOOD => this with { Good = Good + 1 },
            JudgementState.COOL => this with { Cool = Cool + 1 },
            _ => this with { Bad = Bad + 1 },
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
