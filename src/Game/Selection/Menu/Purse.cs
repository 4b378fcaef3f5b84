/*
 * Builds the counters for coins and, if asked, gems, and hands their labels to one PlayerInfo on
 * the same object.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection.Menu;

/// <summary>The player's coins and gems at the upper right of a screen.</summary>
internal static class Purse
{
    private const float Width = 112;
    private const float Top = 37;

    public static void AddPurse(this GameObject screen, bool hasGems)
    {
        var purse = new GameObject("purse", screen);
        purse.Add<Engine.Interface.Rectangle>().Fill();
        var info = purse.Add<PlayerInfo>();
        var coins = purse.AddCounter(isGems: false, Width, hasMore: false);
        // Coins take the corner when they are alone. With gems they stand 112 plus the gap further
        // in, since the gems take the corner.
        coins.Panel.At(Anchor.TopRight, Space.Edge + (hasGems ? Width + Space.Gap : 0), Top);
        info.coinText = coins.Amount;
        if (!hasGems)
            return;
        var gems = purse.AddCounter(isGems: true, Width, hasMore: false);
        gems.Panel.At(Anchor.TopRight, Space.Edge, Top);
        info.gemText = gems.Amount;
    }
}
