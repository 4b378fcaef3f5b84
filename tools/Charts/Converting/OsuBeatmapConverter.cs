using Lanternfall.Charts.Beatmaps;
using Lanternfall.Charts.NineKeys;
using Lanternfall.Charts.Sections;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;

namespace Lanternfall.Charts.Converting;

/// <summary>Makes a chart of a beatmap: a section for each of its notes, all of them the player's.</summary>
public sealed class OsuBeatmapConverter
{
    private const int stepsPerSection = 16;
    private const int Lanes = 4;

    /// <summary>Of the field's width.</summary>
    private const float CellShare = 0.0625f;

    private const int Whistle = 2;
    private const int Clap = 8;

    private readonly OsuConvertedBeatMap beatMap;
    private readonly string beatmapPath;
    private string outputRoot;

    /// <summary>Of a drum's beatmap: the last lane in the middle and on the rim.</summary>
    private (int Middle, int Rim) rememberedLane = (2, 3);

    /// <exception cref="IOException">The beatmap cannot be read.</exception>
    /// <exception cref="InvalidDataException">It has no tempo.</exception>
    public OsuBeatmapConverter(string beatmapPath, string outputRoot)
    {
        beatMap = OsuConvertedBeatMap.LoadFromFile(beatmapPath, loadHitObjects: true);
        (this.beatmapPath, this.outputRoot) = (beatmapPath, outputRoot);
        if (beatMap.BPM <= 0)
            throw new InvalidDataException($"{beatmapPath} begins with a beat that has no length");
    }

    /// <summary>What the beatmap has that is not in the chart, each with its line.</summary>
    public IReadOnlyList<string> LeftOut => beatMap.sourceFile.leftOut;

    /// <summary>Where the song has to lie under the name that the chart's file tells.</summary>
    public string MusicFile { get; private set; } = "";

    private string BeatmapFolder => Path.GetDirectoryName(Path.GetFullPath(beatmapPath))!;

    /// <param name="mixHitSounds">Makes a track of the beatmap's own sounds; the song has to lie in the music folder.</param>
    /// <param name="loudness">Of that track, in percent.</param>
    /// <returns>Where the chart is.</returns>
    public string Convert(
        string songTitle,
        string name,
        bool mixHitSounds,
        int loudness,
        ConverterOptions options
    )
    {
        var title = Capitalize(name);
        var chart = new ChartJsonReader
        {
            song = songTitle,
            speed = options.speedFactor * Math.Clamp(beatMap.OverallDifficulty / 3, 1, 3),
            player1 = options.player1,
            player2 = options.player2,
            notes = [MakeSection()],
        };
        DebugLog.Log($"Converting {title} with {beatMap.HitObjects.Count} hitobjects");
        foreach (var hit in beatMap.HitObjects)
            chart.notes.Add(MakeSection(hit));
        var hitSounds = FindHitSounds();
        chart.needsVoices = mixHitSounds && hitSounds.Count > 0;

        var music = Path.Combine(outputRoot, "music");
        if (options.ownFolder)
            outputRoot = Path.Combine(outputRoot, $"{title}_{Random.Shared.Next(1000)}");
        Directory.CreateDirectory(outputRoot);
        var file = Path.Combine(outputRoot, name.ToLowerInvariant() + ".json");
        new ChartJsonWriter(chart).Write(file);

        var prefix = options.ownFolder ? "" : title + "_";
        MusicFile = Path.Combine(music, prefix + "Inst.ogg");
        if (mixHitSounds)
            MixIfAny(
                MusicFile,
                hitSounds,
                Path.Combine(music, prefix + "Voices.ogg"),
                BeatmapFolder,
                loudness
            );
        return file;
    }

    /// <summary>By the place on the field, in diagonals; of a drum's beatmap, by the sound.</summary>
    public int LaneFor(Vector2 position, int hitSound)
    {
        if (beatMap.Osu_Gamemode == OsuGameMode.Taiko)
            return LaneOfDrum(isRim: (hitSound & (Whistle | Clap)) != 0);
        float cell = beatMap.sourceFile.maxX * CellShare;
        return Math.Abs(Cell(position.X) + Cell(position.Y)) & (Lanes - 1);

        int Cell(float place) => cell > 0 ? (int)MathF.Floor(place / cell) : 0;
    }

    /// <summary>Hits in the middle take turns on the inner lanes, those on the rim on the outer ones.</summary>
    private int LaneOfDrum(bool isRim) =>
        isRim
            ? rememberedLane.Rim = 3 - rememberedLane.Rim
            : rememberedLane.Middle = 3 - rememberedLane.Middle;

    private static void MixIfAny(
        string baseTrack,
        IReadOnlyDictionary<int, string> hitSounds,
        string output,
        string workingFolder,
        int loudness
    )
    {
        if (hitSounds.Count > 0)
            AudioPrepTool.MixHitSoundTrack(baseTrack, hitSounds, output, workingFolder, loudness);
    }

    private static string Capitalize(string text) =>
        string.IsNullOrEmpty(text)
            ? throw new ArgumentException("ARGH!")
            : char.ToUpperInvariant(text[0]) + text[1..];

    private Note MakeSection(IBeatMapHitObject? hit = null)
    {
        var section = new Note
        {
            lengthInSteps = stepsPerSection,
            bpm = (int)Math.Round(1000 / (decimal)beatMap.BPM * 60),
            mustHitSection = true,
            sectionNotes = new(),
        };
        if (hit != null)
            section.sectionNotes.entries.Add(
                new(
                    hit.StartTime,
                    LaneFor(hit.Position, hit.HitSound),
                    hit is HitHolder held ? held.Duration : 0
                )
            );
        return section;
    }

    /// <summary>At which millisecond which file of the beatmap's folder is heard. Two at once follow each other.</summary>
    private OrderedDictionary<int, string> FindHitSounds()
    {
        var samples = HitSoundSampleTable.LoadFromFolder(BeatmapFolder);
        var found = new OrderedDictionary<int, string>();
        foreach (var hit in beatMap.HitObjects)
        {
            Add(hit.StartTime, hit.HitSound);
            if (hit is HitHolder)
                Add(hit.EndTime, hit.HitSound);
        }
        return found;

        void Add(decimal moment, int hitSound)
        {
            int time = (int)moment;
            var point = beatMap.SamplePointAt(time, useFirst: true)!;
            int number = samples.Lookup(point.sampleSet, hitSound, point.sampleIndex);
            if (number == 0)
                return;
            while (found.ContainsKey(time))
                time++;
            found[time] = samples.FileOf(number);
        }
    }
}
