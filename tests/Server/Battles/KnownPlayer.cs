using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Online;

namespace Lanternfall.Serving.Battles;

/// <summary>All that the server keeps of a player.</summary>
internal sealed class KnownPlayer
{
    private const int BattlesPerLevel = 3;

    public string playerId = "";

    /// <summary>Of the key that only the player's own device knows.</summary>
    public string keyHash = "";
    public PlayerCard card = new();
    public int totalTrophy;

    /// <summary>The highest week that was bought.</summary>
    public int maxWeek;
    public int battles;

    /// <summary>The trophies for a battle that he left are gone already. The game may ask for them once more.</summary>
    public bool hasPaidForLeaving;
    public List<string> friends = [];

    /// <summary>Those who ask to be friends and wait for an answer.</summary>
    public List<FriendInvitationNotification> requests = [];

    public int Level => 1 + battles / BattlesPerLevel;

    public Player ToPlayer() =>
        new()
        {
            playerId = playerId,
            name = card.name,
            avatarId = card.avatarId,
            avatarIdText = card.avatarIdText,
            favoriteCharacter = card.favoriteCharacter,
            level = Level,
            totalTrophy = totalTrophy,
            playerTrophy = ToTrophy(),
        };

    public PlayerTrophy ToTrophy() =>
        new()
        {
            playerId = playerId,
            totalTrophy = totalTrophy,
            maxWeek = maxWeek,
        };

    public Friend ToFriend(FriendRelationship relationship) =>
        new()
        {
            friendId = playerId,
            name = card.name,
            avatarId = card.avatarId,
            avatarIdText = card.avatarIdText,
            favoriteCharacter = card.favoriteCharacter,
            level = Level,
            totalTrophy = totalTrophy,
            relationship = relationship,
        };
}
