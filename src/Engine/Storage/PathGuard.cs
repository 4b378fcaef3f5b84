namespace Lanternfall.Engine.Storage;

/// <summary>Every file name that comes from data passes here before it touches the disk.</summary>
public static class PathGuard
{
    private static readonly char[] Forbidden = [.. Path.GetInvalidFileNameChars(), '/', '\\'];

    /// <summary>
    /// The full path of a name inside the folder, its parts separated by "/"; the file need not exist.
    /// Null for a name that is empty or rooted, that steps up, or that passes a link on its way.
    /// </summary>
    public static string? Resolve(string folder, string? name)
    {
        var path = Path.GetFullPath(folder);
        foreach (var part in (name ?? "").Split('/'))
        {
            if (!IsPlainName(part))
                return null;
            path = Path.Combine(path, part);
            if (IsLink(path))
                return null;
        }
        return path;
    }

    /// <summary>Whether the text can name one file or folder on its own, without leading anywhere else.</summary>
    public static bool IsPlainName(string? name) =>
        name is not null && name.IndexOfAny(Forbidden) < 0 && name.Trim('.', ' ').Length > 0;

    private static bool IsLink(string path) =>
        (new FileInfo(path).LinkTarget ?? new DirectoryInfo(path).LinkTarget) is not null;
}
