using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Sound;

/// <summary>
/// One clip on its way into the mix for a source: read piece by piece, brought to the mix's rate and added to it.
/// Guarded by the mixer's gate.
/// </summary>
internal sealed unsafe class Voice : IDisposable
{
    /// <summary>How many frames are handed over at once. A loop or an end that is set later than that comes late.</summary>
    private const int Piece = 256;

    private readonly Mixer mixer;
    private SDL_AudioStream* stream;
    private readonly float[] block = new float[Mixer.LongestBlock * Mixer.Channels];
    private AudioSource source = null!;
    private AudioClip clip = null!;
    private SampleReader samples = null!;
    private bool isOneShot;
    private float volume;
    private float? lastGain;
    private (float Left, float Right) last;

    /// <summary>The next frame to hand to the stream. It counts on through loops.</summary>
    private long next;
    private bool isRead;
    private long silentFrames;

    public Voice(Mixer mixer)
    {
        this.mixer = mixer;
        OpenStream();
    }

    public bool IsPaused { get; private set; }

    /// <summary>All of it is mixed.</summary>
    public bool IsDone { get; private set; }

    public Playhead Head { get; private set; }

    /// <summary>What it will play next.</summary>
    public SampleReader Samples => samples;

    private int ClipFrameSize => clip.Channels * sizeof(short);

    /// <summary>Seconds of the clip that are mixed.</summary>
    private double Place =>
        (next - SDL_GetAudioStreamQueued(stream) / ClipFrameSize) / (double)clip.SampleRate;

    public void Start(AudioSource source, AudioClip clip, float volume, bool isOneShot)
    {
        this.source = source;
        this.clip = clip;
        samples = new SampleReader(clip);
        this.volume = volume;
        this.isOneShot = isOneShot;
        TakeFormat();
        IsPaused = false;
        Seek(0);
    }

    /// <summary>It keeps its place, but is silent until <see cref="OpenStream"/>.</summary>
    public void CloseStream()
    {
        if (clip != null)
            next = (long)Math.Round(Place * clip.SampleRate);
        isRead = false;
        Dispose();
        stream = null;
    }

    public void OpenStream()
    {
        var format = Mixer.Format;
        stream = SDL_CreateAudioStream(&format, &format);
        if (clip != null)
            TakeFormat();
    }

    /// <summary>Lets go of the clip, which may be large.</summary>
    public void Stop()
    {
        Rest();
        samples.Dispose();
        source = null!;
        clip = null!;
        samples = null!;
    }

    public void Seek(double time)
    {
        SDL_ClearAudioStream(stream);
        next = (long)Math.Round(time * clip.SampleRate);
        isRead = false;
        IsDone = false;
        silentFrames = 0;
        Rest();
    }

    /// <summary>Keeps silent for so many seconds of the mix first.</summary>
    public void Delay(double seconds) =>
        silentFrames = (long)Math.Round(seconds * Mixer.SampleRate);

    public void Pause(bool isPaused)
    {
        IsPaused = isPaused;
        Rest();
    }

    /// <summary>
    /// To be called whenever the flow of sound is cut: it dies away, and sets in softly when it goes on in mid-clip.
    /// </summary>
    public void Rest()
    {
        Head = Playhead.Resting(Place);
        mixer.LetDieAway(last);
        last = default;
        lastGain = Place == 0 ? null : 0;
    }

    /// <param name="heardAt">When the first frame of the mix is heard.</param>
    public void AddTo(Span<float> mix, double heardAt)
    {
        float pitch = source.pitch;
        bool isMoving = pitch >= AudioSource.LowestPitch;
        if (IsPaused || IsDone || !isMoving || stream == null)
            return;
        int silent = (int)Math.Min(silentFrames, mix.Length / Mixer.Channels);
        silentFrames -= silent;
        mix = mix[(silent * Mixer.Channels)..];
        if (mix.IsEmpty)
            return;

        SDL_SetAudioStreamFrequencyRatio(stream, pitch);
        double start = Place;
        int count = Read(mix.Length);
        IsDone = count < mix.Length;
        if (count > 0)
            Head = new Playhead(start, Place, heardAt + (double)silent / Mixer.SampleRate, pitch);
        Add(block.AsSpan(0, count), mix);
    }

    private void TakeFormat()
    {
        var format = new SDL_AudioSpec
        {
            format = SDL_AudioFormat.SDL_AUDIO_S16LE,
            channels = clip.Channels,
            freq = clip.SampleRate,
        };
        SDL_SetAudioStreamFormat(stream, &format, null);
    }

    private int Read(int samples)
    {
        int size = samples * sizeof(float);
        while (SDL_GetAudioStreamAvailable(stream) < size && !isRead)
            HandOver();
        fixed (float* target = block)
            return Math.Max(0, SDL_GetAudioStreamData(stream, (nint)target, size)) / sizeof(float);
    }

    private void HandOver()
    {
        int place = (int)(next % clip.Frames);
        bool isRoundOver = place == 0 && next > 0;
        double end = isOneShot
            ? clip.Frames
            : Math.Min(clip.Frames, source.EndTime * clip.SampleRate);
        int count = Math.Min(Piece, (int)end - place);
        if (count <= 0 || isRoundOver && (isOneShot || !source.loop))
        {
            // The last frames only come out when the stream knows that nothing follows.
            SDL_FlushAudioStream(stream);
            isRead = true;
            return;
        }
        var piece = stackalloc short[count * clip.Channels];
        samples.Read(next, new Span<short>(piece, count * clip.Channels));
        SDL_PutAudioStreamData(stream, (nint)piece, count * ClipFrameSize);
        next += count;
    }

    /// <summary>Glides to a new gain, so that a muted voice does not click.</summary>
    private void Add(ReadOnlySpan<float> sound, Span<float> mix)
    {
        float wanted = source.Gain * volume;
        float gain = lastGain ?? wanted;
        float step = (wanted - gain) / (mix.Length / Mixer.Channels);
        for (int i = 0; i < sound.Length; i += Mixer.Channels)
        {
            gain += step;
            mix[i] += sound[i] * gain;
            mix[i + 1] += sound[i + 1] * gain;
        }
        lastGain = wanted;
        last = IsDone ? default : (sound[^2] * gain, sound[^1] * gain);
    }

    public void Dispose() => SDL_DestroyAudioStream(stream);
}
