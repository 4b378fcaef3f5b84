/*
 * Holds the contents of one beatmap as plain fields. The constructor hands the new object to an
 * OsuBeatmapReader, which fills it line by line, and then logs the result of Describe. Bad notes
 * do not stop the reading: they end up in leftOut, while a file that cannot be opened throws. The
 * fields stay open to change afterwards, and nothing here checks them again.
 */
using System.Globalization;
using System.Text;
using Lanternfall.Game.Frame;

namespace Lanternfall.Charts.Beatmaps;

/// <summary>What a beatmap file in the osu! format says, as far as charts need it.</summary>
public sealed class OsuBeatmapFile
{
    /// <summary>
    /// Only the digits from the first line, such as "14"; empty if no such line was found.
    /// </summary>
    public string formatVersion = "";
    public string audioFileName = "";
    public int audioLeadIn;
    public int previewTime;
    public bool countdown;
    public string sampleSet = "";
    public float stackLeniency;

    /// <summary>The number that the format gives to each way to play.</summary>
    public int mode;
    public bool letterboxInBreaks;
    public bool widescreenStoryboard;
    public string videoFileName = "";
    public long videoStartTime;
    public List<BreakPeriod> breaks = [];
    public List<int> bookmarks = [];
    public float distanceSpacing;
    public int beatDivisor;
    public int gridSize;
    public int timelineZoom;
    public string title = "";
    public string artist = "";
    public string creator = "";
    public string version = "";
    public string source = "";
    public List<string> tags = [];
    public int beatmapId;
    public int beatmapSetId;
    public float hpDrainRate;
    public float circleSize;
    public float overallDifficulty;
    public float approachRate;
    public float sliderMultiplier;
    public float sliderTickRate;
    /// <summary>
    /// In the order of the file. The reader takes the last match as the latest point and the first
    /// entry as the start of the song, so sorting by anything but time would change the speed of
    /// sliders.
    /// </summary>
    public List<TimingPoint> timingPoints = [];
    public List<ComboColour> comboColours = [];
    /// <summary>
    /// Stays empty if the notes were not asked for.
    /// </summary>
    public List<OsuHitObject> hitObjects = [];
    public string backgroundFileName = "";
    public bool loadHitObjects;

    // The reach of all positions, with the corner of the field.
    public float maxX;
    public float maxY;
    /// <summary>
    /// All four bounds start at 0 and are only widened, so the point 0, 0 counts even without a
    /// note there: notes at x 100 and 400 give 0 to 400. Only the start of a slider is counted, not
    /// its curve.
    /// </summary>
    public float minX;
    public float minY;

    /// <summary>What the file has that could not be used, each with its line.</summary>
    public List<string> leftOut = [];

    /// <param name="loadHitObjects">Else only what stands before them is read.</param>
    /// <exception cref="IOException">The file cannot be read.</exception>
    public OsuBeatmapFile(string path, bool loadHitObjects)
    {
        this.loadHitObjects = loadHitObjects;
        // The lists are already there, since field initialisers run before this body. An exception
        // from here means that there is no object at all.
        new OsuBeatmapReader(path, this, loadHitObjects).Read();
        DebugLog.Log("Beatmap parsed successfully! " + path + Describe());
    }

    /// <summary>
    /// One "label: value" line per field; lists show their count, not their contents.
    /// </summary>
    public string Describe()
    {
        var text = new StringBuilder();
        Say("FormatVersion", formatVersion);
        Say("AudioFileName", audioFileName);
        Say("AudioLeadIn", audioLeadIn);
        Say("PreviewTime", previewTime);
        Say("Countdown", countdown);
        Say("SampleSet", sampleSet);
        Say("StackLeniency", stackLeniency);
        Say("Mode", mode);
        Say("LetterBoxInBreaks", letterboxInBreaks);
        Say("WidescreenStoryboard", widescreenStoryboard);
        Say("Video", videoFileName);
        Say("VideoStartUp", videoStartTime);
        Say("Breaks", breaks.Count);
        Say("Bookmarks", bookmarks.Count);
        Say("DistanceSpacing", distanceSpacing);
        Say("BeatDivisor", beatDivisor);
        Say("GridSize", gridSize);
        Say("TimelineZoom", timelineZoom);
        Say("Title", title);
        Say("Artist", artist);
        Say("Creator", creator);
        Say("Version", version);
        Say("Source", source);
        Say("Tags", tags.Count);
        Say("BeatmapID", beatmapId);
        Say("BeatmapSetID", beatmapSetId);
        Say("HpDrainRate", hpDrainRate);
        Say("CircleSize", circleSize);
        Say("OverallDifficulty", overallDifficulty);
        Say("ApproachRate", approachRate);
        Say("SliderMultiplier", sliderMultiplier);
        Say("SliderTickRate", sliderTickRate);
        Say("TimingPoints", timingPoints.Count);
        Say("Colours", comboColours.Count);
        Say("HitObjects", hitObjects.Count);
        Say("Background", backgroundFileName);
        Say("MaxX", maxX);
        Say("MaxY", maxY);
        Say("MinX", minX);
        Say("MinY", minY);
        return text.ToString();

        // The invariant culture writes 1.4 with a point on any machine, so logs can be compared.
        void Say(string label, object value) =>
            text.Append(CultureInfo.InvariantCulture, $"{label}: {value}\n");
    }
}
