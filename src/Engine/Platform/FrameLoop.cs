using System.Runtime.InteropServices;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>Plays frame after frame in a window.</summary>
internal sealed unsafe class FrameLoop : IDisposable
{
    private const double NanosecondsASecond = 1e9;
    private const int LongestRestInMilliseconds = 100;

    /// <summary>In seconds. The system may wake a program so much later than asked.</summary>
    private const double Oversleep = 0.002;

    /// <summary>The preference that keeps how large a buffer the sound needs on this machine.</summary>
    private const string SoundBuffer = "sound_buffer";

    private readonly World world;
    private readonly GameWindow window;
    private readonly InputReader input;
    private readonly PadReader pads;
    private readonly EventTimes times = new();
    private readonly TextFieldFollower textField;
    private readonly MouseCursor cursor = new();
    private readonly FramePace pace = new();
    private readonly Action draw;
    private double lastFrame = Now;

    public FrameLoop(World world, GameWindow window)
    {
        this.world = world;
        this.window = window;
        input = new InputReader(world.Input, window.Shape);
        pads = new PadReader(world.Input.Pads);
        textField = new TextFieldFollower(world.Input.Text, window.Shape, window.Canvas.Window);
        draw = () => window.Draw(world.Screen);
        world.Renderer.Card = window.Canvas.Memory;
        world.Screen.HasCard = window.Canvas.HasCard;
        world.Screen.Turned += Turn;
        world.Scenes.Loaded += FollowScene;
        world.MemoryFreed += FreeMemory;
    }

    /// <summary>What the processor did for the last frame, in seconds.</summary>
    public double Work { get; private set; }

    private static double Now => SDL_GetTicksNS() / NanosecondsASecond;

    /// <summary>From one picture of the display to the next, in seconds.</summary>
    private double Refresh => 1 / world.Screen.RefreshRate;

    /// <summary>From one frame to the next, in seconds.</summary>
    private double Interval => 1 / Math.Min(world.Screen.FrameRate, world.Screen.RefreshRate);

    /// <param name="whenShown">What the first picture must not wait for.</param>
    public void Run(Action whenShown)
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        Begin();
        whenShown();
        while (!world.IsQuitting)
            Step();
    }

    /// <summary>Opens with the first picture.</summary>
    public void Begin()
    {
        world.Sound.OpenDevice(world.Preferences.GetInt(SoundBuffer));
        Turn();
        PlayUnseen();
        Step();
    }

    /// <summary>Plays one frame when its time has come.</summary>
    public void Step()
    {
        WaitForFrame();
        ReadEvents();
        if (world.IsPaused)
            Rest();
        else
            PlayFrame();
    }

    public void Dispose()
    {
        world.Screen.Turned -= Turn;
        world.Scenes.Loaded -= FollowScene;
        world.MemoryFreed -= FreeMemory;
        pads.Dispose();
        times.Dispose();
        cursor.Dispose();
    }

    /// <summary>The program is told to end: it leaves as if the player had closed the window.</summary>
    private void Stop(PosixSignalContext signal)
    {
        signal.Cancel = true;
        world.Quit();
    }

    /// <summary>
    /// Some of the first scene only comes in its second frame. With a frame that is not drawn, the first picture has it all,
    /// and the second one keeps nobody waiting.
    /// </summary>
    private void PlayUnseen() => world.RunFrame(TakeTime(), static () => { });

    private void PlayFrame()
    {
        world.RunFrame(TakeTime(), draw);
        textField.Follow();
        cursor.Follow(world.Presses.Hovered, world.Input.Mouse.IsAtRest);
        FillDisplay();
        Work = Now - lastFrame;
        window.Canvas.Show();
        pace.Shown(Now, Work, Refresh, Interval);
    }

    /// <summary>By a key that is the same in every scene, or by the game.</summary>
    private void FillDisplay()
    {
        if (world.Input.Keys.WasPressed(Key.F11))
            world.Screen.IsFullScreen = !world.Screen.IsFullScreen;
        if (world.Screen.IsFullScreen == window.Shape.IsFullScreen)
            return;
        window.Shape.ToggleFullScreen();
        // The system may have refused.
        world.Screen.IsFullScreen = window.Shape.IsFullScreen;
    }

    private void Rest()
    {
        SDL_WaitEventTimeout(null, LongestRestInMilliseconds);
        world.RunFrame(TakeTime());
    }

    private void FollowScene(Scene loaded)
    {
        if (world.Sound.EnlargeBuffer() is { } buffer)
            world.Preferences.SetInt(SoundBuffer, buffer);
        // What the scene took to load is no game time.
        world.Clock.PassBy(TakeTime());
    }

    private void FreeMemory()
    {
        window.Canvas.FreeMemory();
        PictureMemory.Trim(() => world.Resources.Preloading);
    }

    /// <summary>The time since it was last taken, in seconds.</summary>
    private double TakeTime()
    {
        double before = lastFrame;
        lastFrame = Now;
        return lastFrame - before;
    }

    /// <summary>
    /// Keeps to the frame rate. What the player does meanwhile is read at once: not every system can tell later when it was.
    /// </summary>
    private void WaitForFrame()
    {
        double start = window.Canvas.WaitsForDisplay
            ? pace.NextStart(Refresh, Interval)
            : lastFrame + Interval;
        ReadEvents();
        times.BeginWaiting();
        SDL_Event change;
        while ((int)(1000 * (start - Now - Oversleep)) is > 0 and var left)
            if (SDL_WaitEventTimeout(&change, left))
                Read(change);
        times.EndReading();
        if (start - Now is > 0 and var rest)
            SDL_DelayPrecise((ulong)(rest * NanosecondsASecond));
    }

    private void ReadEvents()
    {
        SDL_Event change;
        while (SDL_PollEvent(&change))
            Read(change);
        times.EndReading();
    }

    private void Read(in SDL_Event change)
    {
        double time =
            world.Clock.RealTime + change.common.timestamp / NanosecondsASecond - lastFrame;
        input.Read(change, time);
        pads.Read(change, time);
        if (change.Type == SDL_EventType.SDL_EVENT_QUIT)
            world.Quit();
        else if (
            change.Type
            is >= SDL_EventType.SDL_EVENT_WINDOW_FIRST
                and <= SDL_EventType.SDL_EVENT_WINDOW_LAST
        )
            Measure();
        if (change.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST)
            world.Screen.HasFocus = false;
        else if (change.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED)
            world.Screen.HasFocus = true;
        window.Absence.Read(change.Type);
        if (window.Absence.IsAway)
            world.Pause();
        else
            world.Resume();
    }

    private void Turn()
    {
        window.Shape.Turn(world.Screen.Orientation);
        Measure();
    }

    private void Measure()
    {
        window.Shape.Measure();
        world.Screen.IsFullScreen = window.Shape.IsFullScreen;
        world.Screen.Fit(window.Shape.Size, window.Shape.View);
        if (window.Shape.RefreshRate is > 0 and var rate)
            world.Screen.RefreshRate = rate;
        if (window.Shape.DisplaySize is { } display)
            world.Screen.DisplaySize = display;
    }
}
