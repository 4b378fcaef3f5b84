/*
 * Feeds LoadV1 charts whose notes are objects inside tracks and segments, with times in seconds.
 * It checks the short keys, the tempo list built from the bpm of single notes, and how much
 * survives when the text is damaged.
 */
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Tests.Chart;

public sealed class SegmentFormatTests : ChartTest
{
    /// <summary>
    /// Short keys are expanded in the raw text, values included: the a1 inside pa1nt turns into
    /// singer, which gives psingernt. A 7 between segments is passed over.
    /// </summary>
    [Theory]
    [InlineData(
        "{'e1':120,'a1':'pa1nt','g1':[{'o1':[[{'h1':2,'b1':1.5,'f1':true,'q1':'pa1nt','n1':0.5}]]}]}"
    )]
    [InlineData(
        "{'num_note':120,'singer':'psingernt','track_1':[7,{'notes':[[{'note_id':2,'start_time':1.5,'mustHitSection':true,'note_tag':'psingernt','length':0.5}]]}]}"
    )]
    public void ShortKeysMeanTheSameAsLongOnes(string chart)
    {
        Loaded.LoadV1(chart.Replace('\'', '"'));
        Assert.Equal((120, 120, "psingernt"), (Loaded.numNote, Loaded.bpm, Loaded.singer));
        var note = Assert.Single(Loaded.boxes);
        Assert.Equal((2, 1.5f, 0.5f, -1), (note.note_id, note.start_time, note.length, note.bpm));
        Assert.Equal((true, "psingernt"), (note.mustHitSection, note.note_tag));
    }

    [Fact]
    public void TemposClimbFromNoteToNote()
    {
        Loaded.LoadV1(
            """
            {"bpm":90,"track_1":[{"notes":[
              [{"start_time":10,"bpm":120},{"start_time":2,"bpm":100},{"start_time":3,"bpm":0}],
              [{"start_time":20,"bpm":150}]
            ]}]}
            """
        );
        // Changes are taken in order of time, and the bpm of 0 is ignored. Each stretch counts at
        // the tempo it starts with: from 2 to 10 s, 100 / 60 * 8 = 13.3 beats or 53.3 steps, cut
        // to 13 and 53, so 3 + 13 = 16 and 12 + 53 = 65.
        Assert.Equal(
            [
                "0-2 90>100 0-12 0-3",
                "2-10 100>120 12-65 3-16",
                "10-20 120>150 65-145 16-36",
                "20-999999 150>150 145-999999 36-999999",
            ],
            Loaded.listBPMChanged.Select(info =>
                $"{info.startTime}-{info.endTime} {info.fromBpm}>{info.toBpm} "
                + $"{info.curStepAtStartTime}-{info.curStepAtEndTime} "
                + $"{info.curBeatAtStartTime}-{info.curBeatAtEndTime}"
            )
        );
        Assert.Equal([110, 100, 150], Array.ConvertAll([6f, 2f, 999f], Loaded.BpmByTime));
    }

    [Fact]
    public void OneChangeOfTempoGoesOnCounting()
    {
        Loaded.LoadV1(
            """{"bpm":60,"track_1":[{"notes":[[{"start_time":10,"bpm":120},{"start_time":12}]]}]}"""
        );
        Assert.Equal(
            [(0, 40), (40, BPMInfo.Open)],
            Loaded.listBPMChanged.Select(info => (info.curStepAtStartTime, info.curStepAtEndTime))
        );
    }

    /// <summary>Both lists always have the same notes at the same places.</summary>
    [Fact]
    public void WhatWasReadBeforeDamageIsPlayed()
    {
        // A 7 where a list of notes belongs ends the reading, so the empty note after it is
        // missing, but the two before it are still sorted.
        Loaded.LoadV1("""{"track_1":[{"notes":[[{"start_time":2},{"start_time":1}],7,[{}]]}]}""");
        Assert.Equal("1 2", Times(Loaded.boxes));
        Assert.Equal("1 2", Times(Loaded.boxesOriginal));
    }
}
