/*
 * Keeps friendships and open requests, which are stored on the players themselves: a friendship as
 * an id on both sides, a request only with the one who was asked. Hear takes a guest's news and
 * leads it to Ask, Join or Forget, which save whoever has changed and tell those who are present.
 * The guests are the lobby's own dictionary, so presence is read live. There is no lock in here;
 * callers must hold the lobby's.
 */
using System.Globalization;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Battles;

/// <summary>Who is whose friend, and who would like to be.</summary>
/// <param name="guests">All who are here, by their ids.</param>
internal sealed class Friendships(KnownPlayers players, IReadOnlyDictionary<string, Guest> guests)
{
    /// <summary>
    /// Counted at the one who is asked. With 50 requests waiting there, a further one is dropped
    /// without a word.
    /// </summary>
    private const int MostRequests = 50;

    /// <summary>Friends and those who could become some, from both sides.</summary>
    public static Friend[] Of(KnownPlayers players, KnownPlayer player) =>
        [
            .. players
                .All.Where(one => IsAskedBy(player, one))
                .Select(one => one.ToFriend(FriendRelationship.AskedByFriend)),
            .. players
                .All.Where(one => IsAskedBy(one, player))
                .Select(one => one.ToFriend(FriendRelationship.AskedByPlayer)),
            .. players
                .All.Where(one => player.friends.Contains(one.playerId))
                .Select(one => one.ToFriend(FriendRelationship.Friends)),
        ];

    public void Hear(Guest guest, FriendNews news)
    {
        // News about an unknown player or about oneself changes nothing.
        if (players.Find(news.playerId) is not { } other || other == guest.Player)
            return;
        switch (news)
        {
            case FriendAsked:
                Ask(guest.Player, other);
                break;
            // Only someone who has really asked can be accepted; otherwise the news matches no
            // case and is ignored.
            case FriendAccepted when IsAskedBy(guest.Player, other):
                Join(guest.Player, other);
                break;
            case FriendRemoved:
                // Nothing is saved here, because Forget saves both players afterwards. It has to
                // stay last.
                guest.Player.friends.Remove(other.playerId);
                other.friends.Remove(guest.Id);
                Forget(guest.Player, other);
                break;
            case FriendRequestRemoved:
                Forget(guest.Player, other);
                break;
            // Answers once with the present state. Later changes come through TellConnection.
            case FriendWatched when guest.Player.friends.Contains(other.playerId):
                guest.Tell(ConnectionOf(other));
                break;
        }
    }

    /// <summary>
    /// Sends the whole list rather than the change, so a message that was missed is made good by
    /// the next one.
    /// </summary>
    public void TellRequests(KnownPlayer player) =>
        guests
            .GetValueOrDefault(player.playerId)
            ?.Tell(new FriendRequestsChanged { requests = [.. player.requests] });

    /// <summary>All his friends hear whether he is there.</summary>
    public void TellConnection(KnownPlayer player)
    {
        foreach (var friend in player.friends)
            guests.GetValueOrDefault(friend)?.Tell(ConnectionOf(player));
    }

    /// <summary>
    /// Mind the direction: true when other has asked player. If A asks B, the request lies with B,
    /// so IsAskedBy(B, A) is true and IsAskedBy(A, B) is not.
    /// </summary>
    private static bool IsAskedBy(KnownPlayer player, KnownPlayer other) =>
        player.requests.Exists(one => one.invitorId == other.playerId);

    /// <summary>
    /// A guest whose line is broken still counts as online until the lobby takes him out of the
    /// dictionary.
    /// </summary>
    private FriendConnection ConnectionOf(KnownPlayer player) =>
        new() { playerId = player.playerId, isOnline = guests.ContainsKey(player.playerId) };

    private void Ask(KnownPlayer player, KnownPlayer other)
    {
        // Two who ask each other need no acceptance: the second question joins them.
        if (IsAskedBy(player, other))
            Join(player, other);
        else if (
            !player.friends.Contains(other.playerId)
            && !IsAskedBy(other, player)
            && other.requests.Count < MostRequests
        )
        {
            other.requests.Add(
                new()
                {
                    identifier = Guid.NewGuid().ToString(),
                    invitorId = player.playerId,
                    invitorName = player.card.name,
                    created = DateTime.UtcNow.ToString("O", CultureInfo.InvariantCulture),
                }
            );
            // Only the one who was asked has changed, so only he is saved.
            players.Save(other);
            TellRequests(other);
        }
    }

    private void Join(KnownPlayer player, KnownPlayer other)
    {
        // Ask makes no request between friends and Forget clears both directions, so an accepted
        // pair is not joined a second time.
        player.friends.Add(other.playerId);
        other.friends.Add(player.playerId);
        // Also saves the new friendship. The connections are told after both lists have grown, as
        // TellConnection goes through them and would otherwise miss the new friend.
        Forget(player, other);
        TellConnection(player);
        TellConnection(other);
    }

    /// <summary>Neither asks the other any more.</summary>
    private void Forget(KnownPlayer player, KnownPlayer other)
    {
        player.requests.RemoveAll(one => one.invitorId == other.playerId);
        other.requests.RemoveAll(one => one.invitorId == player.playerId);
        players.Save(player);
        players.Save(other);
        TellRequests(player);
        TellRequests(other);
    }
}
