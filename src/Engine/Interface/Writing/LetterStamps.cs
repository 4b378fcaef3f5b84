using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>
/// Letters with a look, each painted once, for texts with a number. Those change so often that rims and soft edges would hold
/// up frames if they were painted anew every time.
/// </summary>
internal static class LetterStamps
{
    /// <summary>About 30 MB. One more, and they are all painted anew.</summary>
    private const long MostPixels = 16_000_000;

    [Cache]
    private static readonly Dictionary<Cut, Stamp> Stamps = [];

    [Cache]
    private static long pixels;

    /// <summary>Draws what <see cref="Pen"/> would, but every letter on whole pixels.</summary>
    /// <param name="canvas">In pixels.</param>
    /// <param name="corner">Of the picture, in the units of the ink.</param>
    /// <param name="scale">Pixels for a unit.</param>
    public static void Draw(
        SKCanvas canvas,
        Ink ink,
        SKColorF color,
        TextLook look,
        SKPoint corner,
        float scale
    )
    {
        for (int group = 0; group <= look.Groups.Length; group++)
            foreach (var letter in ink.Letters)
            {
                var stamp = Find(
                    new(
                        letter.Glyph,
                        letter.Style,
                        ink.Size * scale,
                        letter.Capitals * scale,
                        look,
                        group,
                        color
                    )
                );
                float x = MathF.Round((letter.Place.X - corner.X) * scale);
                float y = MathF.Round((letter.Place.Y - corner.Y) * scale);
                if (stamp.Image != null)
                    canvas.DrawImage(
                        stamp.Image,
                        x + stamp.Left,
                        y + stamp.Top,
                        SKSamplingOptions.Default,
                        null
                    );
            }
    }

    private static Stamp Find(Cut cut)
    {
        if (Stamps.TryGetValue(cut, out var stamp))
            return stamp;
        if (pixels > MostPixels)
            Clear();
        stamp = Stamps[cut] = Make(cut);
        pixels += stamp.Image?.Info.BytesSize64 / 4 ?? 0;
        return stamp;
    }

    private static Stamp Make(Cut cut)
    {
        using var ink = new Ink(cut.Glyph, cut.Style, cut.Size, cut.Capitals);
        var behind = cut.Look.Groups.ElementAtOrDefault(cut.Group);
        var area = SKRectI.Ceiling(ink.Measure(behind ?? []));
        using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height));
        if (surface == null)
            return default;
        surface.Canvas.Translate(-area.Left, -area.Top);
        if (behind == null)
            Pen.DrawFront(surface.Canvas, ink, cut.Color, cut.Look);
        else
            foreach (var layer in behind)
                Pen.DrawBehind(surface.Canvas, ink, layer);
        return new(surface.Snapshot(), area.Left, area.Top);
    }

    private static void Clear()
    {
        foreach (var stamp in Stamps.Values)
            stamp.Image?.Dispose();
        Stamps.Clear();
        pixels = 0;
    }

    /// <param name="Size">Of the font, in pixels.</param>
    /// <param name="Group">Of the layers behind the letter; after the last one comes the letter itself.</param>
    private readonly record struct Cut(
        Glyph Glyph,
        TextStyle Style,
        float Size,
        float Capitals,
        TextLook Look,
        int Group,
        SKColorF Color
    );

    /// <param name="Left">From the letter's start on its line.</param>
    private readonly record struct Stamp(SKImage? Image, int Left, int Top);
}
