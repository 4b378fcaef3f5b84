using Lanternfall.Engine;

namespace Lanternfall.Game.Frame.Overlays;

/// <summary>What a loading screen shows while nobody knows how long it will take: it creeps on and never arrives by itself.</summary>
internal static class CreepingPercentage
{
    private const int Highest = 99;

    /// <summary>Most frames bring nothing.</summary>
    private static readonly int[] percentSteps =
    [
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        1,
        2,
        3,
        4,
        5,
    ];

    public static int Next(int percent, Random random) =>
        percent >= Highest
            ? percent
            : Math.Min(percent + percentSteps[random.Next(percentSteps.Length)], Highest);
}
