using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>The game's places for adverts, as the networks know them. A place without an id gets none.</summary>
public sealed class AdsData : Asset
{
    public string SECOND_NETWORK_APP_ID = "";
    public string banner_id = "";
    public string banner_no_refresh_id = "";
    public string full_video_id = "";
    public string reward_video_id = "";
    public string reward_full_id = "";
    public string app_open_ad_id = "";

    /// <summary>As the configuration has them now, or else as they came with the game.</summary>
    public static AdsData Get()
    {
        var data = World.Current.Resources.Load<AdsData>("AndroidAdsData") ?? new AdsData();
        Take(GameConfig.AD_NETWORK_BANNER_ID, ref data.banner_id);
        Take(GameConfig.AD_NETWORK_BANNER_NO_REFRESH_ID, ref data.banner_no_refresh_id);
        Take(GameConfig.AD_NETWORK_FULL_ID, ref data.full_video_id);
        Take(GameConfig.AD_NETWORK_REWARD_ID, ref data.reward_video_id);
        Take(GameConfig.AD_NETWORK_REWARD_FULL_ID, ref data.reward_full_id);
        Take(GameConfig.AD_NETWORK_OPEN_ADS_ID, ref data.app_open_ad_id);
        return data;
    }

    private static void Take(string configured, ref string id)
    {
        if (configured.Length > 0)
            id = configured;
    }
}
