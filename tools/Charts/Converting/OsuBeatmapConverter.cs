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
    private const int FieldWidth = 512;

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
    /// <exception cref="InvalidDataException">It has no tempo or no notes.</exception>
    public OsuBeatmapConverter(string beatmapPath, string outputRoot)
    {
        beatMap = OsuConvertedBeatMap.LoadFromFile(beatmapPath, loadHitObjects: true);
        (this.beatmapPath, this.outputRoot) = (beatmapPath, outputRoot);
        if (!beatMap.HasNotes)
            throw new InvalidDataException(
                $"{beatmapPath} has no notes that can be read{string.Concat(LeftOut.Select(one => "; " + one))}"
            );
    }

    /// <summary>What the beatmap has that is not in the chart.</summary>
    public IEnumerable<string> LeftOut => beatMap.sourceFile.leftOut.Concat(FindTempoChanges());

    /// <summary>The track of hit sounds; none if the beatmap has no sounds of its own, or nobody wanted it.</summary>
    public string? VoicesFile { get; private set; }

    private int BeatsPerMinute => (int)Math.Round(1000 / (decimal)beatMap.BPM * 60);

    private string BeatmapFolder => Path.GetDirectoryName(Path.GetFullPath(beatmapPath))!;

    /// <param name="mixHitSounds">Makes a track of the beatmap's own sounds; the song has to lie in the music folder.</param>
    /// <param name="loudness">Of that track, in percent.</param>
    /// <returns>Where the chart is.</returns>
    /// <exception cref="InvalidDataException">The track cannot be made. Then there is no chart either.</exception>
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
        var music = Path.Combine(outputRoot, "music");
        var fileName = name.ToLowerInvariant() + ".json";
        if (options.ownFolder)
        {
            RefuseMusicOfAnother(fileName);
            outputRoot = Path.Combine(outputRoot, $"{title}_{Random.Shared.Next(1000)}");
        }
        var prefix = options.ownFolder ? "" : title + "_";
        if (mixHitSounds)
            VoicesFile = MixIfAny(
                Path.Combine(music, prefix + "Inst.ogg"),
                Path.Combine(music, prefix + "Voices.ogg"),
                loudness
            );
        chart.needsVoices = VoicesFile != null;

        Directory.CreateDirectory(outputRoot);
        var file = Path.Combine(outputRoot, fileName);
        new ChartJsonWriter(chart).Write(file);
        return file;
    }

    /// <summary>
    /// By the place on the field, in diagonals; of a beatmap for four keys, the key's own; of a drum's beatmap, by the sound.
    /// </summary>
    public int LaneFor(Vector2 position, int hitSound)
    {
        if (beatMap.Osu_Gamemode == OsuGameMode.Taiko)
            return LaneOfDrum(isRim: (hitSound & (Whistle | Clap)) != 0);
        if (beatMap is { Osu_Gamemode: OsuGameMode.Mania, cs: Lanes })
            return Math.Clamp((int)(position.X * Lanes / FieldWidth), 0, Lanes - 1);
        float cell = beatMap.sourceFile.maxX * CellShare;
        return Math.Abs(Cell(position.X) + Cell(position.Y)) & (Lanes - 1);

        int Cell(float place) => cell > 0 ? (int)MathF.Floor(place / cell) : 0;
    }

    /// <summary>Hits in the middle take turns on the inner lanes, those on the rim on the outer ones.</summary>
    private int LaneOfDrum(bool isRim) =>
        isRim
            ? rememberedLane.Rim = 3 - rememberedLane.Rim
            : rememberedLane.Middle = 3 - rememberedLane.Middle;

    /// <returns>The track, if there is one.</returns>
    private string? MixIfAny(string song, string output, int loudness)
    {
        var hitSounds = FindHitSounds();
        if (hitSounds.Count == 0)
            return null;
        if (!File.Exists(song))
            throw new InvalidDataException($"Put the song into {song} first");
        AudioPrepTool.MixHitSoundTrack(song, hitSounds, output, BeatmapFolder, loudness);
        return output;
    }

    /// <summary>Charts with folders of their own share the folder of music, which has room for one song.</summary>
    private void RefuseMusicOfAnother(string fileName)
    {
        if (!Directory.Exists(outputRoot))
            return;
        var others =
            from folder in Directory.GetDirectories(outputRoot, "*_*")
            from chart in Directory.GetFiles(folder, "*.json")
            where Path.GetFileName(chart) != fileName
            select chart;
        if (others.FirstOrDefault() is { } other)
            throw new InvalidDataException(
                $"The music there belongs to {other}: choose another folder"
            );
    }

    /// <summary>The game counts a converted song at one tempo. Its notes are in time all the same.</summary>
    private IEnumerable<string> FindTempoChanges()
    {
        int tempo = BeatsPerMinute;
        foreach (var point in beatMap.sourceFile.timingPoints.Where(point => point.IsTempo))
            if (point.BeatsPerMinute != tempo)
            {
                tempo = point.BeatsPerMinute;
                yield return $"the change to {tempo} beats a minute at {point.time} ms";
            }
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
            bpm = BeatsPerMinute,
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
