using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>
/// Who minimises the window has a moment to come back, and so has a foe. All pauses of a foe count together, with the counting
/// in that follows them.
/// </summary>
public sealed partial class BattleGameController
{
    /// <summary>The player was away for too long.</summary>
    public GameObject matchDisconnection = null!;
    public GameObject matchFoeDisconnection = null!;
    public GameObject matchFoePaused = null!;
    public GameObject matchConnectionLost = null!;

    private BattleState battleState;
    private OneShotTimer? readyTimer;
    private OneShotTimer? foePauseTimer;

    /// <summary>The foe has held up the battle for as long as he may. When he does it again, it is over.</summary>
    private bool isFoesTimeUp;

    /// <summary>When the player went away; none while he is there.</summary>
    private double? pausedAt;

    /// <summary>Who has come back hears the song counted in again: he is in the middle of it all the same.</summary>
    private bool IsBeingSung =>
        gameState is GameState.PLAYING or GameState.PAUSE
        || (gameState == GameState.PREPARING && NoteClock.IsRunning);

    protected override void OnApplicationPaused()
    {
        if (Battle.IsTrainingMatch || battleState != BattleState.Normal || !IsBeingSung)
            return;
        pausedAt = Clock.Uptime;
        PauseGame();
        if (IsLive)
            MatchMaking?.PauseGame(RoomId, Battle.Player.playerId);
    }

    protected override void OnApplicationResumed()
    {
        if (pausedAt is not { } since)
            return;
        pausedAt = null;
        if (isOver)
            return;
        if (Clock.Uptime - since > GameConfig.Online.PAUSE_GAME_TIMEOUT_SECONDS)
        {
            UpdateBattleState(BattleState.Disconnected);
            DebugLog.Log(
                "Player didn't return in time. Crown penalty will be applied on next login."
            );
            return;
        }
        DebugLog.Log("Player returned in time.");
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
        matchConnectionLost.SetActive(state == BattleState.ConnectionLost);
    }

    private void OnFoePauseGame()
    {
        if (!CanHearFoe("OnFoePauseGame", "pause request"))
            return;
        PauseGame();
        foePauseTimer!.Run();
        UpdateBattleState(BattleState.FoePauseGame);
        if (isFoesTimeUp)
            GiveUpOnFoe();
    }

    private void OnFoeResumeGame()
    {
        if (
            !CanHearFoe("OnFoeResumeGame", "resume request")
            || battleState != BattleState.FoePauseGame
        )
            return;
        ResumeGame();
        UpdateBattleState(BattleState.Normal);
    }

    /// <summary>He is waited for until the notes move again.</summary>
    private void StopWaitingForFoe()
    {
        if (battleState == BattleState.Normal && isPlaying())
            foePauseTimer?.Pause();
    }

    private void OnFoeQuitGame()
    {
        if (isWaitingForResult || CanHearFoe("OnFoeQuitGame", "quit request"))
            EndWithoutFoe(BattleState.FoeDisconnected);
    }

    /// <summary>After the last note, too: a server that has forgotten the battle cannot tell who has won.</summary>
    private void OnConnectionLost()
    {
        if (isWaitingForResult || CanHearFoe("OnConnectionLost", "end of the connection"))
            EndWithoutFoe(BattleState.ConnectionLost);
    }

    private void OnFoePauseGameTimeout()
    {
        isFoesTimeUp = true;
        if (
            CanHearFoe("OnFoePauseGameTimeout", "timeout")
            && battleState == BattleState.FoePauseGame
        )
            GiveUpOnFoe();
    }

    /// <summary>He hears of it, so that the battle ends for both in the same way.</summary>
    private void GiveUpOnFoe()
    {
        TellQuit();
        EndWithoutFoe(BattleState.FoeDisconnected);
    }

    private bool CanHearFoe(string handler, string what)
    {
        if (!Loading.IsDone)
            DebugLog.Log($"{handler}: Game not fully initialized yet, ignoring {what}");
        return Loading.IsDone && !isOver && battleState != BattleState.Disconnected;
    }

    /// <summary>Nobody wins, and the one who has stayed loses nothing.</summary>
    private void EndWithoutFoe(BattleState why)
    {
        isOver = true;
        // Nobody is asked any more whether to leave.
        CommonPopup.ins.Hide();
        isWaitingForResult = false;
        endSongTimer?.Pause();
        waitingForResult.SetActive(false);
        Storage.ClearAbandonedGame();
        PauseGame();
        Flow.Stop();
        waitingForOpponentText.SetActive(false);
        UpdateBattleState(why);
    }
}
