using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Notes;

/// <summary>
/// Lets keys and game pads play a song: a press of a lane hits its nearest note, and holds it until the release.
/// </summary>
[RunOrder(frame: 11)]
public sealed class GameControllerHandler : Component
{
    private const int Lanes = GameInputManager.Lanes;
    private const float StartDelay = 1;

    /// <summary>A pad may tell the same press twice. One after a release is another one.</summary>
    private const float PressRepeatWindow = 0.1f;
    private const float MissRepeatWindow = 0.5f;

    private readonly double[] lastPressTimes = Never();
    private readonly double[] lastMissTimes = Never();

    /// <summary>How many presses of a lane wait for their release. They go on through a pause.</summary>
    private readonly int[] openPresses = new int[Lanes];

    /// <summary>The long notes that are held, by lane.</summary>
    private readonly BoxBase?[] heldBoxes = new BoxBase?[Lanes];
    private readonly List<GameObject> nothing = [];
    private GameController gameController = null!;

    /// <summary>Like fingers, keys do nothing while the game plays by itself, or behind the pause of a lesson.</summary>
    private bool IsListening =>
        gameController
            is { AreLanesCovered: false, gameState: GameState.PLAYING }
                or {
                    AreLanesCovered: false,
                    gameState: GameState.PAUSE_TUTORIAL,
                    canTouchedNote: true
                }
        && LevelController.ins?.isBotPlay != true;

    protected override void OnWake() => gameController = Get<GameController>()!;

    protected override void OnFirstFrame() => StartRoutine(InitializeWhenReady());

    protected override void OnFrame()
    {
        if (!IsListening)
            return;
        for (int lane = 0; lane < Lanes; lane++)
            if (heldBoxes[lane] is { } box)
                Hold(box, lane);
    }

    protected override void OnDestroyed()
    {
        GameInputManager.Instance.OnLanePressed -= OnLaneInputPressed;
        GameInputManager.Instance.OnLaneReleased -= OnLaneInputReleased;
    }

    private static double[] Never() => [.. Enumerable.Repeat(double.NegativeInfinity, Lanes)];

    private IEnumerator InitializeWhenReady()
    {
        yield return Wait.Seconds(StartDelay);
        yield return Wait.Until(() => gameController.TapAreas.Falling.Row != null);
        if (gameController.defaulBoxPos.Length < Lanes)
        {
            Log.Error("Default box positions not found or insufficient count");
            yield break;
        }
        GameInputManager.Instance.OnLanePressed += OnLaneInputPressed;
        GameInputManager.Instance.OnLaneReleased += OnLaneInputReleased;
        Log.Info("Game Controller Handler initialized");
    }

    private void OnLaneInputPressed(int lane)
    {
        openPresses[lane]++;
        if (IsListening && IsLongAgo(lastPressTimes, lane, PressRepeatWindow))
            Guard.Run(Press, lane);
    }

    private void OnLaneInputReleased(int lane)
    {
        openPresses[lane] = Math.Max(openPresses[lane] - 1, 0);
        lastPressTimes[lane] = double.NegativeInfinity;
    }

    private void Press(int lane)
    {
        var point = new Vector2(
            gameController.defaulBoxPos[lane].Position.X,
            gameController.GetPerfectAreaPosition(gameController.isNoteDownToUp).Y
        );
        if (!TouchNote(lane, point))
            gameController.HandleTouch(point, nothing, isSlide: false);
    }

    private bool TouchNote(int lane, Vector2 point)
    {
        var boxes = gameController.GetBoxTouched(point, isHolding: false, isStrict: false);
        bool isEmpty = boxes.Count == 0 && LuckyItemManager.ins?.IsWaitingAt(point) != true;
        if (isEmpty && IsLongAgo(lastMissTimes, lane, MissRepeatWindow))
            gameController.MissPressButton(lane, false);
        if (
            boxes.Find(box => box.lane == lane && !box.isOpponent && !box.isTouched)
            is not { } found
        )
            return false;
        gameController.PlayRecord.AddPressedLane(lane);
        gameController.HandleTouchOnNote(found, 0, point, point);
        heldBoxes[lane] = found.isTouched ? found : null;
        return true;
    }

    private void Hold(BoxBase box, int lane)
    {
        if (openPresses[lane] > 0 && !box.IsTouchEnd)
        {
            gameController.HandleLongTouchedOnNote(box, 0, box.boxPosition);
            return;
        }
        heldBoxes[lane] = null;
        gameController.HandleTouchEndOnNote(box, 0);
    }

    /// <summary>Whether something of the lane happened so long ago; if so, it happens now.</summary>
    private bool IsLongAgo(double[] times, int lane, float seconds)
    {
        if (Clock.GameTime - times[lane] < seconds)
            return false;
        times[lane] = Clock.GameTime;
        return true;
    }
}
