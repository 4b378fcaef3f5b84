using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Every text is written in English in the code and shown in the player's language. The table in "TextTranslator" goes
/// by the English wording; a text that it lacks is shown as it was written.
/// </summary>
public sealed class TextTranslator : Singleton<TextTranslator>
{
    private readonly Dictionary<string, Dictionary<string, string>> table = [];

    /// <summary>Has the letters of every language.</summary>
    public Font DefaultFont { get; private set; } = new();

    private static bool IsOff => GameConfig.SETTING_LANGUAGE_ENABLE == 0;

    public string GetCurrentLanguageTextByContentDefault(string english)
    {
        if (IsOff)
            return english;
        if (!table.TryGetValue(english, out var languages))
        {
            DebugLog.LogError("Không có data ngôn ngữ của content = " + english);
            return english;
        }
        var code = Language.Code;
        if (languages.GetValueOrDefault(code) is { Length: > 0 } translated)
            return translated;
        DebugLog.LogError($"Không có data cho ngôn ngữ {code} của content = {english}");
        return english;
    }

    /// <param name="id">Not used: the English text is what counts.</param>
    [Promised]
    public string GetCurrentLanguageText(string id, string english) =>
        GetCurrentLanguageTextByContentDefault(english);

    /// <summary>By the name of the table's member, in any language. Empty when there is none.</summary>
    public string GetText(string id, string languageCode) =>
        table.GetValueOrDefault(id)?.GetValueOrDefault(languageCode) ?? "";

    /// <summary>What a label with this font is to be written in.</summary>
    public Font? GetFontByCurrentLanguage(Font? font) =>
        IsOff || Language.Code == "en" ? font : DefaultFont;

    protected override void Init()
    {
        DefaultFont = World.Resources.Load<Font>("Arial.ttf") ?? World.TextFont;
        if (World.Resources.Load<TextAsset>("TextTranslator") is { } file)
            Read(file.Text);
    }

    private void Read(string json)
    {
        try
        {
            foreach (var (text, languages) in JsonTree.Parse(json).Members)
                table[text] = languages.Members.ToDictionary(
                    one => one.Name,
                    one => one.Value.AsText()
                );
        }
        catch (JsonException damage)
        {
            Log.Error("All texts stay English", damage);
        }
    }
}
