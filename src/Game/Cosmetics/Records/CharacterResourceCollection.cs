using Lanternfall.Engine;
using Lanternfall.Game.Content;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Everybody who can take one role: player, girlfriend or opponent.</summary>
public sealed class CharacterResourceCollection : Asset
{
    public List<CharacterResource> characterResources = [];

    public CharacterResourceList Resources => new(characterResources);

    /// <summary>Those still locked that an advert may open.</summary>
    /// <param name="rolePrefix">Of the keys that say who is unlocked: empty for players, "GF-" or "OP-".</param>
    public List<CharacterResource> GetAdUnlockableLockedCharacters(string rolePrefix) =>
        characterResources.FindAll(one =>
            one.CanUnlockByAds
            && !one.Id.Contains("default-", StringComparison.Ordinal)
            && !LocalProgressStore.IsCharacterUnlocked(rolePrefix, one.Id)
        );

    /// <inheritdoc cref="GetAdUnlockableLockedCharacters"/>
    [Promised]
    public bool HasAdUnlockableLockedCharacter(string rolePrefix) =>
        GetAdUnlockableLockedCharacters(rolePrefix).Count > 0;
}

/// <summary>Walks through a collection as it is at that moment.</summary>
public sealed class CharacterResourceList(List<CharacterResource> resources)
    : IEnumerable<CharacterResource>
{
    public IEnumerator<CharacterResource> GetEnumerator() => resources.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
