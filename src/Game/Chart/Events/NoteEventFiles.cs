using System.Text.Json;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>Reads the two kinds of event files, in the order of the file. What makes no sense is left out and logged.</summary>
public static class NoteEventFiles
{
    private const float Millisecond = 1000;

    /// <summary>Events that stand in sections, like notes: [time, id, name, value, value, value].</summary>
    /// <param name="hasTagsOfV2">Gives the events the tags that the other kind of file gives them.</param>
    public static List<NoteEventData> ReadV1(string text, bool hasTagsOfV2) =>
        Read(
            text,
            "notes",
            section =>
                section["sectionNotes"]
                    .Items.Where(IsList)
                    .Select(note => ReadNote(note, section, hasTagsOfV2))
        );

    /// <summary>A list of moments: [time, [[name, value, value, value]]], where the last value may be missing.</summary>
    public static List<NoteEventData> ReadV2(string text) =>
        Read(
            text,
            "events",
            moment =>
                IsList(moment)
                    ? moment[1].Items.Where(IsList).Select(one => ReadEvent(moment[0], one))
                    : []
        );

    private static List<NoteEventData> Read(
        string text,
        string list,
        Func<JsonTree, IEnumerable<NoteEventData>> readItem
    )
    {
        try
        {
            var items = JsonTree.Parse(text)["song"][list].Items;
            return [.. items.SelectMany(readItem).Take(ChartLimits.MostNotes)];
        }
        catch (JsonException damage)
        {
            DebugLog.LogError("The event file cannot be read: " + damage.Message);
            return [];
        }
    }

    private static bool IsList(JsonTree json)
    {
        if (!json.IsArray)
            DebugLog.LogWarning("The event file has something else in place of an event");
        return json.IsArray;
    }

    private static NoteEventData ReadNote(JsonTree note, JsonTree section, bool hasTagsOfV2) =>
        new(
            note[1].AsInt(),
            hasTagsOfV2
                ? $"{note[2].AsText()}-{note[3].AsText()}-{note[4].AsText()}"
                : note[2].ToString().Replace("\"", ""),
            note[2].AsText(),
            note[3].AsText(),
            note[4].AsText(),
            note[5].AsText(),
            TimeOf(note[0]),
            section["mustHitSection"].AsFlag()
        );

    private static NoteEventData ReadEvent(JsonTree time, JsonTree one) =>
        new(
            NoteEventData.Unset,
            $"{one[0].AsText()}-{one[1].AsText()}-{one[2].AsText()}",
            one[0].AsText(),
            one[1].AsText(),
            one[2].AsText(),
            one[3].ToString(),
            TimeOf(time),
            mustHitSection: true
        );

    private static float TimeOf(JsonTree time) => ChartLimits.Time(time.AsFloat() / Millisecond);
}
