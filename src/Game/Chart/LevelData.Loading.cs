using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Chart;

/// <summary>Reads a chart, whatever it holds. Nothing ever fails: a chart that cannot be read has no notes.</summary>
public partial class LevelData
{
    /// <summary>What <see cref="ReadAhead"/> has found. Without a chart, the text is of another format or damaged.</summary>
    private (string FileName, string? Text, SectionChart? Chart)? ahead;

    /// <summary>Reads a song's chart beside the game, so that the following Init holds up no frame for a long one.</summary>
    public IEnumerator ReadAhead(string fileName, MapData? mapData)
    {
        var finding = World.Resources.Read(() => ChartFinder.Find(fileName, mapData));
        while (!finding.IsCompleted)
            yield return null;
        var text = finding.GetAwaiter().GetResult();
        var reading = World.Resources.Read(() => SectionChart.Read(text ?? ""));
        while (!reading.IsCompleted)
            yield return null;
        ahead = (fileName, text, reading.IsCompletedSuccessfully ? reading.Result : null);
    }

    /// <summary>Loads the chart of a song at the chosen difficulty, from wherever <see cref="ChartFinder"/> finds it.</summary>
    public void Init(string songId, string fileName, MapData? mapData)
    {
        this.mapData = mapData;
        this.songId = songId;
        var text = ahead?.FileName == fileName ? ahead?.Text : ChartFinder.Find(fileName, mapData);
        if (text != null)
            Load(text, fileName, "Error in Init: ");
        else
            LeaveGame();
        ahead = null;
    }

    /// <summary>Loads a chart that came with the game or a stage, such as that of the voices.</summary>
    public void Init(TextAsset? chart)
    {
        if (chart == null)
            DebugLog.LogError("The chart to load is missing");
        else
            Load(chart.Text, chart.Name, $"Error in Init of {chart.Name}: ");
    }

    /// <summary>Whether there is anything to play in the text of a chart, for a server that only passes it on.</summary>
    public static bool HasNotes(string text)
    {
        try
        {
            return text.Length <= ChartLimits.LongestText
                && (
                    IsInSections(text)
                        ? SectionChart.Read(text).Notes
                        : SegmentChart.Read(text).Notes
                ).Count > 0;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <param name="path">Where the chart's file lies on the device.</param>
    public void InitCloudSong(string text, string path, string songId, CloudSong cloudSong)
    {
        absoluteFilePath = path;
        this.songId = songId;
        this.cloudSong = cloudSong;
        boxes.Clear();
        boxesOriginal.Clear();
        if (text.Length == 0)
            DebugLog.LogError("InitCloudSong: Data is null or empty for song " + songId);
        else
            Load(text, songId, "Error in InitCloudSong: ");
        DebugLog.Log("listSegments: " + listSegments.Count);
    }

    /// <summary>Puts a fresh copy of each note into the play list. Stages may have turned round lanes 4 to 7.</summary>
    public void SetupBoxesFromOriginal()
    {
        if (mapData?.noteMappingData is { } mapping)
            foreach (var note in boxesOriginal)
                ConvertNoteSide(note, mapping);
        boxes = boxesOriginal.ConvertAll(note => new BoxBaseData(note));
    }

    protected static void ConvertNoteSide(BoxBaseData note, NoteMappingData mapping)
    {
        var isTurned = note.mustHitSection
            ? mapping.isConvertBfToOpId4_7
            : mapping.isConvertOpToBfId4_7;
        if (isTurned && note.note_id is >= 4 and <= 7)
            note.mustHitSection = !note.mustHitSection;
    }

    private static bool IsInSections(string text) =>
        text.Contains("sectionNotes", StringComparison.Ordinal);

    /// <summary>There is nothing to play. Outside a running song whoever asked for the chart goes on.</summary>
    private static void LeaveGame() => GameStatic.Game?.LoadScene(SceneController.SCENE_HOME);

    private void Load(string text, string name, string complaint)
    {
        boxesOriginal.Clear();
        level = null;
        DebugLog.Log("Load file name " + name);
        if (text.Length == 0)
            DebugLog.LogError("Failed to load any data for " + name);
        try
        {
            if (text.Length > ChartLimits.LongestText)
                throw new FormatException("The chart is too long");
            if (IsInSections(text))
                LoadV2(text);
            else
                LoadV1(text);
        }
        catch (Exception damage)
        {
            DebugLog.LogError(complaint + damage);
        }
        if (boxesOriginal.Count > 0)
            return;
        Log.Warning($"[LevelData] {name} has no notes that can be read: the song plays without");
        bpm = bpm < 1 ? UsualBpm : bpm;
        SetupBoxesFromOriginal();
    }

    /// <summary>Makes what is played of the notes of a chart.</summary>
    private void Take(List<BoxBaseData> notes, Func<List<BoxBaseData>, List<BPMInfo>> findTempos)
    {
        boxesOriginal = NoteOrder.Sort(notes);
        listBPMChanged = findTempos(boxesOriginal);
        NoteOrder.LeaveOutFloods(boxesOriginal);
        SetupBoxesFromOriginal();
        ProcessData();
    }
}
