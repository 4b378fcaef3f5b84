using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Chart;

/// <summary>What a stage makes of the chart's notes: another lane, kind or side, or another look.</summary>
public sealed class NoteMappingData : Asset
{
    /// <summary>As an entry's id: every note.</summary>
    public const int ID_FOR_ALL_NOTE = -2;

    public List<NoteMappingItem> list = [];

    /// <summary>Notes of the player on lanes 4 to 7 are the opponent's.</summary>
    public bool isConvertBfToOpId4_7 = true;

    /// <summary>Notes of the opponent on lanes 4 to 7 are the player's.</summary>
    public bool isConvertOpToBfId4_7 = true;

    /// <summary>Shifts the stage's notes, in milliseconds.</summary>
    public float dataOffsetTime;

    /// <summary>Added while a song plays; comes before <see cref="list"/>. The stage clears it when it starts.</summary>
    [NonSerialized]
    public List<NoteMappingItem> listRuntime = [];
    public List<NoteMappingPrefab> listNotePrefab = [];

    public NoteMappingItem? FindMappingItem(int noteId, string noteTag, bool mustHitSection) =>
        Find(listRuntime, noteId, noteTag, mustHitSection)
        ?? Find(list, noteId, noteTag, mustHitSection);

    public NoteMappingPrefab? FindNoteLook(int noteId, string noteTag, bool mustHitSection)
    {
        foreach (var look in listNotePrefab)
            if (IsMatch(look.id, look.tag, look.noteType, noteId, noteTag, mustHitSection))
                return look;
        return null;
    }

    public GameObject? GetNoteTemplate(
        int noteId,
        string noteTag,
        bool mustHitSection,
        bool isLong
    ) => FindNoteLook(noteId, noteTag, mustHitSection)?.GetTemplate(isLong);

    /// <summary>Whether the player may leave it alone: it belongs to no turn, and no count of what there is to hit.</summary>
    public bool IsLoose(BoxBaseData note) =>
        note.note_tag != ""
        && GetNoteTemplate(note.note_id, note.note_tag, note.mustHitSection, note.IsLongNote)
            ?.Get<BoxBase>()
            is { isMustTouch: false };

    /// <summary>Takes over the rules of another stage's data; they win over those that were there.</summary>
    public void Merge(NoteMappingData newer)
    {
        listRuntime.RemoveAll(old =>
            newer.list.Exists(item =>
                (item.id, item.tag, item.noteType) == (old.id, old.tag, old.noteType)
            )
        );
        listRuntime.AddRange(newer.list);
    }

    private static NoteMappingItem? Find(
        List<NoteMappingItem> items,
        int noteId,
        string noteTag,
        bool mustHitSection
    )
    {
        foreach (var item in items)
            if (IsMatch(item.id, item.tag, item.noteType, noteId, noteTag, mustHitSection))
                return item;
        return null;
    }

    private static bool IsMatch(
        int id,
        string tag,
        int side,
        int noteId,
        string noteTag,
        bool mustHitSection
    ) =>
        (id == ID_FOR_ALL_NOTE || id == noteId)
        && tag == noteTag
        && (side == NoteSide.Any || side == (mustHitSection ? NoteSide.Player : NoteSide.Opponent));
}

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

/// <summary>How some notes look on a stage. The side is a number of <see cref="NoteSide"/>.</summary>
public sealed class NoteMappingPrefab
{
    /// <summary>The notes that are meant; <see cref="NoteMappingData.ID_FOR_ALL_NOTE"/> for all.</summary>
    public int id;
    public string tag = "";

    /// <summary>For single notes.</summary>
    public Template? prefab;
    public Template? prefabLong;

    /// <summary>Long notes look like single ones.</summary>
    public bool isShortNoteOnly;
    public int noteType;

    public GameObject? GetTemplate(bool isLong) =>
        (isShortNoteOnly || !isLong ? prefab : prefabLong)?.Object;
}

/// <summary>How a stage's rules name the side of a note.</summary>
public static class NoteSide
{
    /// <summary>As a new side: the note is dropped.</summary>
    public const int None = -1;

    /// <summary>As a new side: it stays.</summary>
    public const int Any = 0;
    public const int Opponent = 1;
    public const int Player = 2;
}
