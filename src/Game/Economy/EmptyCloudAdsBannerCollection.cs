namespace Lanternfall.Game.Economy;

/// <summary>There are none yet.</summary>
public sealed class EmptyCloudAdsBannerCollection : CloudAdsBannerCollection
{
    public override bool Expired => true;
}
