using System.Collections.Concurrent;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Video;

namespace Lanternfall.Engine.Scenes;

/// <summary>One running game: its scenes, its clocks and its services. Everything happens on one thread, frame by frame.</summary>
public sealed partial class World
{
    private const int MostClipCallsAFrame = 10_000;
    private const int MostCurvesAFrame = 10_000;

    private static World? current;
    private readonly ConcurrentQueue<Action> posted = new();
    private bool isTurnedAway;

    public World()
        : this(new WorldOptions()) { }

    public World(WorldOptions options)
    {
        this.options = options;
        data = new(OpenData);
        preferences = new(OpenPreferences);
        resources = new(OpenResources);
        web = new(() => new Web(Post));
        Random = options.Random ?? (options.Seed is { } seed ? new Random(seed) : new Random());
        Layout = new Layout(this);
        Presses = new Presses(this);
        Renderer = new Renderer(this);
        Screen = new Screen(Renderer);
        Routines = new RoutineRunner(Clock);
        Tweens = new Tweens(Clock);
        Lifecycle = new Lifecycle(this);
        Scenes = new SceneDirector(this);
        Scenes.ActiveChanged += _ => Presses.Cursor.BeginAnew();
        current = this;
    }

    /// <summary>The game that runs in this process; the newest, should there be several.</summary>
    public static World Current => current ?? throw new InvalidOperationException("No game runs");

    public Clock Clock { get; } = new();
    public SceneDirector Scenes { get; }
    public RoutineRunner Routines { get; }
    public Tweens Tweens { get; }
    internal Layout Layout { get; }
    internal Lifecycle Lifecycle { get; }
    internal Passes Passes { get; } = new();
    internal ColliderPairs Colliders { get; } = new();
    internal Projectors Projectors { get; } = new();

    /// <summary>Goes up when objects or components come into a tree, or change their place in it.</summary>
    internal int TreeVersion { get; set; }

    /// <summary>Minimised, suspended, or away in a browser that the game opened: no frames, no sound.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>The player wants to leave: whoever runs the frames ends the game after this one.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Somebody looks: the frames are drawn.</summary>
    internal bool IsWatched { get; private set; }

    public void Quit() => IsQuitting = true;

    /// <summary>Runs an action at the next frame's start. May be called from any thread.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    public void Pause()
    {
        if (IsPaused)
            return;
        IsPaused = true;
        Sound.IsPaused = true;
        if (!isTurnedAway)
            Tell(static component => component.OnApplicationPaused());
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        IsPaused = false;
        Sound.IsPaused = false;
        if (!isTurnedAway)
            Tell(static component => component.OnApplicationResumed());
    }

    /// <summary>The player looks at something else in the game's own window: as good as away, but frames go on.</summary>
    public void TurnAway()
    {
        if (isTurnedAway)
            return;
        isTurnedAway = true;
        Tell(static component => component.OnApplicationPaused());
    }

    public void TurnBack()
    {
        if (!isTurnedAway)
            return;
        isTurnedAway = false;
        Tell(static component => component.OnApplicationResumed());
    }

    /// <summary>How many calls animations may still make in this frame. All together: a file can have any number of them.</summary>
    internal int ClipCallsLeft { get; set; }

    /// <summary>How many curves they may still follow.</summary>
    internal int CurvesLeft { get; set; }

    /// <summary>Plays one frame. While the game is paused, nothing but time goes on.</summary>
    /// <param name="elapsed">Seconds since the last one.</param>
    /// <param name="draw">Draws the world as it stands; left out when nobody looks.</param>
    public void RunFrame(double elapsed, Action? draw = null)
    {
        if (IsPaused)
        {
            Clock.PassBy(elapsed);
            return;
        }
        IsWatched = draw != null;
        Scenes.Step();
        Clock.Advance(elapsed);
        Sound.Advance(elapsed);
        RunFixedSteps();
        Input.Step(Clock.RealTime);
        Presses.Step();
        RunPosted();
        Passes.Frame();
        Tweens.Step();
        Routines.Run(Moment.Frame);
        (ClipCallsLeft, CurvesLeft) = (MostClipCallsAFrame, MostCurvesAFrame);
        Passes.Animate();
        Passes.LateFrame();
        Passes.FirstFrames();
        Layout.Step();
        if (draw != null)
        {
            Prints.PaintNew(Renderer.Order.Sorted(), Clock.FrameCount);
            Guard.Run(draw);
        }
        Routines.Run(Moment.EndOfFrame);
        Lifecycle.FinishDestroyed();
        SaveWhatWaits();
        CollectWhenSettled();
    }

    /// <summary>
    /// Ends the game: every object gets its last handlers, and what the player has is saved, with what is still on its way to
    /// the disk.
    /// </summary>
    public void Close()
    {
        Scenes.Close();
        Sound.Dispose();
        if (web.IsValueCreated)
            Web.Dispose();
        if (resources.IsValueCreated)
            Resources.Preloading.Wait();
        DeleteOwnData();
        if (current == this)
            current = null;
    }

    private void RunFixedSteps()
    {
        for (int steps = Clock.TakeFixedSteps(); steps > 0; steps--)
        {
            Passes.FixedStep();
            Colliders.Step();
            Routines.Run(Moment.FixedStep);
        }
    }

    private void RunPosted()
    {
        // Only what is there now: an action may post the next one for the coming frame.
        for (int count = posted.Count; count > 0 && posted.TryDequeue(out var action); count--)
            Guard.Run(action);
    }

    private void Tell(Action<Component> handler)
    {
        foreach (var component in FindAll<Component>())
            if (component.IsRunning)
                Guard.Run(handler, component);
    }
}
