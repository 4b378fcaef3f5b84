using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Pictures;

/// <summary>One sheet of the game's own pictures. All are drawn in pixels of a window 1080 wide.</summary>
/// <param name="path">Where it lies in the content folder, without an ending.</param>
public sealed class Album(string path, bool isSoft = true)
{
    /// <summary>A window 1080 wide shows a unit with so many pixels.</summary>
    public const float WindowUnit = 168.75f;

    /// <summary>A little larger than played, for larger windows. A unit has a whole number of pixels.</summary>
    private const float PixelsPerUnit = 200;

    /// <summary>Pixels of a picture for each pixel of the window.</summary>
    public const float Sharpness = PixelsPerUnit / WindowUnit;
    private const int Quality = 86;

    private readonly Sheets.Sheet sheet = new(PixelsPerUnit, isSoft);

    /// <summary>A picture drawn around 0, 0, where its pivot will be.</summary>
    public void Add(string name, Action<SKCanvas> draw) =>
        sheet.Add(name, Cutout.Of(canvas => canvas.At(0, 0, Sharpness, () => draw(canvas)), 1000));

    /// <summary>
    /// A picture that keeps its empty edges, because others take its place or because it is stretched.
    /// </summary>
    /// <param name="bleed">Pixels that are drawn beyond the frame.</param>
    public void Add(string name, SKRect frame, Action<SKCanvas> draw, int bleed = 0)
    {
        var pixels = SKRectI.Round(
            new(
                frame.Left * Sharpness,
                frame.Top * Sharpness,
                frame.Right * Sharpness,
                frame.Bottom * Sharpness
            )
        );
        var cutout = Cutout.Framed(
            canvas => canvas.At(0, 0, Sharpness, () => draw(canvas)),
            SKRectI.Inflate(pixels, bleed, bleed)
        );
        sheet.Add(name, cutout with { Bleed = bleed });
    }

    public void Save(string content)
    {
        string file = Path.Combine(content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        sheet.Save(file, Quality);
    }
}
