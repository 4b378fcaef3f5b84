/*
 * Checks how JsonRecords turns JSON into objects with public fields and back. Reading starts from
 * an object as its constructor leaves it and replaces only the fields whose value fits, so the
 * defaults in Song show what was left alone. Fields that refer to assets go through a function of
 * the caller. Writing has its own rules for nulls, for numbers that JSON lacks and for fields that
 * are left out. The order and the defaults of the fields in the small classes at the end are part
 * of what the tests expect.
 */
using System.Text.Json;
using Lanternfall.Engine.Storage;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Storage;

public class JsonRecordsTests
{
    [Fact]
    public void FieldsAreFilledByExactName()
    {
        var song = JsonRecords.Read<Song>(
            """
            {
              "singer": "Wick", "bpm": 150.0, "speed": "1.5", "isHard": "true", "mode": "Rising", "needsVoices": true,
              "id": 9007199254740993, "Singer": "other case", "Title": "a property", "secret": "not public", "unknown": 1,
              "tags": ["new", 2, null], "scores": [1, 2.9], "prices": { "coin": 5 }, "foot": [0.5, -1], "light": [1, 0.5, 0, 1],
              "stage": { "name": "market", "next": { "name": "river" } }, "stages": [{ "name": "a" }, null], "extra": [1, "x"]
            }
            """
        )!;

        // 150.0 fits an int, and the quoted "1.5" and "true" are read as a number and a flag.
        // "Singer" differs in case, so it does not replace "Wick".
        Assert.Equal(("Wick", 150, 1.5f, true), (song.singer, song.bpm, song.speed, song.isHard));
        // The id is 2^53 + 1, which a double cannot hold: read by way of one, it would come out
        // one lower.
        Assert.Equal(
            (Mode.Rising, "true", 9007199254740993),
            (song.mode, song.needsVoices, song.id)
        );
        Assert.Equal(("unnamed", "kept"), (song.Title, song.Secret));
        // The number becomes text, and the null is dropped instead of leaving an empty place.
        Assert.Equal(["new", "2"], song.tags);
        // 2.9 is cut to 2, not rounded.
        Assert.Equal([1, 2], song.scores);
        Assert.Equal(5, song.prices["coin"]);
        Assert.Equal(new Vector2(0.5f, -1), song.foot);
        Assert.Equal(new SKColorF(1, 0.5f, 0, 1), song.light);
        Assert.Equal(("market", "river"), (song.stage.name, song.stage.next!.name));
        Assert.Equal(["a"], song.stages.Select(stage => stage!.name));
        Assert.Equal("x", song.extra[1].AsText());
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("""{ "singer": null, "bpm": null, "mode": null, "tags": null, "stage": null }""")]
    [InlineData(
        """{ "bpm": "fast", "speed": {}, "isHard": [], "mode": "Sideways", "tags": "x", "stage": [], "prices": 1 }"""
    )]
    [InlineData("""{ "bpm": 1e999, "stage": { "name": null }, "icon": "x", "foot": "left" }""")]
    public void WhatCannotBeTakenKeepsTheConstructorsValue(string json)
    {
        // None of the texts may throw. 1e999 is beyond a double, so bpm stays 120, and the null
        // name inside a stage leaves that stage its own default.
        var song = JsonRecords.Read<Song>(json)!;

        Assert.Equal(("none", 120, Mode.Falling), (song.singer, song.bpm, song.mode));
        Assert.Equal(["old"], song.tags);
        Assert.Equal("home", song.stage.name);
        Assert.Null(song.icon);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{ \"singer\": ")]
    public void WhatIsNoRecordCanBeReadAsNothing(string text) =>
        Assert.Null(JsonRecords.ReadOrNull<Song>(text));

    [Fact]
    public void ReferencesAreLeftToTheCaller()
    {
        var icon = new Icon { Name = "icons/star" };
        // For "missing" this returns a string, which is no Icon, so that place in the list has to
        // become null.
        object? Find(Type type, JsonTree json) =>
            type == typeof(Icon) && json.AsText() == icon.Name ? icon : "other";

        var song = JsonRecords.Read<Song>(
            """{ "icon": "icons/star", "icons": ["icons/star", "missing"] }""",
            Find
        )!;

        Assert.Same(icon, song.icon);
        // Unlike the null among the tags above, a reference that was not found keeps its place, so
        // the others keep their index.
        Assert.Equal([icon, null], song.icons);
    }

    [Fact]
    public void RecordsAreWrittenBaseFieldsFirst()
    {
        var request = new ScoreRequest
        {
            player = null,
            score = 1.5f,
            mode = Mode.Rising,
            best = [new Stage { name = "Đêm <\"1\">" }],
            broken = float.NaN,
        };

        // A null text is written as "", a null list as [] and NaN as 0, while a null object stays
        // null; the enum goes out as its number. The delegate, the [NonSerialized] field and the
        // readonly field are left out.
        Assert.Equal(
            """{"device":"id","player":"","score":1.5,"mode":1,"best":[{"name":"Đêm <\"1\">","next":null}],"none":[],"broken":0}""",
            JsonRecords.Write(request, indented: false)
        );
        // Without the second argument the text is indented by two spaces, with \n as the line
        // break.
        Assert.Equal(
            "{\n  \"name\": \"home\",\n  \"next\": null\n}",
            JsonRecords.Write(new Stage())
        );
    }

    [Fact]
    public void ARecordInsideItselfFailsClearly()
    {
        var stage = new Stage();
        stage.next = stage;

        Assert.Throws<InvalidOperationException>(() => JsonRecords.Write(stage));
        // Reading has to give up at some depth by itself: a stack overflow cannot be caught and
        // would end the whole test run.
        Assert.ThrowsAny<JsonException>(() =>
            JsonRecords.Read<Stage>(string.Concat(Enumerable.Repeat("{\"next\":", 100_000)))
        );
    }

#pragma warning disable CS0649, CS0414
    /// <summary>
    /// Rising is 1, and that number is what gets written, so the order of the names counts.
    /// </summary>
    private enum Mode
    {
        Falling,
        Rising,
    }

    private class Icon : Asset;

    private class Stage
    {
        public string name = "home";
        public Stage? next;
    }

    private class Song
    {
        public string singer = "none";
        public int bpm = 120;
        public float speed = 1;
        public bool isHard;
        public Mode mode;
        public string needsVoices = "";
        public long id;
        public string?[] tags = ["old"];
        public List<int> scores = [];
        public Dictionary<string, int> prices = [];
        public Vector2 foot;
        public SKColorF light;
        public Stage stage = new();
        public Stage?[] stages = [];
        public List<JsonTree> extra = [];
        public Icon? icon;
        public Icon?[] icons = [];
        /// <summary>
        /// Private, so reading has to leave it alone; the property Secret lets the test see that.
        /// </summary>
        private string secret = "kept";

        public string Title { get; set; } = "unnamed";
        public string Secret => secret;
    }

    private class Request
    {
        public string device = "id";
    }

    private class ScoreRequest : Request
    {
        public string? player = "me";
        public float score;
        public Mode mode;
        public Stage[] best = [];
        public List<int>? none;
        public float broken;
        public Action? listener;

        [NonSerialized]
        public int cache = 5;
        public readonly int Fixed = 6;
    }
}
