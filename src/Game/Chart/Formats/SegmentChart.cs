/*
 * Reads the text of a segment chart in one pass. Read walks the top members, ReadSegments and
 * ReadRows go down through track_1, and ReadNote makes a note of each object there. They share one
 * cursor, handed on by ref, so each reader goes on where the last one stopped. Bad rows or notes
 * do not throw: they set Damage, and the notes before them stay. LevelData.Use takes over the
 * result.
 */
using System.Text.Json;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Chart;

/// <summary>
/// What a chart in the older format holds: segments with rows of notes, whose times are in seconds. All keys may be short
/// ones.
/// </summary>
internal sealed class SegmentChart
{
    private SegmentChart() { }

    public int MinLength { get; private set; }

    /// <summary>As the chart has it, whatever there is.</summary>
    public int NoteCount { get; private set; }

    /// <summary>None if the chart has none.</summary>
    public int? Bpm { get; private set; }
    public float SpeedOffset { get; private set; }
    public string SongName { get; private set; } = "";
    public string Singer { get; private set; } = "";

    /// <summary>None if the document has none.</summary>
    public bool? HasTrack { get; private set; }

    /// <summary>In the order of the file.</summary>
    public List<BoxBaseData> Notes { get; } = [];

    /// <summary>How many notes each segment has.</summary>
    public List<int> Counts { get; } = [];

    /// <summary>Why the notes from some place on were left out; empty when all were read.</summary>
    public string Damage { get; private set; } = "";

    /// <exception cref="JsonException">The text is malformed.</exception>
    public static SegmentChart Read(string text)
    {
        var chart = new SegmentChart();
        var json = new JsonCursor(text);
        int members = json.Open();
        while (json.Next(members))
            chart.ReadMember(ref json);
        return chart;
    }

    private static bool Is(ref JsonCursor json, string key, string shortKey) =>
        json.Is(key) || json.Is(shortKey);

    private void ReadMember(ref JsonCursor json)
    {
        // The key is expanded first, so "c1" arrives here as "min_length". A key already written
        // "track_1" stays whole although it has a 1 in it, as no short key occurs in it.
        switch (ShortKeys.Expand(json.Name))
        {
            case "min_length":
                MinLength = json.AsInt();
                break;
            case "num_note":
                NoteCount = json.AsInt();
                break;
            // Without a value Bpm stays null, and LevelData.Use takes UsualBpm.
            case "bpm" when json.Exists:
                Bpm = json.AsInt();
                break;
            case "speed_offset":
                SpeedOffset = json.AsFloat();
                break;
            case "songName":
                SongName = ShortKeys.Expand(json.AsText());
                break;
            case "singer":
                Singer = ShortKeys.Expand(json.AsText());
                break;
            case "track_1":
                HasTrack = json.IsArray;
                ReadSegments(ref json);
                break;
        }
    }

    private void ReadSegments(ref JsonCursor json)
    {
        int items = json.Open();
        while (json.Next(items))
            if (json.IsObject)
            {
                int before = Notes.Count;
                int members = json.Open();
                while (json.Next(members))
                    if (Is(ref json, "notes", "o1"))
                        ReadRows(ref json);
                // A segment without notes still counts, as 0, while an item that is no object gets
                // no entry. Once Damage is set, nothing more is added, so later segments count 0
                // too.
                Counts.Add(Notes.Count - before);
            }
    }

    private void ReadRows(ref JsonCursor json)
    {
        int rows = json.Open();
        while (json.Next(rows))
        {
            // A row may also be an object, whose values are then taken as the notes.
            if (!json.IsArray && !json.IsObject)
                LeaveOutRest("A row of notes is no list");
            int items = json.Open();
            // Exactly ChartLimits.MostNotes notes are still a whole chart; only one more sets
            // Damage. After that the loops run on to the end without adding anything.
            while (json.Next(items))
                if (!json.IsObject)
                    LeaveOutRest("A note is no object");
                else if (Notes.Count == ChartLimits.MostNotes)
                    LeaveOutRest($"There are over {ChartLimits.MostNotes} notes");
                else if (Damage.Length == 0)
                    Notes.Add(ReadNote(ref json));
        }
    }

    /// <summary>
    /// Keys that are missing leave what a new BoxBaseData has, and of a key that comes twice the
    /// last one counts. A bpm that cannot be read becomes -1, which TempoList.FromNotes passes over
    /// like any tempo not above 0.
    /// </summary>
    private static BoxBaseData ReadNote(ref JsonCursor json)
    {
        var note = new BoxBaseData();
        int members = json.Open();
        while (json.Next(members))
            if (Is(ref json, "start_time", "b1"))
                note.start_time = ChartLimits.Time(json.AsFloat());
            else if (Is(ref json, "note_id", "h1"))
                note.note_id = json.AsInt();
            else if (Is(ref json, "length", "n1"))
                note.length = ChartLimits.Length(json.AsFloat());
            else if (Is(ref json, "mustHitSection", "f1"))
                note.mustHitSection = json.AsFlag();
            else if (Is(ref json, "note_tag", "q1"))
                note.note_tag = ShortKeys.Expand(ChartText.WithoutQuotes(ref json));
            else if (json.Is("bpm"))
                note.bpm = json.AsInt(-1);
            else if (json.Is("midi"))
                note.midi = json.AsInt();
        return note;
    }

    /// <summary>
    /// Only the first reason is kept. Setting it is also what stops ReadRows from adding notes.
    /// </summary>
    private void LeaveOutRest(string reason)
    {
        if (Damage.Length == 0)
            Damage = reason;
    }
}
