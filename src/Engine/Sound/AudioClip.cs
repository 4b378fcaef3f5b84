namespace Lanternfall.Engine.Sound;

/// <summary>A sound held whole in memory, as 16-bit samples. It never changes, so any thread may read it.</summary>
public sealed class AudioClip : Asset
{
    private readonly short[] samples;

    /// <param name="samples">One value a channel for each frame in turn.</param>
    public AudioClip(string name, int sampleRate, int channels, short[] samples)
    {
        Name = name;
        SampleRate = sampleRate;
        Channels = channels;
        this.samples = samples;
    }

    public int SampleRate { get; }
    public int Channels { get; }

    /// <summary>How many samples each channel has.</summary>
    public int Frames => samples.Length / Channels;

    /// <summary>In seconds.</summary>
    public double Length => (double)Frames / SampleRate;

    /// <summary>One value a channel for each frame in turn, from -32768 to 32767.</summary>
    public ReadOnlySpan<short> Samples => samples;

    /// <summary>
    /// Reads an Ogg Vorbis, MP3 or WAV file, whatever its ending says. A file that cannot be read is logged and gives
    /// none. A song takes about half a second: use <see cref="LoadAsync"/> while frames are running.
    /// </summary>
    public static AudioClip? Load(string path) => Load(path, room: null);

    /// <summary>Like <see cref="Load(string)"/>, as far as there is room beside other sounds.</summary>
    internal static AudioClip? Load(string path, SoundRoom? room)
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
}
