/*
 * Measures frames of a song in the TilesHopFreePlay mode, in a tall and in a wide window. A Driver
 * starts the song and plays it by itself until the run is under way; then Measure takes over and
 * runs the frames directly on the driver's world.
 */
using Lanternfall.Driving;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Benchmarks;

/// <summary>A frame of the hop runner, painted by the processor alone.</summary>
internal static class HopBenchmark
{
    public static void Run()
    {
        Run("a hopping frame", 540, 960);
        Run("a hopping frame in a wide window", 1366, 768);
    }

    private static void Run(string name, int width, int height)
    {
        using var driver = new Driver(new DriverOptions { Width = width, Height = height });
        var world = driver.World;
        driver.Auto(true);
        driver.Play("marrowbeat", GameDifficulty.normal, GameMode.TilesHopFreePlay);
        // While one of the objects is still missing the comparison gives false, so the wait simply
        // goes on.
        driver.WaitFor(
            () => GameStatic.ins?.gameController?.isPlaying() == true,
            "the run to begin",
            20
        );
        driver.Wait(12);
        using var screen = SKSurface.Create(new SKImageInfo(width, height));
        var draw = () => world.Renderer.Draw(screen.Canvas, width, height);
        Measure.Run(name, 300, () => world.RunFrame(1 / 60.0, draw));
    }
}
