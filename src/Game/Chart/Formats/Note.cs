namespace Lanternfall.Game.Chart;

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

    /// <summary>For makers of charts; the game counts in <see cref="sectionBeats"/>.</summary>
    public decimal lengthInSteps { get; set; }

    /// <inheritdoc cref="lengthInSteps"/>
    public SectionNoteList? sectionNotes { get; set; }
}

/// <summary>The notes of a section as a maker of charts writes them.</summary>
public sealed class SectionNoteList
{
    public List<SectionNoteEntry> entries { get; } = [];
}

/// <summary>Times are in milliseconds.</summary>
public sealed record SectionNoteEntry(decimal time, int lane, decimal length);
