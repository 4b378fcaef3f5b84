namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>
/// Finds or invites somebody to play against, and carries what both do to each other. Who listens removes itself again:
/// the service outlives every scene.
/// </summary>
public interface IMatchMakingService
{
    event FoeFoundHandler? FoeFound;
    event GameStartingHandler? GameStarting;
    event FoeScoreUpdatedHandler? FoeScoreUpdated;
    event BattleFinishedHandler? BattleFinished;
    event FoeQuitHandler? FoeQuit;
    event FoeEmojiHandler? FoeEmoji;
    event MatchNotificationHandler? MatchNotification;
    event MatchInvitationHandler? MatchInvitation;
    event OtherMatchInvitationHandler? OtherMatchInvitation;
    event MatchInvitationDeclinedHandler? MatchInvitationDeclined;
    event FoePausedHandler? FoePaused;
    event FoeResumedHandler? FoeResumed;
    event FoeReadyHandler? FoeReady;

    /// <summary>That of the last <see cref="Find"/>.</summary>
    IMatchRequest? CurrentRequest { get; }

    void Find(IMatchRequest request);

    void StopLiveFinding();

    void ListenInGame(string gameId, string foeId);

    void UpdateScore(string gameId, string playerId, UpdatingPlayerScoreRequest score);

    void FinishGame(string gameId, string foeId, string playerId);

    void QuitGame(string gameId, string playerId);

    void PauseGame(string gameId, string playerId);

    void ResumeGame(string gameId, string playerId);

    void SendEmoji(string emojiName, string gameId, string playerId);

    void SendReadyToStartGame(string gameId, string playerId);

    void ListenToInvitation(string playerId);

    void CancelInvitation(string playerId, string foeId);

    /// <param name="characterId">Whom the invited player sings with.</param>
    void AcceptInvitation(string gameId, string invitorId, string inviteeId, string characterId);

    void RemoveInvitation(string invitorId, string inviteeId);

    void InviteOtherPlayer(InvitationMatchRequest invitation);

    /// <summary>Forgets the search, not those who listen.</summary>
    void Reset();
}
