namespace Lanternfall.Serving.Routes;

/// <summary>
/// The newest song catalogue, with the songs that come with the game and those that are only here, and the characters that
/// players have built.
/// </summary>
internal static class CatalogueRoutes
{
    public static void MapCatalogue(this WebApplication app, ServedFiles files)
    {
        app.MapGet(
            "/catalogue",
            (HttpRequest request) => FileRoutes.Send(files.PackCatalogue(request))
        );
        app.MapGet(
            "/content/customCharacters/characters.json",
            (HttpRequest request) => files.ReadJson("characters.json", request)
        );
    }
}
