using System.Text.RegularExpressions;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Driving;

/// <summary>Scripts name texts as an English player reads them. This tells what they are in the language that the game speaks.</summary>
internal sealed partial class Phrases(World world)
{
    private readonly Dictionary<(string Language, string English), string> known = [];
    private ILookup<string, string>? ids;
    private List<string>? composed;

    public string Speak(string english)
    {
        var language = Language.Code;
        if (language == "en")
            return english;
        if (!known.TryGetValue((language, english), out var text))
            known[(language, english)] = text = Translate(english, language);
        return text;
    }

    private string Translate(string english, string language)
    {
        ids ??= ReadIds();
        if (Find(english, language) is { Length: > 0 } found)
            return found;
        foreach (var pattern in composed ??= FindComposed())
            if (Match(pattern, english) is { Success: true } match)
                return string.Format(
                    Find(pattern, language),
                    [.. match.Groups.Values.Skip(1).Select(part => part.Value)]
                );
        return english;
    }

    private string Find(string english, string language) =>
        TextTranslator.Instance.GetText(ids![english].FirstOrDefault(english), language);

    /// <summary>The names of the texts, by what they say in English.</summary>
    private ILookup<string, string> ReadIds() =>
        JsonTree
            .Parse(world.Resources.Load<TextAsset>("TextTranslator")!.Text)
            .Members.ToLookup(
                text => TextTranslator.Instance.GetText(text.Name, "en"),
                text => text.Name
            );

    /// <summary>Texts with places for names and numbers; those that say most come first.</summary>
    private List<string> FindComposed() =>
        [
            .. ids!
                .Select(text => text.Key)
                .Where(text => Place().IsMatch(text))
                .OrderByDescending(text => text.Length),
        ];

    private static Match Match(string pattern, string text) =>
        Regex.Match(text, $"^{string.Join("(.+)", Place().Split(pattern).Select(Regex.Escape))}$");

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Place();
}
