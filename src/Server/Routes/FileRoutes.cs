namespace Lanternfall.Serving.Routes;

/// <summary>Everything that is downloaded as a file: bundles with stages, things to wear, pictures.</summary>
internal static class FileRoutes
{
    public static void MapFiles(this WebApplication app, ServedFiles files)
    {
        foreach (var folder in (string[])["bundles", "music", "pictures"])
            app.MapGet(
                $"/{folder}/{{**path}}",
                (string path) => SendOrNot(files.Find($"{folder}/{path}"))
            );
        // Lists of things to wear are made anew: the game's own may have grown.
        app.MapGet(
            "/content/{**path}",
            (HttpRequest request, string path) =>
                SendOrNot(
                    files.Find("content/" + path)
                        ?? files.PackLooks(Path.GetFileName(path), request)
                )
        );
    }

    private static IResult SendOrNot(string? file) =>
        file == null ? Results.NotFound() : Send(file);

    /// <summary>With a mark by which a broken download can go on.</summary>
    public static IResult Send(string file)
    {
        var changed = File.GetLastWriteTimeUtc(file);
        return Results.File(
            file,
            lastModified: changed,
            entityTag: new($"\"{changed.Ticks:x}\""),
            enableRangeProcessing: true
        );
    }
}
