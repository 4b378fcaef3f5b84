using System.Globalization;
using System.Text.RegularExpressions;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Chart.Events;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;

// dotnet run --project tools/Charts -- marrowbeat-hard
// Prints what the game makes of a built-in chart, or of any chart file: its tempos, notes and events.
if (args is not [var name])
{
    Console.Error.WriteLine("Which chart? The name of one under content/Level, or a file");
    return 1;
}
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var world = new World();
LocalProgressStore.isDebugMode = true;
var resources = world.Resources;
var text = File.Exists(name)
    ? new TextAsset(File.ReadAllText(name))
    : resources.Load<TextAsset>("Level/" + name);
var chart = new GameObject("song").Add<LevelData>();
chart.Init(text);
Console.WriteLine(
    $"{chart.boxes.Count} notes, {chart.bpm} beats a minute, speed {chart.offsetSpeed:+0.##;-0.##;0}"
);
foreach (var info in chart.listBPMChanged)
    Console.WriteLine(
        $"{info.startTime, 9:F3}  tempo {info.BpmAt(info.startTime):0.#} to {info.toBpm}"
    );
foreach (var note in chart.boxes)
    Console.WriteLine($"{note.start_time, 9:F3}  {Describe(note)}");
var song = Regex.Replace(name, "-(easy|hard|hell)$", "");
var events = resources.Load<TextAsset>($"Level/{song}-events")?.Text ?? "{}";
foreach (var one in NoteEventFiles.ReadV2(events))
    Console.WriteLine($"{one.startTime, 9:F3}  {one.tag}");
world.Close();
return 0;

static string Describe(BoxBaseData note) =>
    (note.mustHitSection ? "player    " : "opponent  ")
    + "<v^>"[note.note_id % 4]
    + (note.IsLongNote ? $"  held {note.length:F3}" : "")
    + (note.note_tag.Length > 0 ? $"  {note.note_tag}" : "");
