namespace Lanternfall.Game.Online;

/// <summary>What the player chose for a battle.</summary>
public sealed class MatchSettings
{
    /// <summary>Empty when any song will do.</summary>
    public string songId = "";
}
