/*
 * Checks the table of translations against itself, the source code, the content records and the
 * things to wear. The constructor reads the table once for each test, keyed by the English text.
 * Each test then queries for offenders, and Name fails with the whole list as its message, so one
 * run shows every gap.
 */
using System.Text.RegularExpressions;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

/// <summary>
/// Whoever writes a text for players adds its line to content/TextTranslator.json, in all languages. These tests name the
/// texts that lack one.
/// </summary>
public sealed partial class TextTableTests : GameTest
{
    private readonly Dictionary<string, JsonTree> table;

    /// <summary>
    /// The content folder comes from World, which the base constructor has made by now.
    /// ToDictionary throws if two members have the same name.
    /// </summary>
    public TextTableTests() =>
        table = JsonTree
            .Parse(File.ReadAllBytes(Path.Combine(World.ContentFolder, "TextTranslator.json")))
            .Members.ToDictionary(member => member.Name, member => member.Value);

    [Fact]
    public void EveryTextIsThereInAllLanguages()
    {
        // A translation of blanks alone counts as missing.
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
        // Places are compared as sets, so a translation may reorder or repeat them but not drop or
        // add one: "Week {0}" needs {0} in every language.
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
        // WrittenTexts searches the source by patterns. A text missing in two files is named
        // twice, once with each file; Distinct only joins repeats within files of one name.
        var missing =
            from written in new WrittenTexts().Find()
            where !table.ContainsKey(written.Text)
            select $"{written.File}: {written.Text}";
        Name(missing.Distinct());
    }

    [Fact]
    public void EveryTextOfTheRecordsIsInTheTable()
    {
        // Only members with these names are checked, at whatever depth they stand. A new kind of
        // text in the records has to be added here, and a new folder below.
        string[] texts =
        [
            "title",
            "name",
            "itemName",
            "description",
            "eventName",
            "eventDescription",
            "weekName",
        ];
        string[] folders =
        [
            "achievements",
            "banners",
            "challenges",
            "events",
            "gacha",
            "items",
            "loginbonus",
            "rewards",
            "shop",
        ];
        var missing =
            from folder in folders
            from file in Directory.GetFiles(
                Path.Combine(World.ContentFolder, folder),
                "*.json",
                SearchOption.AllDirectories
            )
            from text in ValuesOf(JsonTree.Parse(File.ReadAllBytes(file)), texts)
            where text.Length > 0 && !table.ContainsKey(text)
            select $"{Path.GetFileName(file)}: {text}";
        Name(missing.Distinct());
    }

    /// <summary>Singers keep their names.</summary>
    [Fact]
    public void EveryTextOfThingsToWearIsInTheTable()
    {
        // A kind whose Skins is null gives only its descriptions; the others give names as well.
        var missing =
            from kind in SkinKinds.All
            from one in kind.All
            from text in kind.Skins == null
                ? [one.Description]
                : new[] { one.Name, one.Description }
            where text.Length > 0 && !table.ContainsKey(text)
            select $"{kind.English}: {text}";
        Name(missing.Distinct());
    }

    /// <summary>A reward shows its description only where it is a thing that is counted.</summary>
    private static bool IsShown(JsonTree record, string name) =>
        name != "description" || record["rewardType"].AsText() is "" or "GET_ITEM";

    /// <summary>
    /// Walks arrays and objects down to the wanted names. In [{"name":"Rope"}] the item is entered
    /// first and its member then gives "Rope". A wanted member is taken as text and not entered; a
    /// description that IsShown refuses is searched like any other member.
    /// </summary>
    private static IEnumerable<string> ValuesOf(JsonTree json, string[] names) =>
        json
            .Items.SelectMany(item => ValuesOf(item, names))
            .Concat(
                json.Members.SelectMany(member =>
                    names.Contains(member.Name) && IsShown(json, member.Name)
                        ? [member.Value.AsText()]
                        : ValuesOf(member.Value, names)
                )
            );

    /// <summary>
    /// Passes only if nothing is listed. The callers put a language, file or kind before each text,
    /// so even an empty text would show.
    /// </summary>
    private static void Name(IEnumerable<string> texts)
    {
        var names = string.Join("\n", texts);
        Assert.True(names.Length == 0, names);
    }

    private static HashSet<string> PlacesOf(string text) =>
        [.. Place().Matches(text).Select(place => place.Value)];

    /// <summary>
    /// Matches {0} or {name}, but not a place with a format such as {0:00}, which the comparison
    /// therefore does not see.
    /// </summary>
    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Place();
}
