using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>Downloaded files by their paths below the player's folder. What cannot be read is as good as missing.</summary>
public static partial class ImageDownloader
{
    [Promised]
    public static bool isFileExist(string path) => File.Exists(DataPaths.OfDownload(path));

    [Promised]
    public static string loadText(string path) => Read(path, File.ReadAllText) ?? "";

    /// <summary>Fails when the disk refuses.</summary>
    [Promised]
    public static bool writeText(string path, string text)
    {
        File.WriteAllText(DataPaths.OfDownload(path), text);
        return true;
    }

    /// <summary>Shows the picture, if there is one.</summary>
    public static bool loadImage(Image image, string path)
    {
        if (loadSprite(path) is not { } sprite)
            return false;
        image.Sprite = sprite;
        return true;
    }

    public static Sprite? loadSprite(string path) =>
        Read(path, File.ReadAllBytes) is { } bytes && Picture.Read(bytes) is { } picture
            ? new Sprite(picture)
            : null;

    private static T? Read<T>(string path, Func<string, T> read)
        where T : class
    {
        try
        {
            return read(DataPaths.OfDownload(path));
        }
        catch (Exception refusal)
            when (refusal is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Info(refusal.Message);
            return null;
        }
    }
}
