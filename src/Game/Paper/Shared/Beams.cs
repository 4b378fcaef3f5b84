using SkiaSharp;

namespace Lanternfall.Game.Paper;

internal static class Beams
{
    /// <summary>Around 0, 0, with as much dark as light between them. The first one points straight upwards.</summary>
    public static SKPath Around(int count, float radius) =>
        Shapes.Build(line =>
        {
            float step = MathF.Tau / count;
            for (int i = 0; i < count; i++)
            {
                line.MoveTo(0, 0);
                line.LineTo(Edge((i - 0.25f) * step));
                line.LineTo(Edge((i + 0.25f) * step));
                line.Close();
            }

            SKPoint Edge(float angle)
            {
                var (sin, cos) = MathF.SinCos(angle);
                return new(sin * radius, -cos * radius);
            }
        });
}
