using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Stage;

/// <summary>
/// One note of a sampled instrument: sounds for its length, round its loop where the samples are shorter, fades out and
/// gives itself back to its pool. It keeps real time, as all sound does.
/// </summary>
public sealed class SampledVoice : PoolItemComponent
{
    private AudioSource source = null!;
    private float volume;
    private double left;
    private double fadeTime;
    private bool isLooping;

    /// <summary>In seconds of the clip.</summary>
    private double end;
    private double loopStart;
    private double loopEnd;

    /// <summary>A whole clip.</summary>
    /// <param name="length">Seconds until it fades.</param>
    public void Play(AudioClip? clip, float pitch, float volume, float length, float fadeTime)
    {
        source.Stop();
        source.clip = clip;
        source.pitch = pitch;
        this.volume = source.volume = volume * SettingController.CurrentVolume;
        left = length;
        this.fadeTime = fadeTime;
        isLooping = false;
        source.Play();
    }

    /// <summary>The part of a sound font that a region names. One whose loop has no length plays once.</summary>
    public void Play(SoundFontData font, SFZItem region, float pitch, float length, float fadeTime)
    {
        double rate = font.soundSampleRate;
        double start = region.offset / rate;
        end = region.end / rate;
        loopStart = region.loop_start / rate;
        loopEnd = region.loop_end > 0 ? region.loop_end / rate : end;
        Play(font.SfzClip, pitch, 1, length, fadeTime);
        source.Time = start;
        isLooping = length > (end - start) / pitch && loopEnd > loopStart;
        if (!isLooping)
            source.EndTime = end;
    }

    public void Stop()
    {
        source.Stop();
        pool?.Release(GameObject, false);
    }

    protected override void OnWake() => source = GameObject.GetOrAdd<AudioSource>();

    protected override void OnFrame()
    {
        left -= Clock.UnscaledFrameTime;
        if (!source.IsPlaying || left <= -fadeTime)
            Stop();
        else if (left <= 0)
            source.volume = volume * (float)(1 + left / fadeTime);
        else if (isLooping && source.Time >= loopEnd)
            GoRound();
    }

    /// <summary>The last time, it goes on to the end of the region instead.</summary>
    private void GoRound()
    {
        isLooping = left + fadeTime > (end - loopStart) / source.pitch;
        if (isLooping)
            source.Time = loopStart;
        else
            source.EndTime = end;
    }
}
