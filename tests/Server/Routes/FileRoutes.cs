namespace Lanternfall.Serving.Routes;

/// <summary>Everything that is downloaded as a file: bundles with stages, things to wear, pictures.</summary>
internal static class FileRoutes
{
    public static void MapFiles(this WebApplication app, ServedFiles files)
    {
        foreach (var folder in (string[])["bundles", "content", "music", "pictures"])
            app.MapGet(
                $"/{folder}/{{**path}}",
                (string path) =>
                    files.Find($"{folder}/{path}") is { } file ? Send(file) : Results.NotFound()
            );
    }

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
