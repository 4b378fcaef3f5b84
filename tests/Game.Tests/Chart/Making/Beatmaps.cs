/*
 * Holds osu beatmap texts that ConvertedSongTests converts and plays; it expects a fixed number of
 * notes from each, so an object added here changes a count there.
 */
namespace Lanternfall.Game.Tests.Chart.Making;

/// <summary>Small beatmaps of each kind, written for the tests.</summary>
internal static class Beatmaps
{
    /// <summary>
    /// Five notes are expected from seven object lines: 12,13 ends before its time field, and the
    /// object at 6000 has no type bit set. From 1000 on sliders run at double speed (100 / 50), so
    /// one pass takes 140 / (1.4 * 100 * 2) * 500 = 250 ms and both take 500 ms.
    /// </summary>
    public const string Standard = """
        osu file format v14

        [General]
        AudioFilename: night.ogg
        Mode: 0

        [Metadata]
        Title:A Night: Long
        Tags:Lantern Night

        [Difficulty]
        OverallDifficulty:6
        SliderMultiplier:1.4

        [TimingPoints]
        0,500,4,2,1,60,1,0
        1000,-50,4,2,1,60,0,1

        [HitObjects]
        100,300,1000,1,0,0:0:0:0:
        40,40,1500,5,8,0:0:0:0:
        512,384,2000,2,0,L|300:300,2,140.0001
        12,13
        256,192,4000,12,0,5000
        8,8,6000,0,0
        8,8,6500,1,0
        """;

    public const string Drums = """
        osu file format v14

        [General]
        Mode: 1

        [TimingPoints]
        0,400,4,1,0,60,1,0

        [HitObjects]
        256,192,1000,1,0
        256,192,1400,1,8
        256,192,1800,1,0
        256,192,2200,1,2
        """;

    /// <summary>
    /// The middle object is a hold (type 128) from 1600 to 2500 and still counts as one note.
    /// </summary>
    public const string Keys = """
        osu file format v14

        [General]
        Mode: 3

        [TimingPoints]
        0,600,4,1,0,60,1,0

        [HitObjects]
        64,192,1000,1,0
        192,192,1600,128,0,2500:0:0:0:0:
        448,192,3000,1,0
        """;
}
