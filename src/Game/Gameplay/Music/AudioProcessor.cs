using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Gameplay;

/// <summary>Listens to music while it plays: how strong each part of its sound is, and where its beats are.</summary>
public sealed class AudioProcessor : Component
{
    public const int Bands = 12;

    private const int Window = 1024;
    private const double LowestBand = 60;
    private const double HighestBand = 12000;
    private const float ShortestBeat = 0.25f;

    /// <summary>The source on the same object, else the running song, unless set.</summary>
    public AudioSource? source;

    public Signal onBeat = new();

    /// <summary>The level of each band, from low to high notes: 0 is silence, 1 a full tone.</summary>
    public Signal<float[]> onSpectrum = new();

    private readonly float[] levels = new float[Bands];
    private (AudioClip Clip, SampleReader Samples)? heard;
    private short[] window = [];
    private float usualBass;
    private float sinceBeat;

    protected override void OnFirstFrame() =>
        source ??= Get<AudioSource>() ?? World.FindFirst<MusicPlayer>()?.GetAudioSource();

    protected override void OnFrame()
    {
        if (source is not { IsPlaying: true, clip: { } clip })
            return;
        // Only what was heard already: a beat is never told before it sounds.
        int end = Math.Min((int)(source.Time * clip.SampleRate), clip.Frames);
        int start = Math.Max(0, end - Window);
        var sound = Read(clip, start, end);
        for (int band = 0; band < Bands; band++)
            levels[band] = LevelOf(FrequencyOf(band) / clip.SampleRate, sound, clip.Channels);
        onSpectrum.Raise(levels);
        FindBeat((levels[0] + levels[1]) / 2);
    }

    protected override void OnDestroyed() => heard?.Samples.Dispose();

    private ReadOnlySpan<short> Read(AudioClip clip, int start, int end)
    {
        if (heard?.Clip != clip)
        {
            heard?.Samples.Dispose();
            heard = (clip, new SampleReader(clip));
            window = new short[Window * clip.Channels];
        }
        var sound = window.AsSpan(0, (end - start) * clip.Channels);
        heard.Value.Samples.Read(start, sound);
        return sound;
    }

    private static double FrequencyOf(int band) =>
        LowestBand * Math.Pow(HighestBand / LowestBand, band / (Bands - 1.0));

    /// <summary>How much of one tone is in the sound, by the Goertzel algorithm.</summary>
    /// <param name="frequency">In turns a sample.</param>
    private static float LevelOf(double frequency, ReadOnlySpan<short> sound, int channels)
    {
        double turn = 2 * Math.Cos(2 * Math.PI * frequency);
        double last = 0;
        double beforeLast = 0;
        for (int i = 0; i < sound.Length; i += channels)
            (last, beforeLast) = (sound[i] + turn * last - beforeLast, last);
        double power = last * last + beforeLast * beforeLast - turn * last * beforeLast;
        return (float)(Math.Sqrt(Math.Max(0, power)) / (Window / 2.0 * short.MaxValue));
    }

    /// <summary>A beat is where the bass stands out from what it was before.</summary>
    private void FindBeat(float bass)
    {
        sinceBeat += Clock.UnscaledFrameTime;
        if (bass > 1.5f * usualBass + 0.01f && sinceBeat > ShortestBeat)
        {
            sinceBeat = 0;
            onBeat.Raise();
        }
        usualBass += (bass - usualBass) * Math.Min(1, 4 * Clock.UnscaledFrameTime);
    }
}
