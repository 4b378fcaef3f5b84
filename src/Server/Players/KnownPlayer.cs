using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Serving.Players;

/// <summary>All that the server keeps of a player.</summary>
internal sealed class KnownPlayer : BattleAccount
{
    public string playerId = "";

    /// <summary>Of the key that only the player's own device knows.</summary>
    public string keyHash = "";

    /// <summary>Of the secret that he has had since he came to that device. Empty for older games.</summary>
    public string stayHash = "";
    public PlayerCard card = new();
    public List<string> friends = [];

    /// <summary>What events gave him.</summary>
    public List<GameResources> resources = [];

    /// <summary>Those who ask to be friends and wait for an answer.</summary>
    public List<FriendInvitationNotification> requests = [];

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
