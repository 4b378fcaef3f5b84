using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>The town at one side of the scenes, painted once. All in pixels.</summary>
internal sealed class TownSide : IDisposable
{
    private readonly SKPaint paint = new();
    private readonly SKImage picture;
    private readonly int left;
    private readonly Dictionary<(float, SKColor), SKImage> lights = [];
    private readonly List<(SKImage Light, SKPoint Corner)> lamps = [];

    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    public TownSide(TownView view, int side)
    {
        left = side < 0 ? -view.Width : 0;
        float scale = view.Height / TownPainter.Height;
        using var surface = SKSurface.Create(
            new SKImageInfo(
                view.Width,
                view.Height,
                SKImageInfo.PlatformColorType,
                SKAlphaType.Opaque
            )
        );
        surface.Canvas.Translate(-left, 0);
        surface.Canvas.Scale(side * scale, scale);
        var painter = new TownPainter(
            surface.Canvas,
            view.Width / scale,
            side,
            view.IsBeside,
            view.Colours
        );
        painter.Paint();
        picture = surface.Snapshot();
        foreach (var (place, radius, colour) in painter.Lamps)
            AddLamp(place.X * side * scale, place.Y * scale, radius * scale, colour);
    }

    /// <param name="canvas">0, 0 is the upper corner of the scenes at this side.</param>
    /// <param name="strength">How much of it is seen, from 0 to 1.</param>
    public void Draw(SKCanvas canvas, float strength, LampRhythm rhythm)
    {
        paint.Color = SKColors.Black.Opacity(strength);
        canvas.DrawImage(picture, left, 0, SKSamplingOptions.Default, paint);
        for (int i = 0; i < lamps.Count; i++)
        {
            var (light, corner) = lamps[i];
            paint.Color = SKColors.Black.Opacity(strength * rhythm.StrengthOf(i));
            canvas.DrawImage(light, corner, SKSamplingOptions.Default, paint);
        }
    }

    public void Dispose()
    {
        picture.Dispose();
        foreach (var light in lights.Values)
            light.Dispose();
    }

    /// <summary>On whole pixels, so that its light need only be copied.</summary>
    private void AddLamp(float x, float y, float radius, SKColor colour)
    {
        if (!lights.TryGetValue((radius, colour), out var light))
            lights[(radius, colour)] = light = PaintLight(radius, colour);
        lamps.Add((light, new(MathF.Round(x - radius), MathF.Round(y - radius))));
    }

    private static SKImage PaintLight(float radius, SKColor colour)
    {
        int size = (int)MathF.Ceiling(2 * radius);
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        surface.Canvas.Glow(radius, radius, radius, colour, 1);
        return surface.Snapshot();
    }
}
