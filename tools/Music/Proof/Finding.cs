/*
 * Holds one measured value as text beside what was wanted, and whether it was reached. The three
 * factories format both in the same way and compare the value itself, limits included.
 */
namespace Lanternfall.Music.Proof;

public sealed record Finding(string Subject, string Measured, string Wanted, bool IsReached)
{
    private const string OneDecimal = "0.0";

    /// <summary>Where in the song to look.</summary>
    public string Places { get; init; } = "";

    /// <summary>
    /// The comparison uses the unrounded value: 35.4 against a high of 35 prints as "35" with the
    /// format "0" and still fails. A value that is not a number fails in all three factories, since
    /// every comparison with it is false.
    /// </summary>
    public static Finding Between(
        string subject,
        double value,
        double low,
        double high,
        string unit,
        string format = OneDecimal
    ) =>
        new(
            subject,
            $"{value.ToString(format)} {unit}",
            $"{low.ToString(format)} to {high.ToString(format)}",
            value >= low && value <= high
        );

    public static Finding AtMost(
        string subject,
        double value,
        double limit,
        string unit,
        string format = OneDecimal
    ) =>
        new(
            subject,
            $"{value.ToString(format)} {unit}",
            $"at most {limit.ToString(format)}",
            value <= limit
        );

    public static Finding AtLeast(
        string subject,
        double value,
        double limit,
        string unit,
        string format = OneDecimal
    ) =>
        new(
            subject,
            $"{value.ToString(format)} {unit}",
            $"at least {limit.ToString(format)}",
            value >= limit
        );
}
