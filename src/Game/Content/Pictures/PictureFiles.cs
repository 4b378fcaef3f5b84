using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Content;

/// <summary>Pictures from outside. Nobody knows what they are before they are read.</summary>
internal static class PictureFiles
{
    /// <summary>In pixels. A place may grow a little, or may not have been laid out yet.</summary>
    private const int Least = 512;

    public static readonly TransferLimits Limits = new(MostBytes: 16 * 1024 * 1024);

    /// <summary>The whole picture; the game's own emblem where there is none.</summary>
    public static Sprite? ToSprite(Picture? picture) =>
        picture != null ? new Sprite(picture) : World.Current.Resources.Load<Sprite>("icon");

    /// <summary>Reads it in the background. None when the bytes are no picture.</summary>
    /// <param name="place">Where it will be seen: more pixels than that has are left out, for they only fill the memory.</param>
    public static Task<Picture?> Read(byte[] bytes, Image? place = null)
    {
        int longest = Math.Max(Least, LongestSideOf(place));
        return World.Current.Resources.Read(() => Picture.ReadWithin(bytes, longest));
    }

    private static int LongestSideOf(Image? place)
    {
        var size = place?.WorldBounds?.Size ?? World.Current.Renderer.ScreenSize;
        return (int)MathF.Max(size.X, size.Y);
    }
}
