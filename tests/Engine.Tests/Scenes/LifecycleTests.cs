/*
 * Pins down the order in which the engine calls components and changes scenes. Each test builds
 * objects in a fresh world, steps it with RunFrame and compares the text from Recorder.Take, which
 * also empties the list for the next step. New objects are not handed a world; they join the one
 * the test has open. Recorder.Calls is static, so the constructor clears what earlier tests left.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Scenes;

public class LifecycleTests : IDisposable
{
    private readonly World world = new();

    public LifecycleTests() => Recorder.Calls.Clear();

    public void Dispose() => world.Close();

    [Fact]
    public void WakesAndEnablesBeforeTheAddingCallReturns()
    {
        new GameObject("a").Add<Recorder>();
        Assert.Equal("a wake, a enabled", Recorder.Take());
        world.RunFrame(0.02);
        Assert.Equal("a first, a frame, a late", Recorder.Take());
    }

    [Fact]
    public void WakesAWholeSceneBeforeItEnablesAny()
    {
        world.Scenes.Define(
            new SceneDefinition(
                "Home",
                _ =>
                {
                    var parent = new GameObject("parent");
                    parent.Add<Recorder>();
                    new GameObject("child", parent).Add<Recorder>();
                    // Made last, but wakes first and takes its frames last, because of the
                    // RunOrder on Manager.
                    new GameObject("manager").Add<Manager>();
                }
            )
        );
        world.Scenes.Load("Home");
        // Load only asks for the scene; its objects wake in the next frame.
        Assert.Equal("", Recorder.Take());
        world.RunFrame(0.02);
        Assert.Equal(
            "manager wake, parent wake, child wake, parent enabled, child enabled, manager enabled, "
                + "parent first, child first, manager first, parent frame, child frame, manager frame, "
                + "parent late, child late, manager late",
            Recorder.Take()
        );
    }

    [Fact]
    public void GivesNewcomersTheirFirstFrameBeforeTheNextPass()
    {
        var maker = new GameObject("maker").Add<Recorder>();
        world.RunFrame(0.02);
        Recorder.Take();
        // Runs up to its first yield here and goes on in the next frame, between the frame pass
        // and the late pass. The newcomer therefore gets its first frame and a late call, but no
        // frame call yet.
        maker.StartRoutine(MakeOne());
        world.RunFrame(0.02);
        Assert.Equal(
            "maker frame, new wake, new enabled, new first, maker late, new late",
            Recorder.Take()
        );
    }

    [Fact]
    public void HidesADestroyedObjectAtOnceButLetsItReadItsChildrenAtTheEnd()
    {
        var parent = new GameObject("parent");
        var watcher = parent.Add<ChildReader>();
        new GameObject("child", parent).Add<Recorder>();
        Recorder.Take();

        // From here the parent is gone for Exists, OrNone and Find, yet no handler runs before the
        // next frame. The child goes with it and never gets a first frame.
        parent.Destroy();

        Assert.False(parent.Exists());
        Assert.Null(watcher.OrNone());
        Assert.Null(world.Find("parent"));
        Assert.Equal("", Recorder.Take());
        world.RunFrame(0.02);
        Assert.Equal("child disabled, child destroyed", Recorder.Take());
        Assert.Equal("child", watcher.Seen);
    }

    [Fact]
    public void EndsTheOldSceneBeforeTheNewOneWakes()
    {
        world.Scenes.Define(new SceneDefinition("One", _ => new GameObject("one").Add<Recorder>()));
        world.Scenes.Define(new SceneDefinition("Two", _ => new GameObject("two").Add<Recorder>()));
        // The scene events write into the recorder's list, so their place among the component
        // calls is checked too.
        world.Scenes.Unloaded += scene => Recorder.Calls.Add($"{scene.Name} unloaded");
        world.Scenes.ActiveChanged += scene => Recorder.Calls.Add($"{scene.Name} active");
        world.Scenes.Loaded += scene => Recorder.Calls.Add($"{scene.Name} loaded");
        world.Scenes.Load("One");
        world.RunFrame(0.02);
        var kept = new GameObject("kept");
        kept.KeepAcrossScenes();
        Recorder.Take();

        world.Scenes.Load("Two");
        world.RunFrame(0.02);

        Assert.StartsWith(
            "one disabled, one destroyed, One unloaded, two wake, two enabled, Two active, Two loaded, two first",
            Recorder.Take()
        );
        Assert.Same(kept, world.Find("kept"));
        Assert.Null(world.Find("one"));
    }

    [Fact]
    public void APieceOfAnOldSceneDoesNotKeepTheRest()
    {
        world.Scenes.Define(
            new SceneDefinition("One", _ => new GameObject("child", new GameObject("parent")))
        );
        world.Scenes.Define(new SceneDefinition("Two", _ => { }));
        world.Scenes.Load("One");
        world.RunFrame(0.02);
        var parent = world.Find("parent")!;
        // Shows that there was a child to let go of; otherwise the empty list at the end would
        // prove nothing.
        Assert.Single(parent.Children);

        world.Scenes.Load("Two");
        world.RunFrame(0.02);

        Assert.Empty(parent.Children);
    }

    [Fact]
    public void SwitchesToTheFirstHeldSceneThatIsAllowedAndDropsTheRest()
    {
        // Prepare reports 0.5, which shows as 0.5 * 0.9 = 0.45: a held scene gets no further than
        // 0.9 until it may activate.
        foreach (var name in new[] { "One", "Two" })
            world.Scenes.Define(new SceneDefinition(name, _ => { }, Prepare: _ => [0.5f]));
        var one = world.Scenes.LoadInBackground("One", allowActivation: false)!;
        var two = world.Scenes.LoadInBackground("Two", allowActivation: false)!;
        world.RunFrame(0.02);
        Assert.Equal(0.45f, one.Progress);
        for (int i = 0; i < 5; i++)
            world.RunFrame(0.02);
        Assert.Equal((0.9f, false, ""), (one.Progress, one.IsDone, world.Scenes.Active.Name));

        // Two goes ahead although it was asked for later. That drops One, so allowing One
        // afterwards changes nothing.
        two.AllowActivation = true;
        world.RunFrame(0.02);

        Assert.Equal("Two", world.Scenes.Active.Name);
        Assert.True(two.IsDone && one.IsDropped);
        one.AllowActivation = true;
        world.RunFrame(0.02);
        Assert.Equal("Two", world.Scenes.Active.Name);
    }

    [Fact]
    public void GoesOnAfterAnErrorInAHandler()
    {
        // Woken is set before Add, because Add itself runs OnWake. OnEnabled must still follow the
        // throw.
        new GameObject("bad").Add(
            new Recorder { Woken = () => throw new InvalidOperationException("on purpose") }
        );
        Assert.Equal("bad wake, bad enabled", Recorder.Take());
    }

    private static IEnumerator MakeOne()
    {
        yield return null;
        new GameObject("new").Add<Recorder>();
    }

    private sealed class ChildReader : Component
    {
        public string? Seen { get; private set; }

        /// <summary>
        /// Single throws unless there is exactly one child, so Seen would stay null if the children
        /// were detached before this call.
        /// </summary>
        protected internal override void OnDestroyed() => Seen = GameObject.Children.Single().Name;
    }
}
