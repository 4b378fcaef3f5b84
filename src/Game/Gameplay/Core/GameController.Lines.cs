using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Where the lanes and their lines are, and which notes have passed them. A note says itself whether it falls or rises.
/// </summary>
public partial class GameController
{
    internal Vector2 topLinePosition;
    internal Vector2 bottomLinePosition;
    internal Vector2 boxesContainerPosition;

    private int passedBoxCount;
    private int boxInScreenCount;

    /// <summary>The opponent's notes look like the player's.</summary>
    internal bool isOpNoteSameWithPlayer;

    public virtual GameObject GetBoxsContainer(bool isRising) => boxsContainer;

    public virtual Vector2 GetBoxesContainerPosition(bool isRising) => boxesContainerPosition;

    /// <summary>Where notes set out, by lane.</summary>
    public virtual Transform[] GetDefaultBoxPos(bool isRising, bool isOpponent) => defaulBoxPos;

    public virtual bool IsHasNoteDownToUp() => isNoteDownToUp || isTwoBrawlerMode;

    public virtual bool IsOpNoteSameWithPlayer() => isOpNoteSameWithPlayer;

    /// <summary>Whether its effects belong to the second tap area.</summary>
    public virtual bool IsSecondLaneSetBox(BoxBase box) => box.isNoteDownToUp;

    public virtual bool isTriggerEnterTop(BoxBase box) => Past(box, topLinePosition.Y) >= 0;

    public virtual bool isTriggerEnterBottom1(BoxBase box) => Past(box, EndOf(box)) >= 0;

    /// <summary>Whether all of it has left the lanes.</summary>
    public virtual bool isTriggerExitBottom1(BoxBase box) => Past(box, EndOf(box)) >= box.sizeY;

    /// <summary>Whether it has reached the hit line. Everybody hears of it.</summary>
    public virtual bool isTriggerPerfect(BoxBase box) =>
        TellIfPerfect(box, Past(box, LineOf(box)) >= 0);

    public virtual bool IsBoxOverLine(BoxBase box, float offset) =>
        Past(box, LineOf(box)) >= offset;

    public virtual bool IsBoxTouchLine(BoxBase box) =>
        Math.Abs(Past(box, LineOf(box))) <= GameConfig.OFFSET_BOX_TOUCHED;

    /// <summary>Whether it is too late to hit it.</summary>
    public virtual bool IsBoxPassTouchArea(BoxBase box) =>
        Past(box, LineOf(box)) > Reach(box) + TouchReach;

    /// <summary>Once for each note.</summary>
    public virtual void OnBoxTriggerPrefectLine(BoxBase box)
    {
        if (box.isTriggerPerfect)
            return;
        if (!box.isTouched && box.previousBox is { isTouched: false })
            musicController?.musicPlayer?.SetVolume(1, 1);
        StageFocus.CheckFocusCharacterChange(box);
        box.OnTriggerPerfect();
    }

    public void countBoxPass(bool isPlayer)
    {
        passedBoxCount++;
        if (isPlayer)
            Score.CountPassed();
    }

    public void countBoxInScreen() => boxInScreenCount++;

    /// <summary>The height at which a note leaves the lanes.</summary>
    protected virtual float EndOf(BoxBase box) => bottomLinePosition.Y;

    /// <summary>The height of the hit line of a note.</summary>
    internal float LineOf(BoxBase box) => GetPerfectAreaPosition(box.isNoteDownToUp).Y;

    /// <summary>How far a note has gone beyond a height on its way.</summary>
    internal static float Past(BoxBase box, float height) =>
        box.isNoteDownToUp ? box.boxPosition.Y - height : height - box.boxPosition.Y;

    /// <summary>What was held of a note stays held when the hit line moves, and the note with it.</summary>
    private void BringHeldNotesAlong()
    {
        float falling = TapAreas.Falling.ReadPosition();
        float rising = TapAreas.Rising.ReadPosition();
        foreach (var pool in boxPools)
        foreach (var one in pool.usedObjects)
        {
            var box = one.Get<BoxBase>()!;
            box.startTouchPositionY += box.isNoteDownToUp ? rising : falling;
        }
    }

    protected bool TellIfPerfect(BoxBase box, bool isPerfect)
    {
        if (isPerfect)
            OnBoxTriggerPrefectLine(box);
        return isPerfect;
    }

    /// <summary>How far a note goes on behind its middle.</summary>
    internal static float Reach(BoxBase box) => Math.Max(HalfBox, box.sizeY - HalfBox);
}
