using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Turns notes of the chart into boxes on the lanes.</summary>
public partial class GameController
{
    private const float ShortNoteSize = 0.5f;

    /// <summary>Notes of the chart that were taken, whether they got a box or not.</summary>
    private int generatedNoteCount;
    private BoxBase? lastSpawnedBox;
    private Transform? lastSpawnedBoxTransform;
    internal readonly NoteSpacing spacing = new();

    /// <summary>The player sings what the chart has for the opponent.</summary>
    protected bool IsOnOtherSide =>
        LevelController.ins?.isSwapCharacter == true ^ isSongDataSwapped;

    /// <summary>Notes come that the player may leave alone. Where two compete, or play otherwise, all notes are alike.</summary>
    protected virtual bool HasLooseNotes => true;

    private int NoteCount => musicController?.levelData?.boxes.Count ?? 0;

    /// <param name="mirror">Every note comes on the other side too.</param>
    public virtual void GenerateNextNotes(bool mirror)
    {
        if (generatedNoteCount >= NoteCount || musicController?.CanGenerateNextNote() != true)
            return;
        float due = NoteClock.Time - NoteClock.Delay;
        while (musicController.GetNextNote(due) is { } note)
            if (!note.isSkip)
                Generate(note, mirror);
    }

    public virtual BoxBase SpawnBox(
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
        var box = GetBoxFromPool(length, noteId, noteTag, isPlayer).Get<BoxBase>()!;
        box.boxBaseData = note;
        box.isNoteDownToUp = IsRising(isPlayer);
        box.GameObject.SetParent(GetBoxsContainer(box.isNoteDownToUp));
        if (IsAlwaysShort(noteId, noteTag, isPlayer))
            (length, size) = (0, ShortNoteSize);
        int lane = Math.Max(0, noteId % 4);
        var start = GetDefaultBoxPos(box.isNoteDownToUp, !isPlayer);
        float height = HeightOf(startTime, start[0], box.isNoteDownToUp);
        if (isStackedOnLast && generatedNoteCount > 0)
            height = lastSpawnedBoxTransform!.LocalPosition.Y;
        if (!note.mirrorBox)
            generatedNoteCount++;
        box.initBox(
            generatedNoteCount,
            length,
            new(start[lane].LocalPosition.X, height),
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

    /// <param name="note">As the chart has it.</param>
    internal bool IsForPlayer(BoxBaseData note) => note.mustHitSection ^ IsOnOtherSide;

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
        if (!HasLooseNotes && mapData?.noteMappingData?.IsLoose(note) == true)
        {
            generatedNoteCount++;
            return;
        }
        if (spacing.IsTooClose(note, IsPlain(note)))
        {
            generatedNoteCount++;
            return;
        }
        if (note.mustHitSection)
            spacing.MakeRoomFor(note, boxSpeed);
        var box = Spawn(note, note.mustHitSection, note.note_id);
        if (mirror)
        {
            var other = note.OnOtherSide();
            other.mirrorBox = true;
            Spawn(other, other.mustHitSection, note.note_id + 1);
        }
        if (!note.mustHitSection)
            return;
        spacing.Remember(note, IsPlain(note), box);
        if (box.isMustTouch)
            RankingPoints.Counted.notesSpawned++;
    }

    /// <summary>The stage may put something else in the place of a note.</summary>
    private bool IsKeptBack(BoxBaseData note) =>
        Notes.EventHandler.ins?.HandleEvent(
            this,
            EventItemType.GENERATE_NOTE,
            new(note.note_id, note.note_tag, note.mustHitSection, note.start_time)
        ) == true;

    private BoxBase Spawn(BoxBaseData note, bool isPlayer, int noteId) =>
        SpawnBox(
            note,
            note.start_time,
            note.length,
            SizeOf(note.length),
            isPlayer,
            noteId,
            isStackedOnLast: false,
            IsShown(note),
            note.note_tag,
            note.midi
        );

    private float SizeOf(float length) => Math.Max(GameConfig.DEFAULT_BOX_SIZE, length * boxSpeed);

    private float HeightOf(float noteTime, Transform laneStart, bool isRising) =>
        Path(isRising).HeightOf(laneStart.LocalPosition.Y, noteTime + GetNoteClockLag());

    /// <summary>Brings a note on its way to where it has to be now.</summary>
    private void Place(BoxBase box)
    {
        var start = GetDefaultBoxPos(box.isNoteDownToUp, box.isOpponent)[0];
        float height = HeightOf(box.noteStartTime, start, box.isNoteDownToUp);
        box.Transform.LocalPosition = box.Transform.LocalPosition with { Y = height };
        if (box.IsLongNote() && !box.isTouchEnded)
            box.Resize(
                (box.cutLength is { } cut ? cut * boxSpeed : SizeOf(box.lengthNote))
                    * GameConfig.NOTE_SCALE_RATIO
            );
    }

    private void Chain(BoxBase box)
    {
        box.previousBox = lastSpawnedBox;
        if (lastSpawnedBox != null)
            lastSpawnedBox.nextBox = box;
        lastSpawnedBox = box;
    }

    /// <summary>With two players, each has a direction.</summary>
    private bool IsRising(bool isPlayer) =>
        isNoteDownToUp
        || isTwoBrawlerMode && isPlayer ^ LevelController.ins?.isSelectPlayer1 == true;

    /// <summary>Ordinary notes look like all others; special ones have a look of their own on this stage.</summary>
    private bool IsPlain(BoxBaseData note) =>
        note.note_tag == ""
        || mapData?.noteMappingData?.GetNoteTemplate(
            note.note_id,
            note.note_tag,
            note.mustHitSection,
            note.IsLongNote
        ) == null;

    private bool IsAlwaysShort(int noteId, string noteTag, bool isPlayer) =>
        mapData?.noteMappingData?.FindNoteLook(noteId, noteTag, isPlayer)?.isShortNoteOnly == true;

    /// <summary>The opponent's notes are seen only when the player has nothing else to look at.</summary>
    private bool IsShown(BoxBaseData note) =>
        isTwoBrawlerMode
        || note.mustHitSection
        || mapData?.isShowOpNote == true
            && note.start_time - spacing.lastPlayerNoteEndTime
                > GameConfig.MIN_TIME_SHOW_OP_AFTER_MY_NOTE
            && SettingController.isDisplayOpNote
            && (songID != Songs.Song.TutorialId || GameConfig.IS_SHOW_OP_NOTE_IN_TUTORIAL == 1);
}
