/*
 * Checks the way from a beatmap file to a chart: OsuBeatmapFile reads the text,
 * OsuConvertedBeatMap works out lengths, and OsuBeatmapConverter chooses lanes and writes the
 * JSON. Tests put their beatmap into a temporary folder with Save and convert into the same
 * folder. The converter reads the beatmap in its constructor, so one that cannot be a song fails
 * there, before Convert. Smaller faults cost a line or a note and are told in leftOut or LeftOut.
 */
using Lanternfall.Charts.Beatmaps;
using Lanternfall.Charts.Converting;
using Lanternfall.Charts.NineKeys;
using Lanternfall.Charts.Sections;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Tests.Chart.Making;

public sealed class BeatmapTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no test finds the charts of another.
    /// </summary>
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
        // An inherited point has no tempo of its own and changes the speed instead.
        Assert.True(file.timingPoints[1] is { uninherited: false, kiai: true });
        Assert.Equal(5, file.hitObjects.Count);
        Assert.True(file.hitObjects[1].newCombo);
        Assert.Equal(140, ((OsuSlider)file.hitObjects[2]).pixelLength);
        // The faulty notes are missing from the five above, but they do not stop the reading.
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
        // The empty section is kept, and the note at 1000 ms comes in the one after it.
        Assert.Empty(chart.notes[0].sectionNotes!.entries);
        Assert.All(chart.notes, section => Assert.Equal(120, section.bpm));
        // 512 wide: cells of 32, so (100, 300) lies in the cells 3 and 9.
        Assert.Equal(
            new(1000, (3 + 9) & 3, 0),
            Assert.Single(chart.notes[1].sectionNotes!.entries)
        );

        // Reading and writing again has to give the same text, so neither side may lose or reorder
        // anything.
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

        // Sound 0 gives lane 1 at first and lane 2 the next time, so the converter remembers
        // earlier calls and their order matters. Sounds 8 and 2 get the outer lanes 0 and 3.
        var lanes = new[] { 0, 8, 0, 2 }.Select(sound => converter.LaneFor(default, sound));

        Assert.Equal([1, 0, 2, 3], lanes);
    }

    [Theory]
    [InlineData("", "has no timing points")]
    [InlineData("[TimingPoints]\n0,0,4,1,0,60,1,0", "no beat")]
    [InlineData("[TimingPoints]\n0,1E-30,4,1,0,60,1,0", "no beat")]
    [InlineData("[TimingPoints]\n0,1e30,4,1,0,60,1,0", "no beat")]
    [InlineData("[TimingPoints]\n0,500", "no notes")]
    [InlineData(
        "[TimingPoints]\n0,500\n[HitObjects]\n9,9,soon,1,0",
        "line 4: \"soon\" is no number"
    )]
    public void ABeatmapThatCannotBeASongIsRefusedInWords(string text, string reason)
    {
        var fault = Assert.Throws<InvalidDataException>(() =>
            new OsuBeatmapConverter(Save(text), folder.FullName)
        );

        Assert.Contains(reason, fault.Message);
    }

    [Fact]
    public async Task OddNumbersCostOnlyTheirOwnNote()
    {
        // A speed before any tempo, notes before it, a slider for days, a fraction, and a moment outside of the song.
        const string odd = """
            [TimingPoints]
            0,-50,4,1,0,60,0,0
            2000,500,4,1,0,60,1,0
            4000,400,4,1,0,60,1,0
            [HitObjects]
            9,9,1000.6,1,0
            9,9,1500,2,0,L|1:1,999999999,999999
            9,9,2147483647,1,0
            """;
        var converter = new OsuBeatmapConverter(Save(odd), folder.FullName);
        var chart = await ChartJsonReader.ReadAsync(
            converter.Convert("Odd", "odd", mixHitSounds: true, 95, new ConverterOptions())
        );

        // 60000 / 500 is 120. That tempo starts at 2000 ms but also holds for the notes before it.
        Assert.Equal(120, chart.notes[0].bpm);
        // 1000.6 is rounded to 1001, and the slider keeps its start in spite of its length.
        Assert.Equal([1001, 1500], chart.notes.SelectMany(TimesOf));
        // A beat of 400 ms is 60000 / 400 = 150 a minute. That change lies after the starts of
        // both notes that were kept, and it is reported as left out.
        Assert.Equal(
            [
                "line 8: 2147483647 ms lies outside of the song",
                "the change to 150 beats a minute at 4000 ms",
            ],
            converter.LeftOut
        );
        // It has no sounds of its own, so nobody waits for a second track.
        Assert.False(chart.needsVoices);

        static IEnumerable<decimal> TimesOf(Note section) =>
            section.sectionNotes!.entries.Select(entry => entry.time);
    }

    [Fact]
    public void FourKeysAreTheFourLanes()
    {
        const string keys = "[Difficulty]\nCircleSize:4\n" + Beatmaps.Keys;
        var converter = new OsuBeatmapConverter(Save(keys), folder.FullName);

        // Four columns share a width of 512, 128 each: 64 lies in column 0, and 448 / 128 = 3.5 in
        // column 3.
        Assert.Equal(
            [0, 1, 2, 3],
            new[] { 64, 192, 320, 448 }.Select(x => converter.LaneFor(new(x, 192), 0))
        );
    }

    [Fact]
    public void ASecondBeatmapDoesNotTakeTheMusicOfTheFirst()
    {
        var options = new ConverterOptions(ownFolder: true);
        // The same name may be converted again over its own chart. Another name in that folder is
        // refused, and the message names the chart already there.
        Convert("night");
        Convert("night");

        Assert.Contains(
            "night.json",
            Assert.Throws<InvalidDataException>(() => Convert("day")).Message
        );

        void Convert(string name) =>
            new OsuBeatmapConverter(Save(Beatmaps.Keys), folder.FullName).Convert(
                name,
                name,
                mixHitSounds: false,
                95,
                options
            );
    }

    [Fact]
    public void EachHitSoundIsReadOnceAndPlacedAtItsTimes()
    {
        // Maps times in milliseconds to sound files, and the order of entries gives s1 to s3. The
        // file a is one input used twice, so [1] is delayed by 10 and by 30. Input 0 is silenced
        // but still counts, which makes amix=4. The 95 becomes p=0.95.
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

    /// <summary>
    /// Uses one file name, so a second call within a test overwrites the earlier beatmap.
    /// </summary>
    private string Save(string beatmap)
    {
        var path = Path.Combine(folder.FullName, "beatmap.osu");
        File.WriteAllText(path, beatmap);
        return path;
    }
}
