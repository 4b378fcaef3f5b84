using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

public sealed class MatchInvited : LiveMessage
{
    public InvitationMatchRequest invitation = new();

    protected override bool IsSound =>
        IsId(invitation.identifier)
        && IsId(invitation.gameId)
        && IsId(invitation.inviteeId)
        && IsId(invitation.clientVersion)
        && IsCharacter(invitation.favoriteCharacter)
        && AreCounts(
            invitation.avatarId,
            invitation.week,
            invitation.songIndex,
            invitation.difficulty,
            invitation.character
        );
}

/// <summary>One of the two does not want it any more.</summary>
public sealed class InvitationRemoved : LiveMessage
{
    public string invitorId = "";
    public string inviteeId = "";

    protected override bool IsSound => IsId(invitorId) && IsId(inviteeId);
}

public sealed class InvitationAccepted : RoomNews;

/// <summary>The friend did not want to, or did not answer in time.</summary>
public sealed class InvitationDeclined : LiveMessage
{
    public InvitationMatchRequest invitation = new();

    protected override bool IsSound => true;
}

/// <summary>The player wants to hear who invites him.</summary>
public sealed class InvitationsWanted : LiveMessage
{
    protected override bool IsSound => true;
}

/// <summary>All that wait for the player's answer.</summary>
public sealed class InvitationsChanged : LiveMessage
{
    public MatchInvitationNotification[] invitations = [];

    protected override bool IsSound =>
        Array.TrueForAll(
            invitations,
            one =>
                one is not null
                && IsId(one.gameId)
                && IsId(one.invitorId)
                && IsCharacter(one.favoriteCharacter)
                && AreCounts(one.avatarId, one.week, one.songIndex, one.level, one.totalTrophy)
        );
}
