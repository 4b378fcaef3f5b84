namespace Lanternfall.Game.Tests;

/// <summary>The game's own source, for promises about all that is written there.</summary>
internal static class SourceCode
{
    public static string[] Files() =>
        Directory.GetFiles(Folder(), "*.cs", SearchOption.AllDirectories);

    /// <summary>Below the source's folder, such as "Songs/GameMode.cs".</summary>
    public static string NameOf(string file) =>
        Path.GetRelativePath(Folder(), file).Replace('\\', '/');

    private static string Folder()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Lanternfall.slnx")))
            folder = folder.Parent!;
        return Path.Combine(folder.FullName, "src", "Game");
    }
}
