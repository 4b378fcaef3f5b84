/*
 * Sends the steps of an invitation between friends over the line; the replies come in through
 * Hear, as MatchNotification and MatchInvitationDeclined.
 */
namespace Lanternfall.Game.Backend;

/// <summary>Battles between friends.</summary>
internal sealed partial class OnlineMatchMaking
{
    public void ListenToInvitation(string playerId) => line.Say(new InvitationsWanted());

    public void InviteOtherPlayer(InvitationMatchRequest invitation) =>
        line.Say(new MatchInvited { invitation = invitation });

    /// <summary>
    /// The player who cancels is the invitor, so the order of the two ids matters: playerId goes
    /// first.
    /// </summary>
    public void CancelInvitation(string playerId, string foeId) =>
        RemoveInvitation(playerId, foeId);

    public void AcceptInvitation(
        string gameId,
        string invitorId,
        string inviteeId,
        string characterId
    ) => Tell(new InvitationAccepted { gameId = gameId });

    public void RemoveInvitation(string invitorId, string inviteeId) =>
        line.Say(new InvitationRemoved { invitorId = invitorId, inviteeId = inviteeId });
}
