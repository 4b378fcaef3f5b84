using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What notes, stages and other ways to play ask of the lanes and all that is on its way there.</summary>
public partial class GameController
{
    public const int NUMBER_NOTE_BONUS = 150;
    public const int TOTAL_NOTE_ABS_PER_SONG = 400;
    internal NotePools NotePools => field ??= new(this);
    internal NoteSpawner Spawner => field ??= new(this);
    internal NoteTravel Travel => field ??= new(this);

    /// <summary>Where two play, there are other ones for notes that rise.</summary>
    internal Lanes[] AllLanes => field ??= MakeLanes();

    /// <inheritdoc cref="ChartEvents"/>
    public void HandleEvent(NoteEventItem item) => new ChartEvents(this).Run(item);

    /// <summary>Notes come that the player may leave alone. Where two compete, or play otherwise, all notes are alike.</summary>
    internal virtual bool HasLooseNotes => true;

    internal Lanes LanesFor(bool isRising) =>
        AllLanes[^1].IsRising == isRising ? AllLanes[^1] : AllLanes[0];

    private protected virtual Lanes[] MakeLanes() =>
        [new(isNoteDownToUp, defaulBoxPos, boxsContainer, bottom1Transform)];

    /// <summary>Where notes set out, by lane.</summary>
    public Transform[] GetDefaultBoxPos(bool isRising, bool isOpponent) =>
        LanesFor(isRising).Starts;

    /// <summary>A box is about to become a note, and goes the right way already.</summary>
    internal virtual void PrepareBox(BoxBase box) { }

    /// <inheritdoc cref="NoteSpawner.GenerateNextNotes"/>
    public virtual void GenerateNextNotes(bool mirror) => Spawner.GenerateNextNotes(mirror);

    /// <param name="destroy">Do not even keep the boxes for later.</param>
    public void ResetNotes(bool destroy)
    {
        NotePools.Clear(destroy);
        TapAreas.Rest();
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

    /// <summary>By the usual speed, cut to one decimal.</summary>
    public float GetSpeedRate() => (int)(Travel.SpeedRate * 10) / 10f;

    /// <summary>Fast notes can be touched from further away.</summary>
    public float GetTouchAreaSpeedFactor() =>
        Math.Min(GameConfig.MAX_MULTI_TOUCH_AREA, Travel.SpeedRate);

    /// <summary>The hit line has a height of its own, which the player cannot choose.</summary>
    public virtual bool IsHasNoteDownToUp() => isNoteDownToUp || isTwoBrawlerMode;

    /// <summary>The opponent's notes look like the player's.</summary>
    public virtual bool IsOpNoteSameWithPlayer() => false;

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

    public void countBoxPass(bool isPlayer)
    {
        if (isPlayer)
            Score.CountPassed();
    }

    /// <summary>The height at which a note leaves the lanes.</summary>
    private float EndOf(BoxBase box) => LanesFor(box.isNoteDownToUp).End.Position.Y;
}
