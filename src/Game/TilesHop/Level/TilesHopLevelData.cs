/*
 * Turns the text of a chart into one list of notes that a run can play. Both loaders let the base
 * class read the text first and then give the notes to Lay, which drops, converts, cuts, links and
 * sorts them. SwapData works on the finished list and turns the side of each piece.
 */
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// A chart as one row of notes, each linked to its neighbours. A long note is a row of its own: one piece after the other.
/// </summary>
public sealed class TilesHopLevelData : LevelData
{
    /// <summary>Of both sides, in the order of their times.</summary>
    public List<NoteData> listNotesData = [];

    public override void LoadV1(string text)
    {
        base.LoadV1(text);
        Lay(SegmentChart.Read(text).Notes);
    }

    public override LevelSong? LoadV2(string text)
    {
        // On null the list of the chart before stays as it was.
        if (base.LoadV2(text) is not { } song)
            return null;
        Lay(SectionChart.Read(text).Notes.OrderBy(static note => note.start_time));
        return song;
    }

    public void SwapData()
    {
        foreach (var note in listNotesData)
            note.ChangeSide();
    }

    private void Lay(IEnumerable<BoxBaseData> notes)
    {
        listNotesData = [];
        foreach (var note in notes)
        {
            // A negative id has no lane: -1 % 4 is -1.
            if (note.note_id < 0)
                continue;
            if (mapData?.noteMappingData is { } mapping)
                ConvertNoteSide(note, mapping);
            Cut(note);
        }
        // Links follow the order of adding, before the sort, so the pieces of a long note stay
        // chained even when another note falls between them in time.
        for (int i = 1; i < listNotesData.Count; i++)
        {
            listNotesData[i].previousNote = listNotesData[i - 1];
            listNotesData[i - 1].nextNote = listNotesData[i];
        }
        listNotesData.Sort(static (one, other) => one.timePlay.CompareTo(other.timePlay));
    }

    private void Cut(BoxBaseData note)
    {
        const float step = HopLevelTuning.LongNoteStep;
        // The length in whole steps, rounded down: 2.5 steps give pieces at 0 and 1 step, 1.9
        // steps give a single note.
        int pieces = note.length < 2 * step ? 1 : (int)(note.length / step);
        for (int i = 0; i < pieces; i++)
            listNotesData.Add(
                new(
                    listNotesData.Count,
                    note.start_time + step * i,
                    note.note_id,
                    bpm: 1,
                    note.mustHitSection,
                    note.length,
                    note.note_tag,
                    note.gfSection
                )
                {
                    isCloneNote = i > 0,
                    isLastCloneNote = pieces > 1 && i == pieces - 1,
                }
            );
    }
}
