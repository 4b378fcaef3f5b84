using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What notes, stages and other ways to play ask of the lanes and all that is on its way there.</summary>
public partial class GameController
{
    [Promised]
    public const int SCORE_NOTE_SINGLE = 1;

    [Promised]
    public const int SCORE_NOTE_BONUS = 5;
    public const int NUMBER_NOTE_BONUS = 150;

    [Promised]
    public const int NUMBER_NOTE_GEN_BEFORE = 5;
    public const int TOTAL_NOTE_ABS_PER_SONG = 400;

    [Promised]
    public const int NEXT_ROUND_STATE = 1;

    [Promised]
    public const int NEXT_BONUS_TIME = 2;

    [Promised]
    public const int PREVIEW_MODE = 99;

    [Promised]
    public const float DEFAULT_BOX_SIZE_OF_NOTE_SINGLE = 2.8f;

    [Promised]
    public const float TIME_CHECK_GEN_NOTE = 0.2f;

    [Promised]
    public const float TIME_RESET_DELAY = 0.25f;

    private int boxInScreenCount;

    internal NotePools NotePools => field ??= new(this);
    internal NoteSpawner Spawner => field ??= new(this);
    internal NoteTravel Travel => field ??= new(this);

    /// <summary>Where two play, there are other ones for notes that rise.</summary>
    internal Lanes[] AllLanes => field ??= MakeLanes();

    /// <inheritdoc cref="ChartEvents"/>
    public void HandleEvent(NoteEventItem item) => new ChartEvents(this).Run(item);

    /// <inheritdoc cref="ChartEvents.LeaveOutPresses"/>
    public void PrepareNoteEvents() => ChartEvents.LeaveOutPresses();

    /// <summary>Notes come that the player may leave alone. Where two compete, or play otherwise, all notes are alike.</summary>
    internal virtual bool HasLooseNotes => true;

    internal Lanes LanesFor(bool isRising) =>
        AllLanes[^1].IsRising == isRising ? AllLanes[^1] : AllLanes[0];

    private protected virtual Lanes[] MakeLanes() =>
        [new(isNoteDownToUp, defaulBoxPos, boxsContainer, bottom1Transform)];

    public GameObject GetBoxsContainer(bool isRising) => LanesFor(isRising).Notes;

    [Promised]
    public Vector2 GetBoxesContainerPosition(bool isRising) =>
        LanesFor(isRising).Notes.Transform.Position;

    /// <summary>Where notes set out, by lane.</summary>
    public Transform[] GetDefaultBoxPos(bool isRising, bool isOpponent) =>
        LanesFor(isRising).Starts;

    /// <inheritdoc cref="NotePools.Of"/>
    [Promised]
    public ObjectPool GetBoxPool(string noteTag, bool isLong) => NotePools.Of(noteTag, isLong);

    [Promised]
    public GameObject GetBoxFromPool(float length, int noteId, string noteTag, bool isPlayer) =>
        NotePools.Take(length, noteId, noteTag, isPlayer);

    /// <summary>A box is about to become a note, and goes the right way already.</summary>
    internal virtual void PrepareBox(BoxBase box) { }

    /// <inheritdoc cref="NoteSpawner.GenerateNextNotes"/>
    public virtual void GenerateNextNotes(bool mirror) => Spawner.GenerateNextNotes(mirror);

