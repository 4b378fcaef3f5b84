using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>Counts what the performance points of a running song depend on.</summary>
public sealed partial class PPRankingService
{
    /// <summary>Without what makes a song special there is nothing to compare.</summary>
    public static bool IsEnabled =>
        GameConfig.PP_RANKING_ENABLE >= 1
        && GameConfig.IS_CALL_API_REQUEST >= 1
        && LocalStoreHub.Instance.GetPlayerDataStorage().IsMechanismEnabled();

    /// <summary>The player's notes so far.</summary>
    public int notesSpawned;

    /// <summary>The longest streak so far.</summary>
    public int maxCombo;
}
