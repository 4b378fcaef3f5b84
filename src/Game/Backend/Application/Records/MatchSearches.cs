/*
 * Builds the records with which players look for each other: an open search, one for a certain
 * song, one for a room and an invitation. The searches implement IMatchRequest, whose Child names
 * a separate place for each sort, while the invitation is a plain backend record. Each record
 * takes ClientVersion.Text once, when it is created.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>Players meet only when they have the same game and the same songs.</summary>
public static class ClientVersion
{
    /// <summary>
    /// Worked out anew on each read. With game version "2.1" and song data version 7 it gives
    /// "2.1_7"; while no level controller or main catalogue is there it gives "2.1_", and a record
    /// made then keeps that text.
    /// </summary>
    public static string Text =>
        $"{ApplicationInfo.Version}_{LevelController.ins?.Catalogue.Main?.SongDataVersion}";
}

/// <summary>Looks for anybody.</summary>
public class MatchFindingRequest : IMatchRequest
{
    public string userId = "";
    public int avatarId;
    public string name = "";
    public int level;
    public int totalTrophy;
    public int week;
    public int difficulty;
    public string favoriteCharacter = "";
    public string clientVersion = ClientVersion.Text;

    public virtual string Child => "matchmaking";
    public string UserId => userId;
    public int Difficulty => difficulty;
    public int Week => week;
}

/// <summary>Looks for somebody who wants the same song.</summary>
public sealed class CustomMatchFindingRequest : MatchFindingRequest
{
    public int songIndex;
    public int character;

    /// <summary>
    /// Only the place changes; user id, difficulty and week still come from the base class.
    /// </summary>
    public override string Child => "customMatchMaking";
}

/// <summary>Looks for somebody to be in a room with.</summary>
public sealed class FreeMatchRequest : IMatchRequest
{
    public string identifier = Guid.NewGuid().ToString();
    public string userId = "";
    public string gameId = "";
    public string invitorId = "";
    public string invitorName = "";
    public string inviteeId = "";
    public int avatarId;
    public string name = "";
    public int character;
    public string favoriteCharacter = "";
    public string clientVersion = ClientVersion.Text;

    public string Child => "freeMatchmaking";
    public string UserId => userId;
    /// <summary>
    /// A room search has no difficulty or week fields, so the interface gets a constant 0 for both.
    /// </summary>
    public int Difficulty => 0;
    public int Week => 0;
}

/// <summary>Asks a friend.</summary>
public class InvitationMatchRequest : IBackendRecord
{
    /// <summary>
    /// New for each instance, so two invitations with equal contents still differ.
    /// </summary>
    public string identifier = Guid.NewGuid().ToString();
    public string gameId = "";
    public string invitorId = "";
    public string invitorName = "";
    public string inviteeId = "";
    public int avatarId;
    public int level;
    public int totalTrophy;
    public int week;
    public int songIndex;
    public int difficulty;
    public int character;
    public string favoriteCharacter = "";
    public string clientVersion = ClientVersion.Text;
}

/// <summary>
/// Inherits the initializers too: a new instance has its own identifier and this device's
/// clientVersion until they are overwritten.
/// </summary>
[Promised]
public sealed class InvitationMatchResponse : InvitationMatchRequest;
