using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>Charts come from anywhere: what no song could need is kept out here, so that the game can rely on the rest.</summary>
internal static class ChartLimits
{
    /// <summary>More than an hour of the fastest playing.</summary>
    public const int MostNotes = 100_000;

    /// <summary>Characters. The longest songs have a tenth of it.</summary>
    public const int LongestText = 16 * 1024 * 1024;

    private const float SlowestNotes = 0.1f;
    private const float FastestNotes = 200;

    /// <summary>Within the longest time that a chart can name, in seconds.</summary>
    public static float Time(float seconds) => Math.Clamp(seconds, -BPMInfo.Open, BPMInfo.Open);

    public static float Length(float seconds) => Math.Clamp(seconds, 0, BPMInfo.Open);

    /// <summary>What a chart adds to the speed of the notes; nothing if they would stand still or never be seen.</summary>
    public static float OffsetSpeed(float offset) =>
        GameConfig.DEFAULT_BOX_SPEED + offset is >= SlowestNotes and <= FastestNotes ? offset : 0;
}
