using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Chart;

/// <summary>What the running game asks its chart.</summary>
public partial class LevelData
{
    private const int Lanes = 4;

    /// <summary>The id of a note that is on no lane.</summary>
    private const int NoLane = -1;

    /// <summary>The tempo at a time. Where one stretch ends and the next begins, the first one counts.</summary>
    public float BpmByTime(float time)
    {
        int low = 0;
        int high = listBPMChanged.Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (listBPMChanged[middle].endTime < time)
                low = middle + 1;
            else
                high = middle;
        }
        return low < listBPMChanged.Count && listBPMChanged[low].startTime <= time
            ? listBPMChanged[low].BpmAt(time)
            : PlayedBpm;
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

    /// <summary>The mean time from each note to the next. Not a number for a chart with a single note.</summary>
    public float CalculateAvarageTimeBetweenTwoNote()
    {
        float sum = 0;
        int count = 0;
        for (int i = 1; i < boxesOriginal.Count; i++)
            if (boxesOriginal[i - 1].note_id != NoLane && boxesOriginal[i].note_id != NoLane)
            {
                sum += boxesOriginal[i].start_time - boxesOriginal[i - 1].start_time;
                count++;
            }
        return sum / count;
    }

    /// <summary>Makes notes that overlap on a lane lie upon each other in the same way at any time.</summary>
    /// <param name="speed">In world units a second.</param>
    public void CalculateOffsetSortingOrderForEachNote(float speed)
    {
        var later = new Dictionary<(bool, int), BoxBaseData>();
        for (int i = boxesOriginal.Count - 1; i > 0; i--)
        {
            var note = boxesOriginal[i];
            if (note.isSkip || note.note_id == NoLane)
                continue;
            var lane = (note.mustHitSection, note.note_id % Lanes);
            var isHidden =
                later.TryGetValue(lane, out var next)
                && (next.start_time - note.start_time) * speed < GameConfig.DEFAULT_BOX_SIZE;
            note.offsetSortingOrder = isHidden ? next!.offsetSortingOrder + 1 : 0;
            boxes[i].offsetSortingOrder = note.offsetSortingOrder;
            later[lane] = note;
        }
    }

    /// <summary>How many of all notes start between two times, from 0 to 1.</summary>
    public float GetShare(float from, float to) =>
        boxes.Count == 0
            ? 0
            : boxes.Count(note => note.start_time >= from && note.start_time <= to)
                / (float)boxes.Count;

    /// <summary>Leaves out all notes that start later.</summary>
    public void EndWith(float time)
    {
        boxes.RemoveAll(note => note.start_time > time);
        boxesOriginal.RemoveAll(note => note.start_time > time);
    }

    /// <summary>The song of a loaded cloud chart.</summary>
    public Song GetSong() =>
        new(
            songId,
            songId,
            songName,
            singer,
            cloudSong?.GetInstrumentalFilePath() ?? "",
            cloudSong?.GetVoicesFilePath() ?? ""
        );
}
