/*
 * Holds the logging helper of the offline services together with small services that have no back
 * end behind them. A call goes to OfflineCall.Log first; then questions get an empty answer
 * through onSuccess, a login raises Authenticated, and plain notices end there. All of it happens
 * before the call returns. The only thing a service keeps besides its subscribers is the player id
 * for the login.
 */
using System.Runtime.CompilerServices;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>Every question that is answered on this device leaves one line for developers.</summary>
internal static class OfflineCall
{
    /// <summary>
    /// The compiler fills in operation with the name of the calling member, so callers pass only
    /// themselves: Authenticate in MockAuthentication logs "MockAuthentication: Authenticate
    /// called". Because GetType is asked at run time, a derived server appears under its own name.
    /// </summary>
    public static void Log(object service, [CallerMemberName] string operation = "") =>
        DebugLog.Log($"{service.GetType().Name}: {operation} called");
}

/// <summary>Lets everybody in.</summary>
public sealed class MockAuthentication(string playerId = MockApplicationServer.PlayerId)
    : IAuthenticationService
{
#pragma warning disable CS0067 // Nobody is ever turned away.
    public event AuthenticationFailedHandler? AuthenticationFailed;
#pragma warning restore CS0067
    public event AuthenticatedHandler? Authenticated;

    public void Authenticate()
    {
        OfflineCall.Log(this);
        // The id comes from the constructor, by default the one of the offline server; without
        // subscribers nothing happens.
        Authenticated?.Invoke(playerId);
    }

    /// <summary>
    /// The player id stays, so Authenticate works the same after a reset.
    /// </summary>
    public void Reset() => OfflineCall.Log(this);
}

/// <summary>Nobody asks to be friends.</summary>
public sealed class MockFriendship : IFriendshipService
{
#pragma warning disable CS0067 // Nothing ever happens here.
    public event FriendNotificationHandler? FriendNotification;
    public event FriendConnectionChangedHandler? FriendConnectionChanged;
#pragma warning restore CS0067

    /// <summary>
    /// No listening begins, so there is nothing to stop later.
    /// </summary>
    public void ListenToInvitation(string playerId) => OfflineCall.Log(this);

    public void ListenToFriendConnection(string friendId) => OfflineCall.Log(this);

    public void InviteFriend(string playerId, string playerName, string friendId) =>
        OfflineCall.Log(this);

    public void DeleteFriendInvitation(string playerId, string otherPlayerId) =>
        OfflineCall.Log(this);

    public void Reset() => OfflineCall.Log(this);
}

/// <summary>Knows of no live event.</summary>
public sealed class MockEventServer : IEventServer
{
    public void GetExpiredEvents(
        GetExpiredEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // A new response for each call, so callers do not share one.
        onSuccess?.Invoke(new GetEventResponse());
    }

    public void GetUpToDateEvents(
        GetUpToDateEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetEventResponse());
    }

    public void GetAllEvents(
        GetAllEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // The same kind of answer as for expired and current events, so the three questions agree
        // that there are none.
        onSuccess?.Invoke(new GetEventResponse());
    }

    public void GetSongEvents(
        GetEventSongsRequest request,
        Action<GetEventSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetEventSongsResponse());
    }
}

/// <summary>Nobody is there to be told.</summary>
public sealed class MockStatement : IStatementService
{
    /// <summary>
    /// No answer or event follows, so callers cannot tell from here whether anybody heard.
    /// </summary>
    public void BroadcastOnline() => OfflineCall.Log(this);

    public void UpdateRoom(string roomId) => OfflineCall.Log(this);

    public void LeaveRoom() => OfflineCall.Log(this);

    public void OutOfMatch() => OfflineCall.Log(this);
}
