using System.Text.Json.Nodes;
using Lanternfall.Engine.Platform;
using Lanternfall.Game.Frame;

namespace Lanternfall.Art.Building;

/// <summary>What the game's translations make of a text.</summary>
internal static class Tongues
{
    private static readonly Lazy<JsonNode> Texts = new(() =>
        JsonNode.Parse(File.ReadAllText(Path.Combine(ContentFolder.Find(), "TextTranslator.json")))!
    );

    /// <summary>By the game's number for each language; none for a text that is the same in all of them.</summary>
    public static IEnumerable<string?>? Of(string english) =>
        Texts.Value[english] is { } text
            ? GameConfig.LANGUAGES_CODE.Select(code => (string?)text[code])
            : null;
}
