/*
 * Writes object files in JSON to a temporary folder, loads them as Templates and checks the trees
 * that their copies give. The first tests cover settings, links and calls; the later ones feed in
 * files that make no sense, refer to themselves or grow beyond measure, which must cost neither an
 * exception nor the sound rest of the tree. Load makes the World on first use, and Listen gathers
 * what is logged, so that a test can ask for silence or for a certain complaint.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Tests.Storage;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Scenes.Files;

public sealed class TemplateTests : IDisposable
{
    private readonly TemporaryFolder folder = new();
    private readonly List<string> complaints = [];
    private World? world;

    public TemplateTests()
    {
        // Files name components by type, and Stage is known to the loader only once it is
        // registered.
        ComponentTypes.Register<Stage>();
        Log.Written += Listen;
    }

    public void Dispose()
    {
        // The event outlives the test; without this, later messages would still reach this
        // instance.
        Log.Written -= Listen;
        world?.Close();
        folder.Dispose();
    }

    [Fact]
    public void FillsSettingsAndLeadsLinksToTheCopiedTree()
    {
        var dot = Picture.Paint(4, 4, canvas => canvas.Clear(SKColors.Red));
        File.WriteAllBytes(folder["dot.png"], dot.ToPng());
        folder.Write(
            "wick.object.json",
            """
            { "name": "wick", "components": [{ "type": "SpriteRenderer", "sprite": "dot" }],
              "children": [{ "name": "foot", "position": [0, -1] }] }
            """
        );
        folder.Write(
            "stage.object.json",
            """
            { "name": "stage", "tag": "Stage",
              "components": [{
                "type": "Stage", "player": "player", "lamps": ["lamps/left", "lamps/right"], "bpm": "120",
                "tint": "#ff0000", "difficulty": "Hard", "mood": { "name": "calm", "lamp": "lamps/left" }, "other": "wick"
              }],
              "children": [
                { "name": "lamps", "scale": [2, 3], "rotation": 30, "active": false, "children": [{ "name": "left" }, { "name": "right" }] },
                { "name": "plain", "template": "wick" },
                { "name": "player", "template": "wick", "position": [5, 0],
                  "components": [{ "type": "SpriteRenderer", "sortingOrder": 7 }, { "type": "Stage" }] }
              ] }
            """
        );

        var template = Load("stage");
        var copy = template!.Copy();

        // Even a file with text for a number, "120" for bpm, has to load without a word.
        Assert.Empty(complaints);
        Assert.Equal(("stage(Clone)", "Stage"), (copy.Name, copy.Tag));
        var stage = copy.Get<Stage>()!;
        var player = copy.Find("player")!;
        // "player" is a path in the tree, but the field is a SpriteRenderer, so the link leads to
        // that component of the object found. For mood.lamp it is the Transform in the same way.
        Assert.Same(player.Get<SpriteRenderer>(), stage.player);
        Assert.Equal([copy.Find("lamps/left")!, copy.Find("lamps/right")!], stage.lamps);
        Assert.Same(stage.lamps[0].Transform, stage.mood.lamp);
        Assert.Equal(
            (120, Difficulty.Hard, "calm"),
            (stage.bpm, stage.difficulty, stage.mood.name)
        );
        Assert.Equal(new SKColorF(1, 0, 0), stage.tint);
        // No object of the tree is called "wick", so the name leads to the file of that name. Both
        // loads must give the same object.
        Assert.Same(Load("wick")!.Object, stage.other);
        // The picture comes from the wick template and the order from the stage file: a component
        // named again changes the one that is there. The plain wick keeps 0.
        Assert.Equal(("dot", 7), (stage.player!.sprite!.Name, stage.player.sortingOrder));
        Assert.Equal(0, copy.Find("plain")!.Get<SpriteRenderer>()!.sortingOrder);
        // The foot lies at (0, -1) under a player at (5, 0).
        Assert.Equal(new Vector2(5, -1), player.Find("foot")!.Transform.Position);
        Assert.False(copy.Find("lamps")!.IsActive);
    }

    [Fact]
    public void MakesTheCallsOfAMomentOnTheCopy()
    {
        folder.Write(
            "stage.object.json",
            """
            { "components": [{ "type": "Stage", "pressed": [
                { "on": "", "name": "Tempo", "integer": 90 }, { "on": "lamp", "active": false }
              ] }],
              "children": [{ "name": "lamp" }] }
            """
        );
        var template = Load("stage")!;
        var (one, other) = (template.Copy(), template.Copy());

        // Raises the signal of one copy only. Its bpm and lamp change while the other's stay, so
        // the calls must be bound anew for each copy.
        one.Get<Stage>()!.pressed.Raise();

        Assert.Equal((90, 0), (one.Get<Stage>()!.bpm, other.Get<Stage>()!.bpm));
        Assert.Equal((false, true), (one.Find("lamp")!.IsActive, other.Find("lamp")!.IsActive));
    }

    /// <summary>
    /// In these cases the second text is what a complaint must name, and a child called "rest" has
    /// to survive. The first file uses itself as a template and would never end; Process and World
    /// are types, but no components.
    /// </summary>
    [Theory]
    [InlineData(
        """{ "children": [{ "name": "left", "template": "hostile" }, { "name": "rest" }] }""",
        "hostile"
    )]
    [InlineData(
        """{ "components": [{ "type": "Process" }], "children": [{ "name": "rest" }] }""",
        "Process"
    )]
    [InlineData(
        """{ "components": [{ "type": "World" }, 7, null, []], "children": [{ "name": "rest" }, 7, "x"] }""",
        "World"
    )]
    [InlineData(
        """{ "components": [{ "type": "Stage", "lamps": 7, "pressed": { "Bound": [7] }, "bpm": { } }], "children": [{ "name": "rest" }] }""",
        "bpm"
    )]
    [InlineData(
        """{ "components": [{ "type": "Stage", "lamps": ["../x", "rest"] }], "children": [{ "name": "rest" }] }""",
        "../x"
    )]
    [InlineData(
        """{ "components": [{ "type": "Stage", "Clock": 1, "IsEnabled": 0 }], "children": [{ "name": "rest" }] }""",
        "Clock"
    )]
    [InlineData(
        """{ "components": [{ "type": "Stage", "other": "hostile" }], "children": [{ "name": "rest" }] }""",
        "hostile"
    )]
    [InlineData(
        """{ "layer": [], "position": "x", "scale": [], "components": {}, "children": [{ "name": "rest", "template": {} }] }""",
        "template"
    )]
    public void SaysWhatMakesNoSenseAndGivesTheRest(string json, string named)
    {
        folder.Write("hostile.object.json", json);
        var copy = Load("hostile")!.Copy();
        // Only some cases have a Stage. Where its calls were malformed, raising them must not
        // throw either.
        copy.Get<Stage>()?.pressed.Raise();
        Assert.NotNull(copy.Find("rest"));
        Assert.Contains(named, string.Join("\n", complaints));
    }

    [Fact]
    public void RefusesTreesThatMultiplyOrAreTooDeep()
    {
        const string Ten = """{ "children": [T, T, T, T, T, T, T, T, T, T] }""";
        folder.Write("level0.object.json", "{}");
        // Each level holds the one below ten times, so level11 in full would have 10^11 objects at
        // the bottom. The chain does not multiply but nests 999 templates. Both are cut short and
        // still load.
        for (int level = 1; level < 12; level++)
            folder.Write(
                $"level{level}.object.json",
                Ten.Replace("T", $$"""{ "template": "level{{level - 1}}" }""")
            );
        folder.Write("chain0.object.json", "{}");
        for (int link = 1; link < 1000; link++)
            folder.Write(
                $"chain{link}.object.json",
                $$"""{ "children": [{ "template": "chain{{link - 1}}" }] }"""
            );
        // Nested 100,000 deep and never closed, so there is no tree to save: Load gives null.
        folder.Write(
            "deep.object.json",
            string.Concat(Enumerable.Repeat("""{"children":[""", 100_000))
        );

        Assert.InRange(Load("level11")!.Copy().Tree().Count(), 1, 20_000);
        Assert.InRange(Load("chain999")!.Copy().Tree().Count(), 1, 100);
        Assert.Null(Load("deep"));
        Assert.NotEmpty(complaints);
    }

    [Theory]
    [InlineData("AudioSource")]
    [InlineData("BoxCollider")]
    [InlineData("Label")]
    [InlineData("ParticleEmitter")]
    public void HasRoomForFewOfWhatCostsMuch(string component)
    {
        const string OtherFile = """{ "template": "one" }""";
        var one = $$"""{ "components": [{ "type": "{{component}}" }] }""";
        folder.Write("one.object.json", one);
        // A thousand in all, half written out and half brought in by another file, so that a limit
        // which looks at one file alone would not do. At most 500 may be left, but at least 20.
        var many = Enumerable.Repeat(one, 500).Concat(Enumerable.Repeat(OtherFile, 500));
        folder.Write("whole.object.json", $$"""{ "children": [{{string.Join(',', many)}}] }""");

        var tree = Load("whole")!.Copy().Tree().ToList();
        int count = tree.Count(one => one.Components.Any(part => part.GetType().Name == component));
        Assert.InRange(count, 20, 500);
    }

    /// <summary>One setting can name them all.</summary>
    [Fact]
    public void ABundleHasRoomForTenHeavyStages()
    {
        // With its root a stage has 19,001 objects, within the 20,000 that one tree may have.
        var heavy = $$"""{ "children": [{{string.Join(',', Enumerable.Repeat("{}", 19_000))}}] }""";
        for (int i = 0; i < 12; i++)
            folder.Write($"bundle/heavy{i}.object.json", heavy);
        // Shows that one such stage loads by itself, and makes the world that the next line needs.
        Assert.NotNull(Load("bundle/heavy0"));
        world!.Resources.Add(folder["bundle"]);
        // The limit holds for the bundle as a whole: ten stages make 190,010 objects, and the
        // other two give null.
        Assert.Equal(10, Enumerable.Range(0, 12).Count(i => Load($"heavy{i}") != null));
    }

    /// <summary>
    /// Takes the path without its ending, relative to the folder. Later calls use the same world
    /// and its Resources; null means that no template could be made.
    /// </summary>
    private Template? Load(string path)
    {
        world ??= new World(new WorldOptions { Content = folder.Path });
        return world.Resources.Load<Template>(path);
    }

    private void Listen(LogLevel level, string text) => complaints.Add(text);

    public enum Difficulty
    {
        Easy,
        Hard,
    }

    /// <summary>
    /// A plain class and no component: it is filled from a JSON object inside the settings of
    /// Stage, links included.
    /// </summary>
    public sealed class Mood
    {
        public string name = "";
        public Transform? lamp;
    }

    public sealed class Stage : Component, IClipTarget
    {
        /// <summary>
        /// Shared by all stages, so the call gets its stage as an argument. This is how "Tempo" in
        /// a file reaches bpm.
        /// </summary>
        private static readonly ClipCalls<Stage> Calls = new ClipCalls<Stage>().OnInteger(
            "Tempo",
            (stage, tempo) => stage.bpm = tempo
        );
        /// <summary>
        /// The settings in the files bear the names of these fields, so renaming one breaks the
        /// JSON above.
        /// </summary>
        public SpriteRenderer? player;
        public List<GameObject> lamps = [];
        public int bpm;
        public SKColorF tint;
        public Difficulty difficulty;
        public Mood mood = new();
        public GameObject? other;
        public Signal pressed = new();

        ClipCalls IClipTarget.ClipCalls => Calls;
    }
}
