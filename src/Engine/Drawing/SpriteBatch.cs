using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// Collects sprites that come one after the other and share a sheet, and draws them together. Only turned and evenly
/// scaled ones can go along; the others are drawn alone, in their turn. So is every sprite on a machine without a graphics
/// card, where that is many times as quick.
/// </summary>
internal sealed class SpriteBatch
{
    private const int Most = 512;

    private readonly SKRect[] sources = new SKRect[Most];
    private readonly SKRotationScaleMatrix[] places = new SKRotationScaleMatrix[Most];
    private readonly SKColor[] tints = new SKColor[Most];
    private readonly List<Run> runs = [];
    private readonly SKPaint paint = new();
    private int count;
    private Look look;

    public SpriteBatch()
    {
        for (int size = Most; size > 0; size /= 2)
            runs.Add(new Run(new SKRect[size], new SKRotationScaleMatrix[size], new SKColor[size]));
    }

    /// <summary>Draws a sprite by the time of the next <see cref="Flush"/>.</summary>
    /// <param name="placement">Leads from the sprite's units to the canvas.</param>
    public void Add(
        SKCanvas canvas,
        Sprite sprite,
        in Matrix3x2 placement,
        SKColorF tint,
        SKBlendMode blend
    )
    {
        var fromPixels = sprite.PixelsToUnits * placement;
        // The canvas may make everything smaller itself.
        var sampling = Sampling.For(
            sprite.Source,
            fromPixels * canvas.TotalMatrix.ToPlacement(),
            isUrgent: !World.Current.Screen.HasCard
        );
        var next = new Look(sprite.Picture.Image, sampling, blend);
        if (next != look || count == Most)
            Flush(canvas);
        look = next;
        if (canvas.Context == null || !IsEven(fromPixels))
        {
            Flush(canvas);
            canvas.DrawPart(look.Image, sprite.Source, fromPixels, tint, sampling, blend);
            return;
        }
        sources[count] = sprite.Source;
        places[count] = new(fromPixels.M11, fromPixels.M12, fromPixels.M31, fromPixels.M32);
        tints[count++] = (SKColor)tint;
    }

    public void Flush(SKCanvas canvas)
    {
        int done = 0;
        foreach (var run in runs)
            if (count - done >= run.Sources.Length)
            {
                Draw(canvas, run, done);
                done += run.Sources.Length;
            }
        count = 0;
    }

    private static bool IsEven(in Matrix3x2 matrix)
    {
        float tolerance = 0.001f * (MathF.Abs(matrix.M11) + MathF.Abs(matrix.M12));
        return MathF.Abs(matrix.M11 - matrix.M22) <= tolerance
            && MathF.Abs(matrix.M12 + matrix.M21) <= tolerance;
    }

    private void Draw(SKCanvas canvas, Run run, int start)
    {
        int size = run.Sources.Length;
        Array.Copy(sources, start, run.Sources, 0, size);
        Array.Copy(places, start, run.Places, 0, size);
        Array.Copy(tints, start, run.Tints, 0, size);
        paint.BlendMode = look.Blend;
        canvas.DrawAtlas(
            look.Image,
            run.Sources,
            run.Places,
            run.Tints,
            SKBlendMode.Modulate,
            look.Sampling,
            paint
        );
    }

    private readonly record struct Look(
        SKImage Image,
        SKSamplingOptions Sampling,
        SKBlendMode Blend
    );

    /// <summary>Skia takes whole arrays only: any number of sprites is a sum of these lengths, each used once.</summary>
    private sealed record Run(SKRect[] Sources, SKRotationScaleMatrix[] Places, SKColor[] Tints);
}
