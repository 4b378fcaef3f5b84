namespace Lanternfall.Game.Chart.Formats;

/// <summary>A section of a chart: some beats in which one side sings.</summary>
public sealed class Note
{
    /// <summary>What a section without a length has.</summary>
    public const int UsualBeats = 4;

    public int sectionBeats;
    public int typeOfSection;

    /// <summary>The girlfriend sings the notes on lanes 0 to 3.</summary>
    public bool gfSection;
    public bool altAnim;

    /// <summary>The notes are the player's.</summary>
    public bool mustHitSection;

    /// <summary>From here on the tempo is <see cref="bpm"/>.</summary>
    public bool changeBPM;
    public int bpm;
}
