using System.Globalization;
using Lanternfall.Driving.Boards;
using Lanternfall.Engine;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Microsoft.Extensions.Time.Testing;
using SkiaSharp;

namespace Lanternfall.Driving;

/// <summary>
/// Plays the real game without a window, as fast as the machine allows. Every frame lasts 1/60 s, the sound too, so the
/// same steps always give the same game. What does not hold throws a <see cref="StepFailedException"/>.
/// </summary>
public sealed partial class Driver : IDisposable
{
    private const int WebpQuality = 85;

    /// <summary>In seconds: nobody presses anything while he still holds the window's edge.</summary>
    private const double Settling = 0.1;

    private static readonly TimeSpan LongestAnswer = TimeSpan.FromSeconds(10);

    /// <summary>Every game begins on this day, so that what it does never depends on ours.</summary>
    private static readonly DateTimeOffset FirstDay = new(2027, 1, 4, 12, 0, 0, TimeSpan.Zero);

    private readonly FakeTimeProvider time = new(FirstDay);
    private readonly DriverOptions options;
    private readonly LoadedDice dice;
    private readonly Sight sight;
    private readonly Desk desk = new();
    private readonly LiveWindow? window;

    /// <summary>Of the window as the player left it.</summary>
    private SKSizeI size;

    /// <summary>Starts the game. Its first frame has not run yet, so preferences may still be set.</summary>
    public Driver(DriverOptions? options = null)
    {
        this.options = options ?? new DriverOptions();
        dice = new LoadedDice(this.options.Seed);
        Log.Written += NoteComplaint;
        ProcessState.Reset();
        var data = this.options.Data is { } folder ? new DataFolder(folder) : null;
        window = this.options.IsLive
            ? new LiveWindow(data ?? new DataFolder(this.options.Out))
            : null;
        World = new World(
            new WorldOptions
            {
                Data = data,
                Random = dice,
                Device = window?.Device ?? desk,
            }
        );
        World.Device.Time = time;
        if (!this.options.IsAlone)
            KeptFiles.Use(World, this.options.HasAudience);
        if (window == null)
        {
            World.Screen.Turned += TurnWindow;
            Resize(this.options.Width, this.options.Height);
        }
        sight = new Sight(World);
        // Nobody wants to see it before every script. Whoever does sets this to 0 before all else.
        World.Preferences.SetInt("gameintro-films/first-light", 1);
        GameStart.Begin(World);
        BoardScenes.Define(World);
        window?.Begin(World);
    }

    public World World { get; }

    /// <summary>How the frames of a live game went.</summary>
    public string? Stumbles => window?.Describe();

    private double FrameTime => options.FrameTime;

    private double Now => World.Clock.RealTime;

    /// <summary>
    /// What the last frame began to load is there in the next one, from the network too: the machine's speed changes nothing.
    /// Only a server that is to be slow keeps its own time.
    /// </summary>
    public void Frame()
    {
        if (window != null)
        {
            time.Advance(window.Frame());
            return;
        }
        World.Resources.Preloading.Wait();
        bool isSlow = online?.Server.Troubles.IsSlow == true;
        World.Web.Answers.Wait(isSlow ? TimeSpan.FromSeconds(FrameTime) : LongestAnswer);
        double length = company == null ? FrameTime : WaitForOthers();
        time.Advance(TimeSpan.FromSeconds(length));
        World.RunFrame(length);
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

    /// <summary>The player chooses it whenever the game asks for a file.</summary>
    public void ChooseFile(string path) => desk.Chosen = path;

    /// <summary>Goes to a scene.</summary>
    public void Open(string scene)
    {
        if (window == null)
            World.Scenes.Load(scene);
        else
            Read(scene);
        Frame();
    }

    /// <summary>In a window a scene is read before it opens, as it is for a player.</summary>
    private void Read(string scene)
    {
        // The game's first scene would still take its place.
        Frame();
        if (World.Scenes.LoadInBackground(scene) is { } load)
            WaitFor(
                () => load.IsDone || load.IsDropped,
                $"the scene {scene} to be read",
                LongestLoad
            );
    }

    /// <summary>Plays a song at once, past all menus.</summary>
    public void Play(string song, GameDifficulty difficulty, GameMode mode) =>
        Play(new(mode, song) { Difficulty = difficulty });

    /// <inheritdoc cref="Play(string, GameDifficulty, GameMode)"/>
    public void Play(SongStart start)
    {
        Choose(start);
        Open(SongScenes.Game);
    }

    /// <summary>The next scene with a song plays this one.</summary>
    public static void Choose(SongStart start)
    {
        // The first screen brings it, which may not have been there. Loading again would undo what is chosen here.
        if (RemoteConfig.ins == null)
            new GameObject("RemoteConfig").Add(new RemoteConfig { isLoad = true });
        LevelController.FindOrMake().Play.Begin(start);
    }

    /// <summary>Pulls the window to another size, in pixels.</summary>
    public void Resize(int width, int height)
    {
        size = new(width, height);
        // Pictures are read as large as they are seen; an upright window can turn.
        World.Screen.DisplaySize = width < height ? new(height) : new(width, height);
        FitWindow(size);
        // What comes before the first frame is still to prepare the game.
        if (World.Clock.FrameCount > 0)
            Wait(Settling);
    }

    /// <summary>Waits until this scene is active.</summary>
    public void Scene(string name, double seconds) =>
        WaitFor(() => World.Scenes.Active.Name == name, $"the scene {name}", seconds);

    /// <summary>Waits until something visible has this name or text.</summary>
    public void See(string nameOrText, double seconds) =>
        WaitFor(() => CanSee(nameOrText), $"to see \"{nameOrText}\"", seconds);

    public bool CanSee(string nameOrText) => sight.Find(nameOrText) != null;

    internal Vector2? FreePlaceOf(GameObject thing) => sight.FreePlaceOf(thing);

    internal string Describe() => sight.Describe();

    /// <summary>Saves what the window shows: as a WebP picture if the file is called so, or else as a PNG.</summary>
    public void Shot(string file)
    {
        var window = World.Screen.Window;
        using var surface = SKSurface.Create(new SKImageInfo(window.Width, window.Height));
        World.Screen.Draw(surface.Canvas);
        using var picture = surface.Snapshot();
        using var data = file.EndsWith(".webp", StringComparison.Ordinal)
            ? picture.Encode(SKEncodedImageFormat.Webp, WebpQuality)
            : picture.Encode(SKEncodedImageFormat.Png, 100);
        var path = Path.Combine(options.Out, file);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, data.ToArray());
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

    public void Dispose()
    {
        World.Close();
        online?.Dispose();
        window?.Dispose();
        Log.Written -= NoteComplaint;
    }

    /// <summary>An upright window turns with the scenes; a wide one has room for all of them.</summary>
    private void TurnWindow()
    {
        bool isTurned =
            World.Screen.Orientation == ScreenOrientation.Landscape && size.Width < size.Height;
        FitWindow(isTurned ? new(size.Height, size.Width) : size);
    }

    private void FitWindow(SKSizeI window) =>
        World.Screen.Fit(
            window,
            View.Within(0, 0, window.Width, window.Height, World.Screen.Orientation)
        );

    private StepFailedException Failure(string expected) =>
        new($"expected {expected}\non the screen: {sight.Describe()}");
}
