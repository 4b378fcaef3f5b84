using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>What players hear when something cannot be downloaded.</summary>
public static class FailedDownload
{
    /// <summary>Null when it was not for the disk.</summary>
    public static string? DiskFull =>
        World.Current.Web.LastFetched is { IsDiskFull: true }
            ? "The disk is full. Make some room and try again.".Translated()
            : null;

    public static string Text => DiskFull ?? "Download failed".Translated();
}
