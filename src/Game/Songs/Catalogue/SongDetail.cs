namespace Lanternfall.Game.Songs;

/// <summary>
/// How many notes each side of a song has to play. In the totals a long note counts as often as single ones would fit into
/// it. Where one side has none, both play the same notes.
/// </summary>
public sealed class SongDetail
{
    public SongDetail(int foeNotes, int playerNotes, int foeTotal, int playerTotal)
    {
        GenerateSameNote = foeTotal == 0 || playerTotal == 0;
        TotalPlayerUncombinedNotes = Shared(playerNotes, foeNotes);
        TotalFoeUncombinedNotes = Shared(foeNotes, playerNotes);
        TotalPlayerNotes = Shared(playerTotal, foeTotal);
        TotalFoeNotes = Shared(foeTotal, playerTotal);
    }

    public int TotalPlayerNotes { get; }
    public int TotalFoeNotes { get; }
    public int TotalPlayerUncombinedNotes { get; }
    public int TotalFoeUncombinedNotes { get; }
    public bool GenerateSameNote { get; }

    private int Shared(int own, int other) => GenerateSameNote ? Math.Max(own, other) : own;
}
