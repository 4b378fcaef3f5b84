namespace Lanternfall.Music;

/// <summary>Where everything lies, whatever folder the program is started from.</summary>
public static class Workplace
{
    public static readonly string Root = FindRoot(AppContext.BaseDirectory);
    public static readonly string Notation = Path.Combine(Root, "tools", "Music");
    public static readonly string Content = Path.Combine(Root, "content");

    /// <summary>For drafts and pictures: nothing here is kept.</summary>
    public static readonly string Drafts = Path.Combine(Root, "out", "music");

    /// <summary>Debian's package fluid-soundfont-gm puts it there.</summary>
    public static readonly string SoundFont =
        Environment.GetEnvironmentVariable("SOUNDFONT") ?? "/usr/share/sounds/sf2/FluidR3_GM.sf2";

    private static string FindRoot(string folder) =>
        File.Exists(Path.Combine(folder, "Lanternfall.slnx"))
            ? folder
            : FindRoot(
                Path.GetDirectoryName(folder)
                    ?? throw new DirectoryNotFoundException("Run it in its repository.")
            );
}
