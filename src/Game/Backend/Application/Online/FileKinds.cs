namespace Lanternfall.Game.Backend;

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
