using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Audio;

/// <summary>Menu music: one piece at a time, which comes back when the player returns to the menus.</summary>
public partial class AudioManager2
{
    private const float FadeSeconds = 0.3f;

    /// <summary>Where players listen to songs in the menus. While it plays, no other music begins.</summary>
    public AudioSource? listenedTo;

    /// <summary>Outlives <see cref="StopBGM"/>.</summary>
    private AudioClip? menuBgmClip;
    private Routine? fading;

    public bool IsPlayingBGM() => bgmSource.IsPlaying;

    public AudioClip? GetBgmClip() => bgmSource.clip;

    /// <summary>Also drops music that was about to set in: the caller wants silence, usually for a song.</summary>
    public virtual void StopBGM()
    {
        StopRoutines();
        bgmSource.Stop();
        bgmSource.clip = null;
    }

    public virtual void PauseBGM() => bgmSource.Pause();

    public void PlayBGM()
    {
        if (bgmSource.clip != null)
            bgmSource.Play();
    }

    public virtual void PlayBGMusic(string name)
    {
        if (Find(AudioSettingKeys.BGM_FOLDER + name) is { } clip)
            PlayBGMusic(clip);
        else
            Log.Warning("Not found BGMusic: " + name);
    }

    /// <param name="clip">None fades to silence and keeps what is remembered.</param>
    public void PlayBGMusic(AudioClip? clip, bool fade = true)
    {
        StartBGMusic(clip, fade);
        menuBgmClip = clip ?? menuBgmClip;
    }

    /// <summary>For music that does not come back with the menus.</summary>
    public void PlayBGMusicTemp(AudioClip? clip, bool fade = true) => StartBGMusic(clip, fade);

    private void ResumeMenuBGM()
    {
        if (!bgmSource.IsPlaying && menuBgmClip != null)
            SwitchTo(menuBgmClip);
    }

    private void StartBGMusic(AudioClip? clip, bool fade)
    {
        if (listenedTo is { IsDestroyed: false, IsPlaying: true })
            return;
        fading?.Stop();
        if (bgmSource.clip == clip && bgmSource.IsPlaying)
            ShowFullLevel();
        else if (fade)
            fading = StartRoutine(FadeToBGMusic(clip));
        else
            SwitchTo(clip);
    }

    private void SwitchTo(AudioClip? clip)
    {
        bgmSource.clip = clip;
        bgmSource.Play();
        ShowFullLevel();
    }

    private void ShowFullLevel()
    {
        bgmSource.volume = musicVolume * gameVolume;
        bgmSource.loop = bgmISLOOP;
    }

    /// <summary>The seconds left or passed are also the factor, so a fade moves below a third of the full level.</summary>
    private IEnumerator FadeToBGMusic(AudioClip? clip)
    {
        if (bgmSource.clip != null)
            for (float left = FadeSeconds; left > 0; left -= Clock.UnscaledFrameTime)
            {
                bgmSource.volume = left * musicVolume * gameVolume;
                yield return null;
            }
        bgmSource.clip = clip;
        if (clip == null)
        {
            bgmSource.Stop();
            yield break;
        }
        bgmSource.Play();
        for (float passed = 0; passed < FadeSeconds; passed += Clock.UnscaledFrameTime)
        {
            bgmSource.volume = passed * musicVolume * gameVolume;
            yield return null;
        }
        ShowFullLevel();
    }
}
