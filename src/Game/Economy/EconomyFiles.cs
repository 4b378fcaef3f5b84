/*
 * Registers the economy's record types with a Resources object, which is needed before their
 * records are loaded by path; a new record type that is to be loaded this way needs its own line
 * here.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

public static class EconomyFiles
{
    /// <summary>Makes what can be won and bought loadable by its path.</summary>
    public static void Register(Resources resources)
    {
        resources.RegisterRecord<RewardData>();
        resources.RegisterRecord<ListRewardData>();
        resources.RegisterRecord<AdsData>();
        resources.RegisterRecord<ItemMaster>();
        resources.RegisterRecord<GachaMaster>();
        resources.RegisterRecord<GachaMasterCollection>();
        resources.RegisterRecord<LoginBonusCollection>();
        resources.RegisterRecord<ShopData>();
    }
}
