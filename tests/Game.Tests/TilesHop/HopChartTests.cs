/*
 * Checks how TilesHopLevelData turns chart text of two formats into listNotesData, the sorted list
 * of landings. The constructor gives each test a chart on a GameObject of its own. A test loads a
 * short chart with LoadV2 or LoadV1 and compares Rows(), which writes the list as times in
 * seconds.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Tests.Chart;
using Lanternfall.Game.TilesHop;

namespace Lanternfall.Game.Tests.TilesHop;

public sealed class HopChartTests : ChartTest
{
    private readonly TilesHopLevelData chart;

    public HopChartTests() => chart = new GameObject("hops").Add<TilesHopLevelData>();

    /// <summary>
    /// A long note has one piece for each full 200 milliseconds: 390 gives 1, 400 gives 2 and 1000
    /// gives 5. A note of one piece gets no star.
    /// </summary>
    [Theory]
    [InlineData(390, "1")]
    [InlineData(400, "1 1.2*")]
    [InlineData(600, "1 1.2 1.4*")]
    [InlineData(1000, "1 1.2 1.4 1.6 1.8*")]
    public void LongNotesAreRowsOfPlatforms(int length, string pieces)
    {
        chart.LoadV2(Section($"[1000,2,{length}]"));
        Assert.Equal(pieces, Rows());
        Assert.All(
            chart.listNotesData,
            (note, i) =>
            {
                Assert.Equal((i, i > 0), (note.noteIndex, note.isCloneNote));
                // Each piece keeps the length of the whole note, not its own 0.2 seconds.
                Assert.Equal(length / 1000f, note.length, 0.0001f);
            }
        );
    }

    [Fact]
    public void NotesAreSortedAndKnowTheirNeighboursAndSingers()
    {
        // The notes are out of order, and the one with lane -1 must not become a landing.
        chart.LoadV2(Section("""[2000,1,0],[500,-1,0],[1000,3,0,"Twin"]"""));
        Assert.Equal("1 2", Rows());
        var (first, last) = (chart.listNotesData[0], chart.listNotesData[1]);
        Assert.Equal(("Twin", ""), (first.tag, last.tag));
        Assert.Equal((null, last), (first.previousNote, first.nextNote));
        Assert.Equal((first, null), (last.previousNote, last.nextNote));
    }

    /// <summary>Rows of notes are lists in some charts and objects in others.</summary>
    [Theory]
    [InlineData("[{0}]")]
    [InlineData("""{{"0":{0}}}""")]
    public void OldChartsAreReadToo(string row)
    {
        var note = """{"h1":2,"b1":1.5,"f1":true,"n1":0.4}""";
        // Format makes one brace of two, so the second row becomes an object with the note under
        // the key "0".
        var rows = string.Format(null, row, note);
        chart.LoadV1($$"""{"e1":1,"bpm":100,"speed_offset":2,"g1":[{"o1":[{{rows}}]}]}""");
        Assert.Equal("1.5 1.7*", Rows());
        Assert.Equal((100, 2f), (chart.bpm, chart.offsetSpeed));
    }

    [Fact]
    public void ChangingSidesTwiceChangesNothing()
    {
        chart.LoadV2(Section(At(500, 1000)));
        chart.SwapData();
        // The side is kept twice, in the note and in its boxBaseData, so SwapData has to turn
        // both.
        Assert.All(chart.listNotesData, note => Assert.False(note.mustHit));
        Assert.All(chart.listNotesData, note => Assert.False(note.boxBaseData.mustHitSection));
        chart.SwapData();
        Assert.All(chart.listNotesData, note => Assert.True(note.mustHit));
    }

    /// <summary>The last piece of a long note has a star.</summary>
    private string Rows() =>
        string.Join(
            " ",
            chart.listNotesData.Select(note =>
                FormattableString.Invariant($"{note.timePlay:0.###}")
                + (note.isLastCloneNote ? "*" : "")
            )
        );
}
