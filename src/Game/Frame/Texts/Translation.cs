using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Frame;

public static class Translation
{
    /// <summary>
    /// The English text in the player's language. Written this way, a test sees to it that the table has the text in all
    /// languages.
    /// </summary>
    public static string Translated(this string english) =>
        TextTranslator.Instance.GetCurrentLanguageTextByContentDefault(english);

    /// <summary>Fills the label now, and again whenever the language changes.</summary>
    /// <param name="compose">Puts the text together, in the player's language.</param>
    public static void Say(this Label label, Func<string> compose) =>
        label.GameObject.GetOrAdd<ComposedTextUI>().Say(label, compose);
}
