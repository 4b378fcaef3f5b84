using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Battles;

/// <summary>Where all players meet whose game is running. One thing happens after the other, whatever comes at once.</summary>
internal sealed class Lobby
{
    private readonly Dictionary<string, Guest> guests = [];
    private readonly KnownPlayers players;
    private readonly Friendships friendships;
    private readonly Invitations invitations;
    private readonly Searches searches;
    private readonly Lock order = new();

    /// <summary>How long a player whose line is broken still counts as present.</summary>
    private readonly Func<TimeSpan> patience;

    /// <param name="weeks">How many the songs have.</param>
    public Lobby(KnownPlayers players, int weeks, Func<TimeSpan> patience)
    {
        (this.players, this.patience) = (players, patience);
        friendships = new Friendships(players, guests);
        invitations = new Invitations(guests);
        searches = new Searches(guests.Values, weeks);
    }

    /// <summary>Whoever reads or changes players does it in here.</summary>
    public T Ask<T>(Func<KnownPlayers, T> question)
    {
        lock (order)
            return question(players);
    }

    /// <param name="start">Names this start of his game. Whoever began it anew has left all that he was in.</param>
    /// <param name="line">Takes what he is told, without waiting. A new one takes the place of the old one.</param>
    public Guest Come(KnownPlayer player, string start, Action<LiveMessage> line)
    {
        lock (order)
        {
            if (guests.TryGetValue(player.playerId, out var guest) && guest.Start != start)
            {
                // It may still run, on a copy of this one's data.
                guest.Tell(new PlayedElsewhere());
                Forget(guest);
            }
            if (!guests.TryGetValue(player.playerId, out guest))
                guests[player.playerId] = guest = new Guest(player, start);
            (guest.Line, guest.IsAway) = (line, false);
            guest.Room?.CatchUp(guest);
            friendships.TellConnection(player);
            return guest;
        }
    }

    /// <summary>His line is broken. If he does not come back soon, he has left all that he was in.</summary>
    public async Task Go(Guest guest, Action<LiveMessage> line)
    {
        lock (order)
            guest.IsAway |= guest.Line == line;
        await Task.Delay(patience());
        lock (order)
            if (guest.Line == line)
            {
                Forget(guest);
                friendships.TellConnection(guest.Player);
            }
    }

    public void Hear(Guest guest, LiveMessage message)
    {
        lock (order)
            switch (message)
            {
                // His game has begun anew, and these are the last words of the old one.
                case var _ when guest.Line == null:
                    break;
                case FoeSearch search:
                    Leave(guest);
                    searches.Begin(guest, search);
                    break;
                case MatchLeft:
                    Leave(guest);
                    break;
                case InvitationAccepted accepted:
                    invitations.Accept(guest, accepted.gameId);
                    break;
                case RoomNews news:
                    HearOfBattle(guest, news);
                    break;
                case MatchInvited { invitation: var asked }:
                    if (invitations.Ask(guest, asked))
                        _ = DeclineLater(asked);
                    break;
                case InvitationRemoved removed:
                    invitations.Remove(guest, removed.invitorId, removed.inviteeId);
                    break;
                case InvitationsWanted:
                    invitations.TellAll(guest.Id);
                    break;
                case FriendRequestsWanted:
                    friendships.TellRequests(guest.Player);
                    break;
                case FriendNews news:
                    friendships.Hear(guest, news);
                    break;
            }
    }

    private void Forget(Guest guest)
    {
        guest.Line = null;
        guests.Remove(guest.Id);
        Leave(guest);
        invitations.Withdraw(guest);
    }

    private void Leave(Guest guest)
    {
        searches.Stop(guest);
        guest.Room?.Leave(guest);
    }

    private static void HearOfBattle(Guest guest, RoomNews news)
    {
        if (guest.Room is { } room && room.Id == news.gameId)
            room.Hear(guest, news);
        // Whoever was away for too long, or is in a battle that a server knew before it began anew, must not go on alone.
        else if (news is not PlayerQuit)
            guest.Tell(new ConnectionLost { gameId = news.gameId });
    }

    private async Task DeclineLater(InvitationMatchRequest asked)
    {
        await Task.Delay(
            TimeSpan.FromSeconds(GameConfig.Online.MATCH_INVITATION_EXPIRATION_TIMEOUT_SECONDS)
        );
        lock (order)
            invitations.Decline(asked);
    }
}
