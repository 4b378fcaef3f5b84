/*
 * Holds the records for listing, finding, inviting, accepting and declining friends, with ids and
 * texts that start empty rather than null.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

public sealed class GetAllFriendsRequest : IBackendRecord
{
    public string playerId = "";
}

/// <summary>
/// OrderredFriends sorts anew into a new array each time it is read and leaves friends in the order
/// received, so keep the result when it is needed more than once. Friends of equal name keep their
/// received order.
/// </summary>
public sealed class GetAllFriendsResponse
{
    public Friend[] friends = [];

    /// <summary>By name, as the player's language sorts them.</summary>
    [Promised]
    public Friend[] OrderredFriends =>
        [.. friends.OrderBy(friend => friend.name, StringComparer.CurrentCulture)];
}

public sealed class SearchPlayerRequest : IBackendRecord
{
    public string playerId = "";
    public string keyword = "";
    public int pageIndex;
    /// <summary>
    /// Stays 0 unless the caller sets it, as does pageIndex.
    /// </summary>
    public int size;
}

public sealed class SearchPlayerResponse
{
    public SearchedPlayer[] players = [];
}

public sealed class SearchedPlayer
{
    public string playerId = "";
    public string name = "";
    public int level;
    public int totalTrophy;
    public int avatarId;
}

[Promised]
public sealed class FriendInvicationRequest : IBackendRecord
{
    /// <summary>
    /// Each new request gets its own random id, so two invitations to the same friend still differ.
    /// </summary>
    public string identifier = Guid.NewGuid().ToString();
    public string invitorId = "";
    public string invitorName = "";
    public string created = "";
}

[Promised]
public sealed class FriendAcceptationRequest
{
    public string playerId = "";
    public string friendId = "";
}

[Promised]
public sealed class FriendDeclinedRequest
{
    public string playerId = "";
    public string friendId = "";
}
