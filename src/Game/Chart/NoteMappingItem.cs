using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Chart;

/// <summary>Makes a note another one. Sides are numbers of <see cref="NoteSide"/>.</summary>
public sealed class NoteMappingItem
{
    /// <summary>The notes that are meant; <see cref="NoteMappingData.ID_FOR_ALL_NOTE"/> for all.</summary>
    public int id;

    /// <summary>The new id; <see cref="NoteMappingData.ID_FOR_ALL_NOTE"/> keeps the old one.</summary>
    public int mappingId;
    public string tag = "";

    /// <summary>Always taken, so that an empty one makes the note an ordinary one.</summary>
    public string mappingTag = "";
    public int noteType;
    public int mappingNoteType;

    public BoxBaseData ApplyTo(BoxBaseData note)
    {
        if (mappingId != NoteMappingData.ID_FOR_ALL_NOTE)
            note.note_id = mappingId;
        note.note_tag = mappingTag;
        if (mappingNoteType == NoteSide.None)
            note.isSkip = true;
        else if (mappingNoteType is NoteSide.Opponent or NoteSide.Player)
            note.mustHitSection = mappingNoteType == NoteSide.Player;
        note.isMapped = true;
        note.mappingItem = this;
        return note;
    }
}
