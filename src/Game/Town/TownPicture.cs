using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>What a picture of the town is painted for.</summary>
/// <param name="Width">Of the larger side, in pixels, as is the height.</param>
/// <param name="IsBeside">Whether upright scenes stand next to it, and no wide one before it.</param>
internal readonly record struct TownView(int Width, int Height, bool IsBeside, TownColours Colours);

/// <summary>The town at both sides of the scenes.</summary>
internal sealed class TownPicture(TownView view) : IDisposable
{
    private readonly TownSide left = new(view, -1);
    private readonly TownSide right = new(view, 1);

    public TownView View => view;

    /// <summary>
    /// Draws one side. In a window of another height it is stretched, and in a wider one it goes on as its own reflection: the
    /// next picture is being painted then.
    /// </summary>
    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    /// <param name="area">Between the scenes and the window's edge.</param>
    /// <param name="strength">How much of it is seen, from 0 to 1.</param>
    public void Draw(SKCanvas canvas, int side, SKRect area, float strength, LampRhythm rhythm)
    {
        canvas.Save();
        canvas.Translate(side < 0 ? area.Right : area.Left, 0);
        float scale = area.Height / view.Height;
        canvas.Scale(scale);
        var town = side < 0 ? left : right;
        town.Draw(canvas, strength, rhythm);
        if (view.Width * scale < area.Width)
        {
            canvas.Translate(2 * side * view.Width, 0);
            canvas.Scale(-1, 1);
            town.Draw(canvas, strength, rhythm);
        }
        canvas.Restore();
    }

    public void Dispose()
    {
        left.Dispose();
        right.Dispose();
    }
}
