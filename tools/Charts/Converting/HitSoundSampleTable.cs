using System.Text.RegularExpressions;
using Lanternfall.Game.Frame;

namespace Lanternfall.Charts.Converting;

/// <summary>The sounds of its own that a beatmap brings in its folder, such as "soft-hitclap2.wav".</summary>
public sealed partial class HitSoundSampleTable
{
    /// <summary>A file without a number belongs to the first list of sounds.</summary>
    private const int FirstIndex = 1;

    private static readonly string[] SampleSets = ["default", "normal", "soft", "drum"];
    private static readonly string[] HitSounds =
    [
        "hitnormal",
        "hitwhistle",
        "hitfinish",
        "hitclap",
    ];

    /// <summary>By sample set, hit sound and index: the number of a file, from 1.</summary>
    private readonly Dictionary<string, Dictionary<string, Dictionary<int, int>>> numbers = [];

    private readonly List<string> files = [];

    public static HitSoundSampleTable LoadFromFolder(string folder)
    {
        var table = new HitSoundSampleTable();
        table.AddDefaults();
        foreach (var ending in new[] { "*.wav", "*.mp3", "*.ogg" })
        foreach (var path in Directory.GetFiles(folder, ending).Order())
            table.Add(Path.GetFileName(path));
        return table;
    }

    /// <summary>0 for none.</summary>
    /// <param name="hitSound">A bit for each sound; several at once count as the plain one.</param>
    public int Lookup(int sampleSet, int hitSound, int sampleIndex)
    {
        var set = SampleSets[sampleSet is > 0 and < 4 ? sampleSet : 0];
        var sound = HitSounds[
            hitSound switch
            {
                2 => 1,
                4 => 2,
                8 => 3,
                _ => 0,
            }
        ];
        return numbers[set][sound].GetValueOrDefault(sampleIndex);
    }

    /// <param name="number">What <see cref="Lookup"/> answered, but not 0.</param>
    public string FileOf(int number) => files[number - 1];

    private void AddDefaults()
    {
        foreach (var set in SampleSets)
            numbers[set] = HitSounds.ToDictionary(sound => sound, _ => new Dictionary<int, int>());
    }

    private void Add(string file)
    {
        if (SampleName().Match(file) is not { Success: true, Groups: var parts })
            return;
        var sound = parts[2].Value.ToLowerInvariant();
        if (sound == "sliderslide")
            return;
        if (
            !numbers.TryGetValue(parts[1].Value.ToLowerInvariant(), out var set)
            || !set.TryGetValue(sound, out var known)
        )
        {
            DebugLog.LogWarning("Error loading sample: " + file);
            return;
        }
        int index = int.TryParse(parts[3].Value, out int number) ? number : FirstIndex;
        if (!known.ContainsKey(index))
        {
            files.Add(file);
            known[index] = files.Count;
        }
    }

    [GeneratedRegex(@"^([A-Za-z]+)-([A-Za-z]+)([0-9]*)\.(mp3|wav|ogg)$", RegexOptions.IgnoreCase)]
    private static partial Regex SampleName();
}
