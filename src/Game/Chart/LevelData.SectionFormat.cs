/*
 * Loads a chart in sections: LoadV2 gets it through TryRead, sets tempo and speed, and leaves the
 * notes to Use, which passes them to Take. Load ignores the result and looks at boxesOriginal to
 * see whether there are notes.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>Charts in the section format, which the game's own songs have.</summary>
public partial class LevelData
{
    /// <summary>Null when the text is no such chart.</summary>
    public virtual LevelSong? LoadV2(string text)
    {
        if (text.Length == 0)
            return Refuse("LoadV2: Text data is null or empty");
        DebugLog.Log("Loading data v2...");
        if (!TryRead(text, out var chart))
            return null;
        level = new LevelSong { song = chart.Song };
        if (chart.Song is not { } song)
        {
            LeaveGame();
            return Refuse("LoadV2: Wrong format of level data or missing song data");
        }
        minLength = 0;
        // Fractions are dropped, so 150.7 becomes 150, and anything below 1 gives UsualBpm.
        // TempoList divides by this number.
        bpm = song.bpm >= 1 ? (int)song.bpm : UsualBpm;
        // A speed of 1 means no offset; 2.5 adds 1.5 times the default speed before the limit.
        offsetSpeed = ChartLimits.OffsetSpeed((song.speed - 1) * GameConfig.DEFAULT_BOX_SPEED);
        if (!chart.HasSections)
            return Refuse("LoadV2: Missing song notes data");
        Use(chart, song);
        return level;
    }

    private static LevelSong? Refuse(string reason)
    {
        DebugLog.LogError(reason);
        return null;
    }

    private bool TryRead(string text, [NotNullWhen(true)] out SectionChart? chart)
    {
        try
        {
            // The chart read ahead serves only if its text is the same. If reading ahead failed
            // there is no chart, so the text is read again here and its error gets logged.
            chart =
                ahead?.Text == text && ahead?.Chart is { } read ? read : SectionChart.Read(text);
            return true;
        }
        catch (JsonException damage)
        {
            DebugLog.LogError("LoadV2: Failed to parse JSON data: " + damage.Message);
            chart = null;
            return false;
        }
    }

    private void Use(SectionChart chart, Level song)
    {
        if (chart.Damage.Length > 0)
            DebugLog.LogError("LoadV2: Error processing notes: " + chart.Damage);
        if (song.gfVersion.Length == 0)
            song.gfVersion = song.gf.Length > 0 ? song.gf : "gf";
        // "My Song" becomes "my-song".
        song.song = song.song.Replace(' ', '-').ToLowerInvariant();
        listSegments = chart.Counts;
        // Counted before Take, which may still leave out floods of notes.
        numNote = chart.Notes.Count;
        if (numNote == 0)
            DebugLog.LogWarning("LoadV2: No boxes were loaded from the data");
        else
            Take(chart.Notes, _ => TempoList.FromSections(song.notes, bpm));
    }
}
