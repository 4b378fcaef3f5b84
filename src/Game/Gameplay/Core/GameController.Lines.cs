using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Where the lanes and their lines are, and which notes have passed them.</summary>
public partial class GameController
{
    /// <summary>The targets of the player's lanes.</summary>
    internal Transform? tTapArea;

    /// <summary>The hit line where notes rise, or the other side's targets.</summary>
    internal Transform? tTapArea2;
    internal Transform? perfectArea;
    internal Vector2 topLinePosition;
    internal Vector2 bottomLinePosition;
    internal Vector2 tTapAreaPosition;
    internal Vector2 tTapArea2Position;
    internal Vector2 boxesContainerPosition;

    internal int passedBoxCount;
    internal int passedPlayerBoxCount;
    internal int boxInScreenCount;

    /// <summary>The opponent's notes look like the player's.</summary>
    internal bool isOpNoteSameWithPlayer;

    public virtual GameObject GetBoxsContainer(bool isRising) => boxsContainer;

    public virtual Vector2 GetBoxesContainerPosition(bool isRising) => boxesContainerPosition;

    /// <summary>The hit line.</summary>
    public virtual Transform? GetPerfectArea(bool isRising) => tTapArea;

    /// <inheritdoc cref="GetPerfectArea"/>
    public virtual Vector2 GetPerfectAreaPosition(bool isRising) => tTapAreaPosition;

    /// <summary>Where notes set out, by lane.</summary>
    public virtual Transform[] GetDefaultBoxPos(bool isRising, bool isOpponent) => defaulBoxPos;

    public virtual bool IsHasNoteDownToUp() => isNoteDownToUp || isTwoBrawlerMode;

    public virtual bool IsOpNoteSameWithPlayer() => isOpNoteSameWithPlayer;

    /// <summary>Whether its effects belong to the second tap area.</summary>
    public virtual bool IsSecondLaneSetBox(BoxBase box) => false;

    public virtual void BindPerfectArea() => perfectArea = tTapArea;

    public virtual bool isTriggerEnterTop(BoxBase box) => topLinePosition.Y >= box.boxPosition.Y;

    public virtual bool isTriggerEnterBottom1(BoxBase box) =>
        bottomLinePosition.Y >= box.boxPosition.Y;

    /// <summary>Whether all of it has left the lanes.</summary>
    public virtual bool isTriggerExitBottom1(BoxBase box) =>
        box.sizeY <= bottomLinePosition.Y - box.boxPosition.Y;

    /// <summary>Whether it has reached the hit line. Everybody hears of it.</summary>
    public virtual bool isTriggerPerfect(BoxBase box) =>
        TellIfPerfect(box, GetPerfectAreaPosition(box.isNoteDownToUp).Y >= box.boxPosition.Y);

    public virtual bool IsBoxOverLine(BoxBase box, float offset) =>
        box.boxPosition.Y <= GetPerfectAreaPosition(box.isNoteDownToUp).Y - offset;

    public virtual bool IsBoxTouchLine(BoxBase box) =>
        Math.Abs(box.boxPosition.Y - GetPerfectAreaPosition(box.isNoteDownToUp).Y)
        <= GameConfig.OFFSET_BOX_TOUCHED;

    /// <summary>Whether it is too late to hit it.</summary>
    public virtual bool IsBoxPassTouchArea(BoxBase box) =>
        box.boxPosition.Y + Reach(box) + TouchReach < tTapAreaPosition.Y;

    /// <summary>Once for each note.</summary>
    public virtual void OnBoxTriggerPrefectLine(BoxBase box)
    {
        if (box.isTriggerPerfect)
            return;
        if (!box.isTouched && box.previousBox is { isTouched: false })
            musicController?.musicPlayer?.SetVolume(1, 1);
        CheckFocusCharacterChange(box);
        box.OnTriggerPerfect();
    }

    public void countBoxPass(bool isPlayer)
    {
        passedBoxCount++;
        if (isPlayer)
            passedPlayerBoxCount++;
    }

    public void countBoxInScreen() => boxInScreenCount++;

    protected bool TellIfPerfect(BoxBase box, bool isPerfect)
    {
        if (isPerfect)
            OnBoxTriggerPrefectLine(box);
        return isPerfect;
    }

    /// <summary>How far a note goes on behind its middle.</summary>
    protected static float Reach(BoxBase box) => Math.Max(HalfBox, box.sizeY - HalfBox);
}
