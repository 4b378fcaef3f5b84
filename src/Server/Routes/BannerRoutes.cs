using System.Text.Json.Nodes;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Routes;

/// <summary>The game's own promotional banners, and what becomes of them.</summary>
internal static class BannerRoutes
{
    /// <param name="players">Report what they do with them; everybody may see them.</param>
    public static void MapBanners(
        this WebApplication app,
        RouteGroupBuilder players,
        Shelf shelf,
        ServedFiles files
    )
    {
        app.MapGet("/adsBanners", (HttpRequest request) => files.ReadJson("banners.json", request));
        // The outside service, and the storage server that can stand in for it.
        app.MapPost("/callback/{**keys}", (HttpRequest request) => Master(request));
        app.MapGet("/storage/ads_master.json", (HttpRequest request) => Master(request));
        foreach (var what in (string[])["click", "view", "events"])
            players.MapPost(
                "/adsBanners/" + what,
                (HttpContext context, JsonObject report) =>
                {
                    var player = Caller.Of(context).PlayerId;
                    // Whatever he says who he is.
                    report["deviceId"] = player;
                    shelf.Add("banners", $"{what}-{player}", report);
                    return new { success = true };
                }
            );

        JsonNode Master(HttpRequest request) => files.ReadJson("ads_master.json", request);
    }
}
