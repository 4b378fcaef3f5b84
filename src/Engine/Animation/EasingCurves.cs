/*
 * Turns a share of the time into a share of the change. At fixes the two ends, then goes to Curve,
 * which picks one of ten slow-starting functions and mirrors it by form, or to Flash and Shape for
 * the flashing easings. Functions and forms are found by subtracting enum values, so the order of
 * Easing, Starts and Form has to stay in step.
 */
namespace Lanternfall.Engine.Animation;

public static class EasingCurves
{
    /// <summary>
    /// Makes the back curve dip below 0 before it rises: at 0.5 it gives about -0.088.
    /// </summary>
    private const float Overshoot = 1.70158f;
    private const float ElasticPeriod = 0.3f;
    /// <summary>
    /// Odd, so that the last trip ends at 1: there, back, there, back, there.
    /// </summary>
    private const int FlashTrips = 5;

    /// <summary>The curves in the order of <see cref="Easing"/>, each as it starts slowly; the other forms mirror it.</summary>
    private static readonly Func<float, float>[] Starts =
    [
        static time => 1 - MathF.Cos(time * MathF.PI / 2),
        static time => time * time,
        static time => time * time * time,
        static time => MathF.Pow(time, 4),
        static time => MathF.Pow(time, 5),
        static time => MathF.Pow(2, 10 * (time - 1)),
        static time => 1 - MathF.Sqrt(1 - time * time),
        Elastic,
        static time => time * time * ((Overshoot + 1) * time - Overshoot),
        static time => 1 - Bounce(1 - time),
    ];

    /// <summary>
    /// The name and the number lead to the same easing, as OutQuad and 6 do.
    /// </summary>
    private static readonly Dictionary<string, Easing> Names = new(
        Enum.GetValues<Easing>()
            .SelectMany(easing =>
                new[]
                {
                    KeyValuePair.Create(easing.ToString(), easing),
                    KeyValuePair.Create($"{(int)easing}", easing),
                }
            )
    );

    private enum Form
    {
        In,
        Out,
        InOut,
    }

    /// <summary>How much of the change is done after this share of the time; 0 at 0 and 1 at 1 for every easing.</summary>
    public static float At(this Easing easing, float time)
    {
        // The ends are set here because a curve may miss them: the exponential start gives about
        // 0.001 at 0.
        if (time <= 0)
            return 0;
        if (time >= 1)
            return 1;
        return easing switch
        {
            Easing.Unset => Easing.OutQuad.At(time),
            Easing.Linear => time,
            Easing.Flash => Flash(time),
            >= Easing.InFlash => Shape(easing - Easing.InFlash, time, Flash(time)),
            _ => Curve(easing - Easing.InSine, time),
        };
    }

    /// <summary>By its exact name or its number, as files write it. Linear for anything else.</summary>
    public static Easing Named(string text) =>
        Names.TryGetValue(text, out var easing) ? easing : Easing.Linear;

    private static float Curve(int place, float time)
    {
        // InOutCubic is 10, so its place is 8: 8 / 3 picks the cubic function at 2, and 8 % 3
        // picks InOut.
        var start = Starts[place / 3];
        return (Form)(place % 3) switch
        {
            Form.In => start(time),
            Form.Out => 1 - start(1 - time),
            _ => time < 0.5f ? start(2 * time) / 2 : 1 - start(2 - 2 * time) / 2,
        };
    }

    /// <summary>
    /// In scales the flashes by the time, so they grow; Out scales their distance from 1 by the
    /// time left, so they settle there. The halves of InOut meet, as both give flash itself at 0.5.
    /// </summary>
    private static float Shape(int form, float time, float flash) =>
        (Form)form switch
        {
            Form.In => flash * time,
            Form.Out => 1 - (1 - flash) * (1 - time),
            _ => time < 0.5f ? flash * 2 * time : 1 - (1 - flash) * (2 - 2 * time),
        };

    private static float Flash(float time)
    {
        // At time 0.3 this is 1.5, halfway back, and the result is 0.5.
        float trip = time * FlashTrips % 2;
        return trip <= 1 ? trip : 2 - trip;
    }

    /// <summary>
    /// The quarter period puts the sine at -1 when time is 1, and the minus sign turns that into an
    /// end at 1.
    /// </summary>
    private static float Elastic(float time) =>
        -MathF.Pow(2, 10 * (time - 1))
        * MathF.Sin((time - 1 - ElasticPeriod / 4) * 2 * MathF.PI / ElasticPeriod);

    private static float Bounce(float time)
    {
        // Four arcs of one parabola, each lower than the one before.
        const float Steepness = 7.5625f;
        (float middle, float height) = time switch
        {
            < 1 / 2.75f => (0, 0),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        // At 0.5 the second arc applies, with its middle near 0.545 and height 0.75, which gives
        // about 0.766.
        return Steepness * (time - middle) * (time - middle) + height;
    }
}
