using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Notes.Input;
using Lanternfall.Game.Notes.Skills;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Simulator;

/// <summary>Every press is the next note. The song goes on to it, or has waited for it.</summary>
public sealed partial class CharacterTestSimulatorGameController
{
    /// <summary>Keys count as further fingers, one for each lane.</summary>
    private const int FirstKey = Touches.Most;

    /// <summary>A note waits as soon as it is so near to its pad, below 0 above it.</summary>
    public float pauseLineOffset = -0.2f;

    private readonly bool[] heldKeys = new bool[GameInputManager.Lanes];

    private static bool IsPlayedByItself =>
        LevelController.ins?.isBotPlay == true || AutoPlaySkill.TRIGGERED_AUTO_PLAY;

    public override void HandleTouch()
    {
        if (IsPlayedByItself)
            return;
        foreach (var touch in World.Input.Touches)
            if (touch.Phase == TouchPhase.Began && !World.Presses.Holds(touch))
                Press(touch.FingerId, mainCamera.ScreenToWorld(touch.Position));
        foreach (var box in GetTouchedBoxes(isHeld: true))
            if (IsDown(box.touchIndex))
                HandleLongTouchedOnNote(box, box.touchIndex, box.boxPosition);
            else
                HandleTouchEndOnNote(box, box.touchIndex);
        CheckNotesPassedLine();
    }

    public override void HandleTouchOnNote(
        BoxBase box,
        int touchIndex,
        Vector2 point,
        Vector2 touchPoint
    )
    {
        box.touchIndex = touchIndex;
        float line = GetPerfectAreaPosition(isRising: false).Y;
        box.touchedBox(line - box.boxPosition.Y, boxsContainer.Transform.LocalPosition.Y);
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
        comboCount = 0;
        PauseTutorial();
    }

    protected override void ListenToKeys()
    {
        GameInputManager.Instance.OnLanePressed += PressKey;
        GameInputManager.Instance.OnLaneReleased += ReleaseKey;
    }

    private void PressKey(int lane)
    {
        // The same press may be told twice.
        bool isNew = !heldKeys[lane];
        heldKeys[lane] = true;
        bool isListening = isPlaying() || gameState == GameState.PAUSE_TUTORIAL;
        if (isNew && isListening && !IsPlayedByItself)
            Press(FirstKey + lane, defaulBoxPos[lane].Position);
    }

    private void ReleaseKey(int lane) => heldKeys[lane] = false;

    private void Press(int touchIndex, Vector2 point)
    {
        if (GetTouchedBoxes(isHeld: false) is not [var next, ..])
            return;
        PlayRecord.AddPressedLane(GetLanePress(point.X, touchIndex));
        HandleTouchOnNote(next, touchIndex, point, point);
        if (musicController!.GetCurrentTimePlay() < next.noteStartTime)
            GoOnTo(next.noteStartTime);
    }

    private void GoOnTo(float time)
    {
        musicController!.SetTimePlayMusic(time);
        pauseCountdownLeft = 0;
        ReadNoteClock();
        MoveBoxesContainer();
    }

    private bool IsDown(int touchIndex) =>
        touchIndex >= FirstKey
            ? heldKeys[touchIndex - FirstKey]
            : World.Input.Touches.Any(touch => touch.FingerId == touchIndex && touch.IsDown);

    /// <summary>The player's notes on their way, wherever they are, the first one first.</summary>
    /// <param name="isHeld">Those that somebody holds; else those that nobody has touched.</param>
    private List<BoxBase> GetTouchedBoxes(bool isHeld) =>
        [
            .. BoxFinder
                .All()
                .Where(box => !box.isOpponent && box.isTouched == isHeld && !box.IsTouchEnd)
                .OrderBy(box => box.Transform.LocalPosition.Y),
        ];

    /// <summary>The song waits for whoever is late.</summary>
    private void CheckNotesPassedLine()
    {
        if (GetTouchedBoxes(isHeld: false).Exists(box => IsBoxOverLine(box, pauseLineOffset)))
            PauseTutorial();
    }
}
