using System.Text.RegularExpressions;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Where downloads are kept.</summary>
public static partial class GameUtils
{
    /// <summary>
    /// A path in the player's folder for what is downloaded from the address; its folder exists afterwards. Empty when the
    /// address is none or the folder cannot be made.
    /// </summary>
    [Promised]
    public static string GetCachePathForUrl(string address, string folder)
    {
        try
        {
            var link = new Uri(address, UriKind.Absolute);
            var host = Special().Replace(link.Host, "");
            var file = Special().Replace(link.AbsolutePath, "").Replace(".", "");
            var path = $"{World.Current.Data.Path}/{folder}/{host}/{file}";
            Log.Info("Creat folder for file " + path);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            return path;
        }
        catch (Exception error)
        {
            Log.Error($"{error.Message} - {address}");
            return "";
        }
    }

    [GeneratedRegex(@"[@$%^*&'()<>#\s]")]
    private static partial Regex Special();
}
