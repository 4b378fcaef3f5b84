/*
 * Reads a beatmap file into an OsuBeatmapFile. Read counts the lines and gives each one that is
 * not blank to ReadLine, which remembers the current section and picks the method for it. Settings
 * and timing points that cannot be read as numbers count as 0, while a bad note is dropped and
 * reported through LeaveOut. The section and the line number live in fields and are not reset, so
 * a reader is good for one Read. Sliders look up their timing point as they are read, so the
 * timing points have to come earlier in the file.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Lanternfall.Charts.Beatmaps;

/// <summary>
/// Goes through a beatmap line by line. Whatever is malformed is left out, and told with its line; the rest counts.
/// </summary>
public sealed partial class OsuBeatmapReader(string path, OsuBeatmapFile file, bool loadHitObjects)
{
    /// <summary>
    /// In lower case and with its brackets, because ReadLine stores the section in that form.
    /// </summary>
    private const string HitObjects = "[hitobjects]";
    /// <summary>
    /// Counts characters, with the point among them: "140.123456" is read as 140.12.
    /// </summary>
    private const int MostSliderDigits = 6;

    /// <summary>No song is longer, in milliseconds.</summary>
    public const int LongestSong = 3_600_000;

    /// <summary>
    /// Matches no case in ReadLine, so whatever comes before the first header is passed over.
    /// </summary>
    private string section = "version";
    private int lineNumber;

    /// <exception cref="IOException">The file cannot be read.</exception>
    public void Read()
    {
        // The whole file is read before the first line is handled, so a failure to read leaves the
        // target untouched.
        foreach (var line in File.ReadAllLines(path))
        {
            // Blank lines count too, so that the numbers in leftOut agree with a text editor.
            lineNumber++;
            // The section changes on the header line, so this stops at the line after it.
            if (!loadHitObjects && section == HitObjects)
                return;
            if (!string.IsNullOrWhiteSpace(line))
                ReadLine(line.Replace("\r", ""));
        }
    }

    /// <summary>The speed of sliders at some time, else how the song begins. None without any timing point.</summary>
    public TimingPoint? InheritedPointAt(int time) =>
        file.timingPoints.FindLast(point => point.time <= time && !point.uninherited)
        ?? file.timingPoints.FirstOrDefault();

    private void ReadLine(string line)
    {
        if (line.StartsWith('['))
        {
            // The whole line is the name, so it has to match a case exactly apart from capitals.
            // Lines of a section without a case are ignored.
            section = line.ToLowerInvariant();
            return;
        }
        // Does not return: the same line goes on to ReadKeyValue, which takes the version from it.
        if (line.StartsWith("osu file", StringComparison.Ordinal))
            section = "osu";
        switch (section)
        {
            case "osu" or "[general]" or "[metadata]" or "[difficulty]":
                ReadKeyValue(line);
                break;
            case "[events]":
                ReadEvent(line.Trim().Split(','));
                break;
            case "[timingpoints]":
                ReadTimingPoint(line.Split(','));
                break;
            case HitObjects:
                ReadHitObject(line.Split(','));
                break;
        }
    }

    private void ReadKeyValue(string line)
    {
        if (line.StartsWith("osu file", StringComparison.OrdinalIgnoreCase))
        {
            if (Header().Match(line) is { Success: true } header)
                file.formatVersion = header.Groups[1].Value;
            return;
        }
        // A line without a colon holds no setting and is skipped.
        if (line.Split(':') is not [var key, var text, ..])
            return;
        var value = text.Trim();
        // These switches are run for their assignments, and the result is thrown away. There are
        // two because the arms of one must share a type: text here, numbers below. An unknown key
        // falls to the last arm and changes nothing.
        _ = key.Trim().ToLowerInvariant() switch
        {
            "audiofilename" => file.audioFileName = value,
            "title" => file.title = value,
            "artist" => file.artist = value,
            "creator" => file.creator = value,
            "version" => file.version = value,
            "source" => file.source = value,
            _ => "",
        };
        _ = key.Trim().ToLowerInvariant() switch
        {
            "audioleadin" => file.audioLeadIn = Whole(value),
            "mode" => file.mode = Whole(value),
            "hpdrainrate" => file.hpDrainRate = Strict(value),
            "circlesize" => file.circleSize = Strict(value),
            "overalldifficulty" => file.overallDifficulty = Strict(value),
            "approachrate" => file.approachRate = Strict(value),
            "slidermultiplier" => file.sliderMultiplier = Strict(value),
            "slidertickrate" => file.sliderTickRate = Strict(value),
            _ => 0,
        };
        if (key.Trim().Equals("tags", StringComparison.OrdinalIgnoreCase))
            file.tags = [.. value.Split(' ').Select(tag => tag.ToLowerInvariant())];
    }

    private void ReadEvent(string[] fields)
    {
        // Each kind of event below needs its third field.
        if (fields.Length < 3)
            return;
        var name = fields[2].Replace("\"", "");
        // For example, 0,0,"bg.jpg" sets the background to bg.jpg. A later picture replaces an
        // earlier one.
        if (fields[0] == "0" && PictureName().IsMatch(name))
            file.backgroundFileName = name;
        else if (fields[0] == "Video")
            (file.videoFileName, file.videoStartTime) = (name, Whole(fields[1]));
        else if (fields[0] == "2")
            file.breaks.Add(new(Whole(fields[1]), Whole(fields[2])));
    }

    private void ReadTimingPoint(string[] fields)
    {
        float beat = Lenient(At(fields, 1));
        var point = new TimingPoint(Whole(fields[0]), beat);
        // A line with two fields keeps the defaults of TimingPoint for the rest.
        if (fields.Length > 2)
            point = point with
            {
                meter = Whole(fields[2]),
                sampleSet = Whole(At(fields, 3)),
                sampleIndex = Whole(At(fields, 4)),
                volume = Whole(At(fields, 5)),
                uninherited = fields.Length > 6 ? Flag(fields[6]) : beat > 0,
                kiai = fields.Length > 7 && Flag(fields[7]),
            };
        file.timingPoints.Add(point);
    }

    /// <summary>
    /// The checks run from the count of fields to the kind of note, and the first that fails
    /// reports the line and drops the note. The file's bounds and list change only after all have
    /// passed.
    /// </summary>
    private void ReadHitObject(string[] fields)
    {
        if (fields.Length < 5)
        {
            LeaveOut("a note needs five fields");
            return;
        }
        // FirstOrDefault gives null if all five are numbers, which does not match the pattern. An
        // empty field is not null and is reported.
        if (fields.Take(5).FirstOrDefault(field => !IsNumber(field)) is { } wrong)
        {
            LeaveOut($"\"{wrong}\" is no number");
            return;
        }
        // Both ends are allowed. Whole limits huge numbers to the range of int, so they land above
        // the limit instead of wrapping round to a valid time.
        if (Whole(fields[2]) is < 0 or > LongestSong)
        {
            LeaveOut($"{fields[2]} ms lies outside of the song");
            return;
        }
        int type = Whole(fields[3]);
        if (MakeHitObject(type, fields) is not { } hit)
        {
            LeaveOut($"\"{fields[3]}\" is no kind of note");
            return;
        }
        hit.position = new(Lenient(fields[0]), Lenient(fields[1]));
        hit.time = Whole(fields[2]);
        hit.hitSound = Whole(fields[4]);
        // The type is a set of bits: 5 is 1 + 4, a circle that starts a new combo.
        hit.newCombo = (type & 4) != 0;
        // Has to follow the line that sets hit.time, which the lookup uses.
        if (hit is OsuSlider slider)
            slider.inheritedPoint = InheritedPointAt(hit.time);
        (file.minX, file.maxX) = (
            MathF.Min(file.minX, hit.position.X),
            MathF.Max(file.maxX, hit.position.X)
        );
        (file.minY, file.maxY) = (
            MathF.Min(file.minY, hit.position.Y),
            MathF.Max(file.maxY, hit.position.Y)
        );
        file.hitObjects.Add(hit);
    }

    /// <summary>
    /// The first bit that matches wins, so a type of 3 is a circle. The new-combo bit alone names
    /// no kind: 4 gives null, and the caller leaves the note out.
    /// </summary>
    private OsuHitObject? MakeHitObject(int type, string[] fields) =>
        type switch
        {
            _ when (type & 1) != 0 => new OsuCircle(),
            _ when (type & 2) != 0 => ReadSlider(fields, isHold: false),
            _ when (type & 8) != 0 => new OsuSpinner { endTime = Whole(At(fields, 5)) },
            _ when (type & 128) != 0 => ReadSlider(fields, isHold: true),
            _ => null,
        };

    private OsuSlider ReadSlider(string[] fields, bool isHold)
    {
        var slider = new OsuSlider();
        // A slider's field looks like B|200:100|250:150: a letter for the curve, then its points.
        var curve = At(fields, 5).Split('|');
        if (fields.Length > 5)
            slider.curveType = Curve(curve[0]);
        // A hold has its end time in that place, up to the first colon: "1500:0:0" ends at 1500.
        // This overrides the curve type set just before.
        if (isHold)
        {
            slider.curveType = CurveType.LONGNOTE;
            slider.endTime = Whole(At(fields, 5).Split(':')[0].Trim());
        }
        // Pieces that are not exactly two parts are skipped; the slider itself stays.
        foreach (var point in curve.Skip(1))
            if (point.Split(':') is [var x, var y])
                slider.curvePoints.Add(new(Lenient(x), Lenient(y)));
        slider.repeatCount = Whole(At(fields, 6));
        var length = At(fields, 7);
        // Math.Min keeps the cut within a shorter text; a missing field is empty and gives 0.
        slider.pixelLength = Lenient(length[..Math.Min(length.Length, MostSliderDigits)]);
        return slider;
    }

    private void LeaveOut(string reason) => file.leftOut.Add($"line {lineNumber}: {reason}");

    /// <summary>
    /// Lets short lines through without an exception: an empty text becomes 0 in Whole and Strict,
    /// and false in Flag.
    /// </summary>
    private static string At(string[] fields, int place) =>
        place < fields.Length ? fields[place] : "";

    private static CurveType Curve(string text) =>
        text.Trim().ToLowerInvariant() switch
        {
            "b" => CurveType.BREZIER,
            "c" => CurveType.CATMULL,
            "l" => CurveType.LINEAR,
            "p" => CurveType.PASSTHROUGH,
            _ => CurveType.NONE,
        };

    /// <summary>
    /// Turns away NaN and infinity, which would parse but could not be used as a time or place.
    /// Whole relies on this check before it parses the text again.
    /// </summary>
    private static bool IsNumber(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
        && double.IsFinite(number);

    /// <summary>The nearest one; 0 for what is no number.</summary>
    private static int Whole(string text) =>
        IsNumber(text)
            ? (int)
                Math.Clamp(
                    Math.Round(double.Parse(text, CultureInfo.InvariantCulture)),
                    int.MinValue,
                    int.MaxValue
                )
            : 0;

    /// <inheritdoc cref="Whole"/>
    private static float Strict(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
        && float.IsFinite(number)
            ? number
            : 0;

    /// <summary>Some beatmaps play with numbers that are too large for any speed: those count as 1.</summary>
    private static float Lenient(string text) =>
        text.Contains("1E+", StringComparison.Ordinal) ? 1 : Strict(text);

    /// <summary>
    /// Anything else, the empty text included, is false.
    /// </summary>
    private static bool Flag(string text) => text.Trim().ToLowerInvariant() is "1" or "true";

    [GeneratedRegex(@"osu file format v(\d+)", RegexOptions.IgnoreCase)]
    private static partial Regex Header();

    /// <summary>
    /// Looks at the end of the name only, so "bg.PNG" passes and "bg.png.txt" does not.
    /// </summary>
    [GeneratedRegex(@"\.(jpg|png)$", RegexOptions.IgnoreCase)]
    private static partial Regex PictureName();
}
