using System.Runtime.InteropServices;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>
/// Takes pictures of the pieces of a stage without what is behind them, layer by layer from the back. Everything is drawn
/// before black and again before white, and the difference tells how much shows through: so light stays light and shadow
/// stays shadow.
/// </summary>
/// <param name="placement">Leads from the drawings to pixels.</param>
public sealed class Photographer(SKSizeI size, SKMatrix placement) : IDisposable
{
    /// <summary>All that was taken so far, as one picture.</summary>
    private readonly SKBitmap behind = new(
        new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul)
    );

    /// <param name="draw">Draws the layer, and lets the cutter cut it.</param>
    /// <param name="finish">Draws over each piece.</param>
    public List<Piece> Take(Action<SKCanvas, PieceCutter> draw, Action<SKCanvas> finish)
    {
        var dark = PieceCutter.Cut(size, placement, SKColors.Black, draw);
        var bright = PieceCutter.Cut(size, placement, SKColors.White, draw);
        foreach (var (black, white) in dark.Zip(bright))
            using (white.Picture)
            {
                Free(black.Picture, white.Picture);
                if (black.Place == null)
                    GoOnBeyondEdges(black.Picture);
                Finish(black.Picture, finish);
            }
        return dark;
    }

    public void Dispose() => behind.Dispose();

    private void Finish(SKBitmap picture, Action<SKCanvas> finish)
    {
        using (var canvas = new SKCanvas(picture))
        {
            canvas.SetMatrix(placement);
            finish(canvas);
        }
        using var scene = new SKCanvas(behind);
        scene.DrawBitmap(picture, 0, 0, SKSamplingOptions.Default);
    }

    /// <summary>The scenery ends at the edges of the stage, but a drifting camera may see a little more.</summary>
    private void GoOnBeyondEdges(SKBitmap picture)
    {
        const int inside = 3;
        int left = (int)placement.MapPoint(Stage.Left, 0).X + inside,
            right = (int)placement.MapPoint(Stage.Right, 0).X - inside;
        var pixels = MemoryMarshal.Cast<byte, int>(picture.GetPixelSpan());
        for (int row = 0; row < pixels.Length; row += picture.Width)
        {
            pixels.Slice(row, left).Fill(pixels[row + left]);
            pixels[(row + right)..(row + picture.Width)].Fill(pixels[row + right]);
        }
    }

    /// <summary>Leaves in the dark picture what it shows itself.</summary>
    private void Free(SKBitmap dark, SKBitmap bright)
    {
        var before = dark.GetPixelSpan();
        var white = bright.GetPixelSpan();
        var scene = behind.GetPixelSpan();
        for (int i = 0; i < before.Length; i += 4)
            Free(before.Slice(i, 4), white.Slice(i, 4), scene.Slice(i, 4));
    }

    /// <summary>
    /// Coloured light lets each colour through by another share, but a picture has one share for all. What it would take
    /// too much of the scene is given back.
    /// </summary>
    private static void Free(Span<byte> pixel, ReadOnlySpan<byte> bright, ReadOnlySpan<byte> scene)
    {
        int through = 255;
        for (int part = 0; part < 3; part++)
            through = Math.Min(through, bright[part] - pixel[part]);
        int cover = 255 - Math.Max(0, through);
        for (int part = 0; part < 3; part++)
        {
            int lost = bright[part] - pixel[part] - through;
            pixel[part] = (byte)Math.Min(cover, pixel[part] + scene[part] * lost / 255);
        }
        pixel[3] = (byte)cover;
    }
}
