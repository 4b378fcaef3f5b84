/*
 * Keeps the music, effect and voice levels in the preferences and brings them to the audio
 * sources. What a source gets is the stored level times gameVolume: music at 0.3 with a gameVolume
 * of 0.5 plays at 0.15. The Change operations store first and then set the sources, and
 * UpdateVolume runs them with the stored levels when only the factor has changed. They need
 * bgmSource, which OnWake assigns.
 */
using static Lanternfall.Game.Audio.AudioSettingKeys;

namespace Lanternfall.Game.Audio;

/// <summary>
/// The levels that are kept for the player, from 0 to 1. Setting a property only stores it; the Change operations are
/// heard at once.
/// </summary>
public partial class AudioManager2
{
    /// <summary>The one volume of the settings, a factor on every level.</summary>
    private float gameVolume = 1;

    public float musicVolume
    {
        get => World.Preferences.GetFloat(MUSIC_VOLUME_KEY, DEFAULT_MUSIC_VALUE);
        set => World.Preferences.SetFloat(MUSIC_VOLUME_KEY, value);
    }

    public float sfxVolume
    {
        get => World.Preferences.GetFloat(SFX_VOLUME_KEY, DEFAULT_VOLUME_VALUE);
        set => World.Preferences.SetFloat(SFX_VOLUME_KEY, value);
    }

    public float voiceVolume
    {
        get => World.Preferences.GetFloat(VOICES_VOLUME_KEY, DEFAULT_VOLUME_VALUE);
        set => World.Preferences.SetFloat(VOICES_VOLUME_KEY, value);
    }

    public bool bgmISLOOP
    {
        // Kept as a float, 1 for on; with nothing stored yet, music loops.
        get => World.Preferences.GetFloat(BGM_ISLOOP_KEY, 1) == 1;
        set => World.Preferences.SetFloat(BGM_ISLOOP_KEY, value ? 1 : 0);
    }

    [Promised]
    public float AllSoundValue
    {
        get => World.Preferences.GetFloat(ALL_SOUND_KEY, 1);
        set => World.Preferences.SetFloat(ALL_SOUND_KEY, value);
    }

    /// <summary>Silence is stored as the player's own levels, so taking it back brings nothing back.</summary>
    [Promised]
    public virtual void Mute(bool mute)
    {
        if (mute)
            ChangeMasterVolume(0);
        else
            UpdateVolume();
    }

    /// <summary>
    /// Switching on stores the default of 0.3, not the level from before switching off.
    /// </summary>
    public virtual void MusicOn(bool on) => ChangeBGMusicVolume(on ? DEFAULT_MUSIC_VALUE : 0);

    public virtual void EffectOn(bool on) => ChangeSFXVolume(on ? DEFAULT_VOLUME_VALUE : 0);

    public virtual void ChangeMasterVolume(float level)
    {
        ChangeBGMusicVolume(level);
        ChangeSFXVolume(level);
        ChangeVoiceVolume(level);
    }

    public virtual void ChangeBGMusicVolume(float level)
    {
        musicVolume = level;
        bgmSource.volume = musicVolume * gameVolume;
    }

    public virtual void ChangeSFXVolume(float level)
    {
        sfxVolume = level;
        // Reaches sources that are still playing, so a sound started with a volume of its own
        // drops to the common level. Sources added later take the stored level in Take.
        foreach (var source in audioSourcesSFX)
            source.volume = sfxVolume * gameVolume;
    }

    public virtual void ChangeVoiceVolume(float level)
    {
        voiceVolume = level;
        foreach (var source in audioSourcesVoices)
            source.volume = level * gameVolume;
    }

    /// <summary>
    /// Looks at the stored levels alone: a gameVolume of 0 does not count as mute.
    /// </summary>
    [Promised]
    public virtual bool IsMute() => musicVolume == 0 && sfxVolume == 0 && voiceVolume == 0;

    public void SetGameVolume(float volume)
    {
        gameVolume = volume;
        UpdateVolume();
    }

    public void UpdateVolume()
    {
        ChangeBGMusicVolume(musicVolume);
        ChangeSFXVolume(sfxVolume);
        ChangeVoiceVolume(voiceVolume);
    }
}
