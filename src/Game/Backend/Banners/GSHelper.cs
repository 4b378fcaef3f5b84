using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Fetches promotional banners from an outside service, where those of the game's own are not wanted.</summary>
public sealed class GSHelper : Singleton<GSHelper>
{
    /// <param name="callback">Gets none when there are no banners. Not called while requests are switched off.</param>
    public void RQGetAdsData(string gameId, string adsId, Action<BannerDataList?> callback)
    {
        if (GameConfig.IS_CALL_API_REQUEST < 1)
            return;
        if (GSRestAPI.Instance is not { } service)
        {
            new GameObject(nameof(GSRestAPI)).Add<GSRestAPI>();
            callback(null);
            return;
        }
        var request = new JsonObject
        {
            ["get_banner_ads"] = true,
            ["gameId"] = gameId,
            ["adsId"] = adsId,
        };
        service.isUseBackupServer = GameConfig.IS_USE_BACKUP_SERVER > 0;
        service.GetRequest(
            request.ToJsonString(),
            answer =>
            {
                Log.Info($"Banner + {gameId} - {adsId} : {answer}");
                callback(Read(answer));
            },
            () => callback(null),
            "ads_master.json"
        );
    }

    private static BannerDataList? Read(string answer) =>
        answer == "{}" || answer.Contains("No have function", StringComparison.Ordinal)
            ? null
            : JsonRecords.ReadOrNull<BannerDataList>(answer);
}
