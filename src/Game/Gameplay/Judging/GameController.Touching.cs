using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Which note a finger means.</summary>
public partial class GameController
{
    protected const float HalfBoxWidth = 0.79f;
    protected const float NearBoxWidth = HalfBoxWidth + 0.3f;

    /// <summary>Something else lies over them, and keys are not meant for notes.</summary>
    public bool AreLanesCovered { get; set; }

    /// <summary>Whether the player has nothing to sing now, nor in the next seconds.</summary>
    internal bool IsResting(float seconds)
    {
        if (musicController is not { } clock)
            return false;
        float now = clock.GetCurrentTimePlay();
        return clock
                .levelData.OrNone()
                ?.boxes.Exists(note =>
                    IsForPlayer(note) && note.end_time > now && note.start_time < now + seconds
                ) == false;
    }

    private protected BoxFinder BoxFinder => field ??= new BoxFinder(this);
    internal LaneFingers Fingers => field ??= new LaneFingers(this);

    protected static float HalfBox => GameConfig.DEFAULT_BOX_SIZE * 0.5f;

    /// <summary>From how far away a note can be touched.</summary>
    protected float TouchReach => GameConfig.OFFSET_BOX_TOUCHED * GetTouchAreaSpeedFactor();

    /// <summary>All fingers, once a frame.</summary>
    public virtual void HandleTouch()
    {
        if (LevelController.ins?.isBotPlay != true)
            Fingers.Step();
    }

    /// <summary>A press that hit no note.</summary>
    /// <param name="touched">What other fingers hit in this frame.</param>
    public virtual void HandleTouch(Vector2 point, List<GameObject> touched, bool isSlide)
    {
        if (!IsPressLine(point.X, point.Y))
            return;
        int lane = GetLanePress(point.X, 0);
        if (LuckyItemManager.ins?.HandleTouch(SnapToPerfectLine(point), isNoteDownToUp) == true)
        {
            PlayTouchAnim(lane, isNoteDownToUp);
            return;
        }
        if (touched.Count > 0)
            return;
        if (isSlide || !HasPlayerBoxInTouchZone())
        {
            PlayTouchAnimMiss(lane, isNoteDownToUp);
            return;
        }
        PlayRecord.AddPressedLane(lane);
        if (lane >= 0 && lane < defaulBoxPos.Length && !HasPassedUntouchedBox(point))
            MissPressButton(lane, isNoteDownToUp);
    }

    /// <summary>The notes that a touch may mean, the best one first. The next call uses the same list.</summary>
    /// <param name="isHolding">Only notes that can be held.</param>
    /// <param name="isStrict">Only notes right under the finger that were not touched yet.</param>
    public virtual List<BoxBase> GetBoxTouched(Vector2 point, bool isHolding, bool isStrict) =>
        BoxFinder.Find(SnapToPerfectLine(point), isHolding, isStrict);

    /// <param name="allowTouched">Notes that are held already count too.</param>
    public virtual bool IsTouchOnBox(
        Vector2 point,
        BoxBase box,
        bool allowTouched,
        bool isStrict
    ) =>
        IsTouchable(point, box, allowTouched && !isStrict)
        && IsInReach(point, box, HalfBoxWidth, HalfBox, Reach(box));

    /// <inheritdoc cref="IsTouchOnBox"/>
    public virtual bool IsTouchNearBox(
        Vector2 point,
        BoxBase box,
        bool allowTouched,
        bool isStrict
    ) =>
        IsTouchable(point, box, allowTouched && !isStrict)
        && IsInReach(point, box, NearBoxWidth, TouchReach, MathF.Max(TouchReach, Reach(box)));

    /// <summary>The point in the lanes that a touch stands for; none where it stands for none.</summary>
    /// <param name="touch">In screen points.</param>
    public Vector2? FindTouchedPoint(Vector2 touch) =>
        IsWide ? WideTouch.FindPoint(this, touch) : mainCamera.ScreenToWorld(touch);

    /// <summary>A touch counts for its whole lane, at whatever height it is.</summary>
    public virtual Vector2 SnapToPerfectLine(Vector2 point) =>
        point with
        {
            Y = GetPerfectAreaPosition(isNoteDownToUp).Y,
        };

    /// <summary>The nearest lane; -1 when there are none.</summary>
    public virtual int GetLanePress(float x, int finger)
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

    public virtual bool IsPointInColliders(List<BoxCollider> colliders, Vector2 point)
    {
        foreach (var collider in colliders)
        {
            var distance = Vector2.Abs(point - collider.Bounds.Center) * 2;
            if (distance.X < collider.Bounds.Width && distance.Y < collider.Bounds.Height)
                return true;
        }
        return false;
    }

    /// <summary>Whether fingers may slide from lane to lane.</summary>
    public virtual bool IsMultiTouchEnabled() => true;

    /// <summary>Notes of the player are in the lanes.</summary>
    public virtual bool HasPlayerBoxInTouchZone()
    {
        float first = MathF.Min(topLinePosition.Y, bottomLinePosition.Y);
        float last = MathF.Max(topLinePosition.Y, bottomLinePosition.Y);
        return BoxFinder
            .All()
            .Any(box =>
                !box.isOpponent
                && box.isMustTouch
                && first <= box.boxPosition.Y
                && box.boxPosition.Y <= last
            );
    }

    /// <summary>A note of the player is about to count as missed, so that a late press is not punished as well.</summary>
    public bool HasPassedUntouchedBox(Vector2 point)
    {
        var passed = BoxFinder
            .All()
            .FirstOrDefault(box =>
                !box.isOpponent && !box.isTouched && box.isMustTouch && IsBoxPassTouchArea(box)
            );
        if (passed != null)
            DebugLog.Log("have box miss press " + passed.GameObject.Name);
        return passed != null;
    }

    public void PushObjectPreventTouchDown(BoxCollider blocker) =>
        Push(Fingers.touchDownBlockers, blocker);

    public void PushObjectPreventTouchUp(BoxCollider blocker) =>
        Push(Fingers.touchUpBlockers, blocker);

    public void RemoveObjectPreventTouchDown(BoxCollider blocker) =>
        Fingers.touchDownBlockers.Remove(blocker);

    public void RemoveObjectPreventTouchUp(BoxCollider blocker) =>
        Fingers.touchUpBlockers.Remove(blocker);

    /// <param name="allowTouched">Also when it was hit already.</param>
    protected virtual bool IsTouchable(Vector2 point, BoxBase box, bool allowTouched) =>
        !box.isOpponent && (allowTouched || !box.isTouched);

    /// <summary>Whether a note is that near to a touch. A finger on a long note stays on it until the note ends.</summary>
    /// <param name="early">How far it may still be from the line.</param>
    /// <param name="late">How far it may be past it.</param>
    protected static bool IsInReach(
        Vector2 point,
        BoxBase box,
        float width,
        float early,
        float late
    )
    {
        float past = Past(box, point.Y);
        return MathF.Abs(point.X - box.boxPosition.X) <= width
            && -early <= past
            && (past <= late || box.IsHeld);
    }

    private static void Push(List<BoxCollider> blockers, BoxCollider blocker)
    {
        if (!blockers.Contains(blocker))
            blockers.Add(blocker);
    }
}
