/*
 * Checks what analytics leaves in the player's data folder, and how remote values are looked up
 * there. Events go through AnalyticsEvents and are read back from the log as one JSON object per
 * line.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Tests.Settings;

public sealed class AnalyticsTests : GameTest
{
    private string LogFile => Path.Combine(World.Data.Path, "analytics.log");

    [Fact]
    public void TellsOfAPurchaseTwice()
    {
        AnalyticsEvents.Purchase.OnBoosterBoughtWithCoins("shield", 3, 60);
        var lines = File.ReadAllLines(LogFile).Select(JsonTree.Parse).ToArray();
        Assert.Equal(("Coin", 60), (lines[0]["currency"].AsText(), lines[0]["amount"].AsInt()));
        Assert.Equal("InGamePurchase:Booster:shield:3", lines[1]["id"].AsText());
        Assert.Equal(60, lines[1]["value"].AsInt());
    }

    [Fact]
    public void KeepsTheLogSmall()
    {
        // Forty searches of 50,000 letters make two million, yet at most 1,200,000 bytes may
        // remain, counted over the whole folder.
        for (int i = 0; i < 40; i++)
            AnalyticsEvents.Progress.OnSearchedCloudSong(new string('x', 50_000));
        long size = Directory.GetFiles(World.Data.Path).Sum(file => new FileInfo(file).Length);
        Assert.InRange(size, 500_000, 1_200_000);
    }

    [Fact]
    public void PrefersThePlayersOwnRemoteValues()
    {
        File.WriteAllText(
            Path.Combine(World.Data.Path, "remote-values.json"),
            """{"DTCDEF": 0.5, "ISCLLAPI": 1}"""
        );
        string Find(string key) =>
            AnalyticsService.Instance.GetRemoteConfigsValueAsString(key, "-");
        // DTPMUSIC is missing from the file but still yields 0; only the unknown X falls back to
        // the dash.
        Assert.Equal(
            ["0.5", "1", "0", "-"],
            new[] { "DTCDEF", "ISCLLAPI", "DTPMUSIC", "X" }.Select(Find)
        );
    }
}
