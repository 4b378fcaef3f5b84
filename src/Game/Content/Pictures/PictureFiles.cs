using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Content;

/// <summary>Pictures from outside. Nobody knows what they are before they are read.</summary>
internal static class PictureFiles
{
    public static readonly TransferLimits Limits = new(MostBytes: 16 * 1024 * 1024);

    /// <summary>The whole picture; the game's own emblem where there is none.</summary>
    public static Sprite? ToSprite(Picture? picture) =>
        picture != null ? new Sprite(picture) : World.Current.Resources.Load<Sprite>("icon");

    /// <summary>Reads it in the background. None when the bytes are no picture.</summary>
    public static Task<Picture?> Read(byte[] bytes) =>
        World.Current.Resources.Read(() => Picture.Read(bytes));
}
