using Lanternfall.Engine;

namespace Lanternfall.Game.Online;

/// <summary>Who plays whom on which song. There is one, and it outlives every scene.</summary>
public sealed class BattleGameConfiguration
{
    private static BattleGameConfiguration? instance;

    static BattleGameConfiguration() => ProcessState.OnReset(() => instance = null);

    public static BattleGameConfiguration Instance => instance ??= new BattleGameConfiguration();

    public MatchSettings Settings { get; set; } = new();
}
