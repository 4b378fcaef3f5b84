using NLayer;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Sound;

/// <summary>Turns the bytes of a sound file into a clip.</summary>
internal static class ClipReader
{
    /// <summary>
    /// Half an hour in stereo. A small file can unpack to days of silence: what goes beyond this is left out.
    /// </summary>
    public const int MostSamples = 30 * 60 * 48000 * 2;

    private const int MostChannels = 8;

    /// <summary>In seconds. What is longer is music, of which only the part that plays is unpacked.</summary>
    private const int LongestWhole = 30;

    private delegate int ReadSamples(float[] buffer, int offset, int count);

    /// <param name="makeRoom">Asked for so many samples before they are unpacked. It may refuse.</param>
    public static AudioClip? Read(string name, byte[] file, Predicate<int>? makeRoom = null)
    {
        makeRoom ??= static _ => true;
        try
        {
            var clip =
                file.AsSpan().StartsWith("OggS"u8) ? ReadVorbis(name, file, makeRoom)
                : file.AsSpan().StartsWith("RIFF"u8) ? ReadWave(name, file)
                : ReadMp3(name, file, makeRoom);
            if (clip.Frames > 0)
                return clip;
            Log.Warning($"The sound {name} is empty");
        }
        // The decoders meet broken files with all kinds of exceptions.
        catch (Exception problem)
        {
            Log.Warning($"The sound {name} cannot be read: {problem.Message}");
        }
        return null;
    }

    private static AudioClip ReadVorbis(string name, byte[] file, Predicate<int> makeRoom)
    {
        var music = PackedMusic.Find(file);
        if (music?.IsDamaged == true)
            Log.Warning($"The sound {name} is damaged: what it lacks is silent");
        // Only packed music keeps its time where something is missing.
        if (music != null && (music.IsDamaged || music.Frames > LongestWhole * music.SampleRate))
        {
            RequireSaneFormat(music.SampleRate, music.Channels);
            return new AudioClip(name, music);
        }
        using var reader = new VorbisReader(new MemoryStream(file), true);
        // The last packet holds more than belongs to the sound; the total tells where it ends.
        return new AudioClip(
            name,
            reader.SampleRate,
            reader.Channels,
            ReadAll(
                reader.SampleRate,
                reader.Channels,
                reader.ReadSamples,
                0,
                reader.TotalSamples,
                makeRoom
            )
        );
    }

    private static AudioClip ReadMp3(string name, byte[] file, Predicate<int> makeRoom)
    {
        // The decoder would believe any length that the tag claims to have.
        int tag = Math.Min(TagLength(file), file.Length);
        var padding = Mp3Padding.Take(file.AsSpan(tag));
        using var reader = new MpegFile(new MemoryStream(file, tag, file.Length - tag));
        long length = reader.Length / sizeof(float) / reader.Channels;
        return new AudioClip(
            name,
            reader.SampleRate,
            reader.Channels,
            ReadAll(
                reader.SampleRate,
                reader.Channels,
                reader.ReadSamples,
                padding.Start,
                length - padding.End,
                makeRoom
            )
        );
    }

    /// <summary>The length of the tag with title and artist that may stand before the sound.</summary>
    private static int TagLength(ReadOnlySpan<byte> file) =>
        file.Length >= 10 && file.StartsWith("ID3"u8)
            ? 10 + (file[6] << 21 | file[7] << 14 | file[8] << 7 | file[9])
            : 0;

    /// <summary>From one frame to another. Their number is known beforehand, so that music needs its memory only once.</summary>
    private static short[] ReadAll(
        int sampleRate,
        int channels,
        ReadSamples read,
        long start,
        long end,
        Predicate<int> makeRoom
    )
    {
        RequireSaneFormat(sampleRate, channels);
        int length = (int)
            Math.Clamp((end - start) * channels, 0, MostSamples / channels * channels);
        if (!makeRoom(length))
            throw new InvalidDataException("there is no room for it beside the others");
        var samples = new short[length];
        var block = new float[4096 * channels];
        long place = -start * channels;
        int count;
        while (
            place < length
            && (count = read(block, 0, (int)Math.Min(block.Length, length - place))) > 0
        )
        {
            int early = (int)Math.Clamp(-place, 0, count);
            Convert(block.AsSpan(early, count - early), samples.AsSpan((int)Math.Max(0, place)));
            place += count;
        }
        Array.Resize(ref samples, (int)Math.Max(0, place));
        return samples;
    }

    public static void Convert(ReadOnlySpan<float> block, Span<short> target)
    {
        for (int i = 0; i < block.Length; i++)
            target[i] = (short)
                Math.Clamp(MathF.Round(block[i] * 32767), short.MinValue, short.MaxValue);
    }

    private static void RequireSaneFormat(int sampleRate, int channels)
    {
        if (sampleRate is < 1000 or > 400_000 || channels is < 1 or > MostChannels)
            throw new InvalidDataException($"{channels} channels at {sampleRate} Hz");
    }

    private static unsafe AudioClip ReadWave(string name, byte[] file)
    {
        SDL_AudioSpec format;
        byte* sound = null;
        byte* plain = null;
        uint size;
        int plainSize;
        try
        {
            fixed (byte* bytes = file)
                Check(
                    SDL_LoadWAV_IO(
                        SDL_IOFromConstMem((nint)bytes, (nuint)file.Length),
                        true,
                        &format,
                        &sound,
                        &size
                    )
                );
            RequireSaneFormat(format.freq, format.channels);
            var wanted = format with { format = SDL_AudioFormat.SDL_AUDIO_S16LE };
            Check(SDL_ConvertAudioSamples(&format, sound, (int)size, &wanted, &plain, &plainSize));
            var samples = new ReadOnlySpan<short>(plain, plainSize / sizeof(short));
            return new AudioClip(name, format.freq, format.channels, samples.ToArray());
        }
        finally
        {
            SDL_free(sound);
            SDL_free(plain);
        }
    }

    private static void Check(bool done)
    {
        if (!done)
            throw new InvalidDataException(SDL_GetError());
    }
}
