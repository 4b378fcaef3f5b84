/*
 * Feeds the chart and event readers with whole, damaged and very large input, and checks that they
 * go on without throwing. Damage turns one good file into many bad ones. Each goes through Load
 * into the LevelData of the base class, or through ReadEvents, which picks the reader by file
 * name. The asserts on damaged input give ranges, because each text leaves something else behind.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.RegularExpressions;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Chart;

/// <summary>Charts and event files come from anywhere. Whatever is in them, the game goes on with what makes sense.</summary>
public sealed partial class DamagedChartTests : ChartTest
{
    /// <summary>
    /// Wrong types, numbers too large for an int or a float, and brackets nested so deep that a
    /// recursive reader could run out of stack.
    /// </summary>
    private static readonly string[] Wrong =
    [
        "null",
        "{}",
        "[[[]]]",
        "true",
        "\"x\"",
        "-1",
        "1e30",
        "1e999",
        "-99999999999999999999",
        new('[', 100_000),
    ];

    [Theory]
    [InlineData("section.json", 5, 2)]
    [InlineData("segment.json", 3, 2)]
    public void EachFormatIsRead(string name, int notes, int tempos)
    {
        Load(ReadFile(name));
        Assert.Equal((notes, tempos), (Loaded.boxes.Count, Loaded.listBPMChanged.Count));
    }

    [Theory]
    [InlineData("events-v1.json", 2)]
    [InlineData("events-v2.json", 3)]
    [InlineData("events.lua", 7)]
    public void EachKindOfEventFileIsRead(string name, int events) =>
        Assert.Equal(events, ReadEvents(name, ReadFile(name)).Count);

    [Theory]
    [InlineData("section.json")]
    [InlineData("segment.json")]
    public void ADamagedChartStillPlays(string name)
    {
        foreach (var damaged in Damage(ReadFile(name)))
        {
            Load(damaged);
            Assert.Equal(Loaded.boxesOriginal.Count, Loaded.boxes.Count);
            // float.Epsilon is the smallest float above zero, so a beat of zero or negative length
            // fails, and so does NaN.
            Assert.InRange(Loaded.TimePerBeat, float.Epsilon, 60);
            Assert.InRange(GameConfig.DEFAULT_BOX_SPEED + Loaded.offsetSpeed, 0.1f, 200);
            Assert.All(Loaded.boxes, note => Assert.InRange(note.end_time, -1e6f, 2e6f));
        }
    }

    [Theory]
    [InlineData("events-v1.json")]
    [InlineData("events-v2.json")]
    [InlineData("events.lua")]
    public void ADamagedEventFileGivesTheRest(string name)
    {
        foreach (var damaged in Damage(ReadFile(name)))
            Assert.InRange(ReadEvents(name, damaged).Count, 0, 100_000);
    }

    /// <summary>Takes hours if any step of the loading compares each note with all others.</summary>
    [Fact]
    public void AHugeChartEndsSoon()
    {
        // Unlike hard, this difficulty thins notes out: 200,001 go in and 100,000 stay.
        Level.Play.ChooseDifficulty(default);
        var notes = new StringBuilder("[0,0,0]");
        // Odd notes lie a second after even ones, so the times come unsorted.
        for (int i = 1; i <= 200_000; i++)
            notes.Append(
                CultureInfo.InvariantCulture,
                $",[{i % 2 * 1000 + i / 1000.0},{i},0,\"{i / 5}\"]"
            );
        var sections = string.Concat(
            Enumerable.Range(1, 100_000).Select(i => $$""",{"changeBPM":true,"bpm":{{i}}}""")
        );
        // Opens the end of the list of sections and puts 100,000 tempo changes behind the one
        // section with notes.
        Load(Section(notes.ToString()).Replace("]}]}}", $"]}}{sections}]}}}}"));
        Assert.Equal(100_000, Loaded.boxes.Count);
        Loaded.PrepareVoiceData(Loaded, new());
    }

    private static IEnumerable<string> Damage(string text)
    {
        // Starts with the empty text, then keeps 7 characters, 14 and so on, cutting through words
        // and brackets.
        for (int end = 0; end < text.Length; end += 7)
            yield return text[..end];
        foreach (Match value in Values().Matches(text))
        foreach (var wrong in Wrong)
            yield return text.Remove(value.Index, value.Length).Insert(value.Index, wrong);
    }

    /// <summary>
    /// Lua has its step conditions rewritten first, and both converters then read that script.
    /// </summary>
    private static List<NoteEventData> ReadEvents(string name, string text) =>
        name switch
        {
            "events-v1.json" => NoteEventFiles.ReadV1(text, hasTagsOfV2: true),
            "events-v2.json" => NoteEventFiles.ReadV2(text),
            _ when LuaEventScriptConverter.RewriteStepConditions(text) is var script =>
            [
                .. LuaEventScriptConverter.ConvertStepBlocks(script),
                .. LuaEventScriptConverter.ConvertBlocks(script, isBeat: true),
            ],
            _ => [],
        };

    /// <summary>
    /// The compiler fills in the path of this source file, so callers leave it out and Files is
    /// found beside the source.
    /// </summary>
    private static string ReadFile(string name, [CallerFilePath] string here = "") =>
        File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, "Files", name));

    /// <summary>
    /// The lookbehind keeps the sign in front out of the match, so "bpm":120 loses only its 120. A
    /// name right after a comma matches too. The last branch finds numbers in Lua conditions, such
    /// as the 4 in curBeat == 4.
    /// </summary>
    [GeneratedRegex(
        """(?<=[:\[,(] ?)("[^"]*"|'[^']*'|[-\d.]+|true|false|\[\]|\[\[)|(?<=[=<>] )\d+"""
    )]
    private static partial Regex Values();

    private void Load(string text) => Loaded.Init(new TextAsset(text));
}
