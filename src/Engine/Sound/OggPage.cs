using System.Buffers.Binary;

namespace Lanternfall.Engine.Sound;

/// <summary>A page of an Ogg file. It has pieces of packets, and a checksum that tells whether it is whole.</summary>
internal readonly ref struct OggPage
{
    /// <summary>A piece of this length goes on in the next one, any other ends its packet.</summary>
    public const int LongestPiece = 255;

    private const int HeaderLength = 27;
    private const int SumPlace = 22;
    private const uint Polynomial = 0x04C11DB7;
    private static readonly uint[] Sums = [.. Enumerable.Range(0, 256).Select(SumOf)];
    private readonly ReadOnlySpan<byte> bytes;

    private OggPage(ReadOnlySpan<byte> bytes) => this.bytes = bytes;

    /// <summary>Its first piece belongs to a packet that began on the page before.</summary>
    public bool GoesOn => (bytes[5] & 1) != 0;
    public bool BeginsStream => (bytes[5] & 2) != 0;

    /// <summary>The sample that follows all packets that end here.</summary>
    public long Sample => BinaryPrimitives.ReadInt64LittleEndian(bytes[6..]);
    public int Serial => BinaryPrimitives.ReadInt32LittleEndian(bytes[14..]);

    /// <summary>Its place among the pages of its stream.</summary>
    public int Number => BinaryPrimitives.ReadInt32LittleEndian(bytes[18..]);
    public ReadOnlySpan<byte> PieceLengths => bytes.Slice(HeaderLength, bytes[26]);
    public ReadOnlySpan<byte> Pieces => bytes[(HeaderLength + bytes[26])..];

    /// <summary>Takes the next page off the file. What is damaged is taken off up to where another page may begin.</summary>
    /// <returns>Whether the page is whole.</returns>
    public static bool Take(ref ReadOnlySpan<byte> file, out OggPage page)
    {
        int length = LengthOf(file);
        page = new OggPage(file[..length]);
        file = file[Math.Max(1, length)..];
        if (length > 0 && IsWhole(page.bytes))
            return true;
        int next = file.IndexOf("OggS\0"u8);
        file = next < 0 ? [] : file[next..];
        return false;
    }

    /// <summary>0 where none begins or it is cut off.</summary>
    private static int LengthOf(ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderLength || !file.StartsWith("OggS\0"u8))
            return 0;
        int length = HeaderLength + file[26];
        if (file.Length < length)
            return 0;
        foreach (byte piece in file[HeaderLength..length])
            length += piece;
        return file.Length < length ? 0 : length;
    }

    private static bool IsWhole(ReadOnlySpan<byte> page)
    {
        uint sum = Add(0, page[..SumPlace]);
        sum = Add(sum, stackalloc byte[sizeof(uint)]);
        sum = Add(sum, page[(SumPlace + sizeof(uint))..]);
        return sum == BinaryPrimitives.ReadUInt32LittleEndian(page[SumPlace..]);
    }

    private static uint Add(uint sum, ReadOnlySpan<byte> bytes)
    {
        foreach (byte one in bytes)
            sum = sum << 8 ^ Sums[sum >> 24 ^ one];
        return sum;
    }

    private static uint SumOf(int one)
    {
        uint sum = (uint)one << 24;
        for (int bit = 0; bit < 8; bit++)
            sum = sum << 1 ^ (sum >> 31) * Polynomial;
        return sum;
    }
}
