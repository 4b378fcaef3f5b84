using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Sound;

/// <summary>
/// A sound of 16-bit samples. A short one is held whole, music as its file has it. It never changes, so any thread may read it.
/// </summary>
public sealed class AudioClip : Asset
{
    /// <summary>Null while nobody looks at all of the music.</summary>
    private readonly WeakReference<short[]?> unpacked = new(null);
    private readonly short[]? samples;

    /// <param name="samples">One value a channel for each frame in turn.</param>
    public AudioClip(string name, int sampleRate, int channels, short[] samples)
    {
        Name = name;
        SampleRate = sampleRate;
        Channels = channels;
        Frames = samples.Length / channels;
        this.samples = samples;
    }

    internal AudioClip(string name, PackedMusic music)
    {
        Name = name;
        SampleRate = music.SampleRate;
        Channels = music.Channels;
        Frames = (int)Math.Min(music.Frames, ClipReader.MostSamples / music.Channels);
        Packed = music;
    }

    public int SampleRate { get; }
    public int Channels { get; }

    /// <summary>How many samples each channel has.</summary>
    public int Frames { get; }

    /// <summary>In seconds.</summary>
    public double Length => (double)Frames / SampleRate;

    /// <summary>
    /// One value a channel for each frame in turn, from -32768 to 32767. Of music it takes a while and much memory: who needs
    /// only a part has a <see cref="SampleReader"/>.
    /// </summary>
    public ReadOnlySpan<short> Samples => samples ?? Unpack();

    /// <summary>None for a sound that is held whole.</summary>
    internal PackedMusic? Packed { get; }

    /// <summary>
    /// Reads an Ogg Vorbis, MP3 or WAV file, whatever its ending says. A file that cannot be read is logged and gives
    /// none. It may take a while: use <see cref="LoadAsync"/> while frames are running.
    /// </summary>
    public static AudioClip? Load(string path) => Load(path, room: null);

    /// <summary>Like <see cref="Load(string)"/>, as far as there is room beside other sounds.</summary>
    internal static AudioClip? Load(string path, BundleRoom? room)
    {
        try
        {
            return ClipReader.Read(
                Path.GetFileNameWithoutExtension(path),
                File.ReadAllBytes(path),
                samples => room?.Take(path, samples) != false
            );
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The sound {Path.GetFileName(path)} cannot be opened: {problem.Message}");
            return null;
        }
    }

    /// <summary>Like <see cref="Load"/>, but on another thread.</summary>
    public static Task<AudioClip?> LoadAsync(string path) => Task.Run(() => Load(path));

    private short[] Unpack()
    {
        if (unpacked.TryGetTarget(out var known))
            return known;
        var all = new short[Frames * Channels];
        var unpacker = Packed!.Take();
        unpacker.Read(0, all);
        Packed.Return(unpacker);
        unpacked.SetTarget(all);
        return all;
    }
}
