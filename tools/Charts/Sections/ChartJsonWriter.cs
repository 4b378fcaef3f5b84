/*
 * Turns a ChartJsonReader into compact JSON and puts it in place in one step. Write renders the
 * whole text first and touches the disk only then. Render writes the song object and then the
 * sections once more at the root, which is where ChartJsonReader looks for them. The chart needs
 * at least one section, because the header section and the bpm are taken from the first.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Lanternfall.Game.Chart;

namespace Lanternfall.Charts.Sections;

/// <summary>Writes a chart in as few characters as the game needs.</summary>
public sealed class ChartJsonWriter(ChartJsonReader chart)
{
    private const int HeaderSteps = 16;
    private const decimal ShortestLength = 0.05m;

    /// <summary>
    /// Letters outside ASCII are written as themselves and not as six-character escapes, which
    /// keeps the text short.
    /// </summary>
    private static readonly JsonWriterOptions AsItReads = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>The file is there, whole, when this returns; or there is an exception and no new file.</summary>
    public void Write(string path)
    {
        var text = Render();
        // The text goes to a neighbouring file first, and the move then replaces the target, so a
        // reader does not meet a half-written chart. Being in the same folder keeps the move a
        // mere renaming.
        var unfinished = path + ".new";
        File.WriteAllText(unfinished, text, new UTF8Encoding(false));
        File.Move(unfinished, path, overwrite: true);
    }

    /// <summary>Without any space, in names either.</summary>
    private string Render()
    {
        using var bytes = new MemoryStream();
        // The inner using ends before the bytes are read, because disposing the writer flushes
        // what it still holds.
        using (var json = new Utf8JsonWriter(bytes, AsItReads))
        {
            json.WriteStartObject();
            json.WritePropertyName("song");
            WriteSong(json);
            WriteSections(json);
            json.WriteEndObject();
        }
        // The writer does not indent, so the only spaces are those inside texts: "Night Train" is
        // stored, and later read back, as "NightTrain".
        return Encoding.UTF8.GetString(bytes.ToArray()).Replace(" ", "");
    }

    private void WriteSong(Utf8JsonWriter json)
    {
        json.WriteStartObject();
        json.WriteString("song", chart.song);
        json.WriteString("player1", chart.player1);
        json.WriteString("player2", chart.player2);
        json.WriteBoolean("needsVoices", chart.needsVoices);
        json.WriteStartArray("sectionLengths");
        json.WriteEndArray();
        // Counts the real sections; the array that follows has one more, the header.
        json.WriteNumber("sections", chart.notes.Count);
        WriteSections(json);
        json.WriteNumber("bpm", chart.notes[0].bpm);
        json.WriteNumber("speed", chart.speed);
        json.WriteEndObject();
    }

    private void WriteSections(Utf8JsonWriter json)
    {
        json.WriteStartArray("notes");
        // The header repeats the tempo and flags of the first section but has no notes.
        // ChartJsonReader skips the first section of this layout, so without the header a real one
        // would be lost.
        WriteSection(json, chart.notes[0], HeaderSteps, []);
        foreach (var section in chart.notes)
            WriteSection(
                json,
                section,
                (int)section.lengthInSteps,
                section.sectionNotes?.entries ?? []
            );
        json.WriteEndArray();
    }

    /// <summary>
    /// The property names have to match those that ChartJsonReader requires. Steps and entries come
    /// as parameters because the header takes neither from its section.
    /// </summary>
    private static void WriteSection(
        Utf8JsonWriter json,
        Note section,
        int steps,
        List<SectionNoteEntry> entries
    )
    {
        json.WriteStartObject();
        json.WriteNumber("lengthInSteps", steps);
        json.WriteNumber("bpm", section.bpm);
        json.WriteBoolean("changeBPM", section.changeBPM);
        json.WriteBoolean("mustHitSection", section.mustHitSection);
        json.WriteNumber("typeOfSection", section.typeOfSection);
        json.WriteStartArray("sectionNotes");
        foreach (var entry in entries)
        {
            json.WriteStartArray();
            // Decimals are cut off, not rounded: 1234.9 becomes 1234.
            json.WriteNumberValue((long)entry.time);
            json.WriteNumberValue(entry.lane);
            // Cutting off decimals already gives 0 for lengths from 0 up to 1, so the test makes
            // its difference for negative ones, which also become 0.
            json.WriteNumberValue(entry.length < ShortestLength ? 0 : (long)entry.length);
            json.WriteEndArray();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }
}
