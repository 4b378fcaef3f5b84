using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Sound;

/// <summary>
/// The player's default output, reading the mix on a thread of its own. When the player plugs in another one or pulls
/// this one out, SDL moves on to the new default and the mix just goes on.
/// </summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>In frames. The smaller it is, the sooner a press is heard.</summary>
    private const int SmallestBuffer = 256;

    /// <summary>What SDL would take by itself, which any machine can bear.</summary>
    private const int LargestBuffer = 1024;

    private readonly Mixer mixer;
    private readonly GCHandle self;
    private readonly float[] block = new float[Mixer.LongestBlock * Mixer.Channels];
    private SDL_AudioStream* stream;
    private byte* name;
    private SoundSupply supply = new();
    private Task<bool?>? wireless;

    private SoundDevice(Mixer mixer, int buffer)
    {
        this.mixer = mixer;
        Buffer = Math.Clamp(buffer, SmallestBuffer, LargestBuffer);
        self = GCHandle.Alloc(this);
    }

    /// <summary>In seconds, on the clock that also times the mixed blocks.</summary>
    public static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    /// <summary>In frames.</summary>
    public int Buffer { get; private set; }

    /// <summary>Seconds from the mix to the speakers: one buffer of the device, the only part that the system tells.</summary>
    public double Latency { get; private set; }

    /// <summary>None until the system has told, and where it doesn't.</summary>
    public bool? IsWireless =>
        wireless is { IsCompletedSuccessfully: true } answer ? answer.Result : null;

    /// <summary>It runs dry again and again, and there is a larger buffer to try.</summary>
    public bool WantsLargerBuffer => supply.IsShort && Buffer < LargestBuffer;

    /// <summary>The system has an output now.</summary>
    public static bool IsAnyThere
    {
        get
        {
            int count;
            SDL_free(SDL_GetAudioPlaybackDevices(&count));
            return count > 0;
        }
    }

    /// <summary>Gives none on a machine without sound. To be called while SDL's sound is on.</summary>
    public static SoundDevice? Open(Mixer mixer, int buffer)
    {
        var device = new SoundDevice(mixer, buffer);
        if (device.Start())
            return device;
        device.Dispose();
        return null;
    }

    /// <summary>Goes on with twice the buffer; false when the system gives the output no more.</summary>
    public bool EnlargeBuffer()
    {
        SDL_DestroyAudioStream(stream);
        Buffer *= 2;
        supply = new SoundSupply();
        name = null;
        return Start();
    }

    /// <summary>Whether the sound comes from another device than at the last call.</summary>
    public bool HasChanged()
    {
        var device = SDL_GetAudioStreamDevice(stream);
        // SDL keeps one copy of each name for a thread, so the same pointer means the same device.
        byte* current = Unsafe_SDL_GetAudioDeviceName(device);
        if (current == name)
            return false;
        name = current;
        wireless = Task.Run(WirelessOutput.Find);
        SDL_AudioSpec format;
        int frames;
        if (SDL_GetAudioDeviceFormat(device, &format, &frames))
            Latency = (double)frames / format.freq;
        return true;
    }

    public void Pause(bool isPaused)
    {
        supply.Rest();
        if (isPaused)
            SDL_PauseAudioStreamDevice(stream);
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    public void Dispose()
    {
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        self.Free();
    }

    private bool Start()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{Buffer}");
        var format = Mixer.Format;
        stream = SDL_OpenAudioDeviceStream(
            SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK,
            &format,
            &Fill,
            GCHandle.ToIntPtr(self)
        );
        if (stream == null)
            return false;
        HasChanged();
        SDL_ResumeAudioStreamDevice(stream);
        return true;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint self, SDL_AudioStream* stream, int missing, int total) =>
        ((SoundDevice)GCHandle.FromIntPtr(self).Target!).Fill(missing / sizeof(float));

    private void Fill(int samples)
    {
        // While this is mixed, the device still plays the buffer before it.
        double heardAt = Now + Latency;
        supply.Ask(Now, Latency);
        fixed (float* start = block)
        {
            while (samples > 0)
            {
                int count = Math.Min(samples, block.Length);
                mixer.Mix(block.AsSpan(0, count), heardAt);
                SDL_PutAudioStreamData(stream, (nint)start, count * sizeof(float));
                samples -= count;
                heardAt += (double)count / Mixer.Channels / Mixer.SampleRate;
            }
        }
    }
}
