namespace Lanternfall.Game.Economy;

/// <summary>There are none yet. It counts as out of date whenever it is asked.</summary>
public sealed class EmptyCloudAdsBannerCollection : CloudAdsBannerCollection;
