/*
 * Turns a list of rewards into small prize tiles in a row, choosing each tile's picture and text
 * by the kind of reward.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

internal static class EventPrizes
{
    /// <summary>Small tiles for all that can be won at once.</summary>
    public static void AddPrizes(this GameObject row, List<RewardData> rewards, float across)
    {
        foreach (var reward in rewards)
            row.AddPrize(PictureOf(reward), across);
    }

    /// <summary>
    /// The three kinds named here show an amount. Whatever else falls to the last arm and gets its
    /// icon with an empty text, whatever its number.
    /// </summary>
    private static Prize PictureOf(RewardData reward) =>
        reward.rewardType switch
        {
            RewardType.GET_COIN => Prize.Coins(AmountOf(reward)),
            RewardType.GET_GEM => Prize.Gems(AmountOf(reward)),
            RewardType.GET_ITEM => new(AmountOf(reward), null, Sprite: reward.icon),
            _ => new("", null, Sprite: reward.icon),
        };

    private static string AmountOf(RewardData reward) => TextFormatUtil.FormatThousands(reward.num);
}
