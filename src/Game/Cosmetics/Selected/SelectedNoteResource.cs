using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The look of the notes and of their targets.</summary>
public sealed class SelectedNoteResource
    : SelectedSkinResource<SelectedNoteResource, ListNoteResourceCollection, NoteThemeDataResource>
{
    public ListNoteResourceCollection? NoteCollection => Skins;

    protected override SkinKind Kind { get; } =
        new(
            "note",
            "notes/ListNoteResourceCollection",
            "notes/items/",
            "ListNoteResourceCollection",
            () => GameConfig.NOTE_CLOUD_URL,
            PlayerDataStorage.DefaultNoteId,
            choices => choices.GetInUseNote()
        );

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    public IEnumerator GetInUseNote() => LoadInUse();

    /// <summary>The entry of the chosen one, or else the first of all.</summary>
    public NoteThemeDataResource? GetCustomNote()
    {
        var id = Choices.GetInUseNote();
        Log.Info("Use note: " + id);
        return Find(id) ?? Skins?.Collection.FirstOrDefault();
    }
}
