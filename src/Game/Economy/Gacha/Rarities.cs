/*
 * Lists skins by rarity number, which is how the rows built from them are later picked.
 */
using System.Collections.Immutable;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

internal static class Rarities
{
    /// <summary>The paper of each <see cref="GachaRarity"/>.</summary>
    public static readonly ImmutableArray<Skin> Skins =
    [
        Skin.Sky,
        Skin.Leaf,
        Skin.Violet,
        Skin.Gold,
    ];
}
