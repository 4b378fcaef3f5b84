using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Plays a song's instruments and, for a song that has them, its voices, always on the same sample.</summary>
public partial class MusicPlayer : Component
{
    private AudioSource instSource = null!;
    private AudioSource voiceSource = null!;

    public AudioSource GetAudioSource() => instSource;

    public virtual void Play()
    {
        using (World.Sound.Together())
        {
            instSource.Play();
            if (HasVocal)
                voiceSource.Play();
        }
    }

    public virtual void Pause()
    {
        using (World.Sound.Together())
        {
            instSource.Pause();
            voiceSource.Pause();
        }
    }

    /// <summary>
    /// The place in the music that is heard, in seconds; the same all through a frame. Music that came to its end by
    /// itself reads its length.
    /// </summary>
    public virtual float GetTime() => (float)instSource.Time;

    /// <summary>In seconds; 0 while there is no music.</summary>
    public virtual float GetLength() => (float)(instSource.clip?.Length ?? 0);

    public virtual void ChangeTime(float time)
    {
        using (World.Sound.Together())
        {
            instSource.Time = time;
            if (!HasVocal)
                return;
            voiceSource.Time = time;
            // The voices may have come to their end before the instruments.
            if (instSource.IsPlaying)
                voiceSource.Play();
        }
    }

    /// <summary>1 is the music's own speed.</summary>
    public virtual void ChangePlaybackSpeed(float speed)
    {
        using (World.Sound.Together())
            instSource.pitch = voiceSource.pitch = speed;
    }

    /// <param name="track">0 for the instruments, anything else for the voices.</param>
    /// <param name="factor">Of the player's volume.</param>
    public virtual void SetVolume(int track, float factor) =>
        (track == 0 ? instSource : voiceSource).volume = SettingController.CurrentVolume * factor;

    protected override void OnWake()
    {
        instSource = new GameObject("instruments", GameObject).Add<AudioSource>();
        voiceSource = new GameObject("voices", GameObject).Add<AudioSource>();
        SetVolume(1, 1);
        SetVolume(0, 1);
    }
}
