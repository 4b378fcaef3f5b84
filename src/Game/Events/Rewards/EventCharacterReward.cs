/*
 * Offers a song's character as an event reward: the constructor copies its id, name and avatar,
 * and Claim asks the server to add it to the player's resources.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

public sealed class EventCharacterReward : EventRewardItem
{
    public EventCharacterReward(SongCharacter character)
    {
        CharacterId = character.characterId;
        Title = character.name;
        IconUrl = character.avatarUrl;
        IconCachePath = character.GetAvatarPath();
    }

    public string CharacterId { get; }

    public override string IconCachePath { get; }

    /// <summary>
    /// The content of the answer is not used; that it came counts as success.
    /// </summary>
    protected override void Claim(IApplicationServer server, Action? onSuccess, Action? onFailed) =>
        server.AddGameResource(
            new AddCharacterResourceRequest
            {
                playerId = Player.playerId,
                character = GameResources.Character(CharacterId, Title, isCloud: true),
            },
            _ => onSuccess?.Invoke(),
            onFailed
        );
}
