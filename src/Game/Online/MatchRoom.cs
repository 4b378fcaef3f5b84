namespace Lanternfall.Game.Online;

/// <summary>Where two players meet.</summary>
public sealed class MatchRoom
{
    public string gameId = "";

    public static MatchRoom Empty => new();
}
