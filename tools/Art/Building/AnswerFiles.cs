/*
 * Builds one object with all the answers of a stage, and the animations its parts play. Save
 * writes three animations and then the object, whose handlers for accuracy, beats and difficulty
 * address the children by name, while each lamp listens to health itself. Names tie everything
 * together: a child's name, its animation file and the target of a trigger must be the same word.
 * Both lamps share one animation scheme and differ only in brightness and in their range of
 * health.
 */
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Building;

/// <summary>
/// Writes how stages answer to the player: the lamps follow his health, fireflies dance while he hits well, a lantern rises
/// every few bars, and in hell there are embers.
/// </summary>
public static class AnswerFiles
{
    /// <summary>Where stages find it all.</summary>
    public const string Object = Folder + "all";

    /// <summary>
    /// Used both as a folder below the content and as the start of the paths that the data refers
    /// to, so it ends with a slash.
    /// </summary>
    private const string Folder = "maps/answers/";

    /// <summary>Brightens the colours behind it. Plain light would wash them out: over a blue sky it is fog.</summary>
    private const string Light = "Effect/Warm";

    /// <summary>Between the scenery and the singers.</summary>
    private const int Behind = -60;

    /// <summary>In the middle of what is seen of a stage, in units.</summary>
    private const float Middle = 4;

    /// <summary>Parts of the whole health at which it gets dark, and bright.</summary>
    private const float Danger = .28f,
        Glory = .82f;

    /// <summary>In percent.</summary>
    private const int GoodAccuracy = 95;

    public static void Save(string content)
    {
        Directory.CreateDirectory(Path.Combine(content, Folder));
        // Each lamp's file must bear the lamp's name, as Lamp builds the animator's path from it.
        // The gloom breathes between .95 and .7, the warmth between 1 and .8.
        Write("gloom.animation.json", Lamps(full: .95, breath: .7));
        Write("warmth.animation.json", Lamps(full: 1, breath: .8));
        Write("lantern.animation.json", Flight());
        // The two lamps may share one sorting order because their ranges, 0 to .28 and .82 to
        // 1.01, never meet. The lantern, fireflies and embers have -58, -57 and -56.
        Write(
            "all.object.json",
            new
            {
                name = "answers",
                components = new[] { Accuracy(), Bars(), Hell() },
                children = new[]
                {
                    Lamp("gloom", 0, Danger, null),
                    Lamp("warmth", Glory, 1.01f, Light),
                    Lantern(),
                    Swarm("fireflies", "firefly", Behind + 3, 7, isThere: true),
                    Swarm("embers", "ember", Behind + 4, 9, isThere: false),
                },
            }
        );

        // Takes the name with its full ending; references to the same file leave out everything
        // from the first dot.
        void Write(string name, object what) =>
            DataFile.Save(Path.Combine(content, Folder, name), what);
    }

    /// <summary>A light that comes up while health is in a range, and then breathes with the beat.</summary>
    private static object Lamp(string name, float from, float to, string? material)
    {
        // The range has to touch one end of the scale, as only one range for going out is made.
        // Gloom is on from 0 to .28 and off from there to 1.01; warmth is on from .82 and off
        // below. Testing for 0 spares the gloom an empty range from 0 to 0. The end at 1.01 keeps
        // full health, 1, inside the range even if the upper bound does not count.
        object[] ranges = from == 0 ? [On(from, to), Off(to, 1.01f)] : [On(from, to), Off(0, from)];
        return new
        {
            name,
            position = new[] { 0, Middle },
            scale = new[] { AnswerAlbum.Stretched, AnswerAlbum.Stretched },
            components = new object[]
            {
                Picture(name, Behind, material),
                new { type = "Animator", animation = Folder + name },
                new { type = "BeatPace" },
                new { type = "AnimationController" },
                new { type = "GameHealthChangeEventHandler", listEvents = ranges },
            },
        };

        // Going up and down are clips of the lamp's own animation, addressed as in
        // "maps/answers/gloom#up". Both clips lead on by themselves, to "stay" and to "off".
        object On(float min, float max) => Range(min, max, Play("up"));
        object Off(float min, float max) => Range(min, max, Play("down"));
        object Play(string clip) =>
            new
            {
                on = name,
                name = "PlayAnimation",
                asset = $"{Folder}{name}#{clip}",
            };
    }

    /// <summary>
    /// Shared by health, given in parts of 1, and accuracy, given in percent; the caller must keep
    /// to the scale of its handler.
    /// </summary>
    private static object Range(float min, float max, object what) =>
        new
        {
            min,
            max,
            trigger = new[] { what },
        };

    /// <summary>A second is a beat.</summary>
    private static object Lamps(double full, double breath) =>
        new
        {
            start = "off",
            states = new
            {
                off = new { clip = "off" },
                up = new { clip = "up", next = "stay" },
                stay = new { clip = "stay" },
                down = new { clip = "down", next = "off" },
            },
            clips = new
            {
                off = Alpha(false, [0, 0]),
                up = Alpha(false, [0, 0], [2, full]),
                stay = Alpha(true, [0, full], [1, breath], [2, full]),
                down = Alpha(false, [0, full], [2, 0]),
            },
        };

