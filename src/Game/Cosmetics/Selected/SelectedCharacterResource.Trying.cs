namespace Lanternfall.Game.Cosmetics;

/// <summary>Lets developers see one character after the other.</summary>
public sealed partial class SelectedCharacterResource
{
    /// <summary>Of those who were shown last.</summary>
    internal int triedIndex;

    /// <param name="index">Goes round the collection; -1 for anybody but the first.</param>
    /// <returns>False when there is nobody to choose from.</returns>
    public bool RandomBoyfriendSelect(int index)
    {
        cachedBoyfriend = null;
        return Choose(boyfriends, SkinKinds.Singers, index);
    }

    /// <inheritdoc cref="RandomBoyfriendSelect"/>
    public bool RandomGirlfriendSelect(int index)
    {
        cachedGirlfriend = null;
        return Choose(girlfriends, SkinKinds.Drummers, index);
    }

    /// <inheritdoc cref="RandomBoyfriendSelect"/>
    public bool RandomOPSelect(int index)
    {
        cachedOpponent = null;
        return Choose(opponents, SkinKinds.Rivals, index);
    }

    private bool Choose(CharacterResourceCollection? collection, SkinKind role, int index)
    {
        if (collection is not { characterResources: { Count: > 1 } all })
            return false;
        int place = index == -1 ? 1 + World.Random.Next(all.Count - 1) : index % all.Count;
        role.InUse = all[place].Id;
        return true;
    }
}
