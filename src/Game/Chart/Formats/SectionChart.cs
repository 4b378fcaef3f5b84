/*
 * Reads a section chart in one pass of a JSON cursor, from the song through its sections to their
 * notes. The notes of all sections go into one flat list, and Counts tells how many of them belong
 * to each section, so the two must be filled in step. Two things carry over from section to
 * section: a tempo that waits for its next note, and Damage, which once set keeps out all later
 * notes while the sections themselves are still read.
 */
using System.Text.Json;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>
/// What a chart in the game's main format holds: a song of sections, each with its notes as lists of numbers. Players wait
/// for charts, so this goes through the text just once.
/// </summary>
internal sealed class SectionChart
{
    private const int Lanes = 4;
    /// <summary>
    /// Time, lane and length; an entry with fewer elements is no note.
    /// </summary>
    private const int SmallestEntry = 3;
    private const float Millisecond = 1000;

    /// <summary>One that no note carries yet; else -1. The next note takes it.</summary>
    private int tempo = -1;

    private SectionChart() { }

    /// <summary>None if the document has none.</summary>
    public Level? Song { get; private set; }

    /// <summary>Whether the song has a list of sections, even an empty one.</summary>
    public bool HasSections { get; private set; }

    /// <summary>In the order of the file.</summary>
    public List<BoxBaseData> Notes { get; } = [];

    /// <summary>How many notes each section has.</summary>
    public List<int> Counts { get; } = [];

    /// <summary>Why the notes from some place on were left out; empty when all were read.</summary>
    public string Damage { get; private set; } = "";

    /// <exception cref="JsonException">The text is malformed.</exception>
    public static SectionChart Read(string text)
    {
        // Song stays null when the document has no "song" that is an object; other members at this
        // level are passed over.
        var chart = new SectionChart();
        var json = new JsonCursor(text);
        int members = json.Open();
        while (json.Next(members))
            if (json.Is("song") && json.IsObject)
                chart.Song = chart.ReadSong(ref json);
        return chart;
    }

    private static void ReadMember(Level song, ref JsonCursor json)
    {
        // The two numbers are taken first because the arms of the switch must share a type, here
        // string. The switch is there for the assignments in its arms; its own value is dropped,
        // and an unknown name changes nothing.
        if (json.Is("bpm"))
            song.bpm = json.AsFloat();
        else if (json.Is("speed"))
            song.speed = json.AsFloat();
        else
            _ = json.Name switch
            {
                "song" => song.song = json.AsText(),
                "player1" => song.player1 = json.AsText(),
                "player2" => song.player2 = json.AsText(),
                "player3" => song.player3 = json.AsText(),
                "player4" => song.player4 = json.AsText(),
                "gfVersion" => song.gfVersion = json.AsText(),
                "gf" => song.gf = json.AsText(),
                "stage" => song.stage = json.AsText(),
                "needsVoices" => song.needsVoices = json.AsText(),
                "arrowSkin" => song.arrowSkin = json.AsText(),
                "splashSkin" => song.splashSkin = json.AsText(),
                "validScore" => song.validScore = json.AsText(),
                _ => "",
            };
    }

    /// <summary>
    /// Members that the file lacks keep the defaults of their types, so a section without
    /// "sectionBeats" has 0 here.
    /// </summary>
    private static void ReadMember(Note section, ref JsonCursor json)
    {
        if (json.Is("mustHitSection"))
            section.mustHitSection = json.AsFlag();
        else if (json.Is("sectionBeats"))
            section.sectionBeats = json.AsInt();
        else if (json.Is("typeOfSection"))
            section.typeOfSection = json.AsInt();
        else if (json.Is("gfSection"))
            section.gfSection = json.AsFlag();
        else if (json.Is("changeBPM"))
            section.changeBPM = json.AsFlag();
        else if (json.Is("bpm"))
            section.bpm = json.AsInt();
        else if (json.Is("altAnim"))
            section.altAnim = json.AsFlag();
    }

    private Level ReadSong(ref JsonCursor json)
    {
        var song = new Level();
        int members = json.Open();
        while (json.Next(members))
            if (json.Is("notes"))
                ReadSections(song.notes, ref json);
            else
                ReadMember(song, ref json);
        return song;
    }

