using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Turns notes of the chart into boxes on the lanes.</summary>
internal sealed class NoteSpawner(GameController game)
{
    private const float ShortNoteSize = 0.5f;

    /// <summary>Notes of the chart that were taken, whether they got a box or not.</summary>
    private int generatedNoteCount;
    private BoxBase? lastSpawnedBox;
    private Transform? lastSpawnedBoxTransform;

    public NoteSpacing Spacing { get; } = new();

    /// <summary>The chart has the player's notes on the opponent's side.</summary>
    public bool IsChartSwapped { get; set; }

    /// <summary>The player sings what the chart has for the opponent.</summary>
    public bool IsOnOtherSide => PresentPlay.ins?.IsSwapped == true ^ IsChartSwapped;

    private int NoteCount => game.musicController?.levelData?.boxes.Count ?? 0;

    private NoteMappingData? Looks => game.mapData?.noteMappingData;

    /// <param name="note">As the chart has it.</param>
    public bool IsForPlayer(BoxBaseData note) => note.mustHitSection ^ IsOnOtherSide;

    /// <param name="mirror">Every note comes on the other side too.</param>
    public void GenerateNextNotes(bool mirror)
    {
        if (generatedNoteCount >= NoteCount || game.musicController?.CanGenerateNextNote() != true)
            return;
        float due = game.NoteClock.Time - game.NoteClock.Delay;
        while (game.musicController.GetNextNote(due) is { } note)
            if (!note.isSkip)
                Generate(note, mirror);
    }

    public BoxBase SpawnBox(
        BoxBaseData note,
        float startTime,
        float length,
        float size,
        bool isPlayer,
        int noteId,
        bool isStackedOnLast,
        bool isShown,
        string noteTag,
        int midi
    )
    {
        var box = game.NotePools.Take(length, noteId, noteTag, isPlayer).Get<BoxBase>()!;
        box.boxBaseData = note;
        box.isNoteDownToUp = IsRising(isPlayer);
        game.PrepareBox(box);
        var lanes = game.LanesFor(box.isNoteDownToUp);
        box.GameObject.SetParent(lanes.Notes);
        if (Looks?.FindNoteLook(noteId, noteTag, isPlayer)?.isShortNoteOnly == true)
            (length, size) = (0, ShortNoteSize);
        int lane = Math.Max(0, noteId % 4);
        float height = game.Travel.HeightOf(startTime, lanes);
        if (isStackedOnLast && generatedNoteCount > 0)
            height = lastSpawnedBoxTransform!.LocalPosition.Y;
        if (!note.mirrorBox)
            generatedNoteCount++;
        box.initBox(
            generatedNoteCount,
            length,
            new(lanes.Starts[lane].LocalPosition.X, height),
            lane,
            noteId,
            !isPlayer,
            isShown,
            noteTag,
            startTime,
            noteId,
            midi
        );
        box.setScaleBox(size * GameConfig.NOTE_SCALE_RATIO);
        box.isLastBox = generatedNoteCount == NoteCount;
        box.ignoreTouch = isPlayer && !isShown;
        if (!isStackedOnLast)
            lastSpawnedBoxTransform = box.Transform;
        Chain(box);
        return box;
    }

    /// <summary>What it takes to bring the notes on their way anew, in the order in which they set out.</summary>
    public IReadOnlyList<WaitingNote> FindWaiting() =>
        [
            .. game
                .NotePools.OnTheirWay()
                .OrderBy(box => box.boxID)
                .Select(box => new WaitingNote(box.boxBaseData, box.noteId, box.boxID)),
        ];

    /// <summary>With the notes of another scene, under their numbers.</summary>
    public void GoOn(NoteSpawner before, IEnumerable<WaitingNote> waiting)
    {
        foreach (var (note, noteId, number) in waiting)
        {
            generatedNoteCount = note.mirrorBox ? number : number - 1;
            if (note.mustHitSection)
                Spacing.MakeRoomFor(note, game.Travel.Speed);
            var box = Spawn(note, noteId);
            if (note.mustHitSection)
                Spacing.Remember(note, IsPlain(note), box);
        }
        generatedNoteCount = before.generatedNoteCount;
        Spacing.GoOn(before.Spacing);
    }

