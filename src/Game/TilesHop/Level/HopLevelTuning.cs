using System.Collections.Immutable;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.TilesHop;

/// <summary>What makes a run easy or hard. Distances are in units of the canal, times in seconds.</summary>
public static class HopLevelTuning
{
    /// <summary>Of the ball, before chart and difficulty change it.</summary>
    public const float BaseSpeed = 15;

    /// <summary>So far from the middle of a platform, a landing is still perfect.</summary>
    public const float PerfectDistance = 0.6f;
    public const float GoodDistance = 0.8f;
    public const float CoolDistance = 1.2f;

    /// <summary>Notes that follow closer have no platform.</summary>
    public const float MinPlatformGap = 0.15f;

    /// <summary>A platform moves only where there is time before and after it.</summary>
    public const float MovingGapAfter = 0.5f;
    public const float MovingGapBefore = 0.5f;

    /// <summary>In percent.</summary>
    public const int MovingChanceStep = 30;
    public const float DefaultSensitivity = 2.7f;

    /// <summary>How far before the ball the first platform lies.</summary>
    public const float LeadNormal = 0.2f;
    public const float LeadAlt = 0.3f;

    /// <summary>Long notes are cut into pieces of this length.</summary>
    public const float LongNoteStep = 0.2f;

    public static readonly ImmutableArray<DNBChangeLaneConfig> LaneChangeConfigs =
    [
        new()
        {
            exp_from = 0,
            exp_to = 9_999_999,
            time_change_1_lane = 0.1f,
            time_change_2_lane = 0.15f,
            time_change_3_lane = 0.6f,
            time_change_4_lane = 0.8f,
        },
    ];

    public static readonly ImmutableArray<GameColor> ThemeColors =
    [
        GameColor.Of(33, 111, 106),
        GameColor.Of(93, 35, 222),
        GameColor.Of(4, 64, 255),
        GameColor.Of(179, 39, 57),
    ];

    public static float GetPlacementLead(int flag) => flag == 0 ? LeadNormal : LeadAlt;
}
