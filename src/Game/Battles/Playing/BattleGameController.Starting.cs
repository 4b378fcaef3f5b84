using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Battles;

/// <summary>Two players begin together: whoever is ready first waits for the other.</summary>
public sealed partial class BattleGameController
{
    /// <summary>In seconds. A foe who is not ready by then does not come any more.</summary>
    private const float ReadyTimeout = 60;

    public GameObject waitingForOpponentText = null!;

    private bool isPlayerReady;
    private bool isFoeReady;

    /// <summary>Only who trains has time for what the stage shows before a song.</summary>
    public override IEnumerator StartSongIntro() =>
        Battle.IsTrainingMatch ? base.StartSongIntro() : PassOverIntro();

    public override void OnStartAnimationFinished()
    {
        if (Turned.Before != null)
            GoOnInOtherShape();
        else if (!IsLive)
            StartOnlineGame();
        else
            WaitForFoe();
    }

    private void WaitForFoe()
    {
        DebugLog.Log("BattleGameController.StartAnimationEnd: Sending ready to start event");
        isPlayerReady = true;
        waitingForOpponentText.SetActive(!isFoeReady);
        readyTimer!.Run();
        CheckStartGame();
    }

    private IEnumerator PassOverIntro()
    {
        foreach (var one in StageShow.Opening)
            one.OrNone()?.SetActive(false);
        OnStartAnimationFinished();
        yield return null;
    }

    private void OnFoeReadyToStartGame()
    {
        DebugLog.Log("BattleGameController.OnFoeReadyToStartGame: Opponent is ready to start");
        isFoeReady = true;
        waitingForOpponentText.SetActive(false);
        CheckStartGame();
    }

    private void CheckStartGame()
    {
        if (!isPlayerReady || !isFoeReady || isOver || Flow.IsStarted)
            return;
        DebugLog.Log("BattleGameController.CheckStartGame: Both players are ready, starting game");
        StartOnlineGame();
    }

    /// <summary>Both are in the middle of the song. What the foe did while it was loaded is told once more.</summary>
    private void GoOnInOtherShape()
    {
        base.OnStartAnimationFinished();
        if (IsLive)
            MatchMaking?.ListenInGame(Battle.Room.gameId, Battle.Foe!.Id);
    }

    private void StartOnlineGame()
    {
        readyTimer?.Pause();
        NoteBeginning();
        base.OnStartAnimationFinished();
    }
}
