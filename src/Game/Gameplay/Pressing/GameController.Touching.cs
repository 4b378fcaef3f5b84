using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What other ways to play, notes and stages ask of the presses, or decide for them.</summary>
public partial class GameController
{
    /// <summary>Something else lies over them, and keys are not meant for notes.</summary>
    public bool AreLanesCovered { get; set; }

    internal LaneFingers Fingers => field ??= new(this);
    internal NotePresses Presses => field ??= new(this);
    internal JudgedMoment Moment => field ??= new(this);
    internal BoxFinder BoxFinder => field ??= MakeBoxFinder();

    /// <summary>From how far away a note can be touched.</summary>
    internal float TouchReach => GameConfig.OFFSET_BOX_TOUCHED * GetTouchAreaSpeedFactor();

    /// <summary>All that is pressed, once a frame.</summary>
    public virtual void HandleTouch()
    {
        if (PresentPlay.ins?.Start.PlaysItself != true)
            Presses.Step();
    }

    /// <inheritdoc cref="NotePresses.PressBeside"/>
    public virtual void HandleTouch(Vector2 point, List<GameObject> touched, bool isSlide) =>
        Presses.PressBeside(point, touched, isSlide);

    /// <inheritdoc cref="BoxFinder.Find"/>
    public List<BoxBase> GetBoxTouched(Vector2 point, bool isHolding, bool isStrict) =>
        BoxFinder.Find(SnapToPerfectLine(point), isHolding, isStrict);

    /// <summary>The point in the lanes that a touch stands for; none where it stands for none.</summary>
    /// <param name="touch">In screen points.</param>
    public virtual Vector2? FindTouchedPoint(Vector2 touch) =>
        IsWide ? WideTouch.FindPoint(this, touch) : mainCamera.ScreenToWorld(touch);

    /// <summary>A touch counts for its whole lane, at whatever height it is.</summary>
    public virtual Vector2 SnapToPerfectLine(Vector2 point) =>
        point with
        {
            Y = GetPerfectAreaPosition(isNoteDownToUp).Y,
        };

    /// <summary>The nearest lane; -1 when there are none.</summary>
    public int GetLanePress(float x, int finger)
    {
        int nearest = -1;
        float least = float.PositiveInfinity;
        for (int lane = 0; lane < defaulBoxPos.Length; lane++)
        {
            float distance = MathF.Abs(defaulBoxPos[lane].Position.X - x);
            if (distance < least)
                (nearest, least) = (lane, distance);
        }
        return nearest;
    }

    /// <summary>
    /// Whether presses there count: in the lower half, or anywhere where the targets are in the upper one, as thumbs are not.
    /// </summary>
    public virtual bool IsPressLine(float x, float y) => isNoteDownToUp || y <= 0;

    /// <summary>Whether fingers may slide from lane to lane.</summary>
    public virtual bool IsMultiTouchEnabled() => true;

    public void PushObjectPreventTouchDown(BoxCollider blocker) =>
        LaneFingers.Add(Fingers.touchDownBlockers, blocker);

    public void PushObjectPreventTouchUp(BoxCollider blocker) =>
        LaneFingers.Add(Fingers.touchUpBlockers, blocker);

    private protected virtual BoxFinder MakeBoxFinder() => new(this);

    /// <summary>Whether the player has nothing to sing now, nor in the next seconds.</summary>
    internal bool IsResting(float seconds)
    {
        if (musicController is not { } clock)
            return false;
        float now = clock.GetCurrentTimePlay();
        return clock
                .levelData.OrNone()
                ?.boxes.Exists(note =>
                    Spawner.IsForPlayer(note)
                    && note.end_time > now
                    && note.start_time < now + seconds
                ) == false;
    }
}
