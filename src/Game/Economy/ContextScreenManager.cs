using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

/// <summary>Asks for the player's consent to advertisements, where there are any.</summary>
public sealed class ContextScreenManager : Component
{
    private static ContextScreenManager? instance;

    static ContextScreenManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>None outside the first scene.</summary>
    public static ContextScreenManager? ins => instance.OrNone();

    /// <summary>No network is asked for advertisements here, so there is nothing to consent to.</summary>
    public void Init() { }

    protected override void OnWake() => instance = this;
}
