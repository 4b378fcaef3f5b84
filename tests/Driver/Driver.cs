using System.Diagnostics;
using System.Globalization;
using Lanternfall.Driving.Boards;
using Lanternfall.Engine;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes.Skills;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings.Remote;
using Lanternfall.Serving;
using Microsoft.Extensions.Time.Testing;
using SkiaSharp;

namespace Lanternfall.Driving;

/// <summary>
/// Plays the real game without a window, as fast as the machine allows. Every frame lasts 1/60 s, the sound too, so the
/// same steps always give the same game. What does not hold throws a <see cref="StepFailedException"/>.
/// </summary>
public sealed class Driver : IDisposable
{
    private const double FrameTime = 1.0 / 60;
    private const double TapTime = 0.05;

    private static readonly TimeSpan LongestAnswer = TimeSpan.FromSeconds(10);

    /// <summary>Every game begins on this day, so that what it does never depends on ours.</summary>
    private static readonly DateTimeOffset FirstDay = new(2027, 1, 4, 12, 0, 0, TimeSpan.Zero);

    private readonly FakeTimeProvider time = new(FirstDay);
    private readonly DriverOptions options;
    private readonly LoadedDice dice;
    private readonly Sight sight;
    private OnlineSide? online;

    /// <summary>Runs since other games play along, from which time on.</summary>
    private (Stopwatch Watch, double Since)? company;

    /// <summary>Starts the game. Its first frame has not run yet, so preferences may still be set.</summary>
    public Driver(DriverOptions? options = null)
    {
        this.options = options ?? new DriverOptions();
        dice = new LoadedDice(this.options.Seed);
        ProcessState.Reset();
        World = new World(
            new WorldOptions
            {
                Data = this.options.Data is { } data ? new DataFolder(data) : null,
                Random = dice,
            }
        );
        World.Device.Time = time;
        if (!this.options.IsAlone)
            KeptFiles.Use(World);
        World.Renderer.ScreenSize = new(this.options.Width, this.options.Height);
        sight = new Sight(World);
        GameStart.Begin(World);
        BoardScenes.Define(World);
    }

    public World World { get; }

    private double Now => World.Clock.RealTime;

