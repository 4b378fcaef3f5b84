/*
 * Hands lane presses and releases from the input manager to the controller's fingers, which keep
 * them for the frame's look at the lanes. A routine begun in the first frame subscribes once the
 * lanes are ready; destruction unsubscribes.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Lets keys and game pads play a song: <see cref="LaneFingers"/> hear which lanes they press.</summary>
public sealed class GameControllerHandler : Component
{
    private const float StartDelay = 1;

    private GameController gameController = null!;

    protected override void OnWake() => gameController = Get<GameController>()!;

    protected override void OnFirstFrame() => StartRoutine(InitializeWhenReady());

    protected override void OnDestroyed()
    {
        // Removing a handler that was never added does nothing, so this also holds when the
        // routine stopped early.
        GameInputManager.Instance.OnLanePressed -= OnLaneInputPressed;
        GameInputManager.Instance.OnLaneReleased -= OnLaneInputReleased;
    }

    private IEnumerator InitializeWhenReady()
    {
        yield return Wait.Seconds(StartDelay);
        yield return Wait.Until(() => gameController.TapAreas.Falling.Row != null);
        // Lane numbers serve as indexes into lane positions, so with too few of them keys stay
        // unheard.
        if (gameController.defaulBoxPos.Length < GameInputManager.Lanes)
        {
            Log.Error("Default box positions not found or insufficient count");
            yield break;
        }
        GameInputManager.Instance.OnLanePressed += OnLaneInputPressed;
        GameInputManager.Instance.OnLaneReleased += OnLaneInputReleased;
        Log.Info("Game Controller Handler initialized");
    }

    private void OnLaneInputPressed(int lane) =>
        gameController.Fingers.PressKey(lane, isUpper: false, GameInputManager.Instance.ToldTime);

    /// <summary>
    /// A release whose press came before subscribing finds a count of 0 and is ignored.
    /// </summary>
    private void OnLaneInputReleased(int lane) =>
        gameController.Fingers.ReleaseKey(lane, isUpper: false, GameInputManager.Instance.ToldTime);
}
