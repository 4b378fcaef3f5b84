using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using SkiaSharp;

namespace Lanternfall.Engine.Video;

/// <summary>The pictures of a film from some time on, unpacked by the FFmpeg program a little ahead of their use.</summary>
internal sealed class VideoDecoder : IDisposable
{
    private const int PicturesAhead = 4;

    private readonly VideoClip clip;
    private readonly double start;
    private readonly Process program;
    private readonly BlockingCollection<SKImage> pictures = new(PicturesAhead);
    private readonly CancellationTokenSource end = new();
    private readonly TaskCompletionSource hasBegun = new();
    private readonly Task reading;
    private long taken;

    private VideoDecoder(VideoClip clip, double start, Process program)
    {
        this.clip = clip;
        this.start = start;
        this.program = program;
        reading = Task.Factory.StartNew(Read, TaskCreationOptions.LongRunning);
    }

    /// <summary>The file holds no film that can be unpacked.</summary>
    public bool HasFailed => start == 0 && taken == 0 && pictures.IsCompleted;

    /// <summary>The first picture is there, or it is known that none will come.</summary>
    public Task HasBegun => hasBegun.Task;

    /// <summary>Gives none on a machine without FFmpeg.</summary>
    public static VideoDecoder? Open(VideoClip clip, double time)
    {
        var start = new ProcessStartInfo("ffmpeg")
        {
            RedirectStandardOutput = true,
            UseShellExecute = false,
            CreateNoWindow = true,
        };
        string[] arguments =
        [
            "-v",
            "quiet",
            "-nostdin",
            // Lists of other files are films to it too, and would show what the file's maker may not know.
            "-protocol_whitelist",
            "file",
            "-f",
            "webm",
            "-max_pixels",
            clip.MostPixelsInFile.ToString(CultureInfo.InvariantCulture),
            "-threads",
            "2",
            "-ss",
            time.ToString("f3", CultureInfo.InvariantCulture),
            "-i",
            clip.Pictures,
            "-an",
            "-vf",
            string.Create(
                CultureInfo.InvariantCulture,
                $"fps={clip.FrameRate},scale={clip.Size.Width}:{clip.Size.Height}"
            ),
            "-f",
            "rawvideo",
            "-pix_fmt",
            "rgba",
            "pipe:1",
        ];
        foreach (var argument in arguments)
            start.ArgumentList.Add(argument);
        try
        {
            return new VideoDecoder(clip, time, Process.Start(start)!);
        }
        catch (Win32Exception)
        {
            Log.Info($"{clip.Name} is shown as a still picture: FFmpeg is not installed");
            return null;
        }
    }

    /// <summary>The newest picture that is due, or none when the last one still stands. The caller disposes it.</summary>
    /// <param name="isPatient">Waits for the program where it is slower than the film.</param>
    public SKImage? TakeDue(double time, bool isPatient)
    {
        SKImage? newest = null;
        int patience = isPatient ? Timeout.Infinite : 0;
        while (taken <= (time - start) * clip.FrameRate && pictures.TryTake(out var next, patience))
        {
            newest?.Dispose();
            newest = next;
            taken++;
        }
        return newest;
    }

    public void Dispose()
    {
        end.Cancel();
        program.Kill();
        reading.Wait();
        foreach (var picture in pictures)
            picture.Dispose();
        program.Dispose();
        end.Dispose();
        pictures.Dispose();
    }

    private void Read()
    {
        var format = new SKImageInfo(
            clip.Size.Width,
            clip.Size.Height,
            SKColorType.Rgba8888,
            SKAlphaType.Opaque
        );
        var pixels = new byte[format.BytesSize];
        var output = program.StandardOutput.BaseStream;
        try
        {
            while (
                output.ReadAtLeast(pixels, pixels.Length, throwOnEndOfStream: false)
                == pixels.Length
            )
            {
                pictures.Add(SKImage.FromPixelCopy(format, pixels), end.Token);
                hasBegun.TrySetResult();
            }
        }
        catch (OperationCanceledException)
        {
            // Nobody looks any more.
        }
        pictures.CompleteAdding();
        hasBegun.TrySetResult();
    }
}
