using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Simulator;

/// <summary>Every press is the next note. The song goes on to it, or has waited for it.</summary>
public sealed partial class CharacterTestSimulatorGameController
{
    /// <summary>A note waits as soon as it is so near to its pad, below 0 above it.</summary>
    public float pauseLineOffset = -0.2f;

    private readonly NextNoteFingers fingers;

    public CharacterTestSimulatorGameController() => fingers = new(this, Press);

    public override void HandleTouch() => fingers.Step(pauseLineOffset);

    public override void HandleTouchOnNote(
        BoxBase box,
        int touchIndex,
        Vector2 point,
        Vector2 touchPoint
    )
    {
        box.touchIndex = touchIndex;
        box.Hit();
        lastTouchedBox = box;
        ResumeTutorial();
    }

    /// <summary>Below the pads there is no room.</summary>
    public override bool IsWordAboveLine(BoxBase box) => true;

    public override void HandleTouchSuccessNote(BoxBase box) { }

    public override void MissNote(
        int boxId,
        int lane,
        int combinedNotes,
        int damage,
        string noteTag
    )
    {
        Score.EndCombo();
        PauseTutorial();
    }

    public override Vector2? FindTouchedPoint(Vector2 touch) => mainCamera.ScreenToWorld(touch);

    private void Press(BoxBase next, int finger, Vector2 point)
    {
        pressedPad = GetLanePress(point.X, finger);
        HandleTouchOnNote(next, finger, point, point);
        pressedPad = null;
        if (musicController!.GetCurrentTimePlay() < next.noteStartTime)
            Jumps.GoOnTo(next.noteStartTime);
    }
}
