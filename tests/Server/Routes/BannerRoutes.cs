/*
 * Serves the banners from banners.json and stores each report of a click, a view or other events
 * on the shelf.
 */
using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>The game's own promotional banners, and what becomes of them.</summary>
internal static class BannerRoutes
{
    public static void MapBanners(this WebApplication app, Shelf shelf, ServedFiles files)
    {
        app.MapGet("/adsBanners", (HttpRequest request) => files.ReadJson("banners.json", request));
        foreach (var what in (string[])["click", "view", "events"])
            app.MapPost(
                "/adsBanners/" + what,
                (JsonObject report) =>
                {
                    // The new Guid gives each report an entry of its own, so that none replaces
                    // another.
                    shelf.Write("banners", $"{what}-{Guid.NewGuid()}", report);
                    return new { success = true };
                }
            );
    }
}
