/*
 * Checks the lookup of translations and the labels that follow the language. Speak changes the
 * language through SettingController; labels with a translator component, or with a text given to
 * Say, must then rewrite themselves.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Tests.Frame;

public sealed class TextTranslatorTests : GameTest
{
    [Fact]
    public void FallsBackToTheEnglishText()
    {
        Speak("de");
        Assert.Equal("Ja", "Yes".Translated());
        // A text that the table lacks comes back unchanged.
        Assert.Equal("Lantern soup", "Lantern soup".Translated());
        // The switch turns off Translated only: GetText with a code still translates, and gives an
        // empty text for a language it does not have.
        GameConfig.SETTING_LANGUAGE_ENABLE = 0;
        Assert.Equal("Yes", "Yes".Translated());
        Assert.Equal("Ja", TextTranslator.Instance.GetText("Yes", "de"));
        Assert.Equal("", TextTranslator.Instance.GetText("Yes", "nl"));
    }

    [Fact]
    public void LabelsFollowTheLanguageAndComeBack()
    {
        var label = MakeLabel("Yes");
        label.GameObject.Add<TextTranslatorUI>();
        var composed = MakeLabel("");
        // Say takes a function, so the whole sentence can be composed again in each language; a
        // finished string would stay as it was.
        composed.Say(() => string.Format("Week {0}".Translated(), 3));
        Speak("ru");
        Play();
        // Russian also changes the font, and the return to English below must bring back the
        // label's own.
        Assert.Equal(("Да", World.TextFont), (label.Text, label.Font));
        // Even a label that is switched off has to follow, and at once: no frame is played after
        // Speak.
        label.GameObject.SetActive(false);
        Speak("de");
        Assert.Equal(("Ja", "Woche 3"), (label.Text, composed.Text));
        Speak("en");
        Assert.Equal(("Yes", InterfaceFonts.Title), (label.Text, label.Font));
    }

    [Fact]
    public void LabelsOfTheCodeWaitForIt()
    {
        var label = MakeLabel("...");
        var text = label.GameObject.Add<InScriptTextTranslatorUI>();
        Speak("fr");
        Play();
        Assert.Equal("...", label.Text);
        // Until it is given its English text, the component leaves the label alone; then the
        // update translates it.
        text.SetOriginText("No");
        text.OnUpdateTextLandguage();
        Assert.Equal("Non", label.Text);
    }

    /// <summary>As where a screen is made ahead with a time in it, and opened later.</summary>
    [Fact]
    public void WhatTheCodeWroteLastStays()
    {
        var label = MakeLabel("00:00");
        label.GameObject.Add<TextTranslatorUI>();
        // Written after the component was added but before its first frame, when a late start
        // could put "00:00" back.
        label.Text = "11:59";
        Play();
        Assert.Equal("11:59", label.Text);
    }

    private static Label MakeLabel(string text) =>
        new GameObject("label").Add(new Label { Text = text, Font = InterfaceFonts.Title });

    /// <summary>
    /// The setting is an index into LANGUAGES_CODE. A code that is not listed would give -1, so
    /// pass only listed ones.
    /// </summary>
    private static void Speak(string code) =>
        SettingController.CurrentLanguage = Array.IndexOf(GameConfig.LANGUAGES_CODE, code);
}
