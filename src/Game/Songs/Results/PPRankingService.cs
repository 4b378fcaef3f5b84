using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>What a song is worth in performance points. One counts what the points of a running song depend on.</summary>
public sealed partial class PPRankingService
{
    /// <summary>Of a song without any streak.</summary>
    private const float LeastShare = 0.75f;

    /// <summary>Without what makes a song special there is nothing to compare.</summary>
    public static bool IsEnabled =>
        GameConfig.PP_RANKING_ENABLE >= 1
        && GameConfig.IS_CALL_API_REQUEST >= 1
        && LocalStoreHub.Instance.GetPlayerDataStorage().IsMechanismEnabled();

    /// <summary>The player's notes so far.</summary>
    public int notesSpawned;

    /// <summary>The longest streak so far.</summary>
    public int maxCombo;

    public static bool IsRankedGameMode(GameMode mode) => GameModes.Of(mode).IsRanked;

    /// <summary>For songs that do not say themselves what they are worth.</summary>
    /// <param name="length">Of the music, in seconds.</param>
    /// <param name="averageTime">From note to note, in seconds; not a number for a chart without two notes.</param>
    public static int CalculateMaxPP(
        float length,
        float speed,
        int basis,
        float averageTime,
        int bonus
    )
    {
        float density = averageTime > 0 ? 1 / averageTime : 0;
        return (int)MathF.Ceiling((length / 60 + speed + basis + density + bonus) * 10);
    }

    public static float GetMaxPPRatio(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => GameConfig.MAX_PP_RATIO_EASY,
            GameDifficulty.normal => GameConfig.MAX_PP_RATIO_NORMAL,
            GameDifficulty.hard => GameConfig.MAX_PP_RATIO_HARD,
            _ => GameConfig.MAX_PP_RATIO_HELL,
        };

    /// <param name="accuracy">In percent.</param>
    public int CalculatePP(float accuracy, int maxPP)
    {
        float streak = notesSpawned < 1 ? 0 : (float)maxCombo / notesSpawned;
        return (int)MathF.Ceiling(maxPP * accuracy / 100 * (LeastShare + streak * 0.25f));
    }
}
