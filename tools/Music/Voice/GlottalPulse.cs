/*
 * Computes the waveform of one vocal fold cycle, with phase running from 0 to 1. The shapes are
 * solved once, on a grid of Rd values, and Shaped picks the nearest, so a caller can change shape
 * at every pulse without solving again. Instances never change after construction and can be
 * shared.
 */
namespace Lanternfall.Music.Voice;

/// <summary>
/// One opening and closing of the vocal folds after Liljencrants and Fant, shaped by Fant's single number Rd.
/// </summary>
public sealed class GlottalPulse
{
    private const double LowestRd = 0.4;
    private const double HighestRd = 2.7;
    private const int ShapesPerRd = 50;

    private static readonly GlottalPulse[] Shapes =
    [
        .. Enumerable
            .Range(0, (int)((HighestRd - LowestRd) * ShapesPerRd) + 1)
            .Select(step => new GlottalPulse(LowestRd + (double)step / ShapesPerRd)),
    ];

    private readonly double closing,
        growth,
        angularSpeed,
        openGain,
        returnRate,
        returnGain,
        returnEnd;

    private GlottalPulse(double rd)
    {
        // For Rd 1 the flow peaks at about 0.48 of the cycle and the folds close at about 0.65.
        var returnTime = (-1 + 4.8 * rd) / 100;
        var skew = (22.4 + 11.8 * rd) / 100;
        var speed = skew / (4 * (0.11 * rd / (0.5 + 1.2 * skew) - returnTime));
        var peak = 1 / (2 * speed);
        closing = peak * (1 + skew);
        angularSpeed = Math.PI / peak;

        // The order counts: SolveGrowth and OpenArea read closing, angularSpeed and the return
        // fields, so these must be set first.
        returnRate = SolveReturnRate(returnTime, 1 - closing);
        returnGain = 1 / (returnRate * returnTime);
        returnEnd = Math.Exp(-returnRate * (1 - closing));
        growth = SolveGrowth();
        // Scales the open part to reach exactly -1 at closing, where the return part starts, so
        // the two join without a step.
        openGain = -1 / (Math.Exp(growth * closing) * Math.Sin(angularSpeed * closing));
    }

    public static GlottalPulse Shaped(double rd)
    {
        // Values outside the grid are clamped; Rd 1 gives step 30.
        var step = (int)Math.Round((Math.Clamp(rd, LowestRd, HighestRd) - LowestRd) * ShapesPerRd);
        return Shapes[step];
    }

    public bool IsOpen(double phase) => phase < closing;

    /// <summary>The flow's derivative, because that is what leaves the lips as sound.</summary>
    public double FlowChange(double phase) =>
        phase <= closing
            ? openGain * Math.Exp(growth * phase) * Math.Sin(angularSpeed * phase)
            : -returnGain * (Math.Exp(-returnRate * (phase - closing)) - returnEnd);

    private static double SolveReturnRate(double returnTime, double closedTime)
    {
        // The equation also holds at rate 0. Starting from above lets the repetition settle on the
        // other solution, the useful one.
        var rate = 1 / returnTime;
        for (var i = 0; i < 50; i++)
            rate = (1 - Math.Exp(-rate * closedTime)) / returnTime;
        return rate;
    }

    /// <summary>Finds the growth that lets as much air out as it stops, so that the pulse has no offset.</summary>
    private double SolveGrowth()
    {
        var returned = returnGain * ((1 - returnEnd) / returnRate - (1 - closing) * returnEnd);
        double low = -50,
            high = 200;
        // OpenArea falls as growth rises, so each round halves the range that holds the answer; 60
        // rounds exhaust the precision of a double.
        for (var i = 0; i < 60; i++)
        {
            var middle = (low + high) / 2;
            if (OpenArea(middle) > returned)
                low = middle;
            else
                high = middle;
        }
        return (low + high) / 2;
    }

    /// <summary>
    /// The integral of the open part in closed form, scaled to end at -1. The sine is negative here
    /// because closing lies after the flow's peak.
    /// </summary>
    private double OpenArea(double rate)
    {
        var (sin, cos) = Math.SinCos(angularSpeed * closing);
        var end = Math.Exp(rate * closing);
        var area =
            (end * (rate * sin - angularSpeed * cos) + angularSpeed)
            / (rate * rate + angularSpeed * angularSpeed);
        return -area / (end * sin);
    }
}
