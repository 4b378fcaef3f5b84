/*
 * Turns a parsed osu! beatmap into buttons and holds on nine keys. LoadFromFile is the way in: it
 * parses the file, insists on a tempo, copies the header in the constructor and, if asked, runs
 * Convert. Convert goes through the hit objects in file order, makes each one, gives it a key and
 * compares it with the one before, so the order of the list decides the result. previousKey
 * carries the last key drawn at random from one object to the next.
 */
using Lanternfall.Charts.Beatmaps;

namespace Lanternfall.Charts.NineKeys;

/// <summary>A beatmap of the osu! format, laid out for nine keys.</summary>
public sealed class OsuConvertedBeatMap : ubeatBeatMap
{
    /// <summary>Milliseconds within which a key should not come a third time.</summary>
    private const int ShortestRepeat = 150;
    private const int ShortestRepeatOfSpinners = 2;

    private const int FirstKey = 'a';
    /// <summary>
    /// The upper bound of Random.Next is exclusive, so the last key drawn is i.
    /// </summary>
    private const int AfterLastKey = 'j';
    private const string OwnFormat = "ubeat";

    private static readonly Vector2 MiddleOfField = new(320, 240);
    /// <summary>
    /// It has no fixed seed, so two loads of the same beatmap can give different keys.
    /// </summary>
    private static readonly Random keyRandom = new();

    /// <summary>
    /// Starts at 0, which is no key, so the first draw can give any of the nine.
    /// </summary>
    private int previousKey;

    private OsuConvertedBeatMap(string path, OsuBeatmapFile file)
    {
        sourceFile = file;
        FilePath = path;
        (Title, Artist, Creator, Version) = (file.title, file.artist, file.creator, file.version);
        Tags = file.tags;
        SongPath = "/" + file.audioFileName;
        HPDrainRate = file.hpDrainRate;
        OverallDifficulty = file.overallDifficulty;
        ApproachRate = file.approachRate;
        Background = "/" + file.backgroundFileName;
        Video = "/" + file.videoFileName;
        VideoStartUp = file.videoStartTime;
        TimingPoints = file.timingPoints;
        osuBeatmapType = file.mode;
        SliderMultiplier = file.sliderMultiplier;
        cs = file.circleSize;
        Osu_Gamemode = file.mode switch
        {
            1 => OsuGameMode.Taiko,
            2 => OsuGameMode.CTB,
            3 => OsuGameMode.Mania,
            _ => OsuGameMode.Standard,
        };
    }

    public OsuBeatmapFile sourceFile { get; }

    /// <summary>One without any gets a note all the same.</summary>
    public bool HasNotes { get; private init; }

    /// <exception cref="IOException">The file cannot be read.</exception>
    /// <exception cref="InvalidDataException">It has no tempo.</exception>
    public static OsuConvertedBeatMap LoadFromFile(string path, bool loadHitObjects)
    {
        var file = new OsuBeatmapFile(path, loadHitObjects);
        if (file.timingPoints.Count == 0)
            throw new InvalidDataException($"{path} has no timing points, so it has no tempo");
        // UninheritedPointAt falls back to the first tempo and would throw if there were none, so
        // this has to be checked before it is called.
        if (!file.timingPoints.Exists(point => point.IsTempo))
            throw new InvalidDataException($"{path} has no beat as long as that of a song");
        // No ordinary point lies at or before int.MinValue, so the lookup falls back to the first
        // tempo of the song. HasNotes is counted here, before the filler circle below is added,
        // and so still tells that the beatmap was empty.
        var map = new OsuConvertedBeatMap(path, file)
        {
            BPM = UninheritedPointAt(int.MinValue, file).beatLength,
            HasNotes = file.hitObjects.Count > 0,
        };
        if (!map.HasNotes)
            file.hitObjects.Add(new OsuCircle { newCombo = true });
        if (loadHitObjects)
            map.Convert();
        return map;
    }

    /// <summary>The tempo in force at some time, else how the song begins.</summary>
    public static TimingPoint UninheritedPointAt(int time, OsuBeatmapFile file) =>
        file.timingPoints.FindLast(point => point.IsTempo && point.time <= time)
        ?? file.timingPoints.First(point => point.IsTempo);

    private void Convert()
    {
        foreach (var hit in sourceFile.hitObjects)
        {
            // Make sets StartTime, which the tempo lookup below depends on.
            var made = Make(hit);
            made.Key = KeyOf(hit);
            made.HitSound = hit.hitSound;
            made.NewCombo = hit.newCombo;
            made.SourceObject = hit;
            made.Owner = this;
            made.BeatLength = UninheritedPointAt((int)made.StartTime, sourceFile).beatLength;
            int threshold = hit is OsuSpinner ? ShortestRepeatOfSpinners : ShortestRepeat;
            // Random keys already differ from the one before, so this matters for beatmaps whose
            // keys come from the place. A third c in a row, 100 ms after the second, gets another
            // key.
            if (HitObjects.Count > 0 && IsTooSoon(HitObjects[^1], made, threshold))
                ChangeKey(made);
            HitObjects.Add(made);
        }
    }

