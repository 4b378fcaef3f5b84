/*
 * Shows a popup with a button for each language and stores the choice as soon as one is clicked.
 * Build makes the tabs from pairs of name and code; OnSelectLanguage turns a code into its index,
 * writes that to SettingController.CurrentLanguage and recolours the tabs. The settings are asked
 * to update their language text only when the popup is switched off, through OnDisabled.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>The languages, each in its own words.</summary>
public sealed class LanguageSettingPopup : Component
{
    private const float Width = 500;
    private const float Gap = 12;
    private const float Cell = (Width - 2 * Space.Inset - Gap) / 2;

    /// <summary>
    /// Kept in the order of LANGUAGES_CODE, as a place in this list is compared with the stored
    /// language number.
    /// </summary>
    private readonly List<ButtonFace> tabs = [];
    private SettingController settings = null!;

    internal static LanguageSettingPopup Build(GameObject canvas, SettingController settings)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Language, Skin.Sky, Width);
        var container = new GameObject("languages", popup);
        container.Add(
            new Grid
            {
                Columns = 2,
                CellSize = new(Cell, 56),
                Spacing = new(Gap),
            }
        );
        container.Transform.Rectangle!.FitHeight = true;
        var made = new LanguageSettingPopup { settings = settings };
        // Zip ends with the shorter list, so a name without a code gets no tab.
        foreach (var (name, code) in GameConfig.LANGUAGES_NAME.Zip(GameConfig.LANGUAGES_CODE))
            made.AddTab(container, name, code);
        return layer.Add(made);
    }

    /// <summary>The keys begin at the language that is read now, so that a second press changes nothing.</summary>
    public void Show()
    {
        GameObject.SetActive(true);
        // Whoever has stored a number that is no language reads English.
        var chosen = tabs.ElementAtOrDefault(Language.Index) ?? tabs[Language.English];
        World.Presses.Cursor.LeadTo(chosen.GameObject.InParents<Button>()!);
    }

    public void OnSelectLanguage(string code)
    {
        // IndexOf gives -1 for an unknown code; the tabs pass codes taken from this same array.
        SettingController.CurrentLanguage = Array.IndexOf(GameConfig.LANGUAGES_CODE, code);
        ShowChosen();
    }

    protected override void OnEnabled() => ShowChosen();

    protected override void OnDisabled() => settings.OnUpdateLanguageText();

    private void AddTab(GameObject container, string name, string code)
    {
        var button = container.AddPressable(name, new(Cell, 56), Skin.Paper);
        button.GameObject.AddLabel(name, new(24, Palette.Ink), Cell - 40, 0.5f).MovesWithButton();
        button.Clicked.Bind(() => OnSelectLanguage(code));
        tabs.Add(button.GameObject.InChildren<ButtonFace>(includeInactive: true)!);
    }

    /// <summary>
    /// Runs when the popup is enabled and after each choice. It sets the skin of every tab, so that
    /// the one chosen before turns back to paper.
    /// </summary>
    private void ShowChosen()
    {
        foreach (var (i, tab) in tabs.Index())
            tab.Skin = i == SettingController.CurrentLanguage ? Skin.Amber : Skin.Paper;
    }
}
