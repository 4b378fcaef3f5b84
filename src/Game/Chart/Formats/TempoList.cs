/*
 * Turns the tempo changes of a chart into stretches in the order of time, each with its seconds,
 * steps and beats. FromSections adds up the lengths of sections, while FromNotes works from the
 * times of the notes that carry a tempo. Where the tempo never changes the list is empty, and
 * LevelData.BpmByTime, which searches the list by halves, falls back on PlayedBpm.
 */
namespace Lanternfall.Game.Chart;

/// <summary>Makes the list of a chart's tempos.</summary>
internal static class TempoList
{
    private const int StepsInBeat = 4;
    private const float Minute = 60;

    /// <summary>Each stretch reaches from the section that changes the tempo to the next one that does.</summary>
    public static List<BPMInfo> FromSections(List<Note> sections, int bpm)
    {
        var tempos = new List<BPMInfo>();
        float time = 0;
        int beats = 0;
        foreach (var section in sections)
        {
            if (section.sectionBeats < 1)
                section.sectionBeats = Note.UsualBeats;
            // A section that repeats the current tempo opens no stretch.
            if (section.changeBPM && section.bpm > 0 && section.bpm != bpm)
            {
                tempos.Add(At(beats, new BPMInfo(time, time, bpm, section.bpm)));
                bpm = section.bpm;
            }
            // At 120 bpm a section of 4 beats lasts 60 / 120 * 4 = 2 seconds. If the third section
            // changes the tempo, its stretch starts at 4 seconds, beat 8 and step 32. Sections
            // after it only move its end.
            time = ChartLimits.Time(time + Minute / bpm * section.sectionBeats);
            beats = Math.Min(beats + section.sectionBeats, BPMInfo.Open);
            if (tempos.Count > 0)
                tempos[^1].endTime = time;
        }
        // The time before the first change needs a stretch of its own. This has to come before the
        // loop below, which gives each stretch the counts at which the next one starts.
        if (tempos.Count > 0 && tempos[0].startTime > 0)
            tempos.Insert(0, new BPMInfo(0, tempos[0].startTime, 0, tempos[0].fromBpm));
        for (int i = 0; i < tempos.Count; i++)
            End(tempos[i], i + 1 < tempos.Count ? tempos[i + 1] : null);
        return tempos;
    }

    /// <summary>
    /// Each stretch leads from the last tempo to that of the note at its end. Its steps and beats are counted at the tempo
    /// with which it begins.
    /// </summary>
    public static List<BPMInfo> FromNotes(List<BoxBaseData> notes, int bpm)
    {
        var tempos = new List<BPMInfo>();
        // The notes have to be in order of time, as each stretch starts where the last one ended.
        // With 120 bpm at first, a note at 2 seconds ends the first stretch at beat 4 and step 16.
        foreach (var note in notes)
            if (note.bpm > 0)
                tempos.Add(
                    tempos.Count == 0
                        ? new BPMInfo(0, note.start_time, bpm, note.bpm)
                        : Following(tempos[^1], note)
                );
        if (tempos.Count > 0)
            tempos.Add(Last(tempos[^1]));
        return tempos;
    }

    private static BPMInfo At(int beats, BPMInfo info)
    {
        info.curBeatAtStartTime = beats;
        info.curStepAtStartTime = beats * StepsInBeat;
        return info;
    }

    private static void End(BPMInfo info, BPMInfo? next)
    {
        info.curStepAtEndTime = next?.curStepAtStartTime ?? BPMInfo.Open;
        info.curBeatAtEndTime = next?.curBeatAtStartTime ?? BPMInfo.Open;
    }

    private static BPMInfo Following(BPMInfo last, BoxBaseData note)
    {
        var info = new BPMInfo(last.endTime, note.start_time, last.toBpm, note.bpm);
        (info.curStepAtStartTime, info.curBeatAtStartTime) = CountTo(last);
        (info.curStepAtEndTime, info.curBeatAtEndTime) = CountTo(info);
        // The first stretch is made without counts at its end, so they are filled in here. For a
        // later one that really ends at 0, the same 0 is written again.
        if (last.curBeatAtEndTime == 0)
            last.curBeatAtEndTime = info.curBeatAtStartTime;
        if (last.curStepAtEndTime == 0)
            last.curStepAtEndTime = info.curStepAtStartTime;
        return info;
    }

    private static BPMInfo Last(BPMInfo before)
    {
        (before.curStepAtEndTime, before.curBeatAtEndTime) = CountTo(before);
        return new(before.endTime, BPMInfo.Open, before.toBpm, before.toBpm)
        {
            curStepAtStartTime = before.curStepAtEndTime,
            curBeatAtStartTime = before.curBeatAtEndTime,
            curStepAtEndTime = BPMInfo.Open,
            curBeatAtEndTime = BPMInfo.Open,
        };
    }

    private static (int Steps, int Beats) CountTo(BPMInfo info)
    {
        float beats = (info.endTime - info.startTime) * info.fromBpm / Minute;
        return (
            Add(info.curStepAtStartTime, beats * StepsInBeat),
            Add(info.curBeatAtStartTime, beats)
        );
    }

    /// <summary>
    /// Parts of a beat or step are dropped: 1.5 seconds at 100 bpm are 2.5 beats, which add 2 beats
    /// and 10 steps.
    /// </summary>
    private static int Add(int count, float more) => Math.Min(count + (int)more, BPMInfo.Open);
}
