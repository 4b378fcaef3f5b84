namespace Lanternfall.Game.Frame;

/// <summary>
/// Addresses and secrets that belong to an installation and never into the code, taken from environment variables such
/// as LANTERNFALL_CONTENT_ROOT. Nothing here may be logged.
/// </summary>
public static class LocalSettings
{
    /// <summary>One server for everything that is given no address of its own.</summary>
    public static string Server
    {
        get => Get("SERVER").TrimEnd('/');
        set => Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", value);
    }

    /// <summary>Empty when it is not set.</summary>
    public static string Get(string name) =>
        Environment.GetEnvironmentVariable("LANTERNFALL_" + name) ?? "";

    /// <summary>Where a service is: at an address of its own, or else below that of the one server.</summary>
    /// <param name="path">The service's place on the one server, such as "/time".</param>
    /// <returns>Empty when neither is set; asking there fails like asking a server that is away.</returns>
    public static string GetAddress(string name, string path = "")
    {
        if (Get(name) is { Length: > 0 } own)
            return own.TrimEnd('/');
        return Server.Length > 0 ? Server + path : "";
    }
}
