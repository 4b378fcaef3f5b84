namespace Lanternfall.Game.Chart;

/// <summary>A file that a shared song needs, and where on the device it goes.</summary>
public class ResourceDownloadInfo(string localPath, string url, string id)
{
    public string localPath = localPath;
    public string url = url;
    public string id = id;
}
