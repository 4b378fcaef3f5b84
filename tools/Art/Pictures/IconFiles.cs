/*
 * Packs the program's icon into an .ico and an .icns file. For either one, the callback draws a
 * PNG for each size in a table; the pictures are then put behind heads that state their lengths,
 * so all of them are held in memory before the file is written. The folder must exist.
 */
using System.Buffers.Binary;
using System.Text;

namespace Lanternfall.Art.Pictures;

/// <summary>The icon of the program itself, in the files that Windows and macOS want. Both hold one picture for each size.</summary>
public static class IconFiles
{
    private const int HeadOfIco = 6;
    private const int EntryOfIco = 16;
    private const int HeadOfIcns = 8;

    private static readonly int[] SizesOfWindows = [16, 24, 32, 48, 64, 128, 256];

    /// <summary>
    /// The name tells macOS which size to expect, so change a pair only as a whole.
    /// </summary>
    private static readonly (string Name, int Size)[] KindsOfMacOS =
    [
        ("ic11", 32),
        ("ic12", 64),
        ("ic07", 128),
        ("ic08", 256),
        ("ic09", 512),
        ("ic10", 1024),
    ];

    /// <param name="draw">Gives the picture as PNG, so many pixels wide and high.</param>
    public static void Save(string folder, Func<int, byte[]> draw)
    {
        File.WriteAllBytes(Path.Combine(folder, "icon.ico"), PackForWindows(draw));
        File.WriteAllBytes(Path.Combine(folder, "icon.icns"), PackForMacOS(draw));
    }

    private static byte[] PackForWindows(Func<int, byte[]> draw)
    {
        using var file = new MemoryStream();
        // BinaryWriter writes the low byte first, as .ico wants; .icns wants the high byte first.
        using var writer = new BinaryWriter(file);
        writer.Write((short)0);
        writer.Write((short)1);
        writer.Write((short)SizesOfWindows.Length);
        var pictures = SizesOfWindows.Select(draw).ToArray();
        // The pictures follow all the entries: with seven sizes the first begins at 6 + 16 * 7 =
        // 118. The loop moves on by each length, so they must be written in the same order.
        int place = HeadOfIco + EntryOfIco * pictures.Length;
        foreach (var (size, picture) in SizesOfWindows.Zip(pictures))
        {
            // 256 is written as 0.
            writer.Write((byte)size);
            writer.Write((byte)size);
            writer.Write((short)0);
            writer.Write((short)1);
            writer.Write((short)32);
            writer.Write(picture.Length);
            writer.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures)
            writer.Write(picture);
        return file.ToArray();
    }

    private static byte[] PackForMacOS(Func<int, byte[]> draw)
    {
        var parts = KindsOfMacOS.SelectMany(kind => Chunk(kind.Name, draw(kind.Size))).ToArray();
        return Chunk("icns", parts);
    }

    /// <summary>
    /// The length counts the head too: 100 bytes of content give 108. The name must have four ASCII
    /// letters, as the length starts at byte 4. The file itself is a chunk of chunks.
    /// </summary>
    private static byte[] Chunk(string name, byte[] content)
    {
        var chunk = new byte[HeadOfIcns + content.Length];
        Encoding.ASCII.GetBytes(name, chunk);
        BinaryPrimitives.WriteInt32BigEndian(chunk.AsSpan(4), chunk.Length);
        content.CopyTo(chunk, HeadOfIcns);
        return chunk;
    }
}
