using Lanternfall.Engine.Input;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Simulator;

/// <summary>
/// Every press, wherever it is, means the player's next note. Keys count as further fingers, one for each lane.
/// </summary>
/// <param name="press">Told the note, the finger and where it is.</param>
internal sealed class NextNoteFingers(GameController game, Action<BoxBase, int, Vector2> press)
{
    private const int FirstKey = Touches.Most;

    private readonly BoxFinder boxes = new(game);
    private readonly bool[] heldKeys = new bool[GameInputManager.Lanes];

    private float Line => game.GetPerfectAreaPosition(isRising: false).Y;

    public void ListenToKeys()
    {
        GameInputManager.Instance.OnLanePressed += PressKey;
        GameInputManager.Instance.OnLaneReleased += ReleaseKey;
    }

    public void StopListening()
    {
        GameInputManager.Instance.OnLanePressed -= PressKey;
        GameInputManager.Instance.OnLaneReleased -= ReleaseKey;
    }

    /// <summary>Once a frame.</summary>
    /// <param name="waitingLine">A note that nobody has touched lets the song wait as soon as it is so far behind its line.</param>
    public void Step(float waitingLine)
    {
        if (GameController.IsSelfPlaying)
            return;
        foreach (var touch in game.World.Input.Touches)
            if (touch.Phase == TouchPhase.Began && !game.World.Presses.Holds(touch))
                Press(touch.FingerId, game.mainCamera.ScreenToWorld(touch.Position));
        foreach (var box in Find(box => box.isTouched))
            if (IsDown(box.touchIndex))
                game.HandleLongTouchedOnNote(box, box.touchIndex, box.boxPosition);
            else
                game.HandleTouchEndOnNote(box, box.touchIndex);
        if (Find(box => !box.isTouched).Exists(box => game.IsBoxOverLine(box, waitingLine)))
            game.PauseTutorial();
    }

    private void PressKey(int lane)
    {
        // The same press may be told twice.
        bool isNew = !heldKeys[lane];
        heldKeys[lane] = true;
        bool isListening = game.isPlaying() || game.gameState == GameState.PAUSE_TUTORIAL;
        if (isNew && isListening && !GameController.IsSelfPlaying)
            Press(FirstKey + lane, game.defaulBoxPos[lane].Position with { Y = Line });
    }

    private void ReleaseKey(int lane) => heldKeys[lane] = false;

    private void Press(int finger, Vector2 point)
    {
        if (Find(box => !box.isTouched && IsFreeFor(box, finger)) is not [var next, ..])
            return;
        game.PlayRecord.AddPressedLane(game.GetLanePress(point.X, finger));
        press(next, finger, point);
    }

    /// <summary>A finger keeps the note that it meant, even where it could not hit it.</summary>
    private bool IsFreeFor(BoxBase box, int finger) =>
        box.touchIndex < 0 || box.touchIndex == finger || !IsDown(box.touchIndex);

    private bool IsDown(int finger) =>
        finger >= FirstKey
            ? heldKeys[finger - FirstKey]
            : game.World.Input.Touches.Any(touch => touch.FingerId == finger && touch.IsDown);

    /// <summary>The player's notes on their way, wherever they are, the first one first.</summary>
    private List<BoxBase> Find(Func<BoxBase, bool> isMeant) =>
        [
            .. boxes
                .All()
                .Where(box => !box.isOpponent && !box.IsTouchEnd && isMeant(box))
                .OrderBy(box => box.noteStartTime),
        ];
}
