/*
 * Holds the data of one friend request and builds its sentence from the invitor's name at each
 * read, so a later change to the name shows.
 */
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Online;

public sealed class FriendInvitationNotification : INotification
{
    public string identifier = "";
    public string invitorName = "";
    public string invitorId = "";
    public string created = "";

    public string Identifier => identifier;
    public NotificationType Type => NotificationType.FriendRequest;
    public string Content => "You have a friend request from ".Translated() + invitorName;
}
