using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Notes;

/// <summary>
/// One note on its lane. The container of all notes carries it; it notices by itself where it is, and tells the controller
/// when it is hit, held, let go or missed. Public fields are what its template brings; all else is state.
/// </summary>
public partial class BoxBase : PoolItemComponent
{
    /// <summary>It does nothing at all while it travels.</summary>
    public bool isBoxTouchFail;

    /// <summary>Takes part in hits and misses.</summary>
    public bool isMustTouch = true;

    /// <summary>Only touches right on it count.</summary>
    public bool isMustTouchExactly;

    /// <summary>What a touch costs, in missed notes: such a note is there to be left alone. 0 for all others.</summary>
    public float harm;

    /// <summary>Counts as several notes in battles, by its length.</summary>
    public bool isBattleBox;

    /// <summary>Of several notes under one finger, the lowest number is meant.</summary>
    public int priorityCheckTouch = 10;

    /// <summary>Bursts at the hit line; none for the stage's own.</summary>
    public GameObject? touchEffectTemplate;

    /// <summary>Says how well it was hit; none for the stage's own.</summary>
    public TextScoreBonusEffect? textScoreBonusEffectTemplate;

    public Signal onInit = new();
    public Signal onPerfectLine = new();
    public Signal onMiss = new();
    public Signal onTap = new();

    /// <summary>The song's running number of boxes, from 1.</summary>
    internal int boxID;
    internal int lane;
    internal bool isOpponent;

    /// <summary>A hidden note travels and is sung like any other.</summary>
    internal bool isShowNote = true;

    /// <summary>Notes rise instead of falling.</summary>
    internal bool isNoteDownToUp;

    /// <summary>In seconds; above 0 the note is held.</summary>
    internal float lengthNote;

    /// <summary>As the chart has it, even where the stage makes the note a short one.</summary>
    internal float midiLengthNote;
    internal float noteStartTime;
    internal int noteId = -1;
    internal string noteTag = "";

    /// <summary>What characters sing: the lane, and above 3 another pose for it.</summary>
    internal int animIndex;
    internal int midi;

    /// <summary>The chart's note; shared, not a copy.</summary>
    internal BoxBaseData boxBaseData = new();

    /// <summary>The chart's last note.</summary>
    internal bool isLastBox;

    /// <summary>The boxes that were spawned just before and just after.</summary>
    internal BoxBase? previousBox;

    /// <inheritdoc cref="previousBox"/>
    internal BoxBase? nextBox;
    internal GameController? controller;

    /// <summary>Free for modes in which several players touch notes.</summary>
    internal int touchIndex = -1;

    /// <summary>In the world.</summary>
    internal Vector2 boxPosition => Transform.Position;

    [Promised]
    public bool isBonus => false;

    /// <summary>It can be missed.</summary>
    public bool IsMustTouch => isMustTouch && !ignoreTouch;

    [Promised]
    public float getTopAnchor => boxPosition.Y + sizeY;

    [Promised]
    public float getTopAnchorLocal => Transform.LocalPosition.Y + sizeY + 0.1f;

    private bool IsTwoPlayerMode => controller is { isTwoBrawlerMode: true };

    public static bool IsLongNote(float length) => length > 0;

    public bool IsLongNote() => IsLongNote(lengthNote);

    /// <summary>Puts a new box under its controller.</summary>
    public void SetInfo(GameController controller)
    {
        this.controller = controller;
        GameObject.SetParent(controller.boxsContainer, keepWorld: false);
    }

    /// <summary>Makes a pooled box a new note. <see cref="boxBaseData"/> and the direction have to be set.</summary>
    public void initBox(
        int boxID,
        float length,
        Vector2 localPosition,
        int lane,
        int animIndex,
        bool isOpponent,
        bool isShowNote,
        string noteTag,
        float noteStartTime,
        int noteId,
        int midi
    )
    {
        reset();
        (this.boxID, this.lane, this.animIndex) = (boxID, lane, animIndex);
        (this.isOpponent, this.isShowNote) = (isOpponent, isShowNote);
        lengthNote = midiLengthNote = length;
        (this.noteTag, this.noteStartTime) = (noteTag, noteStartTime);
        (this.noteId, this.midi) = (noteId, midi);
        Transform.LocalPosition = localPosition;
        SetLaneSprites(lane);
        HideBehindMask();
        ApplyLaneColor();
        ApplySortingOrder();
        onInit.Raise();
        if (!isShowNote)
            boxBaseData.isMainNote = true;
    }

    /// <summary>Makes the box as if nothing had happened to it.</summary>
    public void reset()
    {
        isJudged = isTouched = isTouchEnded = canTouchLong = isLastBox = ignoreTouch = false;
        hasExitedBottom = isTriggerPerfect = isTriggerMissed = isMissHandled = false;
        heldDistance = lastRepeatDistance = noteStartTime = 0;
        touchIndex = -1;
        cutLength = null;
    }

    private List<Character> FindSingers() => controller?.mapData?.GetPlayers(boxBaseData) ?? [];
}
