namespace Lanternfall.Serving.Routes;

/// <summary>Pictures that players made their own.</summary>
internal static class AvatarRoutes
{
    private const int MostBytes = 1024 * 1024;

    /// <param name="players">Takes pictures; everybody may see them.</param>
    public static void MapAvatars(this WebApplication app, RouteGroupBuilder players, Shelf shelf)
    {
        players.MapPost(
            "/userAsset/avatar/file",
            async (HttpRequest request) =>
            {
                var form = await request.ReadFormAsync();
                if (form.Files["avatar"] is not { Length: < MostBytes } picture)
                    return Results.BadRequest();
                var id = "custom" + Guid.NewGuid().ToString("N");
                await using var file = File.Create(shelf.FileOf("avatars", id + ".jpeg"));
                await picture.CopyToAsync(file);
                return Results.Ok(new { success = true, avatarId = id });
            }
        );
        app.MapGet(
            "/userAsset/avatars/{name}",
            (string name) =>
                shelf.FileOf("avatars", Path.GetFileName(name)) is var path && File.Exists(path)
                    ? Results.File(path, "image/jpeg")
                    : Results.NotFound()
        );
    }
}
