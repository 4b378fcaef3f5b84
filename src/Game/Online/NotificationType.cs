/*
 * Tells kinds of notification apart by numbers that are written out explicitly.
 */
namespace Lanternfall.Game.Online;

public enum NotificationType
{
    FriendRequest = 0,
    MatchInvitation = 1,
}
