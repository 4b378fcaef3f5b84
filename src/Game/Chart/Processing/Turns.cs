namespace Lanternfall.Game.Chart;

/// <summary>Cuts the notes of one side into turns: runs without a long pause.</summary>
internal static class Turns
{
    /// <param name="notes">Of one side, in the order of their times.</param>
    /// <param name="longestPause">In seconds.</param>
    public static void Count(List<BoxBaseData> notes, float longestPause)
    {
        int turn = 0;
        BoxBaseData? last = null;
        foreach (var note in notes)
        {
            if (last != null && note.start_time - last.start_time > longestPause)
            {
                last.isLastNoteOfTurn = true;
                turn++;
            }
            note.turnIndex = turn;
            last = note;
        }
        if (last != null)
            last.isLastNoteOfTurn = true;
    }
}
