using Lanternfall.Charts.Beatmaps;
using Lanternfall.Charts.Converting;
using Lanternfall.Charts.NineKeys;
using Lanternfall.Charts.Sections;

namespace Lanternfall.Game.Tests.Chart.Making;

public sealed class BeatmapTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-charts");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void ReadsWhatChartsNeedAndTellsWhatItLeavesOut()
    {
        var file = new OsuBeatmapFile(Save(Beatmaps.Standard), loadHitObjects: true);

        Assert.Equal(
            ("14", "A Night", 6),
            (file.formatVersion, file.title, file.overallDifficulty)
        );
        Assert.Equal(["lantern", "night"], file.tags);
        Assert.True(file.timingPoints[1] is { uninherited: false, kiai: true });
        Assert.Equal(5, file.hitObjects.Count);
        Assert.True(file.hitObjects[1].newCombo);
        Assert.Equal(140, ((OsuSlider)file.hitObjects[2]).pixelLength);
        Assert.Equal(
            ["line 23: a note needs five fields", "line 25: \"0\" is no kind of note"],
            file.leftOut
        );
    }

    [Fact]
    public void ASliderLastsAsLongAsItsSpeedSays()
    {
        var map = OsuConvertedBeatMap.LoadFromFile(Save(Beatmaps.Standard), loadHitObjects: true);

        // 140 pixels there and back, at 140 pixels a beat and twice the speed: a beat.
        Assert.Equal(500, ((HitHolder)map.HitObjects[2]).Duration);
        Assert.Equal(1000, ((HitHolder)map.HitObjects[3]).Duration);
    }

    [Fact]
    public async Task EveryNoteGetsASectionAndTheChartReadsTheSameAgain()
    {
        var converter = new OsuBeatmapConverter(Save(Beatmaps.Standard), folder.FullName);
        var chart = await ChartJsonReader.ReadAsync(
            converter.Convert("Night", "night", mixHitSounds: false, 95, new ConverterOptions())
        );

        Assert.Equal((6, 2, false), (chart.notes.Count, chart.speed, chart.needsVoices));
        Assert.Empty(chart.notes[0].sectionNotes!.entries);
        Assert.All(chart.notes, section => Assert.Equal(120, section.bpm));
        // 512 wide: cells of 32, so (100, 300) lies in the cells 3 and 9.
        Assert.Equal(
            new(1000, (3 + 9) & 3, 0),
            Assert.Single(chart.notes[1].sectionNotes!.entries)
        );

        var copy = Path.Combine(folder.FullName, "copy.json");
        new ChartJsonWriter(chart).Write(copy);
        Assert.Equal(
            File.ReadAllText(Path.Combine(folder.FullName, "night.json")),
            File.ReadAllText(copy)
        );
    }

    [Fact]
    public void DrumsKeepTheMiddleAndTheRimApart()
    {
        var converter = new OsuBeatmapConverter(Save(Beatmaps.Drums), folder.FullName);

        var lanes = new[] { 0, 8, 0, 2 }.Select(sound => converter.LaneFor(default, sound));

        Assert.Equal([1, 0, 2, 3], lanes);
    }

    [Theory]
    [InlineData("", "has no timing points")]
    [InlineData("[TimingPoints]\n0,0,4,1,0,60,1,0", "no length")]
    public void ABeatmapWithoutTempoIsRefusedInWords(string text, string reason)
    {
        var fault = Assert.Throws<InvalidDataException>(() =>
            new OsuBeatmapConverter(Save(text), folder.FullName)
        );

        Assert.Contains(reason, fault.Message);
    }

    [Fact]
    public void EachHitSoundIsReadOnceAndPlacedAtItsTimes()
    {
        var sounds = new OrderedDictionary<int, string>
        {
            [10] = "a",
            [20] = "b",
            [30] = "a",
        };

        Assert.Equal(
            "[0]volume=0:precision=fixed[s0];[1]adelay=10|10[s1];[2]adelay=20|20[s2];[1]adelay=30|30[s3];"
                + "[s0][s1][s2][s3]amix=4,dynaudnorm=p=0.95:m=100:s=12:g=15",
            AudioPrepTool.WriteFilter(sounds, 95)
        );
    }

    private string Save(string beatmap)
    {
        var path = Path.Combine(folder.FullName, "beatmap.osu");
        File.WriteAllText(path, beatmap);
        return path;
    }
}
