using Lanternfall.Engine;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lists every character that can be chosen, by role.</summary>
public sealed partial class ResourceManager : Asset
{
    public const string Path = "characters/ResourceManager";

    public CharacterResourceCollection? boyfriends;
    public CharacterResourceCollection? girlfriends;
    public CharacterResourceCollection? opponents;
    public string assetUrl = "";

    public CharacterResourceCollection? BoyfriendCollections => boyfriends;
    public CharacterResourceCollection? GirlfriendCollections => girlfriends;
    public CharacterResourceCollection? OpponentCollections => opponents;
    public CharacterResourceList Boyfriends => ListOf(boyfriends);
    public CharacterResourceList Girlfriends => ListOf(girlfriends);
    public CharacterResourceList Opponents => ListOf(opponents);
    public bool HasBoyfriends => boyfriends != null;
    public bool HasGirlfriends => girlfriends != null;
    public bool HasOpponents => opponents != null;
    public string AssetUrl => assetUrl;

    /// <summary>Everybody once. Who takes several roles comes as a player, or else as a girlfriend.</summary>
    public List<CharacterResource> SelectedCharacters
    {
        get
        {
            var all = Boyfriends.ToList();
            foreach (var one in Girlfriends.Concat(Opponents))
                if (!all.Exists(other => other.Id == one.Id))
                    all.Add(one);
            return all;
        }
    }

    private static CharacterResourceList ListOf(CharacterResourceCollection? collection) =>
        collection?.Resources ?? new CharacterResourceList([]);
}
