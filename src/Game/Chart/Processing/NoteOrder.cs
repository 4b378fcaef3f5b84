using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Chart;

internal static class NoteOrder
{
    /// <summary>In the order of their times. Notes of the same time stay as they were. Most charts are in order already.</summary>
    public static List<BoxBaseData> Sort(List<BoxBaseData> notes)
    {
        for (int i = 1; i < notes.Count; i++)
            if (notes[i].start_time < notes[i - 1].start_time)
                return [.. notes.OrderBy(note => note.start_time)];
        return notes;
    }
}
