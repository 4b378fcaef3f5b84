using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>Who listens removes itself again: the service outlives every scene.</summary>
public interface IAuthenticationService
{
    event AuthenticationFailedHandler? AuthenticationFailed;
    event AuthenticatedHandler? Authenticated;

    /// <summary>One of the events tells how it went, perhaps before this returns.</summary>
    void Authenticate();

    void Reset();
}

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

    /// <summary>Nobody can tell any more what becomes of the battle.</summary>
    event ConnectionLostHandler? ConnectionLost;
    event FoeEmojiHandler? FoeEmoji;
    event MatchNotificationHandler? MatchNotification;

    [Promised]
    event MatchInvitationHandler? MatchInvitation;

    [Promised]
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

/// <summary>A search for somebody to play against.</summary>
public interface IMatchRequest : IBackendRecord
{
    /// <summary>The server's list that the search goes into.</summary>
    string Child { get; }

    [Promised]
    string UserId { get; }

    int Difficulty { get; }

    int Week { get; }
}

/// <summary>Who listens removes itself again: the service outlives every scene.</summary>
public interface IFriendshipService
{
    event FriendNotificationHandler? FriendNotification;
    event FriendConnectionChangedHandler? FriendConnectionChanged;

    void ListenToInvitation(string playerId);

    void ListenToFriendConnection(string friendId);

    void InviteFriend(string playerId, string playerName, string friendId);

    void DeleteFriendInvitation(string playerId, string otherPlayerId);

    void Reset();
}

/// <summary>Knows the live events.</summary>
public interface IEventServer
{
    [Promised]
    void GetExpiredEvents(
        GetExpiredEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    );

    void GetUpToDateEvents(
        GetUpToDateEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    );

    [Promised]
    void GetAllEvents(
        GetAllEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    );

    void GetSongEvents(
        GetEventSongsRequest request,
        Action<GetEventSongsResponse>? onSuccess,
        Action? onFailed
    );
}

/// <summary>Tells the others whether the player is there, and in which room.</summary>
public interface IStatementService
{
    void BroadcastOnline();

    [Promised]
    void UpdateRoom(string roomId);

    void LeaveRoom();

    void OutOfMatch();
}

public interface IStorageService
{
    [Promised]
    void Delete(string path, Action? onSuccess, Action? onFailed);

    [Promised]
    void Read(string path, Action<byte[]>? onSuccess, Action? onFailed);

    /// <param name="onSuccess">Gets the path.</param>
    [Promised]
    void Write(string name, string path, byte[] bytes, Action<string>? onSuccess, Action? onFailed);
}
