using Lanternfall.Engine;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Audio;

/// <summary>Short sounds. When all sources are busy, the first one is cut off for the next sound.</summary>
public partial class AudioManager2
{
    private readonly List<AudioSource> audioSourcesSFX = [];
    private readonly List<AudioSource> audioSourcesVoices = [];
    private long lastEffect = -1;
    private int maxSFXSources = 6;
    private int maxVoiceSources = 6;

    /// <summary>In this frame.</summary>
    public bool HasPlayedEffectNow => lastEffect == Clock.FrameCount;

    [Promised]
    public virtual void SetAudioSourceSFXMax(int max) => maxSFXSources = max;

    [Promised]
    public virtual void SetAudioSourceVoiceMax(int max) => maxVoiceSources = max;

    /// <param name="path">The folder with a slash at its end.</param>
    /// <param name="volume">Above 0 it takes the place of the effect level, even when effects are off.</param>
    public virtual void PlaySFX(string name, string path = "", float volume = -1) =>
        PlayOnce(
            Find((path == "" ? AudioSettingKeys.SFX_FOLDER : path) + name),
            GetAudioSourceSFX,
            volume > 0 ? volume : sfxVolume
        );

    public void PlaySFX(AudioClip? clip, string path = "") =>
        PlayOnce(clip, GetAudioSourceSFX, sfxVolume);

    /// <summary>The whole street, twice as loud as other effects: it has just heard a song.</summary>
    public void PlayCheers() => PlaySFX("cheeringppl", volume: 2 * sfxVolume);

    [Promised]
    public virtual void PlayVoiceClip(string name) =>
        PlayOnce(Find(AudioSettingKeys.VOICE_FOLDER + name), GetAudioSourceVoice, voiceVolume);

    public virtual AudioSource GetAudioSourceVoice() =>
        Take(audioSourcesVoices, maxVoiceSources, voiceVolume);

    public virtual AudioSource GetAudioSourceSFX() =>
        Take(audioSourcesSFX, maxSFXSources, sfxVolume);

    private void PlayOnce(AudioClip? clip, Func<AudioSource> take, float level)
    {
        if (clip == null)
        {
            Log.Warning("Not found");
            return;
        }
        lastEffect = Clock.FrameCount;
        var source = take();
        source.volume = level * gameVolume;
        source.PlayOneShot(clip);
    }

    private AudioSource Take(List<AudioSource> sources, int most, float level)
    {
        foreach (var source in sources)
            if (!source.IsPlaying)
                return source;
        if (sources.Count > 0 && sources.Count >= most)
        {
            sources[0].Stop();
            return sources[0];
        }
        var added = GameObject.Add(new AudioSource { volume = level * gameVolume });
        sources.Add(added);
        return added;
    }
}
