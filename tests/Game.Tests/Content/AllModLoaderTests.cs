/*
 * Runs AllModLoader frame by frame until its first stages are loaded, then checks the list it
 * leaves behind.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Tests.Content;

public sealed class AllModLoaderTests : GameTest
{
    [Fact]
    public void KeepsAFewStagesReadyAndPassesOverThoseThatAreMissing()
    {
        string[] stages = ["nowhere", "marrowbeat", "never", "soot-stomp", "candle-thief"];
        var loader = new GameObject("tour").Add(
            new AllModLoader
            {
                mapPoolSize = 2,
                listMapId = [.. stages.Select(id => new TimingMap { mapId = id })],
            }
        );
        // The bound makes a loader that never finishes fail at the assertion instead of hanging
        // the run.
        for (int i = 0; i < 60_000 && !loader.isLoadMapDone; i++)
        {
            Thread.Sleep(1);
            Play();
        }
        // Missing stages are removed from the list itself. With a pool of two, candle-thief stays
        // listed but has no map yet.
        Assert.Equal(
            [("marrowbeat", true), ("soot-stomp", true), ("candle-thief", false)],
            loader.listMapId.Select(entry => (entry.mapId, entry.map != null))
        );
        Assert.False(loader.GetCurrentMap()!.map!.IsActive);
    }
}
