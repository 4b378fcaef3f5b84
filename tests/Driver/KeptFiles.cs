using System.Collections.Concurrent;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using NVorbis;
using SkiaSharp;

namespace Lanternfall.Driving;

/// <summary>
/// Pictures and sounds, which take most of the time of a short game, are read once for all games of a process. They never
/// change.
/// </summary>
public static class KeptFiles
{
    /// <summary>In the bytes of their files, of which a process keeps the first ones.</summary>
    private const long Most = 48 * 1024 * 1024;

    private static readonly ConcurrentDictionary<(string, float), object?> Known = [];
    private static long size;

    /// <summary>To be called before the game reads its first file.</summary>
    /// <param name="hasAudience">If not, none is unpacked.</param>
    public static void Use(World world, bool hasAudience = true)
    {
        Func<string, AudioClip?> hear = hasAudience ? AudioClip.Load : MeasureSound;
        world.Resources.Register(
            [".ogg", ".mp3", ".wav"],
            file => Keep(file.FullPath, 0, () => hear(file.FullPath)),
            isLarge: true
        );
        world.Resources.Register(
            [".png", ".webp", ".jpg", ".gif"],
            file =>
            {
                float detail = world.Screen.DetailOf(file.Path);
                return Keep(
                    file.FullPath,
                    detail,
                    () =>
                        hasAudience
                            ? Picture.Read(file.ReadBytes(), detail)
                            : MeasurePicture(file.FullPath)
                );
            },
            isLarge: true
        );
    }

    private static AudioClip? MeasureSound(string path)
    {
        if (!path.EndsWith(".ogg", StringComparison.Ordinal))
            return AudioClip.Load(path);
        using var reader = new VorbisReader(path);
        var silence = new short[reader.TotalSamples * reader.Channels];
        return new AudioClip(path, reader.SampleRate, reader.Channels, silence);
    }

    private static Picture? MeasurePicture(string path)
    {
        using var data = SKData.Create(path);
        return SKImage.FromEncodedData(data) is { } packed ? new Picture(packed) : null;
    }

    private static T? Keep<T>(string path, float detail, Func<T?> read)
        where T : class
    {
        if (Known.TryGetValue((path, detail), out var known))
            return (T?)known;
        var made = read();
        if (Interlocked.Add(ref size, new FileInfo(path).Length) < Most)
            Known[(path, detail)] = made;
        return made;
    }
}
