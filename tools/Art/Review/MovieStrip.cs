using Lanternfall.Art.Films;

namespace Lanternfall.Art.Review;

/// <summary>Two pictures of every second of a film side by side, for whoever wants to judge how it is told.</summary>
public static class MovieStrip
{
    private const float Step = .5f;
    private const int Gap = 4;

    /// <summary>Writes a picture for the upright film and one for the wide one.</summary>
    public static void Save(Movie movie, string folder)
    {
        Directory.CreateDirectory(folder);
        string name = Path.Combine(folder, Path.GetFileName(movie.Path));
        Save(movie, Frame.Upright, name + ".png", 10, 216);
        Save(movie, Frame.Wide, name + "-wide.png", 6, 400);
    }

    /// <param name="width">Of one picture, with the gap behind it.</param>
    private static void Save(Movie movie, Frame frame, string file, int columns, int width)
    {
        float scale = width / frame.Width;
        int height = (int)(frame.Height * scale);
        var pictures = new SKBitmap[(int)(movie.Seconds / Step)];
        Parallel.For(0, pictures.Length, i => pictures[i] = Draw(i * Step));
        using var strip = new SKBitmap(
            columns * width,
            (pictures.Length + columns - 1) / columns * height
        );
        using (var canvas = new SKCanvas(strip))
            for (int i = 0; i < pictures.Length; i++)
                using (pictures[i])
                    canvas.DrawBitmap(
                        pictures[i],
                        i % columns * width,
                        i / columns * height,
                        SKSamplingOptions.Default
                    );
        using var png = strip.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());

        SKBitmap Draw(float time)
        {
            var picture = new SKBitmap(width - Gap, height - Gap);
            using var canvas = new SKCanvas(picture);
            canvas.At(width / 2f, height / 2f, scale, () => movie.Draw(canvas, frame, time));
            canvas.Write($"{time:0.0}", 8, 14, 16, Palette.Paper, face: Fonts.Title);
            return picture;
        }
    }
}
