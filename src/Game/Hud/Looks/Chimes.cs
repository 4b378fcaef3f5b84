using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>
/// A light swings over chimes, and the longer the one under it, the more an advert pays: whoever presses at the right moment
/// gets the most.
/// </summary>
internal static class Chimes
{
    private const float Gap = 3;
    private const float Above = 58;

    public static void Add(GameObject offer, CoinRewardInfo reward)
    {
        var factors = GameConfig.LIST_COIN_BOOST_RATE_BY_ADS;
        float width = (offer.Transform.Rectangle!.SizeOffset.X + Gap) / factors.Length - Gap;
        for (int i = 0; i < factors.Length; i++)
        {
            var size = new Vector2(width, 10 + factors[i] * 8);
            var chime = offer.AddPressable("chime", size, SkinOf(factors[i]), width / 2);
            chime.At(Anchor.BottomLeft, i * (width + Gap), Above).Clicked.Bind(reward.OnBoostCoin);
            // Keys have the button below, which does the same.
            chime.IsForFingers = true;
            reward.chimes.Add(chime);
        }
    }

    private static Skin SkinOf(float factor) =>
        factor switch
        {
            < 3 => Skin.Sky,
            < 4 => Skin.Leaf,
            < 5 => Skin.Gold,
            _ => Skin.Berry,
        };
}