    /// <summary>
    /// Each key is a pair of time and opacity. The looping clip ends on the value it starts with,
    /// and starts where "up" ends, so neither the loop nor the change of clips shows a jump.
    /// </summary>
    private static object Alpha(bool loop, params double[][] keys) =>
        new
        {
            loop,
            curves = new[]
            {
                new
                {
                    path = "",
                    property = "color.a",
                    keys,
                },
            },
        };

    /// <summary>
    /// The two ranges meet at 95 and cover the whole scale, so the fireflies are switched off again
    /// when accuracy falls. The upper end of 101 keeps a perfect 100 inside.
    /// </summary>
    private static object Accuracy() =>
        new
        {
            type = "GameAccuracyHandler",
            listEvents = new[]
            {
                Range(GoodAccuracy, 101, Switch("fireflies", true)),
                Range(0, GoodAccuracy, Switch("fireflies", false)),
            },
        };

    /// <summary>Every eight bars.</summary>
    private static object Bars() =>
        new
        {
            type = "BeatTrigger",
            numBeat = 32,
            numBeatOffset = 8,
            OnBeatTrigger = new[] { "lantern" },
        };

    /// <summary>
    /// Switches on only. The embers are therefore written as inactive in Save, and on other levels
    /// nothing here wakes them.
    /// </summary>
    private static object Hell() =>
        new
        {
            type = "DifficultyTrigger",
            difficultyLevels = new[] { "hell" },
            OnTrigger = new[] { Switch("embers", true) },
        };

    /// <summary>
    /// The name must be that of a child in Save's list.
    /// </summary>
    private static object Switch(string on, bool active) => new { on, active };

    /// <summary>
    /// The beat trigger in Bars names this object every 32 beats, eight bars of four. "Rise" must
    /// match the trigger in Flight. The picture sits on a child so that the animation can move it
    /// while the lantern's own place stays fixed.
    /// </summary>
    private static object Lantern() =>
        new
        {
            name = "lantern",
            components = new object[]
            {
                new { type = "Animator", animation = Folder + "lantern" },
                new
                {
                    type = "AnimationTrigger",
                    animators = new[] { "lantern" },
                    triggerName = "Rise",
                },
            },
            children = new[]
            {
                new { name = "light", components = new[] { Picture("lantern", Behind + 2) } },
            },
        };

    /// <summary>From behind the crowd into the sky, a little to and fro.</summary>
    private static object Flight()
    {
        // All curves move the child "light", so its name in Lantern must not change alone.
        object Curve(string property, params double[][] keys) =>
            new
            {
                path = "light",
                property,
                keys,
            };
        // Starts unseen and returns there after each flight. The rise takes 11 seconds of the
        // clip: it fades in during the first, stays bright until 9 and is gone at 11. Meanwhile it
        // climbs from 2.6 to 6.2 and shrinks from .8 to .45, as if flying away. Unlike the lamps,
        // the lantern has no BeatPace.
        return new
        {
            start = "gone",
            triggers = new { Rise = "rise" },
            states = new
            {
                gone = new { clip = "gone" },
                rise = new { clip = "rise", next = "gone" },
            },
            clips = new
            {
                gone = new { curves = new[] { Curve("color.a", [0, 0]) } },
                rise = new
                {
                    curves = new[]
                    {
                        Curve("color.a", [0, 0], [1, 1], [9, 1], [11, 0]),
                        Curve("position.y", [0, 2.6], [11, 6.2]),
                        Curve("position.x", [0, -.75], [3, -.95], [6, -.7], [9, -.95], [11, -.8]),
                        Curve("scale.x", [0, .8], [11, .45]),
                        Curve("scale.y", [0, .8], [11, .45]),
                    },
                },
            },
        };
    }

    /// <summary>
    /// The object's name is what Switch addresses, while the picture is the sprite's name in the
    /// album; they differ, as in "fireflies" and "firefly".
    /// </summary>
    private static object Swarm(string name, string picture, int order, double rate, bool isThere)
    {
        object swarm = new
        {
            type = "ParticleEmitter",
            sprite = $"{AnswerAlbum.Place}#{picture}",
            sortingOrder = order,
            playsOnEnable = true,
            loops = true,
            burst = 0,
            rate,
            radius = 3.2,
            lifetime = new[] { 2, 4.5 },
            speed = new[] { .2, .7 },
            direction = new[] { 50, 130 },
            size = new[] { .8, 1.8 },
            endSize = .5,
        };
        // Starts 1.5 below the middle, at 2.5, because the particles drift upwards, between 50 and
        // 130 degrees. Only a swarm that has to wait is given an active value; for the other it is
        // null.
        return new
        {
            name,
            position = new[] { 0, Middle - 1.5 },
            active = isThere ? (bool?)null : false,
            components = new[] { swarm },
        };
    }

    /// <summary>
    /// The name must be one that the answer album holds, since the sprite is looked up there.
    /// </summary>
    private static object Picture(string name, int sortingOrder, string? material = null) =>
        new
        {
            type = "SpriteRenderer",
            sprite = $"{AnswerAlbum.Place}#{name}",
            sortingOrder,
            material,
        };
}
