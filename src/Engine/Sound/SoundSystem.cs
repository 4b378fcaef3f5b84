using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Sound;

/// <summary>
/// All sound of the program. With a device open, the device decides how fast the sound runs. Without one, each frame
/// reads exactly as much sound as it lasts: that is silent play on a machine without speakers, and the exact and
/// repeatable sound of tests.
/// </summary>
public sealed class SoundSystem : IDisposable
{
    /// <summary>In seconds.</summary>
    private const double BetweenLooks = 1;

    /// <summary>To ask the whole system takes some milliseconds, so it is done less and less often.</summary>
    private const double FirstSearch = 2;

    /// <inheritdoc cref="FirstSearch"/>
    private const double LongestPatience = 60;

    private readonly Mixer mixer = new();
    private readonly List<AudioSource> playing = [];
    private SoundDevice? device;

    /// <summary>Without a device nobody is in a hurry: each frame unpacks what it reads.</summary>
    private MusicThread? music;
    private float[] mixed = [];
    private int mixedSamples;
    private double seconds;
    private long frames;
    private bool isPaused;

    /// <summary>None as long as nobody wants to hear anything.</summary>
    private int? wantedBuffer;

    /// <summary>SDL's sound is on, and looks out for outputs that come and go.</summary>
    private bool isAwake;

    /// <summary>Some systems play on an output that they don't list.</summary>
    private bool isListed;
    private double untilLook;
    private double untilSearch;
    private double patience;

    public SoundSystem()
    {
        Music = new SoundGroup(Master);
        Effects = new SoundGroup(Master);
        Voices = new SoundGroup(Master);
    }

    /// <summary>The sound now comes from another output, or from none. It went on without losing its place.</summary>
    public event Action? DeviceChanged;

    /// <summary>The player wants to hear something, but there is no output. One that comes is taken.</summary>
    public bool IsWithoutDevice => wantedBuffer != null && device == null;

    public SoundGroup Master { get; } = new();
    public SoundGroup Music { get; }
    public SoundGroup Effects { get; }
    public SoundGroup Voices { get; }

    /// <summary>
    /// Seconds until a sound that is played now is heard, as far as the system tells; what wireless speakers add is not in
    /// it. <see cref="AudioSource.Time"/> already allows for it.
    /// </summary>
    public double Latency => device?.Latency ?? 0;

    /// <summary>Whether the player listens over Bluetooth; none where the system doesn't tell.</summary>
    public bool? IsWireless => device?.IsWireless;

    /// <summary>What the last frame read, in stereo at 48,000 Hz; empty while a device reads.</summary>
    public ReadOnlySpan<float> Mixed => mixed.AsSpan(0, mixedSamples);

    /// <summary>Holds everything at its place, for as long as the application is in the background.</summary>
    public bool IsPaused
    {
        get => isPaused;
        set
        {
            isPaused = value;
            device?.Pause(value);
            mixer.Rest();
        }
    }

    /// <summary>Plays on the player's default output from now on, or as soon as there is one.</summary>
    /// <param name="buffer">What <see cref="EnlargeBuffer"/> has found that this machine needs.</param>
    public void OpenDevice(int buffer = 0)
    {
        if (device is not null)
            return;
        wantedBuffer = buffer;
        patience = FirstSearch;
        if (Search() is { } refusal)
            Log.Info($"Playing without sound: {refusal}");
    }

    /// <summary>To be called once, at the start of each frame.</summary>
    /// <param name="elapsed">Real seconds since the last frame.</param>
    public void Advance(double elapsed)
    {
        if (isPaused)
            return;
        if (wantedBuffer != null)
            LookForDevice(elapsed);
        if (device is null)
            Read(elapsed);
        Follow(device is null ? (double)frames / Mixer.SampleRate : SoundDevice.Now);
        if (device is not null && device.HasChanged())
            DeviceChanged?.Invoke();
    }

    /// <summary>
    /// Takes twice the buffer if the device often ran dry. That may silence it for seconds: to be called when nothing is played
    /// in time with the sound.
    /// </summary>
    /// <returns>The new size in frames; none when it stays as it was.</returns>
    public int? EnlargeBuffer()
    {
        if (device is not { WantsLargerBuffer: true })
            return null;
        if (device.EnlargeBuffer())
        {
            mixer.Rest();
            wantedBuffer = device.Buffer;
        }
        else
            Search();
        return device?.Buffer;
    }

    /// <summary>
    /// Whatever is played, paused, moved or changed before the result is disposed takes effect on the same sample. The
    /// sound waits for it, so be quick.
    /// </summary>
    public Lock.Scope Together() => mixer.Gate.EnterScope();

    public void Dispose()
    {
        music?.Dispose();
        // In this order: with its last device, SDL also frees whatever the voices still hold.
        mixer.Dispose();
        device?.Dispose();
        device = null;
        Sleep();
        wantedBuffer = null;
    }

    internal Voice Start(AudioSource source, AudioClip clip, float volume, bool isOneShot)
    {
        Watch(source);
        return mixer.Play(source, clip, volume, isOneShot);
    }

    internal void Release(Voice voice) => mixer.Release(voice);

    /// <summary>Keeps the source's clock going for as long as it plays.</summary>
    internal void Watch(AudioSource source)
    {
        if (!playing.Contains(source))
            playing.Add(source);
    }

    /// <summary>An output may be plugged in at any time, and the system's sound may end and come back.</summary>
    private void LookForDevice(double elapsed)
    {
        untilLook -= elapsed;
        untilSearch -= elapsed;
        if (untilLook > 0)
            return;
        untilLook = BetweenLooks;
        bool wasHeard = device is not null;
        bool isSame = SoundDevice.IsAnyThere == isListed;
        if (isSame && (wasHeard || untilSearch > 0))
            return;
        Search();
        if (wasHeard || device is not null)
            DeviceChanged?.Invoke();
    }

    /// <summary>Without an output, the frames keep the time.</summary>
    /// <returns>Why there is none, if so.</returns>
    private string? Search()
    {
        device?.Dispose();
        mixer.CloseStreams();
        // SDL never finds a sound server again that has ended.
        Sleep();
        isAwake = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        device = isAwake ? SoundDevice.Open(mixer, wantedBuffer ?? 0) : null;
        var refusal = device is null ? SDL_GetError() : null;
        if (device is not null)
            music ??= new MusicThread(mixer);
        isListed = SoundDevice.IsAnyThere;
        mixer.OpenStreams();
        mixer.Rest();
        mixedSamples = 0;
        patience = device is null ? Math.Min(2 * patience, LongestPatience) : FirstSearch;
        untilSearch = patience;
        return refusal;
    }

    private void Sleep()
    {
        if (isAwake)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        isAwake = false;
    }

    private void Read(double elapsed)
    {
        seconds += elapsed;
        long end = (long)Math.Round(seconds * Mixer.SampleRate);
        mixedSamples = (int)(end - frames) * Mixer.Channels;
        if (mixed.Length < mixedSamples)
            Array.Resize(ref mixed, mixedSamples);
        mixer.Mix(mixed.AsSpan(0, mixedSamples), (double)frames / Mixer.SampleRate);
        frames = end;
    }

    private void Follow(double now)
    {
        using (Together())
        {
            for (int i = playing.Count - 1; i >= 0; i--)
            {
                playing[i].Follow(now);
                if (!playing[i].IsPlaying)
                    playing.RemoveAt(i);
            }
        }
    }
}
