using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Shows a label in the player's language, and follows a change of it. The label's text is the English one until this wakes.
/// </summary>
public class TextTranslatorUI : Component
{
    /// <summary>None for the label on the same object.</summary>
    public Label? textUI;

    /// <summary>Names the text for its authors; translations go by the wording.</summary>
    public string id = "";

    /// <summary>The label's own font has the letters of every language, as that of titles does.</summary>
    public bool keepsFont;

    private Font? ownFont;
    private string written = "";
    private bool isInitialised;

    /// <summary>In English.</summary>
    protected string OriginText { get; set; } = "";

    [Promised]
    public string GetId() => id;

    [Promised]
    public void SetId(string value) => id = value;

    public virtual void OnUpdateTextLandguage()
    {
        if (!isInitialised || textUI == null || GameConfig.SETTING_LANGUAGE_ENABLE < 1)
            return;
        if (OriginText.Length > 0)
            textUI.Text = written = OriginText.Translated();
        if (!keepsFont)
            textUI.Font = TextTranslator.Instance.GetFontByCurrentLanguage(ownFont);
    }

    protected override void OnWake()
    {
        textUI ??= Get<Label>();
        ownFont = textUI?.Font;
        OriginText = written = textUI?.Text ?? "";
        isInitialised = true;
    }

    protected override void OnFirstFrame()
    {
        // Code that has written something else meanwhile has the last word.
        if (textUI?.Text != written)
            OriginText = "";
        OnUpdateTextLandguage();
    }
}

/// <summary>For a label whose text has names or numbers in it: code puts it together anew in every language.</summary>
public sealed class ComposedTextUI : TextTranslatorUI
{
    private Func<string>? compose;

    public void Say(Label label, Func<string> compose)
    {
        (textUI, this.compose) = (label, compose);
        OnUpdateTextLandguage();
    }

    public override void OnUpdateTextLandguage()
    {
        if (compose != null)
            textUI?.Text = compose();
    }
}

/// <summary>For a label whose English text is set by code, which then asks for the update.</summary>
[Promised]
public sealed class InScriptTextTranslatorUI : TextTranslatorUI
{
    public void SetOriginText(string english) => OriginText = english;

    protected override void OnFirstFrame() { }
}
