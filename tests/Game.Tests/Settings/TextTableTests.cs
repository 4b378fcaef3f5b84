/*
 * Compares the table of translations with itself and with the source code of the game. The
 * constructor reads the table, keyed by the English text, and xUnit runs it again for each test.
 * Each test describes its offenders as a query, and Name runs that query and fails with the list.
 */
using System.Text.RegularExpressions;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Settings;

/// <summary>
/// Whoever writes a text for players adds its line to content/TextTranslator.json, in all languages. These tests name the
/// texts that lack one.
/// </summary>
public sealed partial class TextTableTests : GameTest
{
    private readonly Dictionary<string, JsonTree> table;

    public TextTableTests() =>
        table = JsonTree
            .Parse(File.ReadAllBytes(Path.Combine(World.ContentFolder, "TextTranslator.json")))
            .Members.ToDictionary(member => member.Name, member => member.Value);

    [Fact]
    public void EveryTextIsThereInAllLanguages()
    {
        var missing =
            from text in table
            from code in GameConfig.LANGUAGES_CODE
            where text.Value[code].AsText().Trim().Length == 0
            select $"{code}: {text.Key}";
        Name(missing);
    }

    [Fact]
    public void EveryTranslationHasThePlacesOfItsText()
    {
        // Compared as sets, so a translation may reorder or repeat its places, but one that drops
        // {1} or invents {2} is named.
        var wrong =
            from text in table
            from code in GameConfig.LANGUAGES_CODE
            where !PlacesOf(text.Key).SetEquals(PlacesOf(text.Value[code].AsText()))
            select $"{code}: {text.Key}";
        Name(wrong);
    }

    [Fact]
    public void EveryTextOfTheCodeIsInTheTable()
    {
        var missing =
            from file in Directory.EnumerateFiles(
                SourceFolder(),
                "*.cs",
                SearchOption.AllDirectories
            )
            from english in TextsOf(File.ReadAllText(file))
            where !table.ContainsKey(english)
            select $"{Path.GetFileName(file)}: {english}";
        Name(missing);
    }

    /// <summary>What is translated by hand, and what the interface kit translates by itself.</summary>
    private static IEnumerable<string> TextsOf(string code) =>
        TranslatedText()
            .Matches(code)
            .Concat(KitCall().Matches(code).SelectMany(call => Literal().Matches(call.Value)))
            .Select(text => Regex.Unescape(text.Groups[1].Value))
            .Where(english => english != "");

    /// <summary>
    /// An empty join passes; otherwise the joined names, one to a line, become the failure message.
    /// </summary>
    private static void Name(IEnumerable<string> texts)
    {
        var names = string.Join("\n", texts);
        Assert.True(names.Length == 0, names);
    }

    private static HashSet<string> PlacesOf(string text) =>
        [.. Place().Matches(text).Select(place => place.Value)];

    private static string SourceFolder()
    {
        // Climbs from the build output until the solution file is found, so the tests have to run
        // from somewhere below it.
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Lanternfall.slnx")))
            folder = folder.Parent!;
        return Path.Combine(folder.FullName, "src", "Game");
    }

    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Place();

    /// <summary>
    /// Group 1 is the text between the quotes. The escape branch keeps \" from ending it, and
    /// TextsOf unescapes it afterwards.
    /// </summary>
    [GeneratedRegex(
        """
            "((?:[^"\\\n]|\\.)*)"\s*\.Translated\(\)
            """
    )]
    private static partial Regex TranslatedText();

    /// <summary>
    /// Reaches from the name of the call to the first closing parenthesis, over line ends too;
    /// Literal then picks the strings out of that stretch.
    /// </summary>
    [GeneratedRegex(
        @"\.Add(Text|Paragraph|Button|Badge|Heading|Tabs|Choice|Field|Search|Destination|SettingLine)\([^)]*"
    )]
    private static partial Regex KitCall();

    /// <summary>
    /// Interpolated strings are passed over, since their text is not fixed and could not be a key.
    /// </summary>
    [GeneratedRegex(
        """
            (?<!\$)"((?:[^"\\\n]|\\.)*)"
            """
    )]
    private static partial Regex Literal();
}
