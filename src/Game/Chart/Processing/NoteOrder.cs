namespace Lanternfall.Game.Chart;

internal static class NoteOrder
{
    /// <summary>Both sides' lanes have numbers of their own in some charts.</summary>
    private const int Lanes = 8;
    private const int Pitches = 128;
    private const int MostAlike = 5;

    /// <summary>In the order of their times. Notes of the same time stay as they were. Most charts are in order already.</summary>
    public static List<BoxBaseData> Sort(List<BoxBaseData> notes)
    {
        for (int i = 1; i < notes.Count; i++)
            if (notes[i].start_time < notes[i - 1].start_time)
                return [.. notes.OrderBy(note => note.start_time)];
        return notes;
    }

    /// <summary>
    /// Equal notes are as many notes. Nobody can see, hear or hit more than a few that lie on each other: a flood of them would
    /// only hold up the game.
    /// </summary>
    public static void LeaveOutFloods(List<BoxBaseData> notes)
    {
        var flood = notes
            .GroupBy(note =>
                (
                    note.start_time,
                    note.note_id % Lanes,
                    note.midi % Pitches,
                    note.mustHitSection,
                    note.gfSection,
                    note.note_tag,
                    note.length
                )
            )
            .SelectMany(alike => alike.Skip(MostAlike))
            .ToHashSet();
        if (flood.Count > 0)
            notes.RemoveAll(flood.Contains);
    }
}