    /// <summary>The song starts anew, or goes on elsewhere.</summary>
    public void Forget()
    {
        generatedNoteCount = 0;
        Spacing.Forget();
    }

    private void Generate(BoxBaseData note, bool mirror)
    {
        if (note.note_id < 0)
        {
            DebugLog.LogWarning("Anim index error " + note.note_id);
            note.note_id = 0;
            return;
        }
        // What both sing follows the rules for the player's notes.
        bool isPlayers = mirror || IsForPlayer(note);
        if (isPlayers != note.mustHitSection)
            note = note.OnOtherSide();
        if (IsKeptBack(note))
            return;
        bool isLeftOut = !game.HasLooseNotes && Looks?.IsLoose(note) == true;
        if (
            isLeftOut
            || Spacing.IsTooClose(note, IsPlain(note))
            || !game.NotePools.HasRoomFor(note.note_tag)
        )
        {
            generatedNoteCount++;
            return;
        }
        if (note.mustHitSection)
            Spacing.MakeRoomFor(note, game.Travel.Speed);
        var box = Spawn(note, note.note_id);
        if (mirror)
        {
            var other = note.OnOtherSide();
            other.mirrorBox = true;
            Spawn(other, note.note_id + 1);
        }
        if (!note.mustHitSection)
            return;
        Spacing.Remember(note, IsPlain(note), box);
        if (box.isMustTouch)
            game.RankingPoints.Counted.notesSpawned++;
    }

    /// <summary>The stage may put something else in the place of a note.</summary>
    private bool IsKeptBack(BoxBaseData note) =>
        Notes.EventHandler.ins?.HandleEvent(
            game,
            EventItemType.GENERATE_NOTE,
            new(note.note_id, note.note_tag, note.mustHitSection, note.start_time)
        ) == true;

    private BoxBase Spawn(BoxBaseData note, int noteId) =>
        SpawnBox(
            note,
            note.start_time,
            note.length,
            game.Travel.LengthOf(note.length),
            note.mustHitSection,
            noteId,
            isStackedOnLast: false,
            IsShown(note),
            note.note_tag,
            note.midi
        );

    private void Chain(BoxBase box)
    {
        box.previousBox = lastSpawnedBox;
        if (lastSpawnedBox != null)
            lastSpawnedBox.nextBox = box;
        lastSpawnedBox = box;
    }

    /// <summary>With two players, each has a direction.</summary>
    private bool IsRising(bool isPlayer) =>
        game.isNoteDownToUp
        || game.isTwoBrawlerMode && isPlayer ^ PresentPlay.ins?.Start.IsFirstLower == true;

    /// <summary>Ordinary notes look like all others; special ones have a look of their own on this stage.</summary>
    private bool IsPlain(BoxBaseData note) =>
        note.note_tag == ""
        || Looks?.GetNoteTemplate(note.note_id, note.note_tag, note.mustHitSection, note.IsLongNote)
            == null;

    /// <summary>The opponent's notes are seen only when the player has nothing else to look at.</summary>
    private bool IsShown(BoxBaseData note) =>
        game.isTwoBrawlerMode
        || note.mustHitSection
        || game.mapData?.isShowOpNote == true
            && note.start_time - Spacing.lastPlayerNoteEndTime
                > GameConfig.MIN_TIME_SHOW_OP_AFTER_MY_NOTE
            && SettingController.isDisplayOpNote
            && (game.songID != Song.TutorialId || GameConfig.IS_SHOW_OP_NOTE_IN_TUTORIAL == 1);
}

/// <summary>A note that has set out and that nobody has judged.</summary>
internal readonly record struct WaitingNote(BoxBaseData Note, int Id, int Number);