    [Promised]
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
    ) =>
        Spawner.SpawnBox(
            note,
            startTime,
            length,
            size,
            isPlayer,
            noteId,
            isStackedOnLast,
            isShown,
            noteTag,
            midi
        );

    /// <param name="destroy">Do not even keep the boxes for later.</param>
    public void ResetNotes(bool destroy)
    {
        NotePools.Clear(destroy);
        NoteClock.Reset();
        Travel.Carry();
        ForgetNotes();
    }

    internal void ForgetNotes()
    {
        Presses.heldBoxObjects.Clear();
        Spawner.Forget();
    }

    /// <summary>For notes that play themselves.</summary>
    protected virtual void ShortenLanes() => Travel.ShortenLanes();

    /// <inheritdoc cref="NoteTravel.FindStartSpeed"/>
    public virtual float GetStartSpeed() => Travel.FindStartSpeed();

    [Promised]
    public void resetSpeed() => Travel.Reset();

    /// <inheritdoc cref="NoteTravel.ChangeSpeed"/>
    [Promised]
    public void ChangeSpeed(float speed) => Travel.ChangeSpeed(speed);

    /// <inheritdoc cref="NoteTravel.ChangeScrollSpeed"/>
    public void ChangeScrollSpeed(float multiplier, float duration) =>
        Travel.ChangeScrollSpeed(multiplier, duration);

    public void AddScrollSpeed(float delta, float duration) =>
        Travel.AddScrollSpeed(delta, duration);

    /// <summary>By the usual speed, cut to one decimal.</summary>
    public float GetSpeedRate() => (int)(Travel.SpeedRate * 10) / 10f;

    /// <summary>Fast notes can be touched from further away.</summary>
    public float GetTouchAreaSpeedFactor() =>
        Math.Min(GameConfig.MAX_MULTI_TOUCH_AREA, Travel.SpeedRate);

    [Promised]
    public void CalculateDistanceMoving() => Travel.Measure();

    /// <inheritdoc cref="NoteTravel.FollowLine"/>
    [Promised]
    public void RecomputeTravelTime() => Travel.FollowLine();

    /// <inheritdoc cref="NoteTravel.Carry"/>
    [Promised]
    public void MoveBoxesContainer() => Travel.Carry();

    /// <inheritdoc cref="NoteTravel.PlaceAll"/>
    [Promised]
    public void PlaceBoxesContainer() => Travel.PlaceAll();

    /// <summary>How far the notes' clock is ahead of the chart's, in seconds.</summary>
    [Promised]
    public float GetNoteClockLag() => NoteClock.Delay;

    [Promised]
    public void LoadNoteTimeDelayConfig() => NoteClock.ReadPlayersDelay();

    [Promised]
    public float GetCurrentTimePlayNote() => NoteClock.Time;

    public virtual bool IsHasNoteDownToUp() => isNoteDownToUp || isTwoBrawlerMode;

    /// <summary>The opponent's notes look like the player's.</summary>
    public virtual bool IsOpNoteSameWithPlayer() => false;

    /// <summary>Whether its effects belong to the second tap area.</summary>
    public bool IsSecondLaneSetBox(BoxBase box) => box.isNoteDownToUp;

    [Promised]
    public virtual bool isTriggerEnterTop(BoxBase box) => box.Past(topTransform.Position.Y) >= 0;

    [Promised]
    public bool isTriggerEnterBottom1(BoxBase box) => box.Past(EndOf(box)) >= 0;

    /// <summary>Whether all of it has left the lanes.</summary>
    public bool isTriggerExitBottom1(BoxBase box) => box.Past(EndOf(box)) >= box.sizeY;

    /// <summary>Whether it has reached the hit line. Everybody hears of it.</summary>
    public bool isTriggerPerfect(BoxBase box)
    {
        bool isPerfect = box.PastLine >= 0;
        if (isPerfect)
            OnBoxTriggerPrefectLine(box);
        return isPerfect;
    }

    public bool IsBoxOverLine(BoxBase box, float offset) => box.PastLine >= offset;

    public bool IsBoxTouchLine(BoxBase box) =>
        Math.Abs(box.PastLine) <= GameConfig.OFFSET_BOX_TOUCHED;

    /// <summary>Whether it is too late to hit it.</summary>
    public bool IsBoxPassTouchArea(BoxBase box) => box.PastLine > box.Reach + TouchReach;

    /// <summary>Once for each note.</summary>
    public virtual void OnBoxTriggerPrefectLine(BoxBase box)
    {
        if (box.isTriggerPerfect)
            return;
        if (!box.isTouched && box.previousBox is { isTouched: false })
            musicController?.musicPlayer?.SetVolume(1, 1);
        StageFocus.Notice(box);
        box.OnTriggerPerfect();
    }

    [Promised]
    public void countBoxInScreen() => boxInScreenCount++;

    public void countBoxPass(bool isPlayer)
    {
        if (isPlayer)
            Score.CountPassed();
    }

    /// <summary>The height at which a note leaves the lanes.</summary>
    private float EndOf(BoxBase box) => LanesFor(box.isNoteDownToUp).End.Position.Y;
}
