namespace Lanternfall.Game.Chart;

/// <summary>Finds out which character sings each voice note: the one who has a note of the chart near it.</summary>
internal static class VoiceMatch
{
    /// <param name="notes">Of the chart.</param>
    /// <param name="voices">In the order of their times.</param>
    /// <param name="before">How many seconds before a note its voice may begin.</param>
    /// <param name="after">How many seconds after it.</param>
    /// <param name="isSwapped">The player sings the opponent's part.</param>
    public static void Match(
        List<BoxBaseData> notes,
        List<BoxBaseData> voices,
        float before,
        float after,
        bool isSwapped
    )
    {
        // Where the reach of the notes begins and ends, so that each voice is visited once.
        var players = new int[voices.Count + 1];
        var opponents = new int[voices.Count + 1];
        foreach (var note in notes)
        {
            int first = CountUpTo(voices, note.start_time - before, isIncluded: true);
            int end = CountUpTo(voices, note.start_time + after, isIncluded: false);
            if (first >= end)
                continue;
            note.isBfVoice = note.mustHitSection != isSwapped;
            note.isOpVoice = !note.isBfVoice;
            var reach = note.isBfVoice ? players : opponents;
            reach[first]++;
            reach[end]--;
        }
        Apply(voices, players, opponents);
    }

    private static void Apply(List<BoxBaseData> voices, int[] players, int[] opponents)
    {
        int player = 0;
        int opponent = 0;
        for (int i = 0; i < voices.Count; i++)
        {
            voices[i].isBfVoice |= (player += players[i]) > 0;
            voices[i].isOpVoice |= (opponent += opponents[i]) > 0;
            voices[i].isMapped |= player > 0 || opponent > 0;
        }
    }

    private static int CountUpTo(List<BoxBaseData> voices, float time, bool isIncluded)
    {
        int low = 0;
        int high = voices.Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            float start = voices[middle].start_time;
            if (start < time || (isIncluded && start == time))
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }
}
