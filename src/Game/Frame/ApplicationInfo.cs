namespace Lanternfall.Game.Frame;

/// <summary>How the game presents itself to the store, the backend and the content network.</summary>
public static class ApplicationInfo
{
    public const string Identifier = "com.PellwickStd.Lanternfall";

    public const string Version = "5.9.3";
}
