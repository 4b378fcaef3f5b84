using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>Notes rise from the bottom to a hit line at the top.</summary>
public class DTUGameController : GameController
{
    public DTUGameController() => isNoteDownToUp = true;

    /// <summary>Always to the choice of modes.</summary>
    public override IEnumerator ReturnToMenu() =>
        WayOut.OpenMenu(SCENE_MODE_SELECT, GameConfig.ANIM_TIME);
}
