namespace Lanternfall.Engine.Platform;

public static class ContentFolder
{
    private const string Name = "content";

    /// <summary>The game's content: beside the program, or in a folder above it while the game is being developed.</summary>
    /// <param name="named">The one to take instead.</param>
    public static string Find(string? named = null)
    {
        if (named != null)
            return Directory.Exists(named)
                ? named
                : throw new CannotPlayException($"There is no folder {named}");
        for (
            var folder = AppContext.BaseDirectory;
            folder != null;
            folder = Path.GetDirectoryName(folder)
        )
            if (Directory.Exists(Path.Combine(folder, Name)))
                return Path.Combine(folder, Name);
        throw new CannotPlayException(
            $"There is no folder \"{Name}\" beside the program or above it"
        );
    }
}
