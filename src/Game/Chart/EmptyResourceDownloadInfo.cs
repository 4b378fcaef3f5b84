namespace Lanternfall.Game.Chart;

/// <summary>There is nothing to download.</summary>
public sealed class EmptyResourceDownloadInfo(string localPath, string url)
    : ResourceDownloadInfo(localPath, url, id: "");