    private BeatMapHitObject Make(OsuHitObject hit) =>
        hit switch
        {
            OsuSlider slider => MakeHolder(slider),
            OsuSpinner spinner => new HitHolder
            {
                Position = MiddleOfField,
                StartTime = spinner.time,
                EndTime = spinner.endTime,
                Duration = spinner.endTime - spinner.time,
            },
            _ => new HitButton { Position = hit.position, StartTime = hit.time },
        };

    private HitHolder MakeHolder(OsuSlider slider)
    {
        // A long note states its own end; the end of other sliders follows from their length in
        // pixels and the tempo.
        var end =
            slider.curveType == CurveType.LONGNOTE
                ? slider.endTime
                : slider.time + LengthOf(slider);
        return new HitHolder
        {
            Position = slider.position,
            RepeatCount = slider.repeatCount,
            StartTime = slider.time,
            EndTime = end,
            Duration = Math.Abs(end - slider.time),
        };
    }

    /// <summary>In whole milliseconds. Nothing may be longer than a song.</summary>
    private decimal LengthOf(OsuSlider slider)
    {
        // It is a divisor below, so 0 is replaced in the source itself and later sliders find 1.
        if (sourceFile.sliderMultiplier == 0)
            sourceFile.sliderMultiplier = 1;
        // A negative beatLength is a speed in percent, inverted: -50 gives a factor of 2, and the
        // slider takes half the time. Without such a point the speed is unchanged.
        double factor = slider.inheritedPoint is { beatLength: < 0 } speed
            ? Math.Abs(100.0 / speed.beatLength)
            : 1;
        // 100 pixels, 2 repeats, a multiplier of 1 and a factor of 2 make 200 / 200 = 1 beat,
        // which is 500 ms where a beat lasts 500.
        double beats =
            (double)slider.pixelLength
            * slider.repeatCount
            / (sourceFile.sliderMultiplier * 100.0 * factor);
        double length = beats * UninheritedPointAt(slider.time, sourceFile).beatLength;
        // The cast cuts off decimals, so rounding to three places comes first: 999.9999 becomes
        // 1000 and not 999, while 999.9 still becomes 999.
        return (long)Math.Round(Math.Min(Math.Abs(length), OsuBeatmapReader.LongestSong), 3);
    }

    /// <summary>Beatmaps made for nine keys say by the place which one is meant; others get any.</summary>
    private int KeyOf(OsuHitObject hit) =>
        sourceFile.source == OwnFormat
            ? FirstKey - 1 + CellOf(hit.position)
            : previousKey = RandomKeyExcept(FirstKey, AfterLastKey, previousKey);

    /// <summary>
    /// Cells count like a number pad, with 7 to 9 at the smallest Y. The place (500, 50) is column
    /// 3 of row 1, so (3 - 1) * 3 + 3 = 9, which KeyOf turns into i. A place exactly on a second
    /// line counts as the middle cell, 5.
    /// </summary>
    private static int CellOf(Vector2 position)
    {
        int column = ThirdOf(position.X, 213, 426);
        int row = ThirdOf(position.Y, 160, 320);
        return column == 0 || row == 0 ? 5 : (3 - row) * 3 + column;
    }

    /// <summary>0 for what lies exactly on the second line.</summary>
    private static int ThirdOf(float place, float first, float second) =>
        place < first ? 1
        : place < second ? 2
        : place > second ? 3
        : 0;

    /// <summary>
    /// Draws until the key differs from the previous one, so the range has to hold at least two
    /// keys.
    /// </summary>
    private static int RandomKeyExcept(int first, int afterLast, int previous)
    {
        int key;
        do key = keyRandom.Next(first, afterLast);
        while (key == previous);
        return key;
    }

    /// <summary>
    /// A hold counts from its end, a button from its press. The overlap is tested apart because the
    /// distance alone would miss it: a hold until 3000 and a press at 2000 are 1000 ms apart. A gap
    /// of exactly the threshold is allowed.
    /// </summary>
    private static bool IsTooSoon(IBeatMapHitObject last, IBeatMapHitObject next, int threshold)
    {
        if (last.Key != next.Key)
            return false;
        decimal before = last is HitHolder ? last.EndTime : last.StartTime;
        bool overlaps = last is HitHolder && before > next.StartTime;
        return overlaps || Math.Abs(before - next.StartTime) < threshold;
    }

    /// <summary>Twice on one key is fine, three times in a row is not.</summary>
    private void ChangeKey(IBeatMapHitObject next)
    {
        if (HitObjects.Count < 2)
            return;
        // The first draw can hit the same key again, since previousKey may be another one. The
        // second cannot, because previousKey is by then the key to avoid.
        while (next.Key == HitObjects[^1].Key && next.Key == HitObjects[^2].Key)
            next.Key = previousKey = RandomKeyExcept(FirstKey, AfterLastKey, previousKey);
    }
}
