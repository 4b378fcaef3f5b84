using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Stands where nobody was found.</summary>
public sealed class EmptyCharacterResource : CharacterResource
{
    /// <summary>A new one each time.</summary>
    public static EmptyCharacterResource Default => new();

    public override IEnumerator Load(Component host)
    {
        yield return new LoadFailedResult();
    }
}
