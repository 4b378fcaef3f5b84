namespace Lanternfall.Game.Frame;

/// <summary>
/// Addresses and secrets that belong to an installation and never into the code, taken from environment variables such
/// as LANTERNFALL_CONTENT_ROOT. Nothing here may be logged.
/// </summary>
public static class LocalSettings
{
    /// <summary>Empty when it is not set.</summary>
    public static string Get(string name) =>
        Environment.GetEnvironmentVariable("LANTERNFALL_" + name) ?? "";
}
