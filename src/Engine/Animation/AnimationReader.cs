/*
 * Builds an AnimationSet from the JSON of one file. Read goes through it in a fixed order, because
 * each step looks things up in the one before: clips first, then the states that play them, then
 * the triggers and the start that lead to states. Sprites come from Resources. The small readers
 * return null for what they cannot use, and their callers filter it out, so one bad entry does not
 * cost the rest of the file.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Animation;

/// <summary>Reads NAME.animation.json. What makes no sense is left out, with a line in the log.</summary>
internal sealed class AnimationReader
{
    /// <summary>In seconds. Shorter clips would loop more often than anyone can see.</summary>
    private const float ShortestClip = 0.001f;

    private readonly string path;
    private readonly Resources resources;
    /// <summary>
    /// Must be complete before State is called, which finds the targets of triggers and start here.
    /// The finished set keeps this same dictionary.
    /// </summary>
    private readonly Dictionary<string, AnimationState> states = [];

    private AnimationReader(string path, Resources resources)
    {
        this.path = path;
        this.resources = resources;
    }

    public static AnimationSet Read(ResourceFile file, Resources resources) =>
        new AnimationReader(file.Path, resources).Read(JsonTree.Parse(file.ReadBytes()));

    private AnimationSet Read(JsonTree json)
    {
        // The list makes each clip be read just once. A lazy sequence would read them anew for
        // each state, and states would then hold other clips than the set does.
        var clips = json["clips"].Members.Select(clip => ReadClip(clip.Name, clip.Value)).ToList();
        foreach (var (name, state) in json["states"].Members)
            if (clips.Find(clip => clip.Name == state["clip"].AsText()) is { } clip)
                states[name] = ReadState(name, clip, state);
            else
                Complain($"the state {name} has no clip");
        // Comes after the file's own states, so that a state named like a clip keeps its settings
        // and only free names are filled.
        foreach (var clip in clips)
            states.TryAdd(clip.Name, new AnimationState(clip.Name, clip));
        // Without a "start" the first state is taken; a "start" that names no state gives null and
        // a warning instead.
        return new AnimationSet
        {
            Clips = clips,
            Numbers = json["numbers"]
                .Members.ToDictionary(one => one.Name, one => one.Value.AsFloat()),
            States = states,
            Triggers = ReadTriggers(json["triggers"]),
            Start = json["start"].Exists
                ? State(json["start"], "start")
                : states.Values.FirstOrDefault(),
        };
    }

    private Dictionary<string, AnimationState> ReadTriggers(JsonTree json)
    {
        var triggers = new Dictionary<string, AnimationState>();
        foreach (var (name, state) in json.Members)
            if (State(state, name) is { } led)
                triggers[name] = led;
        return triggers;
    }

    private AnimationState? State(JsonTree json, string from)
    {
        if (states.TryGetValue(json.AsText(), out var state))
            return state;
        Complain($"{from} leads to no state");
        return null;
    }

    private static AnimationState ReadState(string name, AnimationClip clip, JsonTree json)
    {
        // A text names the number parameter to follow, and a number is the speed itself: "pace"
        // gives Speed 1 and SpeedNumber "pace", while 2 gives Speed 2 and no SpeedNumber.
        var speed = json["speed"];
        return new AnimationState(
            name,
            clip,
            speed.IsText ? 1 : speed.AsFloat(1),
            speed.IsText ? speed.AsText() : null,
            json["next"].Exists ? json["next"].AsText() : null
        );
    }

    private AnimationClip ReadClip(string name, JsonTree json)
    {
        var flipbook = ReadFlipbook(json["flipbook"]);
        var curves = json["curves"].Items.Select(ReadCurve).OfType<Curve>().ToArray();
        // The length the content needs by itself: 12 sprites at a rate of 24 last 0.5, and a curve
        // whose last key is at 0.8 stretches that to 0.8. The last key is the latest, since
        // ReadCurve sorts them and lets no empty curve through.
        float own = flipbook == null ? 0 : flipbook.Sprites.Length / flipbook.Rate;
        foreach (var curve in curves)
            own = Math.Max(own, curve.Keys[^1].Time);
        // A length in the file wins over that, even a shorter one. It must stay above zero,
        // because Animator divides by it for its progress.
        float length = Math.Max(json["length"].AsFloat(own), ShortestClip);
        // Events are sorted by time because Animator walks them with an index and stops at the
        // first that is not yet due. Those of equal time keep the file's order.
        return new AnimationClip
        {
            Name = name,
            Length = length,
            IsLooping = json["loop"].AsFlag(),
            Flipbook = flipbook,
            Curves = curves,
            Events =
            [
                .. json["events"]
                    .Items.Select(one => ClipEvent.Read(one, length))
                    .OrderBy(one => one.Time),
            ],
        };
    }

    private Flipbook? ReadFlipbook(JsonTree json)
    {
        var sprites = json["sprites"]
            .Items.Select(one => ReadSprite(one.AsText()))
            .OfType<Sprite>()
            .ToArray();
        float rate = json["rate"].AsFloat(Flipbook.UsualRate);
        // ReadClip divides by the rate, so a flipbook with a rate of zero or less must not get
        // out. Sprites that were not found are already gone, which makes the flipbook shorter.
        return sprites.Length == 0 || rate <= 0
            ? null
            : new Flipbook(json["path"].AsText(), rate, sprites);
    }

    private Sprite? ReadSprite(string sprite)
    {
        var found = resources.Load<Sprite>(sprite);
        if (found == null)
            Complain($"there is no sprite {sprite}");
        return found;
    }

    private Curve? ReadCurve(JsonTree json)
    {
        var property = CurveProperty.Named(json["property"].AsText());
        // Sorted here, so the file may list keys in any order.
        var keys = json["keys"].Items.Select(ReadKey).OrderBy(key => key.Time).ToArray();
        if (property != null && keys.Length > 0)
            return new Curve(json["path"].AsText(), property, keys);
        Complain($"a curve of \"{json["property"].AsText()}\" changes nothing");
        return null;
    }

    /// <summary>
    /// A key is an array of time, value and the name of an easing.
    /// </summary>
    private static CurveKey ReadKey(JsonTree json) =>
        new(json[0].AsFloat(), json[1].AsFloat(), EasingCurves.Named(json[2].AsText()));

    private void Complain(string what) => Log.Warning($"{path}: {what}");
}
