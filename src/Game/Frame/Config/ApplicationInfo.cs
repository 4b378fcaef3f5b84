using System.Runtime.InteropServices;

namespace Lanternfall.Game.Frame;

/// <summary>How the game presents itself to the store, the backend and the content network.</summary>
public static class ApplicationInfo
{
    public const string ProductName = "Lanternfall";

    public const string Identifier = "com.PellwickStd.Lanternfall";

    public const string Version = "5.9.3";

    /// <summary>What kind of machine the game runs on, such as "win-x64".</summary>
    public static string DeviceModel => RuntimeInformation.RuntimeIdentifier;
}
