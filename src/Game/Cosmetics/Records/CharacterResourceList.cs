namespace Lanternfall.Game.Cosmetics;

/// <summary>Walks through a collection as it is at that moment.</summary>
public sealed class CharacterResourceList(List<CharacterResource> resources)
    : IEnumerable<CharacterResource>
{
    public IEnumerator<CharacterResource> GetEnumerator() => resources.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
