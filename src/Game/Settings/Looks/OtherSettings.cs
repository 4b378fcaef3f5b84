/*
 * Builds the card for language, picture quality, frame rate, zoom, hop runner, server and
 * downloads. Each helper adds one line, binds its buttons to the handlers it is given and returns
 * the part that shows the value. Add stores these parts in the SettingController. Nothing here
 * fills in a current value.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>What is set once and seldom again.</summary>
internal static class OtherSettings
{
    private const float Control = SettingsScreen.Control;

    public static void Add(
        GameObject cards,
        SettingController settings,
        LanguageSettingPopup languages
    )
    {
        var card = cards.AddLinesCard();
        settings.txtLanguageSetting = AddLanguage(card, languages);
        settings.qualitySetting = AddSelector(
            card,
            Icon.Picture,
            "Quality",
            settings.OnMinusQuality,
            settings.OnAddQuality
        );
        settings.fpsSetting = AddSelector(
            card,
            Icon.Display,
            "Frames a second",
            settings.OnDecreaseFPS,
            settings.OnIncreaseFPS
        );
        settings.txtCommonMapZoomSetting = AddStepper(
            card,
            Icon.Stage,
            "Stage zoom",
            settings.OnPreviousCommonMapZoom,
            settings.OnNextCommonMapZoom
        );
        settings.txtCurrentMapZoomSetting = AddStepper(
            card,
            Icon.Note,
            "Zoom of this song",
            settings.OnPreviousCurrentMapZoom,
            settings.OnNextCurrentMapZoom
        );
        // Lines are found by the English text they were added with, so a text changed above must
        // be changed here too. Hidden lines are still built, and the fields of the controller are
        // set in any case.
        card.Find("Language")!.SetActive(GameConfig.SETTING_LANGUAGE_ENABLE > 0);
        // Decided once, while the card is built: the line shows only if there is a game whose song
        // can be zoomed.
        card.Find("Zoom of this song")!.SetActive(GameStatic.Game != null);
        settings.txtTilesHopPlayerSensitivity = AddStepper(
            card,
            Icon.Ball,
            "Hop runner",
            settings.OnMinusTilesHopPlayerSensitivity,
            settings.OnAddTilesHopePlayerSensitivity
        );
        settings.serverSetting = AddSelector(
            card,
            Icon.Globe,
            "Server",
            settings.OnPreviousServer,
            settings.OnNextServer
        );
        card.AddLine(Icon.Download, "Downloads")
            .AddButton("Clear", new(Control, Stepper.Height), Skin.Paper, Icon.Bin)
            .At(Anchor.Right)
            .Clicked.Bind(settings.OClearCachedDataButtonClicked);
    }

    /// <summary>
    /// Opens the list of languages on a click. The label it returns starts empty.
    /// </summary>
    private static Label AddLanguage(GameObject card, LanguageSettingPopup languages)
    {
        var button = card.AddLine(Icon.Language, "Language")
            .AddPressable("languages", new(Control, Stepper.Height), Skin.Paper);
        button.At(Anchor.Right).Clicked.Bind(languages.Show);
        var name = button.GameObject.AddLabel("", new(23, Palette.Ink), Control - 40, 0.5f);
        return name.MovesWithButton();
    }

    /// <summary>
    /// Returns the whole selector, unlike AddStepper, which hands out only the label of the value.
    /// </summary>
    private static Selector AddSelector(
        GameObject card,
        Icon icon,
        string english,
        Action previous,
        Action next
    )
    {
        var selector = Selector.Add(card.AddLine(icon, english), Control, previous, next);
        // The forward button is named after its icon at first. With the text of the line in its
        // name, as in "Quality +", it can be told from those of the other selectors.
        selector.Panel.At(Anchor.Right).Find(nameof(Icon.Forward))!.Name = english + " +";
        return selector;
    }

    private static Label AddStepper(
        GameObject card,
        Icon icon,
        string english,
        Action less,
        Action more
    )
    {
        var stepper = Stepper.Add(card.AddLine(icon, english), Control, "");
        // The stepper is made with an empty value and put at the right end of its line.
        stepper.Panel.At(Anchor.Right);
        (stepper.Less.GameObject.Name, stepper.More.GameObject.Name) = (
            $"{english} -",
            $"{english} +"
        );
        // A click only calls the handler; the number beside the buttons does not change by itself
        // here.
        stepper.Less.Clicked.Bind(less);
        stepper.More.Clicked.Bind(more);
        return stepper.Value;
    }
}
