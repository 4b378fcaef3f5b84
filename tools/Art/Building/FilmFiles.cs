using System.ComponentModel;
using System.Diagnostics;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>Draws a film picture by picture and has FFmpeg pack it. Without FFmpeg the film that is there stays.</summary>
public static class FilmFiles
{
    private const int FrameRate = 20;
    public const int Width = 480;

    /// <param name="file">Without an ending.</param>
    public static void Save(ShadowPlay play, string file)
    {
        float scale = Width / play.Area.Width;
        int height = (int)(play.Area.Height * scale) / 2 * 2;
        DataFile.Save(
            file + ".video.json",
            new
            {
                width = Width,
                height,
                frameRate = FrameRate,
                length = play.Seconds,
            }
        );
        PictureFile.Save(file + ".webp", play.Area, scale, canvas => play.Draw(canvas, 0));
        try
        {
            Pack(play, file + ".webm", scale, height);
        }
        catch (Win32Exception)
        {
            Console.WriteLine($"FFmpeg is missing: {file}.webm stays as it is");
        }
    }

    private static void Pack(ShadowPlay play, string film, float scale, int height)
    {
        // One thread and no date, so that the same pictures always give the same file.
        string arguments =
            $"-v error -y -f rawvideo -pix_fmt rgba -s {Width}x{height} -r {FrameRate} -i pipe:0 -c:v libvpx-vp9 "
            + "-pix_fmt yuv420p -crf 36 -b:v 0 -deadline good -cpu-used 3 -threads 1 -fflags +bitexact -flags:v +bitexact";
        var start = new ProcessStartInfo("ffmpeg", [.. arguments.Split(' '), film])
        {
            RedirectStandardInput = true,
        };
        using var packer = Process.Start(start)!;
        var size = new SKImageInfo(Width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var picture = new SKBitmap(size);
        using var canvas = new SKCanvas(picture);
        int count = play.Seconds * FrameRate;
        for (int i = 0; i < count; i++)
        {
            float passed = (float)i / count;
            canvas.At(
                -play.Area.Left * scale,
                -play.Area.Top * scale,
                scale,
                () => play.Draw(canvas, passed)
            );
            packer.StandardInput.BaseStream.Write(picture.GetPixelSpan());
        }
        packer.StandardInput.Close();
        packer.WaitForExit();
        if (packer.ExitCode != 0)
            throw new InvalidDataException($"FFmpeg could not pack {film}");
    }
}
