using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Settings;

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
