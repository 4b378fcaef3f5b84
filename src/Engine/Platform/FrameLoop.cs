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

    private readonly World world;
    private readonly GameWindow window;
    private readonly InputReader input;
    private readonly PadReader pads;
    private readonly TextFieldFollower textField;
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
        world.Screen.Turned += Turn;
        world.Scenes.Loaded += FollowScene;
    }

    private static double Now => SDL_GetTicksNS() / NanosecondsASecond;

    public void Run()
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        world.Sound.OpenDevice();
        Turn();
        while (!world.IsQuitting)
        {
            WaitForFrame();
            ReadEvents();
            if (world.IsPaused)
                Rest();
            else
                PlayFrame();
        }
    }

    public void Dispose()
    {
        world.Screen.Turned -= Turn;
        world.Scenes.Loaded -= FollowScene;
        pads.Dispose();
    }

    /// <summary>The program is told to end: it leaves as if the player had closed the window.</summary>
    private void Stop(PosixSignalContext signal)
    {
        signal.Cancel = true;
        world.Quit();
    }

    private void PlayFrame()
    {
        world.RunFrame(TakeTime(), draw);
        textField.Follow();
        if (world.Input.Keys.WasPressed(Key.F11))
            window.Shape.ToggleFullScreen();
        window.Canvas.Show();
        window.Canvas.Memory?.Step();
    }

    private void Rest()
    {
        SDL_WaitEventTimeout(null, LongestRestInMilliseconds);
        world.RunFrame(TakeTime());
    }

    private void FollowScene(Scene loaded)
    {
        window.Canvas.FreeMemory();
        // What the scene took to load is no game time.
        world.Clock.PassBy(TakeTime());
    }

    /// <summary>The time since it was last taken, in seconds.</summary>
    private double TakeTime()
    {
        double before = lastFrame;
        lastFrame = Now;
        return lastFrame - before;
    }

    /// <summary>Keeps to the frame rate. The display itself holds back the rest, where it can.</summary>
    private void WaitForFrame()
    {
        var screen = world.Screen;
        double interval = 1 / Math.Min(screen.FrameRate, screen.RefreshRate);
        if (window.Canvas.WaitsForDisplay)
            interval -= 0.5 / screen.RefreshRate;
        double left = lastFrame + interval - Now;
        if (left > 0)
            SDL_DelayPrecise((ulong)(left * NanosecondsASecond));
    }

    private void ReadEvents()
    {
        SDL_Event change;
        while (SDL_PollEvent(&change))
            Read(change);
    }

    private void Read(in SDL_Event change)
    {
        double time =
            world.Clock.RealTime
            + Math.Max(0, change.common.timestamp / NanosecondsASecond - lastFrame);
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
        world.Screen.Fit(window.Shape.Size, window.Shape.View);
        if (window.Shape.RefreshRate is > 0 and var rate)
            world.Screen.RefreshRate = rate;
        if (window.Shape.DisplaySize is { } display)
            world.Screen.DisplaySize = display;
    }
}
