/*
 * Puts the coin counter at the top right and attaches two components to its panel: one holds the
 * amount's label, the other gets the flight's start, its end and the coin to use.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Hud;

/// <summary>The player's coins in the corner of a screen, to which new ones fly.</summary>
internal static class PurseLook
{
    public static CurrencyAnimationController Add(GameObject screen, Transform source)
    {
        var counter = screen.AddCounter(isGems: false, hasMore: false);
        counter.Panel.At(Anchor.TopRight, Space.Edge, 14);
        var coin = screen.AddTreasure(isGem: false, 34).GameObject;
        // Serves only as the template for coins that fly, so it stays hidden itself.
        coin.SetActive(false);
        counter.Panel.Add(new PlayerInfo { coinText = counter.Amount });
        return counter.Panel.Add(
            new CurrencyAnimationController
            {
                coinTemplate = coin,
                fromPosition = source,
                toPosition = counter.Panel.Transform,
            }
        );
    }
}
