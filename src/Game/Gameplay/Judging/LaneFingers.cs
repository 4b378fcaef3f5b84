using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Turns the fingers on the screen into presses, holds and releases of notes. The mouse is one of them.</summary>
internal sealed class LaneFingers(GameController game)
{
    private const int MAX_FINGER_ID = 19;

    /// <summary>The notes that were under a finger in the last frame.</summary>
    internal List<GameObject> heldBoxObjects = [];

    /// <summary>The lane that each finger pressed last; -1 for none.</summary>
    internal readonly int[] fingerLanes = [.. Enumerable.Repeat(-1, MAX_FINGER_ID + 1)];

    /// <summary>A touch that begins in one of them is meant for something else.</summary>
    internal readonly List<BoxCollider> touchDownBlockers = [];

    /// <summary>The same for touches that end there.</summary>
    internal readonly List<BoxCollider> touchUpBlockers = [];

    /// <summary>What fingers are on in this frame.</summary>
    private List<GameObject> touched = [];

    public void Step()
    {
        var touches = game.World.Input.Touches;
        touched.Clear();
        bool isAnyDown = false;
        for (int i = 0; i < touches.Count; i++)
        {
            isAnyDown |= touches[i].IsDown;
            if (!game.World.Presses.Holds(touches[i]))
                Follow(touches[i], i);
        }
        LetGoOfOthers();
        (heldBoxObjects, touched) = (touched, heldBoxObjects);
        if (!isAnyDown)
            ClearBlockers();
    }

    private void Follow(Touch touch, int index)
    {
        var seen = game.mainCamera.ScreenToWorld(touch.Position);
        var blockers = touch.IsDown ? touchDownBlockers : touchUpBlockers;
        if (
            game.IsPointInColliders(blockers, seen)
            || game.FindTouchedPoint(touch.Position) is not { } point
        )
            return;
        if (touch.Phase == TouchPhase.Began)
            Press(touch, 0, point, isSlide: false);
        else if (!touch.IsDown)
            Release(index, point);
        else if (!Hold(index, point) && HasChangedLane(touch, point))
            Press(touch, index, point, isSlide: true);
    }

    private void Press(Touch touch, int index, Vector2 point, bool isSlide)
    {
        int lane = game.GetLanePress(point.X, touch.FingerId);
        if (game.GetBoxTouched(point, isHolding: false, isStrict: false) is [var box, ..])
        {
            game.PlayRecord.AddPressedLane(lane);
            game.HandleTouchOnNote(box, index, point, point);
            touched.Add(box.GameObject);
        }
        game.HandleTouch(point, touched, isSlide);
        fingerLanes[touch.FingerId] = lane;
    }

    /// <summary>Answers false when there is no long note in the finger's lane.</summary>
    private bool Hold(int index, Vector2 point)
    {
        bool isHolding = false;
        foreach (var box in game.GetBoxTouched(point, isHolding: true, isStrict: false))
        {
            if (!box.IsHeld)
                continue;
            isHolding = true;
            game.HandleLongTouchedOnNote(box, index, point);
            touched.Add(box.GameObject);
        }
        return isHolding;
    }

    private bool HasChangedLane(Touch touch, Vector2 point) =>
        game.IsMultiTouchEnabled()
        && fingerLanes[touch.FingerId] != game.GetLanePress(point.X, touch.FingerId);

    private void Release(int index, Vector2 point)
    {
        foreach (var box in game.GetBoxTouched(point, isHolding: false, isStrict: true))
            game.HandleTouchEndOnNote(box, index);
    }

    /// <summary>A note that no finger is on any more is let go, even if the finger left during a pause.</summary>
    private void LetGoOfOthers()
    {
        foreach (var held in heldBoxObjects)
            if (held.Exists() && held.Get<BoxBase>() is { } box && !IsTouched(box.boxID))
                box.touchEnd();
    }

    private bool IsTouched(int boxId)
    {
        foreach (var one in touched)
            if (one.Get<BoxBase>()?.boxID == boxId)
                return true;
        return false;
    }

    private void ClearBlockers()
    {
        touchDownBlockers.Clear();
        touchUpBlockers.Clear();
    }
}
