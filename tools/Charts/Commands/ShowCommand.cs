/*
 * Loads a chart through the game's own LevelData and prints what came out of it, so the list shows
 * notes as the game reads them, not as the file spells them. Tempos come first, then notes, then
 * the events, which are read from a separate asset.
 */
using System.Text.RegularExpressions;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;

namespace Lanternfall.Charts.Commands;

/// <summary>Prints what the game makes of a chart: its tempos, notes and events.</summary>
internal static class ShowCommand
{
    /// <param name="name">Of a chart that comes with the game, or a file.</param>
    public static int Run(World world, string name)
    {
        var resources = world.Resources;
        // A file on disk wins over a chart of the same name that comes with the game.
        var text = File.Exists(name)
            ? new TextAsset(File.ReadAllText(name))
            : resources.Load<TextAsset>("Level/" + name);
        if (text == null)
            throw new FileNotFoundException($"There is no chart {name}");
        var chart = new GameObject("song").Add<LevelData>();
        chart.Init(text);
        if (chart.boxes.Count == 0)
            throw new InvalidDataException($"{name} has no notes that can be read");
        Console.WriteLine(
            $"{chart.boxes.Count} notes, {chart.bpm} beats a minute, speed {chart.offsetSpeed:+0.##;-0.##;0}"
        );
        foreach (var info in chart.listBPMChanged)
            Console.WriteLine(
                $"{info.startTime, 9:F3}  tempo {info.BpmAt(info.startTime):0.#} to {info.toBpm}"
            );
        foreach (var note in chart.boxes)
            Console.WriteLine($"{note.start_time, 9:F3}  {Describe(note)}");
        // The difficulties of a song share one file of events: "abc-hard" looks for "abc-events".
        // Without that file, an empty object is read instead.
        var song = Regex.Replace(name, "-(easy|hard|hell)$", "");
        var events = resources.Load<TextAsset>($"Level/{song}-events")?.Text ?? "{}";
        foreach (var one in NoteEventFiles.ReadV2(events))
            Console.WriteLine($"{one.startTime, 9:F3}  {one.tag}");
        return 0;
    }

    /// <summary>
    /// The lane is the remainder by 4, so note_id 6 gives 2 and prints "^". Negative ids are caught
    /// first, as they could give an index below 0.
    /// </summary>
    private static string Describe(BoxBaseData note) =>
        (note.mustHitSection ? "player    " : "opponent  ")
        + (note.note_id < 0 ? "no lane" : "<v^>"[note.note_id % 4])
        + (note.IsLongNote ? $"  held {note.length:F3}" : "")
        + (note.note_tag.Length > 0 ? $"  {note.note_tag}" : "");
}
