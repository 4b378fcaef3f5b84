using Lanternfall.Engine;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player choose how to play.</summary>
public partial class ModeSelectController : SceneController
{
    /// <summary>Opens with the next visit; empty for what was left open.</summary>
    public static string preSubscene = "";

    static ModeSelectController() => ProcessState.OnReset(() => preSubscene = "");
}
