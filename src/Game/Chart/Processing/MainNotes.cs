using System.Runtime.InteropServices;

namespace Lanternfall.Game.Chart;

/// <summary>Finds the one note of each chord that the character itself sings. Its shadows sing the others.</summary>
internal static class MainNotes
{
    /// <param name="notes">In the order of their times.</param>
    /// <param name="window">How far apart, in seconds, the notes of a chord may be.</param>
    public static void Find(List<BoxBaseData> notes, float window)
    {
        foreach (var side in Kinds.BySide(notes))
        foreach (var kind in Kinds.ByTag(side))
            FindAmongAlike(CollectionsMarshal.AsSpan(kind), window);
    }

    /// <summary>A main note opens a chord of its own with those after it that belong to none yet.</summary>
    private static void FindAmongAlike(Span<BoxBaseData> notes, float window)
    {
        int next = 0;
        foreach (var note in notes)
        {
            if (!note.isMainNote)
                continue;
            int first = next;
            while (next < notes.Length && notes[next].start_time - note.start_time <= window)
                next++;
            Mark(notes[first..next]);
        }
    }

    /// <summary>The one that lasts longest is the main note.</summary>
    private static void Mark(Span<BoxBaseData> chord)
    {
        BoxBaseData? main = null;
        foreach (var note in chord)
        {
            if (note.isSkip)
                continue;
            note.isSetupMainSub = true;
            note.isMainNote = main == null || note.end_time > main.end_time;
            if (!note.isMainNote)
                continue;
            if (main != null)
                main.isMainNote = false;
            main = note;
        }
    }
}
