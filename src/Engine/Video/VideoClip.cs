using System.Text.Json;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using SkiaSharp;

namespace Lanternfall.Engine.Video;

/// <summary>
/// A film: a description, and beside it under the same name the pictures as webm, the sound, and a still picture for
/// machines that cannot decode the film. Films that share their sound name its path.
/// </summary>
public sealed class VideoClip : Asset
{
    private const string Ending = ".video.json";

    /// <summary>Of each picture in memory. Larger films are shown in the same size, with less detail.</summary>
    private const float MostPixels = 1920 * 1088;

    private readonly Description description;
    private readonly Picture? still;

    private VideoClip(Resources resources, ResourceFile file)
    {
        Name = file.Name;
        description = JsonSerializer.Deserialize<Description>(
            file.ReadBytes(),
            JsonSerializerOptions.Web
        )!;
        if (Width is < 1 or > 4096 || Height is < 1 or > 4096 || FrameRate is not (>= 1 and <= 120))
            throw new InvalidDataException($"{Width} x {Height} at {FrameRate}");
        Pictures = file.FullPath[..^Ending.Length] + ".webm";
        still = resources.Load<Picture>(file.Path);
        Sound = resources.Load<AudioClip>(description.Sound ?? file.Path);
    }

    public int Width => description.Width;
    public int Height => description.Height;

    /// <summary>Pictures a second.</summary>
    public double FrameRate => description.FrameRate;

    /// <summary>In seconds.</summary>
    public double Length => description.Length;

    public AudioClip? Sound { get; }

    /// <summary>The full path of the file with the pictures, which may be missing.</summary>
    internal string Pictures { get; }

    internal static void Register(Resources resources) =>
        resources.Register([Ending], file => new VideoClip(resources, file));

    /// <summary>How much of its width and height is left when it is unpacked.</summary>
    internal float Detail => MathF.Min(1, MathF.Sqrt(MostPixels / Width / Height));

    /// <summary>Larger than it is shown.</summary>
    internal bool IsLarge => Detail < 1;

    /// <summary>
    /// What each picture of the file may have, whatever its description says: somewhat more than the largest displays.
    /// </summary>
    internal int MostPixelsInFile => IsLarge ? 4096 * 2304 : (int)MostPixels;

    /// <summary>Of its pictures when they are unpacked.</summary>
    internal SKSizeI Size =>
        new(Math.Max(1, (int)(Width * Detail)), Math.Max(1, (int)(Height * Detail)));

    /// <summary>The still picture as large as the others; black without one.</summary>
    internal Picture PaintStill() =>
        Picture.Paint(
            Size.Width,
            Size.Height,
            canvas =>
            {
                canvas.Clear(SKColors.Black);
                if (still != null)
                    canvas.DrawImage(still.Image, SKRect.Create(Size), Sampling.Shrunk);
            }
        );

    private sealed record Description(
        int Width,
        int Height,
        double FrameRate,
        double Length,
        string? Sound
    );
}
