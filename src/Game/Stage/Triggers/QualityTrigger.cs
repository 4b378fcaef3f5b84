using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Stage;

/// <summary>Goes off at the start when the player has chosen one of these levels of quality.</summary>
public sealed class QualityTrigger : LogicTrigger
{
    public List<QualityLevel> qualityLevels = [];

    protected override void OnFirstFrame()
    {
        if (qualityLevels.Contains((QualityLevel)SettingController.Quality))
            Trigger();
    }
}
