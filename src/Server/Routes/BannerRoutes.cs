using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>The game's own promotional banners, and what becomes of them.</summary>
internal static class BannerRoutes
{
    public static void MapBanners(this WebApplication app, Shelf shelf, ServedFiles files)
    {
        app.MapGet("/adsBanners", (HttpRequest request) => files.ReadJson("banners.json", request));
        // The outside service, and the storage server that can stand in for it.
        app.MapPost("/callback/{**keys}", (HttpRequest request) => Master(request));
        app.MapGet("/storage/ads_master.json", (HttpRequest request) => Master(request));
        foreach (var what in (string[])["click", "view", "events"])
            app.MapPost(
                "/adsBanners/" + what,
                (JsonObject report) =>
                {
                    // Nobody has proved that it comes from the one whom it names.
                    report.Remove("deviceId");
                    shelf.Write("banners", $"{what}-{Guid.NewGuid()}", report);
                    return new { success = true };
                }
            );

        JsonNode Master(HttpRequest request) => files.ReadJson("ads_master.json", request);
    }
}
