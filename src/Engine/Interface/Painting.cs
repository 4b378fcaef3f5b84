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
    /// <summary>In pixels. Whatever is larger may take longer to paint than a frame has.</summary>
    private const long Large = 100_000;

    private Print? print;
    private Vector2 printedSize;
    private Vector2 lastSize;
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
    internal PrintOrder? Order => OrderAt(Sharpness.ScaleOf(Transform));

    /// <summary>What the coming frame will show of it for the first time.</summary>
    internal PrintOrder? FirstOrder =>
        print is not { IsThrownAway: false }
        && IsInSight
        && Sharpness.ScaleAtRest(this) is > 0 and var scale
            ? OrderAt(scale)
            : null;

    public override float PreferredWidth => 0;

    public override float PreferredHeight(float width) => 0;

    private PrintOrder? OrderAt(float scale) =>
        Artwork != null && Rectangle.Area is { Width: > 0, Height: > 0 } area
            ? PrintOrder.For(Artwork, area.Size, scale)
            : null;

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
            Renew(Artwork, area.Size, Sharpness.ScaleAtRest(this, canvas), scale);
        (lastSize, lastScale) = (area.Size, scale);
        print!.LastShown = Clock.FrameCount;
        canvas.Translate(area.Min.X, area.Max.Y);
        canvas.Scale(1 / print.Scale, -1 / print.Scale);
        if (print.Scale == scale)
            Sharpness.StandOnPixels(canvas);
        if (printedSize != area.Size)
            canvas.Scale(area.Width / printedSize.X, area.Height / printedSize.Y);
        print.Draw(canvas, printedSize.X, tint);
    }

    /// <summary>
    /// What is shown in another size can wait for its new print: until then it only looks a little soft, or a little
    /// stretched where the window has changed its shape.
    /// </summary>
    private void Renew(Artwork artwork, Vector2 size, float wanted, float scale)
    {
        var order = PrintOrder.For(artwork, size, wanted);
        bool isAtRest = lastSize == size && lastScale == scale;
        bool canWait =
            print is { IsThrownAway: false }
            && (
                printedSize == size
                    ? isAtRest
                    : World.IsWatched
                        && order.Pixels > Large
                        && Sharpness.Serves(size.X / printedSize.X)
                        && Sharpness.Serves(size.Y / printedSize.Y)
            );
        var found =
            !canWait ? World.Prints.Find(order, Clock.FrameCount)
            : isAtRest ? World.Prints.FindSoon(order, Clock.FrameCount)
            : null;
        if (found != null)
            (print, printedSize) = (found, size);
    }
}
