/*
 * Reads a chart from JSON into a form that can be edited and handed to ChartJsonWriter. ReadAsync
 * loads and parses the text, Read tells two layouts apart by whether "song" is an object or a
 * plain value, and ReadSection turns each section into a Note. In both layouts the sections come
 * from "notes" at the root. Missing or ill-typed values surface as InvalidDataException with the
 * path in the message.
 */
using System.Text.Json;
using Lanternfall.Game.Chart;

namespace Lanternfall.Charts.Sections;

/// <summary>A chart as its maker works on it.</summary>
public sealed class ChartJsonReader
{
    public string song { get; set; } = "";

    /// <summary>How much faster than usual the notes come.</summary>
    public float speed { get; set; }

    /// <summary>The song has a track of voices.</summary>
    public bool needsVoices { get; set; }

    /// <summary>The opponent.</summary>
    public string player2 { get; set; } = "";
    public string player1 { get; set; } = "";
    public List<Note> notes { get; set; } = [];

    /// <summary>Takes charts with the song's name beside the sections, and those of <see cref="ChartJsonWriter"/>.</summary>
    /// <exception cref="FileNotFoundException"/>
    /// <exception cref="InvalidDataException">Something is missing or is of another kind.</exception>
    public static async Task<ChartJsonReader> ReadAsync(string path)
    {
        if (!File.Exists(path))
            throw new FileNotFoundException("File not found", path);
        // JSON does not allow NUL characters between its tokens, so the parser would reject a text
        // padded with them.
        var text = (await File.ReadAllTextAsync(path)).Replace("\0", "");
        try
        {
            // The elements are only valid until the document is disposed, so Read has to copy out
            // what it needs. It does: AddRange runs the lazy Select at once.
            using var document = JsonDocument.Parse(text);
            return Read(document.RootElement);
        }
        catch (Exception fault)
            when (fault
                    is JsonException
                        or KeyNotFoundException
                        or InvalidOperationException
                        or FormatException
            )
        {
            // A missing property arrives as KeyNotFoundException, a value of the wrong kind as
            // InvalidOperationException, and a number that does not fit, such as a bpm of 120.5
            // read as an integer, as FormatException.
            throw new InvalidDataException($"{path} is no chart: {fault.Message}", fault);
        }
    }

    private static ChartJsonReader Read(JsonElement root)
    {
        var chart = new ChartJsonReader();
        var sections = root.GetProperty("notes").EnumerateArray();
        var song = root.GetProperty("song");
        if (song.ValueKind == JsonValueKind.Object)
        {
            // A JSON null is accepted for the three names and becomes an empty text; a missing
            // property is an error.
            chart.song = song.GetProperty("song").GetString() ?? "";
            chart.player1 = song.GetProperty("player1").GetString() ?? "";
            chart.player2 = song.GetProperty("player2").GetString() ?? "";
            chart.needsVoices = song.GetProperty("needsVoices").GetBoolean();
            chart.speed = song.GetProperty("speed").GetSingle();
            // The first section only says how the song begins.
            chart.notes.AddRange(sections.Skip(1).Select(ReadSection));
        }
        else
        {
            // This layout says nothing here of singers, voices or speed, so they keep their
            // defaults: empty names, false and 0. The caller has to fill them in. The first
            // section is a real one and is kept.
            chart.song = song.ToString();
            chart.notes.AddRange(sections.Select(ReadSection));
        }
        return chart;
    }

    private static Note ReadSection(JsonElement section)
    {
        var note = new Note
        {
            lengthInSteps = section.GetProperty("lengthInSteps").GetDecimal(),
            bpm = section.GetProperty("bpm").GetInt32(),
            changeBPM = section.GetProperty("changeBPM").GetBoolean(),
            mustHitSection = section.GetProperty("mustHitSection").GetBoolean(),
            typeOfSection = section.GetProperty("typeOfSection").GetInt32(),
            sectionNotes = new(),
        };
        // An entry is time, lane and length. One with fewer than three values is left out without
        // an error, and values after the third are ignored: [1200, 3] is dropped, [1200, 3, 0, 1]
        // counts as [1200, 3, 0].
        foreach (var entry in section.GetProperty("sectionNotes").EnumerateArray())
            if (entry.GetArrayLength() >= 3)
                note.sectionNotes.entries.Add(
                    new(entry[0].GetDecimal(), entry[1].GetInt32(), entry[2].GetDecimal())
                );
        return note;
    }
}
