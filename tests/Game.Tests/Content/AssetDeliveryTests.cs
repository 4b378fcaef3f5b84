using System.IO.Compression;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame.Overlays.Looks;

namespace Lanternfall.Game.Tests.Content;

public sealed class AssetDeliveryTests : GameTest
{
    private readonly Song song = new() { id = "far-song", isIncludeInBuild = false };
    private string outcome = "";

    public AssetDeliveryTests()
    {
        OverlayTemplates.Define(World);
        song.songUrlCollection.songUrls[1].assetUrl = "http://127.0.0.1:1/";
        Directory.CreateDirectory(World.Data.Path + "/bundles");
    }

    private string Bundle => World.Data.Path + "/bundles/far-song";

    [Fact]
    public void OpensADownloadedStageAndForgetsItLater()
    {
        using (var archive = ZipFile.Open(Bundle, ZipArchiveMode.Create))
        {
            using (var stage = archive.CreateEntry("maps/far-song.object.json").Open())
                stage.Write("{}"u8);
            using var picture = archive.CreateEntry("sky", CompressionLevel.NoCompression).Open();
            picture.Write(new byte[2000]);
        }
        Download();
        var delivery = AssetDeliveryDownload.Instance;
        Assert.Equal(("success", "far-song"), (outcome, delivery.GetMap(song)?.Name));
        delivery.UnloadAllCurrentAssets(["far-song"]);
        Assert.NotNull(delivery.GetMap(song));
        delivery.UnloadAllCurrentAssets([]);
        Assert.Null(delivery.GetMap(song));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(500)]
    [InlineData(5000)]
    public void AStageThatCannotBeHadIsAFailure(int damagedBytes)
    {
        if (damagedBytes > 0)
            File.WriteAllBytes(Bundle, new byte[damagedBytes]);
        Download();
        Assert.Equal(("failure", false), (outcome, File.Exists(Bundle)));
    }

    private void Download()
    {
        song.DownloadServerMap(
            new GameObject("host").Add<LevelData>(),
            () => outcome = "success",
            () => outcome = "failure"
        );
        for (int i = 0; i < 2000 && outcome == ""; i++)
        {
            Play();
            Thread.Sleep(1);
        }
    }
}