    /// <summary>
    /// What the last frame began to load is there in the next one, from the network too: the machine's speed changes nothing.
    /// Only a server that is to be slow keeps its own time.
    /// </summary>
    public void Frame()
    {
        World.Resources.Preloading.Wait();
        bool isSlow = online?.Server.Troubles.IsSlow == true;
        World.Web.Answers.Wait(isSlow ? TimeSpan.FromSeconds(FrameTime) : LongestAnswer);
        time.Advance(TimeSpan.FromSeconds(FrameTime));
        World.RunFrame(FrameTime);
        if (company is var (watch, since))
        {
            double early = World.Clock.Uptime - since - watch.Elapsed.TotalSeconds;
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, early)));
        }
    }

    public void Wait(double seconds)
    {
        for (double end = Now + seconds; Now < end - FrameTime / 2; )
            Frame();
    }

    /// <param name="expected">What should come true, in words.</param>
    public void WaitFor(Func<bool> condition, string expected, double seconds)
    {
        for (double end = Now + seconds; !condition(); Frame())
            if (Now >= end)
                throw Failure($"{expected} within {seconds} s");
    }

    public void Open(string scene)
    {
        World.Scenes.Load(scene);
        Frame();
    }

    /// <summary>Plays a song at once, past all menus.</summary>
    public void Play(string song, GameDifficulty difficulty, GameMode mode)
    {
        Choose(song, difficulty, mode);
        Open(LevelController.GetSceneGameName());
    }

    /// <summary>The next scene with a song plays this one.</summary>
    public static void Choose(string song, GameDifficulty difficulty, GameMode mode)
    {
        // The first screen brings it, which may not have been there. Loading again would undo what is chosen here.
        if (RemoteConfig.ins == null)
            new GameObject("RemoteConfig").Add(new RemoteConfig { isLoad = true });
        var level = LevelController.FindOrMake();
        level.gameDifficultMode = difficulty;
        level.StartGame(mode, song);
    }

    /// <summary>Waits until this scene is active.</summary>
    public void Scene(string name, double seconds) =>
        WaitFor(() => World.Scenes.Active.Name == name, $"the scene {name}", seconds);

    /// <summary>Waits until something visible has this name or text.</summary>
    public void See(string nameOrText, double seconds) =>
        WaitFor(() => CanSee(nameOrText), $"to see \"{nameOrText}\"", seconds);

    public bool CanSee(string nameOrText) => sight.Find(nameOrText) != null;

    /// <summary>Presses something visible and releases it.</summary>
    public void Tap(string nameOrText) => Drag(nameOrText, default, TapTime);

    /// <summary>Puts a finger on something visible, moves it and lifts it.</summary>
    /// <param name="way">In pixels, y upwards.</param>
    public void Drag(string nameOrText, Vector2 way, double seconds)
    {
        var start = PointOn(nameOrText);
        double begun = Now;
        World.Input.Touches.Begin(Touches.Mouse, start, begun);
        for (Frame(); Now < begun + seconds; Frame())
            MoveTo((float)((Now - begun) / seconds));
        World.Input.Touches.End(Touches.Mouse, start + way, Now);
        Frame();

        void MoveTo(float part) => World.Input.Touches.Move(Touches.Mouse, start + way * part, Now);
    }

    /// <summary>Turns the mouse wheel over something visible.</summary>
    /// <param name="notches">Upwards, or downwards when below 0.</param>
    public void Scroll(string nameOrText, float notches)
    {
        World.Input.Mouse.Hover(PointOn(nameOrText));
        World.Input.Mouse.Turn(new(0, notches));
        Frame();
    }

    /// <summary>Holds a key.</summary>
    public void Press(Key key, double seconds)
    {
        World.Input.Keys.Report(key, isDown: true, Now);
        Wait(seconds);
        World.Input.Keys.Report(key, isDown: false, Now);
        Frame();
    }

    /// <summary>Types into the text field that is open.</summary>
    public void Type(string text)
    {
        if (!World.Input.Text.IsOpen)
            throw Failure("an open text field");
        World.Input.Text.Type(text);
        Frame();
    }

    /// <summary>Saves what the screen shows as a PNG picture.</summary>
    public void Shot(string file)
    {
        var size = World.Screen.Size;
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        surface.Canvas.Clear(SKColors.Black);
        World.Renderer.Draw(surface.Canvas, (int)size.X, (int)size.Y);
        using var picture = surface.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        var path = Path.Combine(options.Out, file);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, png.ToArray());
    }

    /// <summary>A stored preference has this value.</summary>
    public void Preference(string key, string value)
    {
        var stored = World.Preferences.Find(key);
        if (stored == null || Convert.ToString(stored, CultureInfo.InvariantCulture) != value)
            throw Failure($"the preference {key} to be {value}, not {stored ?? "missing"}");
    }

    /// <summary>Stores a preference: a whole number where the value is one, or else a text.</summary>
    public void Set(string key, string value)
    {
        if (int.TryParse(value, CultureInfo.InvariantCulture, out int number))
            World.Preferences.SetInt(key, number);
        else
            World.Preferences.SetText(key, value);
    }

    /// <summary>Lets the game play its own notes, or the player again.</summary>
    public void Auto(bool isOn) => GameConfig.AUTO_PLAY = AutoPlaySkill.TRIGGERED_AUTO_PLAY = isOn;

    /// <summary>Gives the game a server to talk to.</summary>
    /// <param name="keeps">What players sent is still there in the next game that has the same folder for its pictures.</param>
    public GameServer GoOnline(bool keeps = false)
    {
        online ??= new OnlineSide(keeps ? Path.Combine(options.Out, "server") : null, time);
        online.Server.Troubles.End();
        return online.Server;
    }

    /// <summary>Meets other games on the server that the environment names. From now on, a second lasts a second.</summary>
    public void JoinOthers()
    {
        OnlineSide.Enter();
        company = (Stopwatch.StartNew(), World.Clock.Uptime);
    }

    /// <summary>Minimises the game for a while.</summary>
    public void GoAway(double seconds)
    {
        World.Pause();
        for (double end = World.Clock.Uptime + seconds; World.Clock.Uptime < end; )
            Frame();
        World.Resume();
    }

    /// <summary>Lets days go by at once, on the device and on the server.</summary>
    public void PassDays(double days)
    {
        time.Advance(TimeSpan.FromDays(days));
        GameTimeManager.Instance.Initialize(time.GetUtcNow().UtcDateTime);
    }

    /// <summary>Waits for a day that is yet to come.</summary>
    public void PassUntil(DateTime day) => PassDays((day - time.GetUtcNow().UtcDateTime).TotalDays);

    /// <summary>Decides the next draw from a gacha lantern.</summary>
    /// <param name="place">Among its chances, from 0 to 100.</param>
    public void DecideDraw(double place) => dice.Decide(place / 100);

    public void Dispose()
    {
        World.Close();
        online?.Dispose();
    }

    private Vector2 PointOn(string nameOrText)
    {
        if (sight.Find(nameOrText) is not var (thing, area))
            throw Failure($"\"{nameOrText}\" to be there");
        if (sight.CoverOf(thing, area.Center) is { } cover)
            throw Failure($"\"{nameOrText}\" to be free, but {cover} lies over it");
        return area.Center;
    }

    private StepFailedException Failure(string expected) =>
        new($"expected {expected}\non the screen: {sight.Describe()}");
}
