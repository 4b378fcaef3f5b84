/*
 * Loads a chart in segments: LoadV1 has SegmentChart read the text, and Use copies its values and
 * hands the notes to Take. Malformed text is only logged; boxesOriginal then stays empty, and Load
 * lets the song play without notes.
 */
using System.Text.Json;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>Charts in the older segment format.</summary>
public partial class LevelData
{
    public virtual void LoadV1(string text)
    {
        if (text.Length == 0)
        {
            DebugLog.LogError("LoadV1: Text data is null or empty");
            return;
        }
        try
        {
            Use(SegmentChart.Read(text));
        }
        catch (JsonException damage)
        {
            DebugLog.LogError("LoadV1: Failed to parse JSON data: " + damage.Message);
        }
    }

    private void Use(SegmentChart chart)
    {
        minLength = chart.MinLength;
        // This is the number the chart states, which may differ from the notes that were read.
        numNote = chart.NoteCount;
        bpm = chart.Bpm ?? UsualBpm;
        offsetSpeed = ChartLimits.OffsetSpeed(chart.SpeedOffset);
        songName = chart.SongName;
        singer = chart.Singer;
        listSegments = chart.Counts;
        if (chart.HasTrack == null)
            DebugLog.LogError("LoadV1: track_1 data is missing");
        else if (chart.HasTrack == false)
            DebugLog.LogError("LoadV1: track_1 is not a valid array");
        else if (chart.Notes.Count == 0)
            DebugLog.LogWarning("LoadV1: No boxes were loaded from the data");
        // Damage does not end the loading: the notes read before it are still played.
        if (chart.Damage.Length > 0)
            DebugLog.LogError("Error in LoadV1: " + chart.Damage);
        // The tempo must be set by now, since FromNotes starts from it.
        if (chart.Notes.Count > 0)
            Take(chart.Notes, notes => TempoList.FromNotes(notes, bpm));
    }
}
