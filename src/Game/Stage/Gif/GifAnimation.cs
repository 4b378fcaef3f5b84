using Lanternfall.Game.Content;

namespace Lanternfall.Game.Stage;

/// <summary>One pose of a character made of animated pictures.</summary>
public sealed class GifAnimation : ICloudAssetResource
{
    /// <summary>As the poses of all characters are named: "Idle", "Sing0" and so on.</summary>
    public string name = "";

    /// <summary>Where the picture lies.</summary>
    public string url = "";

    /// <summary>The picture itself, once it is here. It is never written down.</summary>
    public byte[] bytes = [];
    public float speed = 1;
    public float scale = 1;
    public float xOffset;
    public float yOffset;

    /// <summary>The same picture for another pose.</summary>
    internal GifAnimation Named(string pose) =>
        new()
        {
            name = pose,
            url = url,
            speed = speed,
            scale = scale,
            xOffset = xOffset,
            yOffset = yOffset,
        };

    string ICloudAssetResource.Id => name;

    string ICloudAssetResource.CloudAssetUrl
    {
        get => url;
        set => url = value;
    }

    List<CloudAssetItem> ICloudAssetResource.CloudAssetItems
    {
        get => [];
        set { }
    }
}
