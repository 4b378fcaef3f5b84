/*
 * Holds the list of note themes, finds the one in use, and runs the screen where themes are
 * previewed and coloured. ListNoteSelect keeps the theme of the latest preview in shownNoteTheme,
 * which MakePreview sets and OpenColorPicker hands to the picker. Stage and picker take turns:
 * opening the picker hides the stage, and closing it or showing another cell brings the stage
 * back.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

public sealed class NoteThemeDataResource : CustomObjectResource;

/// <summary>All looks of notes.</summary>
public sealed class ListNoteResourceCollection
    : Asset,
        ICustomObjectCollection<NoteThemeDataResource>
{
    public List<NoteThemeDataResource> listNotesThemeData = [];
    public string cloudAssetUrl = "";
    public List<CloudAssetItem> cloudAssetItems = [];

    public string Id => nameof(ListNoteResourceCollection);

    /// <summary>
    /// The interface reaches the same list as the public field, so a change through either name is
    /// seen through both.
    /// </summary>
    public List<NoteThemeDataResource> Collection
    {
        get => listNotesThemeData;
        set => listNotesThemeData = value;
    }

    public string CloudAssetUrl
    {
        get => cloudAssetUrl;
        set => cloudAssetUrl = value;
    }

    public List<CloudAssetItem> CloudAssetItems
    {
        get => cloudAssetItems;
        set => cloudAssetItems = value;
    }
}

/// <summary>The look of the notes and of their targets.</summary>
public sealed class SelectedNoteResource
    : SelectedSkinResource<SelectedNoteResource, ListNoteResourceCollection, NoteThemeDataResource>
{
    [Promised]
    public ListNoteResourceCollection? NoteCollection => Skins;

    protected override SkinKind<SelectedNoteResource> Kind => SkinKinds.Notes;

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    [Promised]
    public IEnumerator GetInUseNote() => LoadInUse();

    /// <summary>The entry of the chosen one, or else the first of all.</summary>
    [Promised]
    public NoteThemeDataResource? GetCustomNote()
    {
        var id = Kind.InUse;
        Log.Info("Use note: " + id);
        // LoadInUse stops at the default, but here the default is looked up as well. Find ignores
        // case, and the result is null only when there is no list or it is empty.
        return Find(id) ?? Skins?.Collection.FirstOrDefault();
    }
}

/// <summary>Themes of notes. The chosen ones fall; all but the usual ones can be coloured.</summary>
public sealed class ListNoteSelect() : BaseObjectListController(SkinKinds.Notes)
{
    public ColorPicker? colorPicker;

    /// <summary>Opens the colours.</summary>
    public GameObject? gButtonColor;

    private NoteThemeData? shownNoteTheme;

    protected override string EventHint => "This note theme is received from event only!";

    public bool IsColouring => colorPicker?.container is { IsActive: true };

    public void OpenColorPicker()
    {
        // Nothing opens before a first preview has set a theme.
        if (shownNoteTheme is not { } theme || colorPicker == null)
            return;
        colorPicker.OpenCustomNoteColorDetail(theme, selectedId);
        ShowFalling(false);
        // ShowFalling has just hidden the colour button along with the stage, so the cursor is led
        // to the first slot.
        World.Presses.Cursor.LeadTo(colorPicker.slots[0]);
    }

    public void CloseColorPicker()
    {
        colorPicker?.CloseCustomNoteColorDetail();
        ShowFalling(true);
    }

    /// <summary>The colours need the place.</summary>
    private void ShowFalling(bool isOn)
    {
        tCharacterShow?.SetActive(isOn);
        gButtonColor?.SetActive(isOn);
    }

    protected override IEnumerator ShowCellDetail(CharacterResource one)
    {
        // Closing the picker switches the colour button on, so the button has to be hidden after
        // this call and not before. It stays hidden while the base routine shows the new theme,
        // and returns at the end unless that is the default one.
        CloseColorPicker();
        gButtonColor?.SetActive(false);
        yield return base.ShowCellDetail(one);
        gButtonColor?.SetActive(one.Id != PlayerDataStorage.DefaultNoteId);
    }

    protected override GameObject MakePreview(GameObject template, CharacterResource one)
    {
        shownNoteTheme = template.Get<NoteThemeData>();
        return NoteShow.Add(tCharacterShow!, shownNoteTheme!, one.Id).GameObject;
    }
}
