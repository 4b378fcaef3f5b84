using Lanternfall.Driving;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Benchmarks;

/// <summary>A frame of the hop runner, painted by the processor alone.</summary>
internal static class HopBenchmark
{
    public static void Run()
    {
        using var driver = new Driver();
        var world = driver.World;
        driver.Auto(true);
        driver.Play("marrowbeat", GameDifficulty.normal, GameMode.TilesHopFreePlay);
        driver.WaitFor(
            () => GameStatic.ins?.gameController?.isPlaying() == true,
            "the run to begin",
            20
        );
        driver.Wait(12);
        using var screen = SKSurface.Create(new SKImageInfo(540, 960));
        var draw = () => world.Renderer.Draw(screen.Canvas, 540, 960);
        Measure.Run("a hopping frame", 300, () => world.RunFrame(1 / 60.0, draw));
    }
}
