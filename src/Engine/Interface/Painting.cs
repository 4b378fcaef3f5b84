using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Shows an artwork as large as its rectangle. It is painted when it is first seen, as finely as the screen shows it; from
/// then on a frame only draws the picture.
/// </summary>
public sealed class Painting : Graphic
{
    private Print? print;
    private Vector2 printedSize;
    private float lastScale;

    [Setting]
    public Artwork? Artwork
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The rectangle with whatever the artwork has around it.</summary>
    public override Bounds? WorldBounds =>
        Rectangle.Area.Without((Artwork?.Reach ?? default) * -1).Placed(Transform.World);

    /// <summary>What it will show when it is switched on; none where there is nothing to see.</summary>
    internal PrintOrder? Order =>
        Artwork != null && Rectangle.Area is { Width: > 0, Height: > 0 } area
            ? PrintOrder.For(Artwork, area.Size, Sharpness.ScaleOf(Transform))
            : null;

    public override float PreferredWidth => 0;

    public override float PreferredHeight(float width) => 0;

    private protected override void OnChanged() => print = null;

    private protected override void Paint(SKCanvas canvas, SKColorF tint)
    {
        var area = Rectangle.Area;
        float scale = Sharpness.ScaleOf(canvas);
        if (Artwork == null || scale == 0 || area.Width <= 0 || area.Height <= 0)
            return;
        if (
            print is not { IsThrownAway: false }
            || printedSize != area.Size
            || Sharpness.IsWorn(print.Scale, lastScale, scale)
        )
            print = Find(Artwork, area.Size, Sharpness.ScaleAtRest(this, canvas), scale);
        (printedSize, lastScale) = (area.Size, scale);
        print.LastShown = Clock.FrameCount;
        canvas.Translate(area.Min.X, area.Max.Y);
        canvas.Scale(1 / print.Scale, -1 / print.Scale);
        if (print.Scale == scale)
            Sharpness.StandOnPixels(canvas);
        print.Draw(canvas, area.Width, tint);
    }

    /// <summary>What has come to rest in another size can wait for its new print: it only looks a little soft until then.</summary>
    private Print Find(Artwork artwork, Vector2 size, float wanted, float scale)
    {
        var order = PrintOrder.For(artwork, size, wanted);
        bool canWait =
            print is { IsThrownAway: false } && printedSize == size && lastScale == scale;
        return canWait
            ? World.Prints.FindSoon(order, Clock.FrameCount) ?? print!
            : World.Prints.Find(order, Clock.FrameCount);
    }
}
