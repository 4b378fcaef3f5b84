/*
 * Decides whether a note of the chart is left out, and shortens a held note that the next one of
 * its lane runs into. IsTooClose and MakeRoomFor compare a note with what is stored of earlier
 * ones, so both have to run before Remember stores that note. Gaps between the player's notes
 * count across all lanes, the other tests go by lane or by tag. GoOn carries the stored times into
 * another scene, Forget drops them.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Leaves out notes that nobody could tell apart, and remembers the last ones for that. Times are the chart's.</summary>
internal sealed class NoteSpacing
{
    /// <summary>
    /// Far enough back that a first note at 0 is 10 seconds away from it. Used as a length too, it
    /// puts the tail of the lane's last note at -20.
    /// </summary>
    private const float LongAgo = -10;

    public float lastPlayerNoteTime = LongAgo;
    public float lastPlayerNoteEndTime = LongAgo;
    public readonly float[] laneLastNoteTimes = [LongAgo, LongAgo, LongAgo, LongAgo];
    public readonly float[] laneLastNoteLengths = [LongAgo, LongAgo, LongAgo, LongAgo];

    /// <summary>By their tag.</summary>
    public readonly Dictionary<string, float> lastSpecialNoteTimes = [];
    /// <summary>
    /// Boxes are used again, so an entry may have become another note since. It can also be null
    /// while the lane's times are set, as after GoOn.
    /// </summary>
    public readonly BoxBase?[] laneLastBoxes = new BoxBase?[4];

    /// <summary>In seconds.</summary>
    public float minTimeBetweenTwoNote;

    /// <summary>For notes of one special kind.</summary>
    public float minTimeBetweenTwoSpecialNote;

    public bool IsTooClose(BoxBaseData note, bool isPlain)
    {
        // Id 6 belongs to lane 2. Ids must not be negative, as the remainder is used as an index.
        int lane = note.note_id % 4;
        bool isPlayers = isPlain && note.mustHitSection;
        // With a minimum of 0.05 and a last note at 2.00, one at 2.03 is left out in whichever
        // lane; a gap of just the minimum passes.
        bool ignoreByMinTime =
            isPlayers && note.start_time - lastPlayerNoteTime < minTimeBetweenTwoNote;
        bool ignoreBySpecialBox =
            !isPlain
            && lastSpecialNoteTimes.TryGetValue(note.note_tag, out float last)
            && note.start_time - last < minTimeBetweenTwoSpecialNote;
        // Two notes at exactly the same time in one lane would cover each other. This holds for
        // special notes as well.
        bool ignoreByLastBox =
            laneLastBoxes[lane] != null && laneLastNoteTimes[lane] == note.start_time;
        if (
            !ignoreByMinTime
            && !ignoreBySpecialBox
            && !ignoreByLastBox
            && !(isPlayers && IsInsideLast(note, lane))
        )
            return false;
        DebugLog.Log(
            $"Ignore note :: lane :: {lane} -- lastTime :: {laneLastNoteTimes[lane]}"
                + $" -- lastTailTime {laneLastNoteTimes[lane] + laneLastNoteLengths[lane]}"
                + $" -- currentTime :: {note.start_time}curent tail time {note.end_time}"
                + $" -- previousBoxTime :: {lastPlayerNoteTime}ignoreByMinTime :: {ignoreByMinTime}"
                + $" -- igNoreBySpecialBox :: {ignoreBySpecialBox} -- ignoreByLastBox :: {ignoreByLastBox}"
        );
        return true;
    }

    /// <summary>A long note ends where the next long one of its lane begins.</summary>
    public void MakeRoomFor(BoxBaseData note, float boxSpeed)
    {
        int lane = note.note_id % 4;
        // The last box is cut only if it still carries the remembered start time; otherwise it has
        // been reused, and a different note would be shortened. A note from 2 to 4 followed by a
        // long one at 3 is cut to 1 second.
        if (
            note.IsLongNote
            && note.start_time < laneLastNoteTimes[lane] + laneLastNoteLengths[lane]
            && laneLastBoxes[lane] is { } last
            && last.IsLongNote()
            && last.noteStartTime == laneLastNoteTimes[lane]
        )
            last.CutAfter(note.start_time - last.noteStartTime, boxSpeed);
        // Set even when nothing was cut. If this ran before IsTooClose, the note would be measured
        // against itself.
        lastPlayerNoteTime = note.start_time;
        lastPlayerNoteEndTime = note.end_time;
    }

    /// <summary>To be called for notes of the player.</summary>
    public void Remember(BoxBaseData note, bool isPlain, BoxBase box)
    {
        int lane = note.note_id % 4;
        laneLastNoteTimes[lane] = note.start_time;
        laneLastNoteLengths[lane] = note.length;
        laneLastBoxes[lane] = box;
        if (!isPlain)
            lastSpecialNoteTimes[note.note_tag] = note.start_time;
    }

    /// <summary>With the notes of another scene. Their boxes are not here.</summary>
    public void GoOn(NoteSpacing before)
    {
        (lastPlayerNoteTime, lastPlayerNoteEndTime) = (
            before.lastPlayerNoteTime,
            before.lastPlayerNoteEndTime
        );
        // The values are copied, so the two go separate ways afterwards. The minimum gaps are not
        // taken along.
        before.laneLastNoteTimes.CopyTo(laneLastNoteTimes, 0);
        before.laneLastNoteLengths.CopyTo(laneLastNoteLengths, 0);
        foreach (var (tag, time) in before.lastSpecialNoteTimes)
            lastSpecialNoteTimes[tag] = time;
    }

    public void Forget()
    {
        lastPlayerNoteTime = lastPlayerNoteEndTime = LongAgo;
        Array.Fill(laneLastNoteTimes, LongAgo);
        Array.Fill(laneLastNoteLengths, LongAgo);
        Array.Clear(laneLastBoxes);
        lastSpecialNoteTimes.Clear();
    }

    /// <summary>
    /// After a note from 2 to 3, one from 2.5 to 2.8 lies inside and is left out, while one from
    /// 2.5 to 3.4 outlasts it and is kept, provided that 0.5 is more than the ignored gap.
    /// </summary>
    private bool IsInsideLast(BoxBaseData note, int lane) =>
        note.start_time - laneLastNoteTimes[lane] <= GameConfig.TIME_BETWEEN_2_NOTE_CAN_IGNORE
        || note.end_time < laneLastNoteTimes[lane] + laneLastNoteLengths[lane];
}
