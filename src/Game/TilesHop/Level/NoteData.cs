using Lanternfall.Game.Chart;

namespace Lanternfall.Game.TilesHop;

/// <summary>A note of a run: a platform for the ball, or something that the opponent sings. Times are in seconds.</summary>
public sealed class NoteData
{
    /// <summary>The place in the list of all notes.</summary>
    public int noteIndex;
    public float timePlay;

    /// <summary>Somebody has it already.</summary>
    public bool isPlayed;

    /// <summary>What is left of it by 4 is the lane.</summary>
    public int noteID;
    public int bpm;

    /// <summary>The player's side.</summary>
    public bool mustHit;

    /// <summary>Of the whole long note, for each of its pieces too.</summary>
    public float length;

    /// <summary>A piece of a long note, but not its first one.</summary>
    public bool isCloneNote;
    public bool isLastCloneNote;

    /// <summary>Says who of a side sings it.</summary>
    public string tag = "";
    public NoteData? previousNote;
    public NoteData? nextNote;

    /// <summary>The stage has looked to whoever sings it.</summary>
    public bool isTriggerPerfect;
    public BoxBaseData boxBaseData = new();

    public NoteData() { }

    public NoteData(int index, float time) => (noteIndex, timePlay) = (index, time);

    public NoteData(
        int index,
        float time,
        int noteID,
        int bpm,
        bool mustHit,
        float length,
        string tag,
        bool gfSection
    )
        : this(index, time)
    {
        (this.noteID, this.bpm, this.mustHit) = (noteID, bpm, mustHit);
        (this.length, this.tag) = (length, tag);
        boxBaseData = new BoxBaseData
        {
            note_tag = tag,
            bpm = bpm,
            length = length,
            start_time = time,
            mustHitSection = mustHit,
            note_id = noteID,
            gfSection = gfSection,
        };
    }

    public int Lane => noteID % 4;

    /// <summary>It was cut into pieces that follow each other.</summary>
    public bool IsLong => length > 2 * HopLevelTuning.LongNoteStep;

    public void ChangeSide() => mustHit = boxBaseData.mustHitSection = !mustHit;
}
