/*
 * Writes a film as a description, a still of its first moment and a WebM packed by FFmpeg. Both
 * Save methods work out scale and size and hand a Reel to Pack, along with a way to draw any
 * moment. Pack draws pictures in batches on several threads and feeds their raw bytes in order to
 * the process that Start opens. Drawing must therefore not depend on the picture before, nor
 * change anything shared.
 */
using System.ComponentModel;
using System.Diagnostics;
using Lanternfall.Art.Films;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>Draws a film picture by picture and has FFmpeg pack it. Without FFmpeg the film that is there stays.</summary>
public static class FilmFiles
{
    public const int Width = 480;

    /// <summary>Of the shorter side of a film that fills the window.</summary>
    private const int Shorter = 648;

    /// <summary>As many pictures are drawn side by side before they are packed.</summary>
    private const int AtOnce = 24;

    /// <param name="file">Without an ending.</param>
    public static void Save(ShadowPlay play, string file)
    {
        float scale = Width / play.Area.Width;
        // Cut down to an even number, because yuv420p halves the colour in both directions. An
        // area of 400 by 301 gets scale 1.2 and 361 rows, of which 360 remain.
        int height = (int)(play.Area.Height * scale) / 2 * 2;
        var reel = new Reel(file, new(Width, height), 20, play.Seconds, 36);
        DataFile.Save(
            file + ".video.json",
            new
            {
                width = Width,
                height,
                frameRate = reel.Rate,
                length = play.Seconds,
            }
        );
        // Description and still are written before packing, so they are renewed even where FFmpeg
        // is missing.
        PictureFile.Save(file + ".webp", play.Area, scale, canvas => play.Draw(canvas, 0));
        // A shadow play is drawn by the share of its length, from 0 to 1, so the seconds are
        // divided; a movie below takes them as they are.
        Pack(reel, play.Area, scale, (canvas, time) => play.Draw(canvas, time / play.Seconds));
    }

    /// <summary>Upright and wide.</summary>
    public static void Save(Movie movie, string content)
    {
        // Both shapes are drawn at the same time from one movie. Their endings keep the files
        // apart.
        Parallel.Invoke(() => Save(Frame.Upright, ""), () => Save(Frame.Wide, "-wide"));

        void Save(Frame frame, string ending)
        {
            string file = Path.Combine(content, movie.Path + ending);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // The shorter side becomes 648 pixels whichever way the frame stands, so both shapes
            // are equally sharp.
            float scale = Shorter / MathF.Min(frame.Width, frame.Height);
            var size = new SKSizeI((int)(frame.Width * scale), (int)(frame.Height * scale));
            var reel = new Reel(file, size, 24, movie.Seconds, 47);
            DataFile.Save(
                file + ".video.json",
                new
                {
                    width = size.Width,
                    height = size.Height,
                    frameRate = reel.Rate,
                    length = Math.Round(movie.Seconds, 2),
                    sound = movie.Sound,
                }
            );
            PictureFile.Save(
                file + ".webp",
                frame.Area,
                scale,
                canvas => movie.Draw(canvas, frame, 0)
            );
            Pack(reel, frame.Area, scale, (canvas, time) => movie.Draw(canvas, frame, time));
        }
    }

    /// <param name="Rate">Pictures a second.</param>
    /// <param name="Loss">What may be lost of a picture to make it small, as VP9 counts it.</param>
    private sealed record Reel(string File, SKSizeI Size, int Rate, float Seconds, int Loss);

    /// <param name="draw">Gets the time in seconds.</param>
    private static void Pack(Reel reel, SKRect area, float scale, Action<SKCanvas, float> draw)
    {
        // Starting a program that cannot be found throws a Win32Exception, which only leads to a
        // message. A failure of FFmpeg itself is passed on to the caller.
        try
        {
            using var packer = Start(reel);
            // Eight seconds at 20 pictures make 160: six batches of 24 and a last one of 16.
            // Batches bound the memory, as only one is held at a time.
            int count = (int)MathF.Round(reel.Seconds * reel.Rate);
            for (int first = 0; first < count; first += AtOnce)
            {
                var pictures = new SKBitmap[Math.Min(AtOnce, count - first)];
                // Threads finish in any order, so each picture goes to its own index. The call
                // returns when all are drawn, before first moves on.
                Parallel.For(
                    0,
                    pictures.Length,
                    i => pictures[i] = Take((float)(first + i) / reel.Rate)
                );
                // Raw video has no marks between pictures: they must arrive in order, each with
                // exactly the size and format Start announces. Each is freed once written.
                foreach (var picture in pictures)
                    using (picture)
                        packer.StandardInput.BaseStream.Write(picture.GetPixelSpan());
            }
            // The end of the input tells FFmpeg that the film is complete. Waiting before closing
            // would never end.
            packer.StandardInput.Close();
            packer.WaitForExit();
            if (packer.ExitCode != 0)
                throw new InvalidDataException($"FFmpeg could not pack {reel.File}");
        }
        catch (Win32Exception)
        {
            Console.WriteLine($"FFmpeg is missing: {reel.File}.webm stays as it is");
        }

        SKBitmap Take(float time)
        {
            var format = new SKImageInfo(
                reel.Size.Width,
                reel.Size.Height,
                SKColorType.Rgba8888,
                SKAlphaType.Premul
            );
            var picture = new SKBitmap(format);
            using var canvas = new SKCanvas(picture);
            // Moves the area's upper left corner to the picture's, whatever its coordinates, and
            // scales it to fill the picture.
            canvas.At(-area.Left * scale, -area.Top * scale, scale, () => draw(canvas, time));
            return picture;
        }
    }

    private static Process Start(Reel reel)
    {
        // One thread and no date, so that the same pictures always give the same file.
        string arguments =
            $"-v error -y -f rawvideo -pix_fmt rgba -s {reel.Size.Width}x{reel.Size.Height} -r {reel.Rate} -i pipe:0 "
            + $"-c:v libvpx-vp9 -pix_fmt yuv420p -crf {reel.Loss} -b:v 0 -deadline good -cpu-used 3 -threads 1 "
            + "-fflags +bitexact -flags:v +bitexact";
        // The arguments are split at spaces, so none of them may contain one. The file's path is
        // added afterwards as a single argument and may.
        var start = new ProcessStartInfo("ffmpeg", [.. arguments.Split(' '), reel.File + ".webm"])
        {
            RedirectStandardInput = true,
        };
        return Process.Start(start)!;
    }
}
