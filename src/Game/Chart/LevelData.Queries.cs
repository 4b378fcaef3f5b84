using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Chart;

/// <summary>What the running game asks its chart.</summary>
public partial class LevelData
{
    public float BpmByTime(float time)
    {
        foreach (var info in listBPMChanged)
            if (info.startTime <= time && time <= info.endTime)
                return info.BpmAt(time);
        return bpm;
    }

    /// <summary>The notes that became due since the last call. Each comes once, in the order of the play list.</summary>
    public IReadOnlyList<BoxBaseData> GetNextNote(float time)
    {
        List<BoxBaseData>? due = null;
        for (int i = lastNoteIndex + 1; i < boxes.Count && boxes[i].start_time <= time; i++)
            if (!boxes[i].isGenerate)
            {
                (due ??= []).Add(boxes[i]);
                lastNoteIndex = i;
            }
        return due ?? (IReadOnlyList<BoxBaseData>)[];
    }

    /// <summary>The first notes of a kind from a place on.</summary>
    public static List<BoxBaseData> GetNextBoxsByTag(
        List<BoxBaseData> notes,
        string tag,
        int start,
        int most
    )
    {
        var found = new List<BoxBaseData>();
        for (int i = start; i < notes.Count && found.Count < most; i++)
            if (notes[i].note_tag == tag)
                found.Add(notes[i]);
        return found;
    }
}
