namespace Lanternfall.Game.Online;

/// <summary>Where a player is, for the others.</summary>
[Promised]
public sealed class Statement
{
    public bool isOnline;
    public string playerId = "";
    public string roomId = "";
    public string botId = "";
    public bool outOfMatch;
}
