using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Content.Pictures;

/// <summary>Pictures from outside. Nobody knows what they are before they are read.</summary>
internal static class PictureFiles
{
    /// <summary>In pixels, either way.</summary>
    private const int LargestSide = 4096;

    public static readonly TransferLimits Limits = new(MostBytes: 16 * 1024 * 1024);

    /// <summary>The whole picture; the game's own emblem where there is none.</summary>
    public static Sprite? ToSprite(Picture? picture) =>
        picture != null ? new Sprite(picture) : World.Current.Resources.Load<Sprite>("icon");

    /// <summary>Reads it in the background. None when the bytes are no picture, or one that no screen could show.</summary>
    public static Task<Picture?> Read(byte[] bytes) =>
        Task.Run(() =>
        {
            var size = SKBitmap.DecodeBounds(bytes);
            bool isGood =
                size.Width is > 0 and <= LargestSide && size.Height is > 0 and <= LargestSide;
            return isGood ? Picture.Read(bytes) : null;
        });
}
