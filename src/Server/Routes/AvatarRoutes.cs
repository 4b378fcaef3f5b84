/*
 * Takes pictures from known players and shows them to everybody. An upload becomes a file under a
 * new id, and then the id joins the player's list on the shelf, where the oldest beyond the limit
 * are dropped along with their files. Reading goes by file name alone and never looks at that
 * list.
 */
using System.Text.Json.Nodes;
using Lanternfall.Serving.Players;
using Microsoft.AspNetCore.Mvc;

namespace Lanternfall.Serving.Routes;

/// <summary>Pictures that players made their own.</summary>
internal static class AvatarRoutes
{
    private const int MostBytes = 1024 * 1024;

    /// <summary>Of one player, the newest ones.</summary>
    private const int Most = 20;

    /// <param name="players">Takes pictures; everybody may see them.</param>
    public static void MapAvatars(this WebApplication app, RouteGroupBuilder players, Shelf shelf)
    {
        // The group's own limit of 64 KiB would refuse most pictures. Twice the picture's limit
        // leaves room for the rest of the form, so one slightly too large still reaches the check
        // below.
        players
            .MapPost(
                "/userAsset/avatar/file",
                async (HttpContext context) =>
                {
                    var form = await context.Request.ReadFormAsync();
                    if (
                        form.Files["avatar"] is not { Length: < MostBytes } picture
                        || !shelf.HasRoom
                    )
                        return Results.BadRequest();
                    var id = "custom" + Guid.NewGuid().ToString("N");
                    await using var file = File.Create(PathOf(id));
                    await picture.CopyToAsync(file);
                    shelf.Change("pictures", Caller.Of(context).PlayerId, old => Add(old, id));
                    return Results.Ok(new { success = true, avatarId = id });
                }
            )
            .WithMetadata(new RequestSizeLimitAttribute(2 * MostBytes));
        app.MapGet(
            "/userAsset/avatars/{name}",
            (string name) =>
                shelf.FileOf("avatars", Path.GetFileName(name)) is var path && File.Exists(path)
                    ? Results.File(path, "image/jpeg")
                    : Results.NotFound()
        );

        string PathOf(string id) => shelf.FileOf("avatars", id + ".jpeg");

        JsonArray Add(JsonNode? old, string id)
        {
            string[] ids = [.. (old as JsonArray ?? []).Select(one => one!.ToString()), id];
            // With 20 ids kept and one added, SkipLast yields just the first of the 21, the
            // oldest, and TakeLast keeps the others.
            foreach (var one in ids.SkipLast(Most))
                File.Delete(PathOf(one));
            return [.. ids.TakeLast(Most)];
        }
    }
}
