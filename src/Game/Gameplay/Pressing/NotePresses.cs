using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Turns what is pressed into notes that are hit, held and let go, or into wrong presses.</summary>
internal sealed class NotePresses(GameController game)
{
    /// <summary>The notes that somebody was on in the last frame.</summary>
    internal List<GameObject> heldBoxObjects = [];

    /// <summary>The lane that each finger pressed last; -1 for none.</summary>
    internal readonly int[] fingerLanes = [.. Enumerable.Repeat(-1, LaneFingers.Most)];

    /// <summary>The notes that somebody is on in this frame.</summary>
    private List<GameObject> touched = [];

    /// <summary>The notes that were pressed in this frame. Nobody is blamed for a press beside them.</summary>
    private readonly List<GameObject> pressed = [];

    /// <summary>To be called once a frame.</summary>
    public void Step()
    {
        touched.Clear();
        pressed.Clear();
        foreach (var press in game.Fingers.Look())
            Follow(press);
        LetGoOfOthers();
        (heldBoxObjects, touched) = (touched, heldBoxObjects);
    }

    /// <summary>What a press does beside hitting a note: it may take a lucky item, or be a mistake.</summary>
    /// <param name="pressed">Notes that this press and others met in this frame. Where there are any, it is no mistake.</param>
    public void PressBeside(Vector2 point, List<GameObject> pressed, bool isSlide)
    {
        if (!game.IsPressLine(point.X, point.Y))
            return;
        int lane = game.GetLanePress(point.X, 0);
        bool isRising = game.isNoteDownToUp;
        if (LuckyItemManager.ins?.HandleTouch(game.SnapToPerfectLine(point), isRising) == true)
        {
            game.PlayTouchAnim(lane, isRising);
            return;
        }
        if (pressed.Count > 0)
            return;
        if (isSlide || !game.BoxFinder.IsAnyInLanes())
        {
            game.PlayTouchAnimMiss(lane, isRising);
            return;
        }
        game.PlayRecord.AddPressedLane(lane);
        if (lane >= 0 && lane < game.defaulBoxPos.Length && !game.BoxFinder.HasPassed(point))
            game.MissPressButton(lane, isRising);
    }

    private void Follow(in LanePress press)
    {
        if (press.Phase is TouchPhase.Moved or TouchPhase.Stationary)
        {
            if (!Hold(press) && HasChangedLane(press))
                Press(press, isSlide: true);
            return;
        }
        using var then = game.Moment.At(press.Time);
        if (press.IsDown)
            Press(press, isSlide: false);
        Hold(press);
    }

    private void Press(in LanePress press, bool isSlide)
    {
        int lane = game.GetLanePress(press.Point.X, press.Finger);
        if (game.GetBoxTouched(press.Point, isHolding: false, isStrict: false) is [var box, ..])
        {
            game.PlayRecord.AddPressedLane(lane);
            game.HandleTouchOnNote(box, press.Finger, press.Point, press.Point);
            touched.Add(box.GameObject);
            pressed.Add(box.GameObject);
        }
        // Who holds a note with one finger may touch another lane with the next one; keys are less forgiving.
        game.HandleTouch(press.Point, press.Lane == null ? touched : pressed, isSlide);
        fingerLanes[press.Finger] = lane;
    }

    /// <summary>Answers false when there is no long note in the finger's lane. One that is lifted held it until then.</summary>
    private bool Hold(in LanePress press)
    {
        bool isHolding = false;
        foreach (var box in game.GetBoxTouched(press.Point, isHolding: true, isStrict: false))
        {
            if (!box.IsHeld)
                continue;
            isHolding = true;
            game.HandleLongTouchedOnNote(box, press.Finger, press.Point);
            if (press.IsDown)
                touched.Add(box.GameObject);
        }
        return isHolding;
    }

    private bool HasChangedLane(in LanePress press) =>
        game.IsMultiTouchEnabled()
        && fingerLanes[press.Finger] != game.GetLanePress(press.Point.X, press.Finger);

    /// <summary>A note that nobody is on any more is let go, even if the finger left during a pause.</summary>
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
}
