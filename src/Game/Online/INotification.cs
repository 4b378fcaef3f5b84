/*
 * Gives different kinds of news one shape, so that a list can hold them together and branch on
 * Type. Each class keeps its data in public fields and derives the interface's properties from
 * them at each read. Nothing is cached, so filling the fields after construction is enough.
 */
using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>News from another player.</summary>
public interface INotification
{
    string Identifier { get; }

    [Promised]
    NotificationType Type { get; }

    /// <summary>In one sentence.</summary>
    string Content { get; }
}

/// <summary>
/// The numbers are written out, so reordering the names does not change their values.
/// </summary>
public enum NotificationType
{
    FriendRequest = 0,
    MatchInvitation = 1,
}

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

public sealed class MatchInvitationNotification : INotification
{
    public string identifier = "";
    public int avatarId;
    public string invitorName = "";
    public string invitorId = "";
    public int week;

    /// <summary>The song's place among those of the week, by their ids.</summary>
    public int songIndex;
    public string gameId = "";
    public GameDifficulty difficulty;

    /// <summary>The side that the other player sings.</summary>
    public int character;
    public string created = "";
    public int level;
    public int totalTrophy;

    /// <summary>Only players of the same version can meet.</summary>
    public string clientVersion = "";
    public string favoriteCharacter = "";

    /// <summary>
    /// Builds a new object at each read, so changing one result leaves the next one blank.
    /// </summary>
    public static MatchInvitationNotification Default => new();

    public string Identifier => identifier;
    public NotificationType Type => NotificationType.MatchInvitation;
    /// <summary>
    /// Only the opening is translated; the name is appended unchanged, so in any language it comes
    /// last.
    /// </summary>
    public string Content => "You have a match invitation from ".Translated() + invitorName;

    /// <summary>
    /// Parses the text by the device's current culture, so 03/04 may be March or April. Empty or
    /// unreadable text throws nothing and gives the default date, the first day of year 1, which
    /// sorts before real dates.
    /// </summary>
    public DateTime CreatedAt =>
        DateTime.TryParse(created, CultureInfo.CurrentCulture, out var date) ? date : default;
}
