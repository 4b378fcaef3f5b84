using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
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
