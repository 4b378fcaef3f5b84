/*
 * Takes the calls of a live match without a match behind them. Find remembers the request, and
 * Reset forgets it; the other operations leave nothing but a line in the log. None of the events
 * is raised, so code that waits for a foe, a start or a score needs a way on of its own, such as a
 * time limit.
 */
namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>Finds nobody: battles go on with an opponent of their own when they have waited long enough.</summary>
public sealed class MockMatchMaking : IMatchMakingService
{
#pragma warning disable CS0067 // Nobody is there to do anything.
    /// <summary>
    /// These events are here to satisfy the interface; handlers can be added but are not called.
    /// </summary>
    public event FoeFoundHandler? FoeFound;
    public event GameStartingHandler? GameStarting;
    public event FoeScoreUpdatedHandler? FoeScoreUpdated;
    public event BattleFinishedHandler? BattleFinished;
    public event FoeQuitHandler? FoeQuit;
    public event ConnectionLostHandler? ConnectionLost;
    public event FoeEmojiHandler? FoeEmoji;
    public event MatchNotificationHandler? MatchNotification;
    public event MatchInvitationHandler? MatchInvitation;
    public event OtherMatchInvitationHandler? OtherMatchInvitation;
    public event MatchInvitationDeclinedHandler? MatchInvitationDeclined;
    public event FoePausedHandler? FoePaused;
    public event FoeResumedHandler? FoeResumed;
    public event FoeReadyHandler? FoeReady;
#pragma warning restore CS0067

    /// <summary>
    /// Null until the first Find and again after Reset; only this class can set it.
    /// </summary>
    public IMatchRequest? CurrentRequest { get; private set; }

    public void Find(IMatchRequest request)
    {
        OfflineCall.Log(this);
        // A second Find replaces the first request without a word to anybody.
        CurrentRequest = request;
    }

    /// <summary>
    /// Leaves CurrentRequest as it is, so the last request can still be read after the search has
    /// stopped.
    /// </summary>
    public void StopLiveFinding() => OfflineCall.Log(this);

    public void ListenInGame(string gameId, string foeId) => OfflineCall.Log(this);

    /// <summary>
    /// The score goes nowhere: no FoeScoreUpdated follows from it.
    /// </summary>
    public void UpdateScore(string gameId, string playerId, UpdatingPlayerScoreRequest score) =>
        OfflineCall.Log(this);

    public void FinishGame(string gameId, string foeId, string playerId) => OfflineCall.Log(this);

    public void QuitGame(string gameId, string playerId) => OfflineCall.Log(this);

    public void PauseGame(string gameId, string playerId) => OfflineCall.Log(this);

    public void ResumeGame(string gameId, string playerId) => OfflineCall.Log(this);

    public void SendEmoji(string emojiName, string gameId, string playerId) =>
        OfflineCall.Log(this);

    /// <summary>
    /// No FoeReady or GameStarting comes back, so the start of a battle cannot hang on this call.
    /// </summary>
    public void SendReadyToStartGame(string gameId, string playerId) => OfflineCall.Log(this);

    public void ListenToInvitation(string playerId) => OfflineCall.Log(this);

    public void CancelInvitation(string playerId, string foeId) => OfflineCall.Log(this);

    public void AcceptInvitation(
        string gameId,
        string invitorId,
        string inviteeId,
        string characterId
    ) => OfflineCall.Log(this);

    public void RemoveInvitation(string invitorId, string inviteeId) => OfflineCall.Log(this);

    public void InviteOtherPlayer(InvitationMatchRequest invitation) => OfflineCall.Log(this);

    public void Reset()
    {
        OfflineCall.Log(this);
        // Only the request is cleared; handlers on the events stay subscribed.
        CurrentRequest = null;
    }
}
