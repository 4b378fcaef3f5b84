namespace Lanternfall.Game.Content;

/// <summary>Something that can come over the network, or bring files from there.</summary>
public interface ICloudAssetResource
{
    string Id { get; }

    /// <summary>Where its bundle lies; empty for what comes with the game.</summary>
    string CloudAssetUrl { get; set; }

    [Promised]
    List<CloudAssetItem> CloudAssetItems { get; set; }
}

/// <summary>A list of such things, which can itself be replaced by a newer one.</summary>
public interface ICloudResourceCollection : ICloudAssetResource;

/// <summary>All skins of one kind.</summary>
public interface ICustomObjectCollection<T> : ICloudResourceCollection
{
    List<T> Collection { get; set; }
}

/// <summary>One file that a resource downloads.</summary>
public sealed class CloudAssetItem
{
    [Promised]
    public const string Main_AssetFile = "Main_AssetFile";

    [Promised]
    public const string MainMeta_AssetFile = "MainMeta_AssetFile";

    public string propertyName = "";
    public string downloadUrl = "";
    public string assetFilePath = "";
}
