using System.Buffers;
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
    private const int MostSamples = 30 * 60 * 48000 * 2;

    private const int MostChannels = 8;

    private delegate int SampleReader(float[] buffer, int offset, int count);

    public static AudioClip? Read(string name, byte[] file)
    {
        try
        {
            var clip =
                file.AsSpan().StartsWith("OggS"u8) ? ReadVorbis(name, file)
                : file.AsSpan().StartsWith("RIFF"u8) ? ReadWave(name, file)
                : ReadMp3(name, file);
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

    private static AudioClip ReadVorbis(string name, byte[] file)
    {
        using var reader = new VorbisReader(new MemoryStream(file), true);
        // A header may claim any length, but a file of this size hardly holds more than that.
        long likely = Math.Min(file.Length * 16L, MostSamples);
        int room = (int)Math.Clamp(reader.TotalSamples * reader.Channels, 0, likely);
        var samples = ReadAll(reader.SampleRate, reader.Channels, reader.ReadSamples, room);
        // The last packet holds more than belongs to the sound; the total tells where it ends.
        long length = Math.Clamp(reader.TotalSamples * reader.Channels, 0, samples.Length);
        return new AudioClip(
            name,
            reader.SampleRate,
            reader.Channels,
            samples[..(int)length].ToArray()
        );
    }

    private static AudioClip ReadMp3(string name, byte[] file)
    {
        // The decoder would believe any length that the tag claims to have.
        int tag = Math.Min(TagLength(file), file.Length);
        using var reader = new MpegFile(new MemoryStream(file, tag, file.Length - tag));
        var samples = ReadAll(reader.SampleRate, reader.Channels, reader.ReadSamples);
        var padding = Mp3Padding.Find(file.AsSpan(tag));
        int start = Math.Min(padding.Start * reader.Channels, samples.Length);
        int end = Math.Max(start, samples.Length - padding.End * reader.Channels);
        return new AudioClip(
            name,
            reader.SampleRate,
            reader.Channels,
            samples[start..end].ToArray()
        );
    }

    /// <summary>The length of the tag with title and artist that may stand before the sound.</summary>
    private static int TagLength(ReadOnlySpan<byte> file) =>
        file.Length >= 10 && file.StartsWith("ID3"u8)
            ? 10 + (file[6] << 21 | file[7] << 14 | file[8] << 7 | file[9])
            : 0;

    /// <param name="room">The expected number of samples: more only take longer.</param>
    private static ReadOnlySpan<short> ReadAll(
        int sampleRate,
        int channels,
        SampleReader read,
        int room = 0
    )
    {
        RequireSaneFormat(sampleRate, channels);
        var block = new float[4096 * channels];
        // The last block may reach beyond the end.
        var samples = new ArrayBufferWriter<short>(room + block.Length);
        int count;
        while (samples.WrittenCount < MostSamples && (count = read(block, 0, block.Length)) > 0)
            Append(samples, block.AsSpan(0, count));
        return samples.WrittenSpan;
    }

    private static void Append(ArrayBufferWriter<short> samples, ReadOnlySpan<float> block)
    {
        var target = samples.GetSpan(block.Length);
        for (int i = 0; i < block.Length; i++)
            target[i] = (short)
                Math.Clamp(MathF.Round(block[i] * 32767), short.MinValue, short.MaxValue);
        samples.Advance(block.Length);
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
