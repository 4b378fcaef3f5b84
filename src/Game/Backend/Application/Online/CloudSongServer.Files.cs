using Lanternfall.Engine;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>The songs' files. One that is on the device is not asked for again.</summary>
public partial class CloudSongServer
{
    private const int Beginning = 16;

    /// <summary>Of the note beside a file that says where it came from.</summary>
    private const string Origin = ".from";

    public override void DownloadPublicFile(
        string url,
        string localPath,
        Action<string>? onSuccess,
        Action? onFailed
    ) =>
        ApplicationClient.Instance.AssetClient.Download(
            url,
            localPath,
            _ =>
            {
                DeleteUnlessFitting(url, localPath);
                File.WriteAllText(localPath + Origin, NameOf(url));
                base.DownloadPublicFile(url, localPath, onSuccess, onFailed);
            },
            onFailed,
            onProgress: null,
            allowToCache: IsFrom(url, localPath),
            backupUrl: ""
        );

    /// <summary>Songs of two players may call their singers the same. Older files have no note, and are believed.</summary>
    private static bool IsFrom(string url, string path) =>
        !File.Exists(path + Origin) || File.ReadAllText(path + Origin) == NameOf(url);

    /// <summary>What stands behind it may change from one day to the next.</summary>
    private static string NameOf(string url) => url.Split('?')[0];

    /// <summary>A page that tells of an error must not stay for music.</summary>
    private static void DeleteUnlessFitting(string url, string path)
    {
        var start = new byte[Beginning];
        using (var file = File.OpenRead(path))
            file.ReadAtLeast(start, Beginning, throwOnEndOfStream: false);
        if (FileKinds.Fits(path, start))
            return;
        Log.Warning($"{url} is not what belongs into {Path.GetFileName(path)}");
        LocalStoreHub.Instance.GetFileStorage().DeleteFile(path);
    }
}

/// <summary>Tells pages about errors, and whatever else a server may send, from what a file should hold.</summary>
internal static class FileKinds
{
    /// <summary>Judged by the first bytes. A file without a known ending is a bundle.</summary>
    public static bool Fits(string path, ReadOnlySpan<byte> bytes) =>
        Path.GetExtension(path) switch
        {
            ".json" => bytes.TrimStart("\uFEFF \r\n\t"u8).StartsWith("{"u8),
            ".ogg" => bytes.StartsWith("OggS"u8),
            ".mp3" => bytes.StartsWith("ID3"u8) || bytes is [0xFF, >= 0xE0, ..],
            _ => bytes.StartsWith("PK"u8),
        };
}
