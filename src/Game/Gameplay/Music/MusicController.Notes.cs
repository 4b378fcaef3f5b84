using Lanternfall.Engine;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Hands out the notes of the chart, each once, when its time has come.</summary>
public partial class MusicController
{
    protected internal LevelData? levelData;

    /// <summary>The place in the play list of the next note. All before it are handed out, none from it on.</summary>
    protected int currentNoteIndex;

    private List<BoxBaseData> Notes => levelData?.boxes ?? [];

    public virtual bool CanGenerateNextNote() => canGenerateNextNote;

    public virtual void SetCanGenerateNextNote(bool can) => canGenerateNextNote = can;

    [Promised]
    public virtual bool IsGeneratingNotes() => canGenerateNextNote;

    /// <summary>The next note that starts by this time, or none. Ask again until there is none.</summary>
    public virtual BoxBaseData? GetNextNote(float time)
    {
        if (currentNoteIndex >= Notes.Count)
            return null;
        var next = Notes[currentNoteIndex];
        if (next.isGenerate || time < next.start_time)
            return null;
        next.isGenerate = true;
        currentNoteIndex++;
        return next;
    }

    /// <summary>With the play list of another scene: which notes of a crowded chord stay is a matter of luck.</summary>
    public void GoOn(MusicController before)
    {
        levelData!.boxes = before.Notes;
        currentNoteIndex = before.currentNoteIndex;
    }

    /// <summary>Lets all notes go that start by this time.</summary>
    public virtual void SkipNoteToTime(float time)
    {
        while (currentNoteIndex < Notes.Count && Notes[currentNoteIndex].start_time <= time)
            Notes[currentNoteIndex++].isGenerate = true;
    }

    /// <summary>Goes anywhere in the song: the notes after this time come again, at the start of the song all.</summary>
    public virtual void DebugSeekNoteToTime(float time)
    {
        currentNoteIndex = 0;
        canGenerateNextNote = true;
        foreach (var note in Notes)
        {
            note.isGenerate = time > 0 && note.start_time <= time;
            if (note.isGenerate)
                currentNoteIndex++;
        }
    }

    /// <summary>The first note after this time.</summary>
    /// <param name="side">A number of <see cref="NoteSide"/>.</param>
    public BoxBaseData? GetNoteByTime(float time, int side)
    {
        foreach (var note in Notes)
            if (note.start_time > time && (side == NoteSide.Any || side == SideOf(note)))
                return note;
        return null;
    }

    /// <summary>Whose turn follows: the first note of the other side after the next one of this side.</summary>
    /// <inheritdoc cref="GetNoteByTime"/>
    [Promised]
    public BoxBaseData? GetNextNoteSwap(float time, int side) =>
        GetNoteByTime(time, side) is { } next
            ? GetNoteByTime(
                next.start_time,
                next.mustHitSection ? NoteSide.Opponent : NoteSide.Player
            )
            : null;

    /// <param name="swap">The player plays the other side.</param>
    /// <param name="minGap">Seconds between two ordinary notes of a lane below which the second one does not come.</param>
    /// <param name="minSpecialGap">The same for notes of one special kind.</param>
    public SongDetail GetSongDetail(
        bool swap,
        float boxSpeed,
        NoteMappingData? mapping,
        float minGap,
        float minSpecialGap
    )
    {
        var totals = new NoteTotals(boxSpeed, mapping, minGap, minSpecialGap);
        foreach (var note in Notes)
            totals.Count(note);
        Log.Info("COMBINE NOTE: " + totals);
        return swap ? totals.Foe : totals.Player;
    }

    /// <summary>How many notes of a kind can be under way at once, and one to spare.</summary>
    /// <param name="isLong">1 for long notes, 0 for single ones, -1 for both.</param>
    /// <param name="window">How long a note is under way, in seconds.</param>
    public int GetMaxNoteByTag(string tag, int isLong, float window)
    {
        var notes = Notes.FindAll(note =>
            note.note_tag == tag && (isLong == -1 || isLong == (note.IsLongNote ? 1 : 0))
        );
        int most = 1;
        // The notes stand in the order of their times.
        for (int i = 0; i < notes.Count; i++)
            while (
                i + most < notes.Count && notes[i + most].start_time - notes[i].end_time < window
            )
                most++;
        return most + 1;
    }

    private static int SideOf(BoxBaseData note) =>
        note.mustHitSection ? NoteSide.Player : NoteSide.Opponent;
}
