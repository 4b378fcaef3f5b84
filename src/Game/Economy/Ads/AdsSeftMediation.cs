using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>The same, served by the second network. The configuration puts it in place of the first.</summary>
public sealed class AdsSeftMediation : AdsManager
{
    protected override IAdNetwork CreateNetwork() =>
        new StandInNetwork(
            GameConfig.SECOND_NETWORK_ADS_ID.Length > 0
                ? GameConfig.SECOND_NETWORK_ADS_ID
                : AdsData.Get().SECOND_NETWORK_APP_ID
        );
}
