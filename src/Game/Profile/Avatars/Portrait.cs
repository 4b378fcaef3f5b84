using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Profile;

/// <summary>Puts a picture of the player's own into the round frame that the singers have, so that both can stand anywhere.</summary>
internal static class Portrait
{
    /// <summary>Of the singers' icons, in pixels.</summary>
    private const int Size = 304;

    private const float Radius = 98;
    private const float Ring = 9;

    /// <summary>Above it they leave room for hats and flames.</summary>
    private static readonly SKPoint Middle = new(Size / 2f, Size * 0.625f);

    public static Sprite Cut(Picture picture) =>
        new(Picture.Paint(Size, Size, canvas => Paint(canvas, picture)));

    private static void Paint(SKCanvas canvas, Picture picture)
    {
        using var ring = Shapes.Circle(Middle.X, Middle.Y, Radius);
        using var window = Shapes.Circle(Middle.X, Middle.Y, Radius - Ring);
        canvas.Sheet(ring, Palette.Paper, Palette.PaperLow, lift: 4, shadow: .4f, lip: .5f);
        var place = window.Bounds;
        canvas.Inside(
            window,
            () =>
                canvas.DrawImage(
                    picture.Image,
                    place,
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
                )
        );
    }
}
