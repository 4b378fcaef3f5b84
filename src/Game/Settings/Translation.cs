namespace Lanternfall.Game.Settings;

public static class Translation
{
    /// <summary>
    /// The English text in the player's language. Written this way, a test sees to it that the table has the text in all
    /// languages.
    /// </summary>
    public static string Translated(this string english) =>
        TextTranslator.Instance.GetCurrentLanguageTextByContentDefault(english);
}
