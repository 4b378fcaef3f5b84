namespace Lanternfall.Game.Battles;

/// <summary>What holds up a battle.</summary>
public enum BattleState
{
    Normal = 0,

    /// <summary>The player was away for too long.</summary>
    Disconnected = 1,
    FoePauseGame = 2,

    /// <summary>The foe has left, or does not come back.</summary>
    FoeDisconnected = 3,

    /// <summary>The server does not know the battle any more.</summary>
    ConnectionLost = 4,
}
