using System.Buffers.Binary;
using System.IO.Compression;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Serving.CloudSongs;

/// <summary>The files of shared songs. Those of examples are made from what the game has.</summary>
internal static class SongFiles
{
    private const int Lanes = 4;

    /// <summary>Where the first page of an Ogg file has its checksum, its pieces and, behind them, the sample rate.</summary>
    private const int Checksum = 22;
    private const int Pieces = 26;
    private const int Rate = 12;
    private const int LongestPage = Pieces + 1 + 255 + 255 * 255;

    private static readonly string Content = ContentFolder.Find();

    /// <summary>Whether the game has such a stage or singer.</summary>
    public static bool Has(string folder, string name) =>
        PathGuard.IsPlainName(name)
        && File.Exists(Path.Combine(Content, folder, name + ".object.json"));

    /// <summary>Whether it is Ogg Vorbis up to its end. While a file is being copied, its last page is cut off.</summary>
    public static bool IsWholeMusic(string path)
    {
        using var file = File.OpenRead(path);
        int length = (int)Math.Min(file.Length, LongestPage);
        // Zeros stand for what is cut off.
        var part = new byte[2 * LongestPage];
        file.ReadExactly(part, 0, length);
        if (part.AsSpan().IndexOf("\u0001vorbis"u8) != Pieces + 2)
            return false;
        file.Seek(-length, SeekOrigin.End);
        file.ReadExactly(part, 0, length);
        int last = part.AsSpan().LastIndexOf("OggS"u8);
        return last >= 0 && last + LengthOf(part.AsSpan(last)) <= length;
    }

    /// <summary>"Inst" or "Voices". That of an example is the game's, played faster or slower.</summary>
    public static Stream? Music(SharedSong song, string track)
    {
        var path = song.Folder is { } folder
            ? Path.Combine(folder, track + ".ogg")
            : Path.Combine(Content, "MusicData", $"{song.Source}_{track}.ogg");
        if (!File.Exists(path))
            return null;
        return song.Folder != null
            ? File.OpenRead(path)
            : new MemoryStream(Hurry(File.ReadAllBytes(path), song.Speed));
    }

    public static string Chart(SharedSong song, string level)
    {
        if (song.Folder is { } folder)
            return File.ReadAllText(Path.Combine(folder, level + ".json"));
        var ending = level == "normal" ? "" : "-" + level;
        var path = Path.Combine(Content, "Level", song.Source + ending + ".json");
        var chart = JsonNode.Parse(File.ReadAllText(path))!;
        var head = chart["song"]!;
        head["song"] = song.Name;
        ScaleTempo(head, song.Speed);
        foreach (var section in head["notes"]!.AsArray())
        {
            ScaleTempo(section!, song.Speed);
            foreach (var note in section!["sectionNotes"]!.AsArray())
                Change(note!.AsArray(), song);
        }
        return chart.ToJsonString();
    }

    /// <summary>One of the cast as somebody would pack him.</summary>
    public static byte[] Singer(string who)
    {
        var name = $"characters/{who}/{who}.object.json";
        return Pack(name, File.ReadAllBytes(Path.Combine(Content, name)));
    }

    /// <summary>A stage that shows those of the game in turn, each for so many seconds.</summary>
    public static byte[] Tour(string name, string[] stages, int seconds)
    {
        var maps = stages.Select((id, place) => new { time = place * seconds, mapId = id });
        var stage = new
        {
            components = new object[]
            {
                new { type = "AllModLoader", listMapId = maps },
                new { type = "MapData", allModLoader = "" },
            },
        };
        return Pack($"maps/{name}.object.json", JsonSerializer.SerializeToUtf8Bytes(stage));
    }

    /// <summary>Who stands there, by the name of the place, such as "opPlayer". Nobody knows that of a stage drawn by lot.</summary>
    public static string Singer(string stage, string place)
    {
        if (stage.Length == 0)
            return "";
        var path = Path.Combine(Content, "maps", stage + ".object.json");
        var parts = JsonNode.Parse(File.ReadAllText(path))!["components"]!.AsArray();
        var data = parts.First(part => (string?)part!["type"] == "MapData")!;
        return (string?)data[place] ?? "";
    }

    private static byte[] Pack(string name, byte[] content)
    {
        using var file = new MemoryStream();
        using (var bundle = new ZipArchive(file, ZipArchiveMode.Create))
        {
            using var entry = bundle.CreateEntry(name).Open();
            entry.Write(content);
        }
        return file.ToArray();
    }

    private static void ScaleTempo(JsonNode part, float speed)
    {
        if (part["bpm"] is { } bpm)
            part["bpm"] = (float)bpm * speed;
    }

    private static void Change(JsonArray note, SharedSong song)
    {
        note[0] = (float)note[0]! / song.Speed;
        if (note.Count > 2)
            note[2] = (float)note[2]! / song.Speed;
        int lane = (int)note[1]!;
        if (song.IsMirrored)
            note[1] = lane / Lanes * Lanes + Lanes - 1 - lane % Lanes;
    }

    /// <summary>The file says how fast it is to be played. Nothing else has to change for another tempo.</summary>
    private static byte[] Hurry(byte[] music, float speed)
    {
        var rate = music.AsSpan(Pieces + 1 + music[Pieces] + Rate, sizeof(int));
        int usual = BinaryPrimitives.ReadInt32LittleEndian(rate);
        BinaryPrimitives.WriteInt32LittleEndian(rate, (int)(usual * speed));
        var checksum = music.AsSpan(Checksum, sizeof(uint));
        checksum.Clear();
        BinaryPrimitives.WriteUInt32LittleEndian(checksum, Sum(music.AsSpan(0, LengthOf(music))));
        return music;
    }

    private static int LengthOf(ReadOnlySpan<byte> page) =>
        Pieces + 1 + page[Pieces] + page.Slice(Pieces + 1, page[Pieces]).ToArray().Sum(one => one);

    private static uint Sum(ReadOnlySpan<byte> page)
    {
        uint sum = 0;
        foreach (byte one in page)
        {
            sum ^= (uint)one << 24;
            for (int bit = 0; bit < 8; bit++)
                sum = (sum << 1) ^ ((sum & 0x80000000) != 0 ? 0x04C11DB7u : 0);
        }
        return sum;
    }
}
