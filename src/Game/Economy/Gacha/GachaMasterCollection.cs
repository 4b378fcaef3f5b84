using Lanternfall.Engine;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>The gacha boxes that players open with items.</summary>
public sealed class GachaMasterCollection : Asset
{
    public const string Path = "gacha/GachaMasterCollection";

    public List<GachaMaster> listGachaMaster = [];

    /// <summary>Those that are open now.</summary>
    public List<GachaMaster> GetActiveGachas()
    {
        var now = GameTimeUtils.Now;
        return listGachaMaster.FindAll(box => OfferTime.Includes(box.startTime, box.endTime, now));
    }
}
