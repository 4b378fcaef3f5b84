namespace Lanternfall.Game.Economy;

/// <summary>How often a banner was seen and tapped.</summary>
public sealed class BannerCounter
{
    public string bannerId = "";
    public int clicked;
    public int viewed;
}
