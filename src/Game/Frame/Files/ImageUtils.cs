/*
 * Cuts and resizes pictures by painting a block of the source onto a new canvas, and keeps them on
 * disk as PNG or JPEG. Each cut and each change of size ends in Draw, which alone turns the upward
 * count of y into Skia's downward one. The overloads with an anchor first ask PlaceOf for the
 * block's lower left corner and then go on as those with x and y do. Sprites take the block as
 * bounds on the picture, and nothing is painted for them here.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Storage;
using SkiaSharp;

namespace Lanternfall.Game.Frame;

/// <summary>Cuts, scales and keeps pictures. Their points are counted from the lower left corner.</summary>
public sealed class ImageUtils : Singleton<ImageUtils>
{
    public static Picture ScaleTexture(Picture picture, int width, int height) =>
        Draw(picture, new(0, 0, picture.Width, picture.Height), width, height);

    /// <summary>The largest block of these proportions from the picture's middle, in this size.</summary>
    public static Picture CropAndScaleTexture(Picture picture, int width, int height)
    {
        // The cast keeps the fraction; whole-number division would make 16 by 9 into 1. For a 1920
        // by 1080 picture and a wanted size of 100 by 100, 1.78 is above 1, so the width shrinks
        // to 1080 and the block starts at x 420, y 0.
        double wanted = (double)width / height;
        var (blockWidth, blockHeight) = (picture.Width, picture.Height);
        if ((double)blockWidth / blockHeight > wanted)
            blockWidth = (int)Math.Round(wanted * blockHeight);
        else
            blockHeight = (int)Math.Round(blockWidth / wanted);
        // An odd remainder is rounded down, so the spare column is lost on the right and the spare
        // row at the top.
        int x = (picture.Width - blockWidth) / 2;
        int y = (picture.Height - blockHeight) / 2;
        // Cut first: scaled in one step, the block would take in some of what lies beside it.
        var block = MakeCustomTexture(picture, x, y, blockWidth, blockHeight);
        // The block has the wanted proportions up to the rounding to whole pixels, so this step
        // stretches it by no more than that.
        return ScaleTexture(block, width, height);
    }

    public static Picture MakeCustomTexture(Picture picture, int x, int y, int width, int height) =>
        Draw(picture, new(x, y, width, height), width, height);

    [Promised]
    public static Picture MakeCustomTexture(
        Picture picture,
        ImageAnchor anchor,
        int width,
        int height
    )
    {
        var (x, y) = PlaceOf(picture, anchor, width, height);
        return MakeCustomTexture(picture, x, y, width, height);
    }

    /// <summary>
    /// Takes x and y counted upwards as they are, without the flip that Draw makes.
    /// </summary>
    public static Sprite MakeCustomSprite(Picture picture, int x, int y, int width, int height) =>
        new(picture, new Bounds(x, y, width, height), new(0.5f));

    [Promised]
    public static Sprite MakeCustomSprite(
        Picture picture,
        ImageAnchor anchor,
        int width,
        int height
    )
    {
        var (x, y) = PlaceOf(picture, anchor, width, height);
        return MakeCustomSprite(picture, x, y, width, height);
    }

    /// <summary>As PNG for a path that ends in ".png" exactly, else as JPEG.</summary>
    public static void SaveTextureToInternalPath(string path, Picture picture)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(
            path,
            Path.GetExtension(path) == ".png" ? picture.ToPng() : picture.ToJpeg()
        );
    }

    /// <summary>
    /// The extension comes without its dot, as it is added here: "png" gives a path that is saved
    /// as PNG, "jpg" one that is saved as JPEG.
    /// </summary>
    [Promised]
    public static void SaveTextureToInternalPath(string path, Picture picture, string extension) =>
        SaveTextureToInternalPath($"{path}.{extension}", picture);

    /// <summary>None for a file that is empty, that cannot be read, or that is no picture.</summary>
    public static Picture? LoadTextureFromInternalPath(string path)
    {
        try
        {
            return Picture.Read(File.ReadAllBytes(path));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DebugLog.LogError(error.Message);
            return null;
        }
    }

    [Promised]
    public static Picture? LoadTextureFromInternalPath(string path, string extension) =>
        LoadTextureFromInternalPath($"{path}.{extension}");

    [Promised]
    public static Sprite? LoadSpriteFromInternalPath(string path) =>
        LoadTextureFromInternalPath(path) is { } picture ? new Sprite(picture) : null;

    /// <summary>
    /// File.Delete is silent when the file is missing, but throws when its folder is.
    /// </summary>
    [Promised]
    public static void DeleteTextureFromInternalPath(string path, string extension) =>
        File.Delete($"{path}.{extension}");

    /// <summary>
    /// Gives the block's lower left corner. In a picture of 100 by 80, a block of 20 by 10 lies at
    /// (80, 70) for TOP_RIGHT, at (40, 70) for TOP and at (40, 35) for CENTER.
    /// </summary>
    private static (int X, int Y) PlaceOf(
        Picture picture,
        ImageAnchor anchor,
        int width,
        int height
    )
    {
        int right = picture.Width - width;
        int top = picture.Height - height;
        // TOP, BOTTOM and CENTER reach the last arm. Both halves are rounded down by themselves: a
        // block 3 wide in a picture 4 wide starts at 1, where CropAndScaleTexture would start it
        // at 0.
        int x = anchor switch
        {
            ImageAnchor.LEFT or ImageAnchor.TOP_LEFT or ImageAnchor.BOTTOM_LEFT => 0,
            ImageAnchor.RIGHT or ImageAnchor.TOP_RIGHT or ImageAnchor.BOTTOM_RIGHT => right,
            _ => picture.Width / 2 - width / 2,
        };
        int y = anchor switch
        {
            ImageAnchor.BOTTOM or ImageAnchor.BOTTOM_LEFT or ImageAnchor.BOTTOM_RIGHT => 0,
            ImageAnchor.TOP or ImageAnchor.TOP_LEFT or ImageAnchor.TOP_RIGHT => top,
            _ => picture.Height / 2 - height / 2,
        };
        return (x, y);
    }

    /// <param name="block">Of the picture, y upwards.</param>
    private static Picture Draw(Picture picture, in Bounds block, int width, int height)
    {
        // Skia counts y from the top, so the block's upper edge becomes the smaller value. In a
        // picture 80 high, a block from y 0 to 10 is read from 70 to 80.
        var source = new SKRect(
            block.Min.X,
            picture.Height - block.Max.Y,
            block.Max.X,
            picture.Height - block.Min.Y
        );
        // Mipmaps average the pixels when a picture is shrunk a lot; linear filtering alone would
        // skip some of them.
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        return Picture.Paint(
            width,
            height,
            canvas => canvas.DrawImage(picture.Image, source, new(0, 0, width, height), smooth)
        );
    }
}

/// <summary>Where a block is cut from a picture.</summary>
public enum ImageAnchor
{
    TOP = 0,
    BOTTOM = 1,
    LEFT = 2,
    RIGHT = 3,
    TOP_LEFT = 4,
    TOP_RIGHT = 5,
    BOTTOM_LEFT = 6,
    BOTTOM_RIGHT = 7,
    CENTER = 8,
}
