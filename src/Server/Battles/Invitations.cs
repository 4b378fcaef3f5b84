/*
 * Holds the open invitations to battle in memory, from the question until it is accepted, declined
 * or withdrawn. The lobby calls in here under its lock, and after a successful Ask it starts a
 * timer that ends in Decline. Accept turns an invitation into a Room that both guests share.
 * Whenever the waiting list changes, the invitee gets his whole list anew through TellAll.
 */
using System.Globalization;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Serving.Battles;

/// <summary>Friends who ask each other to battle.</summary>
/// <param name="guests">All who are here, by their ids.</param>
internal sealed class Invitations(IReadOnlyDictionary<string, Guest> guests)
{
    private readonly List<Invitation> waiting = [];

    /// <summary>Only friends may ask, and each has one question open at a time.</summary>
    /// <returns>Whether it was allowed.</returns>
    public bool Ask(Guest invitor, InvitationMatchRequest asked)
    {
        // The gameId must be new among those waiting, since Accept finds the invitation by it and
        // the room takes it as its id.
        if (
            !invitor.Player.friends.Contains(asked.inviteeId)
            || waiting.Exists(one => one.Asked.gameId == asked.gameId)
        )
            return false;
        // Comes after the checks, so a question that is refused leaves the earlier one open.
        Withdraw(invitor);
        // Overwrites what the message said about the invitor with what the server knows. The song
        // and the other fields go on as they were sent.
        asked.invitorId = invitor.Id;
        asked.invitorName = invitor.Player.card.name;
        asked.level = invitor.Player.Level;
        asked.totalTrophy = invitor.Player.totalTrophy;
        waiting.Add(new(asked, DateTime.UtcNow));
        TellAll(asked.inviteeId);
        return true;
    }

    public void Accept(Guest invitee, string gameId)
    {
        // Both must match, so nobody can accept a question that was put to someone else.
        var accepted = waiting.Find(one =>
            one.Asked.gameId == gameId && one.Asked.inviteeId == invitee.Id
        );
        if (accepted != null && guests.GetValueOrDefault(accepted.Asked.invitorId) is { } invitor)
        {
            // Taken out first: when the game accepts again, nothing is found and the branch below
            // answers.
            Remove(accepted);
            invitor.Room?.Leave(invitor);
            invitee.Room?.Leave(invitee);
            var room = new Room(gameId, invitor, invitee);
            // Both guests leave their old rooms before this, and the battle starts after it,
            // because the lobby passes battle news only to the room that a guest holds.
            invitor.Room = invitee.Room = room;
            room.Start();
        }
        // The game accepts twice: at once, and again when it has the song and listens.
        else if (invitee.Room is { HasStarted: true } room && room.Id == gameId)
            invitee.Tell(new MatchStarting { gameId = gameId });
    }

    /// <summary>Either of the two can take it back. Who has asked hears when he waits in vain.</summary>
    public void Remove(Guest speaker, string invitorId, string inviteeId)
    {
        if (speaker.Id != invitorId && speaker.Id != inviteeId)
            return;
        // FindAll gives a list of its own, so waiting may shrink inside the loop. The invitor's
        // own withdrawal is quiet, while the invitee's goes through Decline, which tells the
        // invitor.
        foreach (var one in waiting.FindAll(one => one.IsBetween(invitorId, inviteeId)))
            if (speaker.Id == invitorId)
                Remove(one);
            else
                Decline(one.Asked);
    }

    /// <summary>Nothing happens when there was an answer already.</summary>
    public void Decline(InvitationMatchRequest asked)
    {
        // The timer comes here even for invitations long settled. If A has asked anew with another
        // gameId meanwhile, the old timer looks for its own request and leaves the newer one
        // alone.
        if (waiting.Find(one => one.Asked == asked) is not { } declined)
            return;
        Remove(declined);
        guests
            .GetValueOrDefault(asked.invitorId)
            ?.Tell(new InvitationDeclined { invitation = asked });
    }

    /// <summary>
    /// Used when the invitor asks someone else and when the lobby forgets him. He hears nothing of
    /// it; the invitees get their shorter lists.
    /// </summary>
    public void Withdraw(Guest invitor)
    {
        foreach (var one in waiting.FindAll(one => one.Asked.invitorId == invitor.Id))
            Remove(one);
    }

    /// <summary>
    /// An empty list is sent too, or the last invitation would stay on the invitee's screen.
    /// </summary>
    public void TellAll(string inviteeId) =>
        guests
            .GetValueOrDefault(inviteeId)
            ?.Tell(
                new InvitationsChanged
                {
                    invitations =
                    [
                        .. waiting
                            .Where(one => one.Asked.inviteeId == inviteeId)
                            .Select(one => one.ToNotification()),
                    ],
                }
            );

    /// <summary>
    /// Removals go through here, so that the list and what the invitee sees stay the same.
    /// </summary>
    private void Remove(Invitation invitation)
    {
        waiting.Remove(invitation);
        TellAll(invitation.Asked.inviteeId);
    }

    private sealed record Invitation(InvitationMatchRequest Asked, DateTime Created)
    {
        public bool IsBetween(string invitorId, string inviteeId) =>
            Asked.invitorId == invitorId && Asked.inviteeId == inviteeId;

        public MatchInvitationNotification ToNotification() =>
            new()
            {
                identifier = Asked.identifier,
                avatarId = Asked.avatarId,
                invitorName = Asked.invitorName,
                invitorId = Asked.invitorId,
                week = Asked.week,
                songIndex = Asked.songIndex,
                gameId = Asked.gameId,
                difficulty = (GameDifficulty)Asked.difficulty,
                character = Asked.character,
                created = Created.ToString("O", CultureInfo.InvariantCulture),
                level = Asked.level,
                totalTrophy = Asked.totalTrophy,
                clientVersion = Asked.clientVersion,
                favoriteCharacter = Asked.favoriteCharacter,
            };
    }
}
