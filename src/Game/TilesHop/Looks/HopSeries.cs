using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// A thing of the canal, painted beforehand from near to far. In this perspective its distance alone decides about size,
/// slant and light, so a frame only draws the nearest picture in the right size: quick without a graphics card.
/// </summary>
internal sealed class HopSeries
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly Shot[] shots;
    private readonly float nearest;
    private readonly float step;
    private readonly bool isLarge;

    /// <param name="room">What it takes around its foot, in units, y downwards. What is wider than the screen is cut off.</param>
    /// <param name="paint">Paints it around its foot, 0, 0, in units. Told how far away it is.</param>
    /// <param name="veil">How much of the haze the farthest one takes.</param>
    /// <param name="haze">The light that far things fade into.</param>
    /// <param name="isLarge">
    /// Draws it without smoothing, which is three times as quick; with many pictures, nobody sees a difference.
    /// </param>
    public HopSeries(
        HopView view,
        SKRect room,
        Action<SKCanvas, float> paint,
        SKColor haze,
        float veil = 0.72f,
        float nearest = HopView.Nearest,
        bool isLarge = false
    )
    {
        this.nearest = nearest;
        step = isLarge ? 1.05f : 1.14f;
        this.isLarge = isLarge;
        const float farthest = HopView.Sight + HopView.Behind;
        int count = PlaceOf(farthest) + 1;
        shots = new Shot[count];
        Parallel.For(0, count, i => shots[i] = Paint(nearest * MathF.Pow(step, i)));

        Shot Paint(float distance)
        {
            float far = (distance - HopView.Behind) / HopView.Sight;
            byte share = (byte)(255 * veil * Math.Clamp(far * 2, 0, 1));
            return HopSeries.Paint(view, room, paint, haze.WithAlpha(share), distance);
        }
    }

    public IEnumerable<Picture> Pictures => shots.Select(static shot => shot.Picture);

    /// <summary>Where everything is stretched, everything is smoothed.</summary>
    public static SKSamplingOptions SamplingOn(SKCanvas canvas, bool isLarge) =>
        isLarge && MathF.Abs(canvas.TotalMatrix.ScaleX) == 1 ? SKSamplingOptions.Default : Smooth;

    /// <param name="foot">Where it stands on the screen.</param>
    /// <param name="distance">From the eye.</param>
    public void Draw(
        SKCanvas canvas,
        SKPoint foot,
        float distance,
        SKPaint paint,
        bool isMirrored = false
    )
    {
        var shot = shots[Math.Clamp(PlaceOf(distance), 0, shots.Length - 1)];
        float scale = shot.Distance / distance;
        var area = SKRect.Create(
            foot.X - shot.Foot.X * scale,
            foot.Y - shot.Foot.Y * scale,
            shot.Picture.Width * scale,
            shot.Picture.Height * scale
        );
        if (isMirrored)
        {
            canvas.Save();
            canvas.Scale(-1, 1, foot.X, 0);
        }
        // Only in wide windows anything comes nearer than its largest picture.
        bool isRaw = isLarge && scale < step;
        canvas.DrawImage(shot.Picture.Image, area, SamplingOn(canvas, isRaw), paint);
        if (isMirrored)
            canvas.Restore();
    }

    private int PlaceOf(float distance) =>
        (int)MathF.Round(MathF.Log(distance / nearest) / MathF.Log(step));

    private static Shot Paint(
        HopView view,
        SKRect room,
        Action<SKCanvas, float> paint,
        SKColor haze,
        float distance
    )
    {
        float unit = view.UnitAt(distance);
        float screen = view.Screen.Width / unit;
        room.Left = MathF.Max(room.Left, -screen);
        room.Right = MathF.Min(room.Right, screen);
        var foot = new SKPoint(MathF.Ceiling(-room.Left * unit), MathF.Ceiling(-room.Top * unit));
        var size = new SKImageInfo(
            (int)(foot.X + MathF.Ceiling(room.Right * unit)),
            (int)(foot.Y + MathF.Ceiling(room.Bottom * unit))
        );
        var picture = Picture.Paint(
            size.Width,
            size.Height,
            canvas =>
            {
                canvas.Translate(foot.X, foot.Y);
                canvas.Scale(unit);
                paint(canvas, distance);
                canvas.DrawColor(haze, SKBlendMode.SrcATop);
            }
        );
        return new(picture, distance, foot);
    }

    private sealed record Shot(Picture Picture, float Distance, SKPoint Foot);
}
