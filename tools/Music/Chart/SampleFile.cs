using System.Text.Json;
using Lanternfall.Music.Mix;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Chart;

/// <summary>Tells the game where each note lies in a recording of samples, a region a line.</summary>
public static class SampleFile
{
    public static void Write(string path, SampleSet samples)
    {
        var regions = samples.Regions.Select(region => $"\"{region.Key}\":{Describe(region)}");
        File.WriteAllText(path, $"{{\n{string.Join(",\n", regions)}\n}}\n");
    }

    /// <summary>Notes that are held longer than their sample go on from its second half.</summary>
    private static string Describe(SampleSet.Region region) =>
        JsonSerializer.Serialize(
            new
            {
                key = region.Key,
                lokey = region.LowestKey,
                hikey = region.HighestKey,
                pitch_keycenter = region.Key,
                offset = region.Start,
                end = region.End,
                loop_start = (region.Start + region.End) / 2,
                loop_end = region.End - StereoSound.SamplesIn(0.3),
            }
        );
}
