using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Draws something at a place of the canvas, and puts the canvas back as it was.</summary>
public static class Placing
{
    /// <summary>What <paramref name="draw"/> draws around 0, 0 appears turned, scaled and then moved to x, y.</summary>
    public static void At(
        this SKCanvas canvas,
        float x,
        float y,
        float scale,
        Action draw,
        float degrees = 0
    )
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(scale);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws the right half, and the same mirrored to the left of x.</summary>
    public static void OnBothSides(this SKCanvas canvas, float x, Action draw)
    {
        foreach (int side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(x, 0);
            canvas.Scale(side, 1);
            draw();
            canvas.Restore();
        }
    }

    /// <summary>Only what falls inside the shape is seen.</summary>
    public static void Inside(this SKCanvas canvas, SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }
}
