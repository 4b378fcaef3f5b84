namespace Lanternfall.Game.Profile;

public sealed class ListPlayerPPData
{
    public List<PlayerPPData> listPlayerPP = [];
}

/// <summary>A number for a song: its performance points, or how often it was started.</summary>
public sealed class PlayerPPData
{
    public string songId = "";
    public int pp;
}
