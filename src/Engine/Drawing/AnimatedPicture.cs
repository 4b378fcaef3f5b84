using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>A gif or another file with pictures that follow one another.</summary>
public sealed class AnimatedPicture(IReadOnlyList<AnimatedPicture.Frame> frames) : Asset
{
    /// <summary>Frames that ask for no time get as much as browsers give them.</summary>
    private const int UsualMilliseconds = 100;

    /// <summary>Of all frames together: a quarter of a gigabyte.</summary>
    public const long MostPixels = 64L * 1024 * 1024;

    public IReadOnlyList<Frame> Frames => frames;

    /// <summary>Seconds from the first frame to the end of the last.</summary>
    public float Length { get; } = frames.Sum(frame => frame.Duration);

    /// <summary>Of all frames together.</summary>
    public long Pixels { get; } =
        frames.Sum(frame => (long)frame.Sprite.Picture.Width * frame.Sprite.Picture.Height);

    /// <summary>
    /// Reads the whole file, which may take a while: best done in a task. Null when the bytes are no picture. A torn file
    /// gives the frames before the damage, one that would fill the memory as many as have room.
    /// </summary>
    /// <param name="mostPixels">The room for all frames together.</param>
    public static AnimatedPicture? Read(ReadOnlySpan<byte> file, long mostPixels = MostPixels)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec == null)
            return null;
        long room = mostPixels / ((long)codec.Info.Width * codec.Info.Height);
        if (room == 0)
            return null;
        var timing = codec.FrameInfo;
        var frames = new List<Frame>();
        using var canvas = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height));
        for (int i = 0; i < Math.Clamp(timing.Length, 1, room) && Decode(codec, i, canvas); i++)
        {
            int milliseconds = i < timing.Length ? timing[i].Duration : 0;
            frames.Add(
                new Frame(
                    new Sprite(new Picture(SKImage.FromBitmap(canvas))),
                    (milliseconds > 0 ? milliseconds : UsualMilliseconds) / 1000f
                )
            );
        }
        return frames.Count == 0 ? null : new AnimatedPicture(frames);
    }

    /// <summary>
    /// Most frames only paint over the one before, which is still on the canvas; where that does not do, the decoder starts
    /// from the last whole one.
    /// </summary>
    private static bool Decode(SKCodec codec, int frame, SKBitmap canvas)
    {
        var onTop = new SKCodecOptions(frame, frame - 1);
        var anew = new SKCodecOptions(frame);
        return codec.GetPixels(canvas.Info, canvas.GetPixels(), onTop) == SKCodecResult.Success
            || codec.GetPixels(canvas.Info, canvas.GetPixels(), anew) == SKCodecResult.Success;
    }

    /// <param name="Duration">In seconds.</param>
    public readonly record struct Frame(Sprite Sprite, float Duration);
}
