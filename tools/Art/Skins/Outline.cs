namespace Lanternfall.Art.Skins;

/// <summary>Things that follow the edge of a shape.</summary>
public static class Outline
{
    /// <summary>Draws something at equal distances all around, upright on the edge: outwards is up.</summary>
    /// <param name="gap">About so far apart.</param>
    /// <param name="start">Where the first one is, as a share of the gap.</param>
    public static void Around(
        this SKCanvas canvas,
        SKPath shape,
        float gap,
        Action<int> draw,
        float start = 0
    )
    {
        using var measure = new SKPathMeasure(shape, forceClosed: true);
        int count = Math.Max(1, (int)MathF.Round(measure.Length / gap));
        for (int i = 0; i < count; i++)
        {
            float way = (i + start) % count * measure.Length / count;
            if (!measure.GetPositionAndTangent(way, out var place, out var along))
                continue;
            float degrees = MathF.Atan2(along.Y, along.X) * 180 / MathF.PI;
            canvas.At(place.X, place.Y, 1, () => draw(i), degrees);
        }
    }

    /// <summary>Pieces of a line with round ends, or dots when they have no length.</summary>
    public static void Dashes(
        this SKCanvas canvas,
        SKPath line,
        SKColor colour,
        float width,
        float length,
        float gap,
        float phase = 0
    )
    {
        using var pen = Paints.Stroke(colour, width);
        pen.PathEffect = SKPathEffect.CreateDash([MathF.Max(.1f, length), gap], phase);
        canvas.DrawPath(line, pen);
    }

    /// <summary>Short strokes straight across a line.</summary>
    public static void Notches(
        this SKCanvas canvas,
        SKPath line,
        SKColor colour,
        float across,
        float width,
        float gap
    )
    {
        using var pen = Paints.Stroke(colour, across);
        pen.StrokeCap = SKStrokeCap.Butt;
        pen.PathEffect = SKPathEffect.CreateDash([width, gap], 0);
        canvas.DrawPath(line, pen);
    }

    /// <summary>The shadow that lifts a thing off the lanes.</summary>
    public static void Drop(this SKCanvas canvas, SKPath shape, float rim)
    {
        using var shadow = Paints.Fill(Palette.Night0.Opacity(.75f)).Thicker(rim).Blur(9);
        canvas.At(0, 10, 1, () => canvas.DrawPath(shape, shadow));
    }
}
