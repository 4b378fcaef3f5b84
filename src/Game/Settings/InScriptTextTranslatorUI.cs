namespace Lanternfall.Game.Settings;

/// <summary>For a label whose English text is set by code, which then asks for the update.</summary>
public sealed class InScriptTextTranslatorUI : TextTranslatorUI
{
    public void SetOriginText(string english) => OriginText = english;

    protected override void OnFirstFrame() { }
}
