/*
 * Lists note themes and switches between the falling preview and the colour picker, which take the
 * same place. MakePreview remembers the theme that is shown, and OpenColorPicker hands it to the
 * picker; before the first preview there is none, and opening does nothing.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Themes of notes. The chosen ones fall; all but the usual ones can be coloured.</summary>
public sealed class ListNoteSelect : BaseObjectListController<NoteThemeDataResource>
{
    public ColorPicker? colorPicker;

    /// <summary>Opens the colours.</summary>
    public GameObject? gButtonColor;

    private NoteThemeData? shownNoteTheme;

    public ListNoteSelect() => selectId = CHARACTER_SELECT_ID_NOTE;

    protected override ICustomObjectCollection<NoteThemeDataResource>? Collection =>
        SelectedNoteResource.Instance.NoteCollection;

    protected override string EventHint => "This note theme is received from event only!";

    public void OpenColorPicker()
    {
        if (shownNoteTheme is not { } theme)
            return;
        colorPicker?.OpenCustomNoteColorDetail(theme, selectedId);
        ShowFalling(false);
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
        // Closing also turns the colour button on, so the next line has to turn it off again. It
        // stays hidden while the base routine runs and returns only for a theme that is not the
        // default.
        CloseColorPicker();
        gButtonColor?.SetActive(false);
        yield return base.ShowCellDetail(one);
        gButtonColor?.SetActive(one.Id != PlayerDataStorage.DefaultNoteId);
    }

    protected override GameObject MakePreview(GameObject template, CharacterResource one)
    {
        // The template is only read for its theme, which must be there: NoteShow builds its own
        // falling notes from it.
        shownNoteTheme = template.Get<NoteThemeData>();
        return NoteShow.Add(tCharacterShow!, shownNoteTheme!, one.Id).GameObject;
    }
}
