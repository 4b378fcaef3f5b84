namespace Lanternfall.Serving.Routes;

/// <summary>The newest song catalogue: the songs that come with the game, and those that are only here.</summary>
internal static class CatalogueRoutes
{
    public static void MapCatalogue(this WebApplication app, ServedFiles files) =>
        app.MapGet(
            "/catalogue",
            (HttpRequest request) => FileRoutes.Send(files.PackCatalogue(request))
        );
}
