/*
 * Takes the friendship calls and only logs them; neither event is raised, so callers must not wait
 * for one.
 */
namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>Nobody asks to be friends.</summary>
public sealed class MockFriendship : IFriendshipService
{
#pragma warning disable CS0067 // Nothing ever happens here.
    /// <summary>
    /// Declared because the interface asks for it; subscribing is allowed but brings no calls.
    /// </summary>
    public event FriendNotificationHandler? FriendNotification;
    public event FriendConnectionChangedHandler? FriendConnectionChanged;
#pragma warning restore CS0067

    public void ListenToInvitation(string playerId) => OfflineCall.Log(this);

    public void ListenToFriendConnection(string friendId) => OfflineCall.Log(this);

    public void InviteFriend(string playerId, string playerName, string friendId) =>
        OfflineCall.Log(this);

    public void DeleteFriendInvitation(string playerId, string otherPlayerId) =>
        OfflineCall.Log(this);

    /// <summary>
    /// There is no state to clear, and subscribers stay.
    /// </summary>
    public void Reset() => OfflineCall.Log(this);
}