    private void ReadSections(List<Note> sections, ref JsonCursor json)
    {
        HasSections = json.IsArray;
        int items = json.Open();
        while (json.Next(items))
        {
            // The item still goes through ReadSection, so it keeps its place in both the sections
            // and Counts, with a count of 0. Later sections are read as well, but their notes are
            // not.
            if (!json.IsObject)
                LeaveOutRest($"Section {sections.Count} is no object");
            if (sections.Count < ChartLimits.MostNotes)
                sections.Add(ReadSection(ref json));
        }
    }

    /// <summary>The notes may stand before what tells whose they are.</summary>
    private Note ReadSection(ref JsonCursor json)
    {
        var section = new Note();
        // The section's notes will be those from this place to the end of the list, which is how
        // they are counted and found again below.
        int first = Notes.Count;
        var hasNotes = false;
        int members = json.Open();
        while (json.Next(members))
            if (json.Is("sectionNotes"))
            {
                hasNotes = json.IsArray;
                ReadNotes(ref json);
            }
            else
                ReadMember(section, ref json);
        // Must come before GiveTo, which hands the tempo out. With an empty list the tempo waits:
        // if this section changes to 150 and has no notes, the first note of the next one gets
        // 150, unless that section brings a tempo of its own. A section without any list does not
        // change the tempo.
        if (hasNotes && section.changeBPM)
            tempo = section.bpm;
        if (!hasNotes)
            DebugLog.LogWarning(
                $"LoadV2: Missing or invalid sectionNotes in section {Counts.Count}"
            );
        // Added for sections without notes too, so that an index means the same section here and
        // in the song's list.
        Counts.Add(Notes.Count - first);
        GiveTo(section, first);
        return section;
    }

    /// <summary>
    /// Runs once all members are read, since the side and the tempo may follow the notes in the
    /// file.
    /// </summary>
    private void GiveTo(Note section, int first)
    {
        for (int i = first; i < Notes.Count; i++)
        {
            Notes[i].mustHitSection = section.mustHitSection;
            // In a section of the girlfriend, notes on lanes 4 and up are not hers.
            Notes[i].gfSection = section.gfSection && Notes[i].note_id < Lanes;
            Notes[i].bpm = tempo;
            // Only the first note carries the change; the others get -1, which stands for no
            // change.
            tempo = -1;
        }
    }

    private void ReadNotes(ref JsonCursor json)
    {
        // Two kinds of faults are told apart: an entry that is too short is skipped alone, while
        // one that is no list, or one over the limit, ends the reading of notes for the whole
        // chart. Notes read before that stay.
        int items = json.Open();
        while (json.Next(items))
            if (Damage.Length > 0)
                continue;
            else if (!json.IsArray)
                LeaveOutRest("A note is no list");
            else if (ReadNote(ref json) is not { } note)
                DebugLog.LogWarning("LoadV2: Invalid section data (missing required elements)");
            else if (Notes.Count == ChartLimits.MostNotes)
                LeaveOutRest($"There are over {ChartLimits.MostNotes} notes");
            else
                Notes.Add(note);
    }

    /// <summary>From [time, lane, length, tag, pitch], of which the last two may be missing.</summary>
    private static BoxBaseData? ReadNote(ref JsonCursor json)
    {
        // For example, [1500, 2, 250] becomes a note at 1.5 seconds on lane 2, 0.25 seconds long.
        // Elements after the fifth are counted but not used.
        var note = new BoxBaseData();
        int count = 0;
        int items = json.Open();
        while (json.Next(items))
            switch (count++)
            {
                case 0:
                    note.start_time = ChartLimits.Time(json.AsFloat() / Millisecond);
                    break;
                case 1:
                    // The lane serves as the pitch too, until a fifth element replaces it.
                    note.note_id = note.midi = json.AsInt();
                    break;
                case 2:
                    note.length = ChartLimits.Length(json.AsFloat() / Millisecond);
                    break;
                case 3:
                    note.note_tag = ChartText.WithoutQuotes(ref json);
                    break;
                case 4:
                    note.midi = json.AsInt(note.midi);
                    break;
            }
        return count < SmallestEntry ? null : note;
    }

    private void LeaveOutRest(string reason)
    {
        // The first reason stays, as ReadSections may report again for each later item that is no
        // object.
        if (Damage.Length == 0)
            Damage = reason;
    }
}
