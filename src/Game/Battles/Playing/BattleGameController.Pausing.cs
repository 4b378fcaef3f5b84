using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Battles;

/// <summary>Who minimises the window has a moment to come back, and so has a foe. All pauses of a foe count together.</summary>
public sealed partial class BattleGameController
{
    /// <summary>The player was away for too long.</summary>
    public GameObject matchDisconnection = null!;
    public GameObject matchFoeDisconnection = null!;
    public GameObject matchFoePaused = null!;

    private BattleState battleState;
    private OneShotTimer? readyTimer;
    private OneShotTimer? foePauseTimer;

    /// <summary>When the player went away; none while he is there.</summary>
    private double? pausedAt;

    /// <summary>Who has come back hears the song counted in again: he is in the middle of it all the same.</summary>
    private bool IsBeingSung =>
        gameState is GameState.PLAYING or GameState.PAUSE
        || (gameState == GameState.PREPARING && isUnderWay);

    protected override void OnApplicationPaused()
    {
        if (Battle.IsTrainingMatch || battleState != BattleState.Normal || !IsBeingSung)
            return;
        pausedAt = Clock.Uptime;
        PauseGame();
        if (IsLive)
            MatchMaking?.PauseGame(RoomId, Battle.Player.playerId);
        if (Battle.IsInvitationMatch)
            DebugLog.Log("Player paused invitation match - no crown penalty will be applied.");
        else
            SaveAbandonedGame();
    }

    protected override void OnApplicationResumed()
    {
        if (pausedAt is not { } since)
            return;
        pausedAt = null;
        if (Clock.Uptime - since > GameConfig.Online.PAUSE_GAME_TIMEOUT_SECONDS)
        {
            UpdateBattleState(BattleState.Disconnected);
            DebugLog.Log(
                "Player didn't return in time. Crown penalty will be applied on next login."
            );
            return;
        }
        DebugLog.Log("Player returned in time. Clearing abandoned game information.");
        Storage.ClearAbandonedGame();
        ResumeGame();
        if (IsLive)
            MatchMaking?.ResumeGame(RoomId, Battle.Player.playerId);
    }

    private void UpdateBattleState(BattleState state)
    {
        battleState = state;
        matchDisconnection.SetActive(state == BattleState.Disconnected);
        matchFoeDisconnection.SetActive(state == BattleState.FoeDisconnected);
        matchFoePaused.SetActive(state == BattleState.FoePauseGame);
    }

    private void OnFoePauseGame()
    {
        if (!CanHearFoe("OnFoePauseGame", "pause request"))
            return;
        PauseGame();
        foePauseTimer!.Run();
        UpdateBattleState(BattleState.FoePauseGame);
    }

    private void OnFoeResumeGame()
    {
        if (
            !CanHearFoe("OnFoeResumeGame", "resume request")
            || battleState != BattleState.FoePauseGame
        )
            return;
        ResumeGame();
        foePauseTimer!.Pause();
        UpdateBattleState(BattleState.Normal);
    }

    private void OnFoeQuitGame()
    {
        if (CanHearFoe("OnFoeQuitGame", "quit request"))
            EndWithoutFoe();
    }

    private void OnFoePauseGameTimeout()
    {
        if (CanHearFoe("OnFoePauseGameTimeout", "timeout"))
            EndWithoutFoe();
    }

    private bool CanHearFoe(string handler, string what)
    {
        if (!isMapLoaded)
            DebugLog.Log($"{handler}: Game not fully initialized yet, ignoring {what}");
        return isMapLoaded && !isOver && battleState != BattleState.Disconnected;
    }

    /// <summary>Nobody wins, and the one who has stayed loses nothing.</summary>
    private void EndWithoutFoe()
    {
        isOver = true;
        PauseGame();
        gameState = GameState.PRE_GAME_OVER;
        waitingForOpponentText.SetActive(false);
        UpdateBattleState(BattleState.FoeDisconnected);
    }
}
