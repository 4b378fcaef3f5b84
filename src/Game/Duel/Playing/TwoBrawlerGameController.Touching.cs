using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Duel;

/// <summary>Which note a finger means: one of the half that it is in.</summary>
public sealed partial class TwoBrawlerGameController
{
    public override bool IsPressLine(float x, float y) => true;

    /// <summary>Where two play, a finger that slides is no press.</summary>
    public override bool IsMultiTouchEnabled() => false;

    public override Vector2 SnapToPerfectLine(Vector2 point) =>
        point with
        {
            Y = GetPerfectAreaPosition(IsUpper(point)).Y,
        };

    /// <summary>Single notes can be hit until they count as missed.</summary>
    public override bool IsTouchNearBox(
        Vector2 point,
        BoxBase box,
        bool allowTouched,
        bool isStrict
    )
    {
        float late = Reach(box) + (box.IsLongNote() ? 0 : TouchReach);
        return IsTouchable(point, box, allowTouched && !isStrict)
            && IsInReach(point, box, NearBoxWidth, TouchReach, late);
    }

    public override void HandleTouchOnNote(
        BoxBase box,
        int touchIndex,
        Vector2 point,
        Vector2 touchPoint
    )
    {
        var container = GetBoxsContainer(box.isNoteDownToUp).Transform;
        box.touchedBox(LineOf(box) - box.boxPosition.Y, container.LocalPosition.Y);
        lastTouchedBox = box;
    }

    /// <summary>A press beside all notes counts as a miss, unless a note of that half is about to be one.</summary>
    /// <param name="touched">What anybody has touched in this frame: then nobody is blamed.</param>
    public override void HandleTouch(Vector2 point, List<GameObject> touched, bool isSlide)
    {
        int lane = GetLanePress(point.X, 0);
        if (touched.Count == 0 && lane >= 0 && !HasBoxPassedTouchArea(IsUpper(point)))
            MissPressButton(lane, IsUpper(point));
    }

    /// <summary>The point is on the line of its half already.</summary>
    protected override bool IsTouchable(Vector2 point, BoxBase box, bool allowTouched) =>
        box.isNoteDownToUp == IsUpper(point)
        && (!box.isTouched || allowTouched && !box.isTouchEnded);

    /// <summary>The middle of the screen belongs to the upper half.</summary>
    private static bool IsUpper(Vector2 point) => point.Y >= 0;

    private bool HasBoxPassedTouchArea(bool isUpper)
    {
        foreach (var box in BoxFinder.All())
        {
            if (box.isNoteDownToUp != isUpper || box.isTouched || !IsBoxPassTouchArea(box))
                continue;
            DebugLog.Log("have box miss press " + box.GameObject.Name);
            return true;
        }
        return false;
    }
}
