/*
 * Holds a nine-key beatmap and answers which timing point counts at a given time. The lookups go
 * through TimingPoints by position and not by sorting, so the list has to be in order of time. A
 * negative beatLength marks a point that changes the speed of sliders, and the lookups for sliders
 * and sounds tell points apart by it. Without a list they return null.
 */
using Lanternfall.Charts.Beatmaps;

namespace Lanternfall.Charts.NineKeys;

/// <summary>A beatmap for nine keys, three by three.</summary>
public class ubeatBeatMap
{
    public virtual int Id { get; set; }
    public virtual string Title { get; set; } = "";
    public virtual string Artist { get; set; } = "";
    public virtual string Creator { get; set; } = "";
    public virtual string Version { get; set; } = "";
    public virtual List<string> Tags { get; set; } = [];

    /// <summary>Despite its name the length of a beat, in milliseconds.</summary>
    public virtual float BPM { get; set; }
    public virtual long MSPB { get; set; }
    public virtual List<IBeatMapHitObject> HitObjects { get; set; } = [];
    public virtual string SongPath { get; set; } = "";
    public virtual float HPDrainRate { get; set; }
    public virtual float OverallDifficulty { get; set; }
    public virtual float ApproachRate { get; set; }
    public virtual string Background { get; set; } = "";
    public virtual string Video { get; set; } = "";
    public virtual long VideoStartUp { get; set; }
    public virtual int SleepTime { get; set; }
    public virtual List<BreakPeriod> Breaks { get; set; } = [];
    public virtual List<TimingPoint>? TimingPoints { get; set; }
    public virtual int osuBeatmapType { get; set; }
    public virtual float SliderMultiplier { get; set; }
    /// <summary>
    /// The base is a lower limit: with the default of 3, a cs of 2 gives 3 and a cs of 5 stays 5.
    /// </summary>
    public float CircleSize => MathF.Max(cs, CircleSizeBase);
    public virtual float CircleSizeBase { get; set; } = 3;
    public virtual float cs { get; set; }
    public virtual OsuGameMode Osu_Gamemode { get; set; }
    public virtual string FilePath { get; set; } = "";

    /// <summary>The one in force at some time.</summary>
    public TimingPoint? TimingPointAt(double time) =>
        TimingPoints?.FindLast(point => point.time <= time) ?? TimingPoints?.FirstOrDefault();

    /// <summary>The one that follows it; the first one where none does.</summary>
    public TimingPoint? TimingPointAfter(double time)
    {
        if (TimingPoints is not { } points)
            return null;
        // The search runs backwards from the last point but one, so that a found point has a
        // successor. With points at 0, 1000 and 5000, the time 1200 gives the one at 5000, and so
        // does 6000. Before the first point nothing is found, and the first is returned.
        int last = points.FindLastIndex(Math.Max(points.Count - 2, 0), point => point.time <= time);
        return last >= 0 && last + 1 < points.Count ? points[last + 1] : points.FirstOrDefault();
    }

    /// <summary>The next speed of sliders.</summary>
    public TimingPoint? InheritedPointFrom(double time) =>
        TimingPoints?.Find(point => point.beatLength < 0 && point.time >= time);

    /// <summary>Whose sounds are heard at some time.</summary>
    /// <param name="useFirst">Those that the beatmap begins with.</param>
    public TimingPoint? SamplePointAt(double time, bool useFirst)
    {
        if (TimingPoints?.FirstOrDefault() is not { } first)
            return null;
        // The copy leaves the point in the list as it is. A beatLength of -100 stands for
        // unchanged slider speed, as 100 / 100 is 1.
        if (time == 0 && useFirst)
            return first with { time = 0, beatLength = -100, uninherited = true, kiai = false };
        // Points with a negative beatLength are passed over here, so a change of slider speed does
        // not change the sounds. A time before the first remaining point falls back to the first
        // in the list.
        return time == 0 || useFirst
            ? first
            : TimingPoints.FindLast(point => point.time <= time && point.beatLength >= 0) ?? first;
    }
}
