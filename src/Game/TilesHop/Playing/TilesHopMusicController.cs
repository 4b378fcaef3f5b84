using Lanternfall.Engine.Storage;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.TilesHop;

/// <summary>Hands out the notes of a run: the player's for platforms to come, the opponent's when their time has come.</summary>
public sealed class TilesHopMusicController : MusicController
{
    /// <summary>Charts that were written for hopping. Songs without one are hopped to that of their stage.</summary>
    private const string Charts = "LevelTilesHop/";

    /// <summary>From where the opponent's next note is looked for.</summary>
    private int currentOpNoteIndex;

    private List<NoteData> HopNotes => (levelData as TilesHopLevelData)?.listNotesData ?? [];

    public override void resetData()
    {
        base.resetData();
        (currentNoteIndex, currentOpNoteIndex) = (-1, 0);
        foreach (var note in HopNotes)
            note.isPlayed = false;
        currentNoteIndex = HopNotes.FindLastIndex(note => note.timePlay < levelData!.startTime);
    }

    /// <summary>The next one of a side. Whoever takes it has it alone.</summary>
    public NoteData? GetNextNote(bool side)
    {
        var next = GetNextNoteTemp(side);
        if (next == null)
            return null;
        next.isPlayed = true;
        currentNoteIndex = HopNotes.IndexOf(next, currentNoteIndex + 1);
        return next;
    }

    /// <summary>Only looks at it.</summary>
    /// <inheritdoc cref="GetNextNote(bool)"/>
    public NoteData? GetNextNoteTemp(bool side)
    {
        for (int i = currentNoteIndex + 1; i < HopNotes.Count; i++)
            if (HopNotes[i] is { isPlayed: false } note && note.mustHit == side)
                return note;
        return null;
    }

    /// <summary>The first one of the other side that is due. Ask again in the next frame: it may not be the last.</summary>
    public NoteData? GetOpNoteByTime(float time, bool side)
    {
        for (int i = currentOpNoteIndex; i < HopNotes.Count && HopNotes[i].timePlay < time; i++)
            if (HopNotes[i] is { isPlayed: false } note && note.mustHit != side)
            {
                note.isPlayed = true;
                currentOpNoteIndex = i;
                return note;
            }
        return null;
    }

    public override void SkipNoteToTime(float time)
    {
        for (int i = 0; i < HopNotes.Count && HopNotes[i].timePlay < time; i++)
            if (!HopNotes[i].isPlayed)
            {
                HopNotes[i].isPlayed = true;
                currentNoteIndex = i;
            }
    }

    /// <summary>The runner's own charts are short.</summary>
    public override IEnumerator ReadChart(Song song, MapData stage)
    {
        yield break;
    }

    protected override void PrepareChart(Song song)
    {
        var chart = GameObject.GetOrAdd<TilesHopLevelData>();
        levelData = chart;
        var stage = gameController?.mapData;
        var file = ChartOf(song);
        if (World.Resources.Load<TextAsset>(Charts + file) is { } own)
            chart.Init(own);
        else
            chart.Init(song.id, file, stage);
        maxNoteBonus = BonusNotesIn(chart);
        resetData();
    }
}
