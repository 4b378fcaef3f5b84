/*
 * Starts the game from the command line and turns the outcome into an exit code: 0 after playing
 * or for help, 2 for arguments that are not understood, 1 when a CannotPlayException stops it.
 * Play builds things in the order they need each other: the data folder, the window on it, the
 * world on the window's device.
 */
using Lanternfall.Desktop;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game;
using Lanternfall.Game.Frame;
using SkiaSharp;

ParentConsole.Join();
if (ProgramOptions.Read(args) is not { } options)
{
    Console.WriteLine(ProgramOptions.Help);
    // Read gives null for both cases; only a lone --help counts as success.
    return args is ["--help"] ? 0 : 2;
}
try
{
    Play(options);
    return 0;
}
catch (CannotPlayException obstacle)
{
    Console.Error.WriteLine(obstacle.Message);
    GameWindow.ShowObstacle("Lanternfall", obstacle.Message);
    return 1;
}

static void Play(ProgramOptions options)
{
    PictureMemory.GiveBackSoon();
    if (options.Server is { } server)
        LocalSettings.Server = server;
    // The first text asks for the system's fonts, and finding them takes as long as opening the window.
    Task.Run(() => SKTypeface.Default);
    var data = new DataFolder(options.Data);
    // Let go in reverse order when Play ends, even by an exception: first the window, then the
    // claim.
    using var claim = data.Claim();
    using var window = new GameWindow("Lanternfall", data);
    var world = new World(
        new WorldOptions
        {
            Data = data,
            Content = options.Content,
            Device = window.Device,
        }
    );
    if (world.Resources.Load<Picture>("icon") is { } icon)
        window.SetIcon(icon);
    GameStart.Begin(world);
    Task.Run(ResourceBundle.ClearLeftBehind);
    window.Run(world, WarmUp.Begin);
    world.Close();
}
