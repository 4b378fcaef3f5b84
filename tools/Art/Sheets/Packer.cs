namespace Lanternfall.Art.Sheets;

/// <summary>
/// Packs rectangles from the top down, each where it comes to lie highest. Keeps the lower edge of all that is packed
/// as a row of steps.
/// </summary>
public sealed class Packer(int width)
{
    private readonly List<(int X, int Width, int Y)> steps = [(0, width, 0)];

    /// <summary>The height in use.</summary>
    public int Height { get; private set; }

    /// <summary>Finds a place for a rectangle no wider than the packer. Put the tall ones in first.</summary>
    public SKPointI Place(int wide, int high)
    {
        var best = new SKPointI(0, int.MaxValue);
        foreach (var step in steps)
            if (step.X + wide <= width && Floor(step.X, wide) is var y && y < best.Y)
                best = new(step.X, y);
        Cover(best.X, wide, best.Y + high);
        Height = Math.Max(Height, best.Y + high);
        return best;
    }

    private int Floor(int x, int wide) =>
        steps.Where(step => step.X < x + wide && step.X + step.Width > x).Max(step => step.Y);

    private void Cover(int x, int wide, int bottom)
    {
        int end = x + wide;
        var old = steps.ToArray();
        steps.Clear();
        foreach (var step in old)
        {
            int stepEnd = step.X + step.Width;
            if (step.X < x)
                steps.Add((step.X, Math.Min(stepEnd, x) - step.X, step.Y));
            if (stepEnd > end)
                steps.Add((Math.Max(step.X, end), stepEnd - Math.Max(step.X, end), step.Y));
        }
        steps.Add((x, wide, bottom));
        steps.Sort();
    }
}
