using System.Text;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// A checksum at the end of a file, in blanks: whoever knows nothing of it, such as an older game, reads the file as if there
/// were none.
/// </summary>
internal static class Seal
{
    private const int Length = 32;

    /// <summary>One bit that a disk turned makes another one.</summary>
    public static uint Sum(ReadOnlySpan<byte> bytes)
    {
        uint sum = 0;
        foreach (byte one in bytes)
            sum = BitOperations.Crc32C(sum, one);
        return sum;
    }

    public static byte[] Add(ReadOnlySpan<byte> bytes) => [.. bytes, .. Of(bytes)];

    /// <summary>Takes it off. Files that never had one are sound.</summary>
    public static (byte[] Bytes, bool IsSound) Open(byte[] file)
    {
        // One of the blanks may be what the disk has harmed.
        if (file.TakeLast(Length).Count(one => one is (byte)' ' or (byte)'\t') < Length - 1)
            return (file, true);
        var bytes = file[..^Length];
        return (bytes, file.AsSpan(bytes.Length).SequenceEqual(Of(bytes)));
    }

    private static byte[] Of(ReadOnlySpan<byte> bytes) =>
        Encoding.ASCII.GetBytes(Sum(bytes).ToString("b32").Replace('0', ' ').Replace('1', '\t'));
}
