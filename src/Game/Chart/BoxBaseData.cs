namespace Lanternfall.Game.Chart;

/// <summary>One note of a chart as it is played. Times and lengths are in seconds.</summary>
public sealed class BoxBaseData
{
    /// <summary>The lane is what is left of it by 4; characters sing the whole number.</summary>
    public int note_id;

    /// <summary>The player's note, not the opponent's. Where the sides are swapped, that of a spawned note is the other one.</summary>
    public bool mustHitSection;

    /// <summary>The girlfriend sings it, on stages that know such notes.</summary>
    public bool gfSection;

    /// <summary>The special kind of the note; empty for an ordinary one.</summary>
    public string note_tag = "";

    /// <summary>How long it is held; 0 for a tap.</summary>
    public float length;
    public float start_time;

    /// <summary>The tempo from here on, where the chart gives one; else -1.</summary>
    public int bpm = -1;

    /// <summary>The pitch for voices that are played from samples.</summary>
    public int midi;

    /// <summary>The song clock has handed the note out, or skipped it.</summary>
    public bool isGenerate;
    public bool isPlayed;

    /// <summary>No box is made for the note.</summary>
    public bool isSkip;

    /// <summary>A mapping of the stage, or a voice's side, was applied.</summary>
    public bool isMapped;
    public bool isBfVoice;
    public bool isOpVoice;
    public NoteMappingItem? mappingItem;
    public string? voiceDebugInfo;

    /// <summary>Added to the drawing order, so that notes that overlap always lie the same way.</summary>
    public int offsetSortingOrder;

    /// <summary>The chord's main note. The others are sung by the shadows of the characters.</summary>
    public bool isMainNote = true;

    /// <summary>Was part of a chord that is too crowded for the difficulty.</summary>
    public bool isCombineNote;

    /// <summary>The run of close notes of one side that it belongs to, from 0.</summary>
    public int turnIndex;
    public bool isLastNoteOfTurn;
    public bool isSetupMainSub;

    /// <summary>The other side has a second box for the note.</summary>
    public bool mirrorBox;

    public BoxBaseData() { }

    /// <summary>What belongs to the place in the play list does not come along: turns, thinning and the second box.</summary>
    public BoxBaseData(BoxBaseData other)
    {
        note_id = other.note_id;
        mustHitSection = other.mustHitSection;
        gfSection = other.gfSection;
        note_tag = other.note_tag;
        length = other.length;
        start_time = other.start_time;
        bpm = other.bpm;
        midi = other.midi;
        isGenerate = other.isGenerate;
        isPlayed = other.isPlayed;
        isSkip = other.isSkip;
        isMapped = other.isMapped;
        isBfVoice = other.isBfVoice;
        isOpVoice = other.isOpVoice;
        mappingItem = other.mappingItem;
        voiceDebugInfo = other.voiceDebugInfo;
        offsetSortingOrder = other.offsetSortingOrder;
        isMainNote = other.isMainNote;
        isSetupMainSub = other.isSetupMainSub;
    }

    /// <summary>The same note for the other singer. The chart keeps its own, which may be played again.</summary>
    public BoxBaseData OnOtherSide()
    {
        var other = (BoxBaseData)MemberwiseClone();
        other.mustHitSection = !mustHitSection;
        return other;
    }

    public float end_time => start_time + length;
    public bool IsLongNote => length > 0;
}
