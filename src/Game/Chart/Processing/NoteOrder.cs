namespace Lanternfall.Game.Chart;

internal static class NoteOrder
{
    /// <summary>Both sides' lanes have numbers of their own in some charts.</summary>
    private const int Lanes = 8;
    private const int Pitches = 128;

    /// <summary>In the order of their times. Notes of the same time stay as they were. Most charts are in order already.</summary>
    public static List<BoxBaseData> Sort(List<BoxBaseData> notes)
    {
        for (int i = 1; i < notes.Count; i++)
            if (notes[i].start_time < notes[i - 1].start_time)
                return [.. notes.OrderBy(note => note.start_time)];
        return notes;
    }

    /// <summary>Of notes that lie on each other nobody can see, hear or hit more than one.</summary>
    public static void LeaveOutDoubles(List<BoxBaseData> notes)
    {
        var taken = new HashSet<(float Time, int Lane, int Pitch, bool IsPlayers, bool IsThird)>();
        notes.RemoveAll(note =>
            !taken.Add(
                (
                    note.start_time,
                    note.note_id % Lanes,
                    note.midi % Pitches,
                    note.mustHitSection,
                    note.gfSection
                )
            )
        );
    }
}
