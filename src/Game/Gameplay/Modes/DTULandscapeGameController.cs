using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>The same with notes that rise to a hit line near the top, whatever the settings say of its height.</summary>
public sealed class DTULandscapeGameController : LandscapeGameController
{
    public DTULandscapeGameController() => isNoteDownToUp = true;

    public override float CalculateTapAreaPositionY() => GameConfig.LANDSCAPE_NOTE_UP_LINE_POS_Y;
}
