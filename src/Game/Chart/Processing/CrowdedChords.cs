namespace Lanternfall.Game.Chart;

/// <summary>Leaves two notes of each chord that has more, for those who play on easier difficulties.</summary>
internal static class CrowdedChords
{
    private const int Crowd = 3;
    private const int BiggestChord = 4;

    /// <param name="notes">Of one side, in the order of their times.</param>
    /// <param name="windowAt">How many seconds a chord may last that begins at a time.</param>
    public static void Thin(List<BoxBaseData> notes, Func<float, float> windowAt, Random random)
    {
        foreach (var alike in Kinds.ByTag(notes))
            for (int i = 0; i + Crowd <= alike.Count; i++)
            {
                float end = alike[i].start_time + windowAt(alike[i].start_time);
                if (alike[i + Crowd - 1].start_time <= end)
                    Thin(FindChord(alike, i, end), random);
            }
    }

    /// <summary>Empty when the first note was dropped or belongs to a chord already.</summary>
    private static List<BoxBaseData> FindChord(List<BoxBaseData> notes, int first, float end) =>
        notes[first].isSkip || notes[first].isCombineNote
            ? []
            : notes
                .GetRange(first, Math.Min(BiggestChord, notes.Count - first))
                .FindAll(note => !note.isSkip && note.start_time <= end);

    private static void Thin(List<BoxBaseData> chord, Random random)
    {
        if (chord.Count < Crowd)
            return;
        int kept = random.Next(0, 2);
        int alsoKept = random.Next(2, chord.Count);
        for (int i = 0; i < chord.Count; i++)
        {
            chord[i].isSkip |= i != kept && i != alsoKept;
            chord[i].isCombineNote = true;
        }
    }
}
