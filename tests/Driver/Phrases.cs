using System.Text.RegularExpressions;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Settings;

namespace Lanternfall.Driving;

/// <summary>Scripts name texts in English. This tells what they are in the language that the game speaks.</summary>
internal sealed partial class Phrases(World world)
{
    private readonly Dictionary<(string Language, string English), string> known = [];
    private List<string>? composed;

    public string Speak(string english)
    {
        var language = SettingController.CurrentLanguageCode;
        if (language == "en")
            return english;
        if (!known.TryGetValue((language, english), out var text))
            known[(language, english)] = text = Translate(english, language);
        return text;
    }

    private string Translate(string english, string language)
    {
        var texts = TextTranslator.Instance;
        if (texts.GetText(english, language) is { Length: > 0 } found)
            return found;
        foreach (var pattern in composed ??= ReadComposed())
            if (Match(pattern, english) is { Success: true } match)
                return string.Format(
                    texts.GetText(pattern, language),
                    [.. match.Groups.Values.Skip(1).Select(part => part.Value)]
                );
        return english;
    }

    /// <summary>Texts with places for names and numbers; those that say most come first.</summary>
    private List<string> ReadComposed() =>
        [
            .. JsonTree
                .Parse(world.Resources.Load<TextAsset>("TextTranslator")!.Text)
                .Members.Select(text => text.Name)
                .Where(text => Place().IsMatch(text))
                .OrderByDescending(text => text.Length),
        ];

    private static Match Match(string pattern, string text) =>
        Regex.Match(text, $"^{string.Join("(.+)", Place().Split(pattern).Select(Regex.Escape))}$");

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Place();
}
