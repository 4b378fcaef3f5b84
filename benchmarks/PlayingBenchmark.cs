using Lanternfall.Driving;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Benchmarks;

/// <summary>A frame of a real song with many notes on the lanes, drawn, but without the GPU's part.</summary>
internal static class PlayingBenchmark
{
    private const int Notes = 60;

    /// <summary>Seconds. The notes come into sight while the measure warms up, and reach their line after it has ended.</summary>
    private const float Ahead = 2.2f;

    private static GameController Game => GameStatic.ins!.gameController!;

    public static void Run()
    {
        using var driver = new Driver();
        var world = driver.World;
        driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        driver.WaitFor(() => GameStatic.ins != null && Game.isPlaying(), "the song to begin", 10);
        driver.Wait(20);
        for (int i = 0; i < Notes; i++)
            Spawn(i);
        using var screen = SKSurface.CreateNull(540, 960);
        var draw = () => world.Renderer.Draw(screen.Canvas, 540, 960);
        Measure.Run(
            $"a playing frame with {Notes} notes on the lanes",
            60,
            () => world.RunFrame(1 / 60.0, draw)
        );
    }

    private static void Spawn(int id)
    {
        var note = new BoxBaseData
        {
            note_id = id,
            start_time = Game.musicController!.GetCurrentTimePlay() + Ahead,
            mustHitSection = true,
        };
        Game.SpawnBox(note, note.start_time, 0, 1.6f, true, id, false, true, "", 0);
    }
}
