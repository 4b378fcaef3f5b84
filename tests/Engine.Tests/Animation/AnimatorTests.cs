/*
 * Checks how an animator plays clips read from JSON: triggers, events, speeds, replaced sets and
 * flipbooks. xUnit makes a new instance for each test, so the constructor writes the files afresh,
 * opens a world on their folder and builds the object "wick" with its child "arm". The tests then
 * set triggers or parameters and let time pass through Run, which is one frame of the given
 * length. The nested Speaker receives the clips' events and gathers what they say until Take hands
 * it over and empties the list.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Storage;

namespace Lanternfall.Engine.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// The tests lean on its oddities: the events of "idle" are not listed by time, "Broken" leads
    /// to a state that does not exist, and "Hey" is a clip that no state uses.
    /// </summary>
    private const string Wick = """
        {
          "start": "idle",
          "numbers": { "IdleSpeed": 1 },
          "triggers": { "Idle": "idle", "Sing0": "sing", "Broken": "nowhere" },
          "states": {
            "idle": { "clip": "idle", "speed": "IdleSpeed" },
            "sing": { "clip": "sing", "next": "idle", "speed": 2 }
          },
          "clips": {
            "idle": {
              "length": 1, "loop": true,
              "curves": [{ "path": "arm", "property": "rotation", "keys": [[0, 10], [1, 20]] }],
              "events": [
                { "time": 1, "name": "Say", "text": "end" },
                { "time": 0, "name": "Say", "text": "start" },
                { "time": 0.5, "name": "Say", "integer": 3 }
              ]
            },
            "sing": {
              "length": 1,
              "curves": [{ "path": "", "property": "position.y", "keys": [[0, 0], [1, 4]] }],
              "events": [{ "time": 0.5, "name": "Say", "number": 3 }]
            },
            "Hey": { "length": 2, "events": [{ "time": 0, "name": "Leave" }, { "time": 1, "name": "Say" }] }
          }
        }
        """;

    private readonly TemporaryFolder folder = new();
    private readonly World world;
    private readonly Animator animator;
    private readonly Speaker speaker;
    private readonly Transform arm;

    public AnimatorTests()
    {
        folder.Write("wick.animation.json", Wick);
        folder.Write(
            "other.animation.json",
            """{ "clips": { "blink": { "curves": [{ "property": "active", "keys": [[1, 1]] }] } } }"""
        );
        folder.Write(
            "blink.animation.json",
            """
            { "clips": { "blink": {
              "loop": true, "flipbook": { "path": "face", "rate": 10, "sprites": ["open", "shut"] } } } }
            """
        );
        folder.Write(
            "buzz.animation.json",
            """
            { "start": "buzz", "states": { "buzz": { "clip": "buzz" } }, "clips": { "buzz": {
              "length": 1e-6, "loop": true, "events": [{ "time": 0, "name": "Say", "text": "z" }] } } }
            """
        );
        foreach (var name in new[] { "open", "shut" })
            File.WriteAllBytes(folder[name + ".png"], Picture.Paint(1, 1, _ => { }).ToPng());
        world = new World(new WorldOptions { Content = folder.Path });
        var wick = new GameObject("wick");
        arm = new GameObject("arm", wick).Transform;
        // Set before the animator is added, so that 5 is the resting value the arm must return to
        // whenever no clip turns it.
        arm.LocalRotation = 5;
        speaker = wick.Add<Speaker>();
        animator = (Animator)wick.Add(new Animator { Animation = Load("wick") });
    }

    public void Dispose()
    {
        // The world closes before its content folder is deleted.
        world.Close();
        folder.Dispose();
    }

    [Fact]
    public void TriggersLeadToTheirStateAndOnFromThere()
    {
        // Half of the one-second clip lies midway between the keys 10 and 20, hence 15.
        Run(0.5f);
        Assert.Equal(("idle", 15f), (animator.StateName, arm.LocalRotation));
        animator.SetTrigger("Sing0");
        Assert.Equal("sing", animator.StateName);
        // At speed 2, 0.25 s reach the middle of "sing", so y is 2 of 4. That clip has no curve
        // for the arm, which falls back to 5.
        Run(0.25f);
        Assert.Equal((2, 5), (animator.Transform.LocalPosition.Y, arm.LocalRotation));
        animator.SetTrigger("Sing0");
        Assert.Equal(0, animator.Progress);
        // Started over, "sing" needs 0.5 s at speed 2. The 0.25 s left of the same frame go to
        // "idle", its next state, and y returns to 0 because "idle" does not move it.
        Run(0.75f);
        Assert.Equal(("idle", 0.25f), (animator.StateName, animator.Progress));
        Assert.Equal(0, animator.Transform.LocalPosition.Y);
    }

    [Fact]
    public void TriggersStaySetWhileItIsSwitchedOff()
    {
        animator.GameObject.SetActive(false);
        // Without a state to leave, the trigger is kept and decides the state as soon as the
        // object is on again. Below, ResetTrigger withdraws it in time, so the start state comes
        // instead.
        animator.SetTrigger("Sing0");
        Assert.Equal("", animator.StateName);
        animator.GameObject.SetActive(true);
        Assert.Equal("sing", animator.StateName);
        animator.GameObject.SetActive(false);
        animator.SetTrigger("Sing0");
        animator.ResetTrigger("Sing0");
        animator.GameObject.SetActive(true);
        Assert.Equal("idle", animator.StateName);
    }

    [Fact]
    public void EveryEventPassedComesOnceAndInOrderHoweverLongTheFrame()
    {
        // 1.6 s pass the events at 0, 0.5 and 1, then those at 0 and 0.5 of the second round. The
        // next 0.3 s end at 1.9, before "end" is due.
        Run(1.6f);
        Assert.Equal("start, whole 3, end, start, whole 3", speaker.Take());
        Run(0.3f);
        Assert.Equal("", speaker.Take());
        // Leaving "idle" at 1.9 drops its "end". "sing" takes 0.5 s and speaks once on the way;
        // the other 0.5 s of the frame bring "idle" just to its event at 0.5.
        animator.SetTrigger("Sing0");
        Run(1);
        Assert.Equal("number 3, start, whole 3", speaker.Take());
    }

    [Fact]
    public void AClipThatIsOverAtOnceHoldsUpNothing()
    {
        // One second holds a million rounds of this clip, each with an event. At most 1000
        // characters, with "z" and a separator for each event, means that a frame must stop after
        // some 330 of them.
        animator.Animation = Load("buzz");
        Run(1);
        Assert.InRange(speaker.Take().Length, 1, 1000);
    }

    [Fact]
    public void AnEventThatLeadsElsewhereEndsTheClip()
    {
        // Play takes the name of a clip here, as there is no such state. Its event at 0 sets a
        // trigger from inside the frame: the event at 1 is then never sent, and the rest of the
        // 1.5 s is not spent on "sing", whose progress stays 0.
        animator.Play("Hey");
        Run(1.5f);
        Assert.Equal("leave", speaker.Take());
        Assert.Equal(("sing", 0f), (animator.StateName, animator.Progress));
    }

    [Fact]
    public void SpeedsMultiply()
    {
        // 0.5 from the parameter times 0.5 from the animator moves the clip by 0.25 in a second,
        // while StateSpeed leaves out the animator's own factor.
        animator.SetNumber("IdleSpeed", 0.5f);
        animator.speed = 0.5f;
        Run(1);
        Assert.Equal((0.25f, 0.5f), (animator.Progress, animator.StateSpeed));
        animator.speed = 0;
        // The pose is applied inside the call, without a frame: 0.75 of the way to 4 is 3. At
        // speed 0 even 100 s change nothing.
        animator.Play("sing", 0.75f);
        Assert.Equal(3, animator.Transform.LocalPosition.Y);
        Run(100);
        Assert.Equal(("sing", 0.75f), (animator.StateName, animator.Progress));
    }

    [Theory]
    [InlineData(float.PositiveInfinity)]
    [InlineData(float.NaN)]
    [InlineData(-1)]
    public void AnImpossibleSpeedStopsNothing(float speed)
    {
        // Such a speed may spoil the progress of "idle", which is not checked, but the frame has
        // to end and triggers must go on working.
        animator.SetNumber("IdleSpeed", speed);
        Run(1);
        animator.SetTrigger("Sing0");
        Assert.Equal("sing", animator.StateName);
    }

    [Fact]
    public void KnowsItsParametersAndClips()
    {
        Assert.True(animator.HasParameter("Sing0") && animator.HasParameter("IdleSpeed"));
        // A trigger whose state is missing is no parameter, and names are compared with their
        // case.
        Assert.False(animator.HasParameter("Broken") || animator.HasParameter("sing0"));
        Assert.Equal(
            ["idle 1", "sing 1", "Hey 2"],
            animator.Animation!.Clips.Select(clip => $"{clip.Name} {clip.Length}")
        );
        // A clip loaded by file and name is the very object that the set holds, not a second copy.
        Assert.Same(
            animator.Animation.Clip("Hey"),
            world.Resources.Load<AnimationClip>("wick#Hey")
        );
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheSetCanBeReplacedAndLeavesEverythingAsItWas(bool isOn)
    {
        Run(0.5f);
        animator.GameObject.SetActive(isOn);
        // This set has neither states nor a start, so its one clip plays under its own name. The
        // arm gets its 5 back even if the set was replaced while the object was off.
        animator.Animation = Load("other");
        animator.GameObject.SetActive(true);
        Assert.Equal(("blink", 5f), (animator.StateName, arm.LocalRotation));
        animator.Animation = null;
        // With no set left, a trigger and a frame must pass without an error.
        animator.SetTrigger("Idle");
        Run(1);
        Assert.Equal("", animator.StateName);
    }

    [Theory]
    [InlineData(typeof(SpriteRenderer))]
    [InlineData(typeof(Image))]
    public void FlipbooksRunOnSpritesAndInterfacePicturesAlike(Type kind)
    {
        var shown = (ISpriteHolder)
            new GameObject("face", speaker.GameObject).Add(
                (Component)Activator.CreateInstance(kind)!
            );
        animator.Animation = Load("blink");
        var seen = new List<string>();
        for (int frame = 0; frame < 4; frame++)
        {
            // At a rate of 10 each frame of 0.1 s turns one page, so the first sprite seen is
            // already the second of the book.
            Run(0.1f);
            seen.Add(shown.Sprite!.Name);
        }
        Assert.Equal(["shut", "open", "shut", "open"], seen);
    }

    [Fact]
    public void AllocatesNothingInASteadyFrame()
    {
        // Without this the listener itself would allocate and spoil the count. The first 100
        // frames are not measured, so that whatever is set up only once is done by then.
        speaker.IsQuiet = true;
        for (int frame = 0; frame < 100; frame++)
            Run(0.1f);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int frame = 0; frame < 100; frame++)
            Run(0.1f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private AnimationSet Load(string path) => world.Resources.Load<AnimationSet>(path)!;

    private void Run(float seconds) => world.RunFrame(seconds);

    private sealed class Speaker : Component, IClipTarget
    {
        /// <summary>
        /// One name can have several handlers, and the argument given in the JSON picks one:
        /// "text", "number" or "integer". The quiet case of the last avoids building a string that
        /// Say would drop anyway.
        /// </summary>
        private static readonly ClipCalls<Speaker> Calls = new ClipCalls<Speaker>()
            .On("Leave", speaker => speaker.Leave())
            .OnText("Say", (speaker, text) => speaker.Say(text))
            .OnNumber("Say", (speaker, number) => speaker.Say($"number {number}"))
            .OnInteger(
                "Say",
                (speaker, whole) => speaker.Say(speaker.IsQuiet ? "" : $"whole {whole}")
            );

        private readonly List<string> said = [];

        public ClipCalls ClipCalls => Calls;
        public bool IsQuiet { get; set; }

        public string Take()
        {
            var all = string.Join(", ", said);
            said.Clear();
            return all;
        }

        private void Leave()
        {
            Say("leave");
            // Runs while the animator is still sending events, which is what makes a clip end from
            // within.
            Get<Animator>()!.SetTrigger("Sing0");
        }

        private void Say(string text)
        {
            if (!IsQuiet)
                said.Add(text);
        }
    }
}
