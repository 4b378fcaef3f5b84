/*
 * Holds the paths that the player picked and the place of the one in view; a new choice replaces
 * both and shows its first picture, and each further call of Next loads one more from its path.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Shows pictures of the player's own one after the other, each cut to a square.</summary>
public sealed class GalleryViewer : Component
{
    public Image? imgBase;

    private string[] picturePaths = [];
    /// <summary>
    /// One before the first, as Next adds one before it reads: of three pictures, -1 leads to 0, 1,
    /// 2 and 0 again.
    /// </summary>
    private int pictureIndex = -1;

    public void PickImages() => GalleryPicker.Instance.SelectImages(OnImagesPicked);

    /// <summary>After the last one comes the first.</summary>
    public void Next()
    {
        if (picturePaths.Length == 0)
            return;
        pictureIndex = (pictureIndex + 1) % picturePaths.Length;
        var path = picturePaths[pictureIndex];
        if (ImageUtils.LoadTextureFromInternalPath(path) is not { } picture)
        {
            // The index has moved on already, so the old picture stays and the next call tries the
            // path after this one.
            Log.Info("Couldn't load texture from " + path);
            return;
        }
        int size = Math.Min(picture.Width, picture.Height);
        Log.Info($"width :: {picture.Width} - height :: {picture.Height} -  size :: {size}");
        // The shorter side sets the square: 300 by 500 gives size 300 at offset 0, 200, while 500
        // by 300 starts at 0, 0 and loses its right part.
        imgBase?.Sprite = ImageUtils.MakeCustomSprite(
            picture,
            0,
            picture.Height - size,
            size,
            size
        );
        Log.Info("Load Image success :: " + path);
    }

    private void OnImagesPicked(string[] paths)
    {
        // Choosing nothing keeps the earlier pictures and the place among them.
        if (paths.Length == 0)
            return;
        (picturePaths, pictureIndex) = (paths, -1);
        Next();
    }
}
