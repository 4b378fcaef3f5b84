using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Frame;

/// <summary>What every part of a running game shares. Every scene that plays a song has one.</summary>
public sealed partial class GameStatic : Component
{
    private static GameStatic? instance;

    /// <summary>One button at a time blinks in the whole game.</summary>
    public static bool IsButtonBlinking;

    /// <summary>Leads the running song; comes with the scene.</summary>
    public GameController? gameController;

    static GameStatic() =>
        ProcessState.OnReset(() =>
        {
            instance = null;
            IsButtonBlinking = false;
        });

    /// <summary>None outside scenes that play songs.</summary>
    public static GameStatic? ins => instance.OrNone();

    protected override void OnWake() => instance = this;
}
