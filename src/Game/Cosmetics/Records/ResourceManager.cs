/*
 * Groups characters by role in three collections, each of which may be null. The list properties
 * turn a missing collection into an empty list, so callers can walk them without a check, while
 * the Has properties tell missing from empty. The downloading routines yield a whole newer
 * instance, from which SelectedCharacterResource takes the three collections.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lists every character that can be chosen, by role.</summary>
public sealed partial class ResourceManager : Asset
{
    public const string Path = "characters/ResourceManager";

    public CharacterResourceCollection? boyfriends;
    public CharacterResourceCollection? girlfriends;
    public CharacterResourceCollection? opponents;
    public string assetUrl = "";

    [Promised]
    public CharacterResourceCollection? BoyfriendCollections => boyfriends;

    [Promised]
    public CharacterResourceCollection? GirlfriendCollections => girlfriends;

    [Promised]
    public CharacterResourceCollection? OpponentCollections => opponents;
    public CharacterResourceList Boyfriends => ListOf(boyfriends);
    public CharacterResourceList Girlfriends => ListOf(girlfriends);
    public CharacterResourceList Opponents => ListOf(opponents);

    [Promised]
    public bool HasBoyfriends => boyfriends != null;

    [Promised]
    public bool HasGirlfriends => girlfriends != null;

    [Promised]
    public bool HasOpponents => opponents != null;

    [Promised]
    public string AssetUrl => assetUrl;

    /// <summary>Everybody once. Who takes several roles comes as a player, or else as a girlfriend.</summary>
    [Promised]
    public List<CharacterResource> SelectedCharacters
    {
        get
        {
            // A copy, so adding to it leaves the players' collection as it is.
            var all = Boyfriends.ToList();
            // Compares ids with those taken so far: players a, b, girlfriends b, c and opponents
            // c, d give a, b, c, d.
            foreach (var one in Girlfriends.Concat(Opponents))
                if (!all.Exists(other => other.Id == one.Id))
                    all.Add(one);
            return all;
        }
    }

    private static CharacterResourceList ListOf(CharacterResourceCollection? collection) =>
        collection?.Resources ?? new CharacterResourceList([]);
}
