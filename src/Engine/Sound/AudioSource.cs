namespace Lanternfall.Engine.Sound;

/// <summary>
/// Something that makes sound: one clip with a place that can be moved, and any number of short sounds on top. It
/// sounds on whatever the game's time scale. A source that is thrown away while it plays must be stopped.
/// </summary>
public sealed class AudioSource
{
    /// <summary>At a lower pitch the clip stands still.</summary>
    internal const float LowestPitch = 0.01f;

    private readonly SoundSystem sound;
    private readonly SongClock clock = new();
    private readonly List<Voice> oneShots = [];
    private AudioClip? clip;
    private Voice? voice;
    private bool hasEnded;

    public AudioSource(SoundSystem sound)
    {
        this.sound = sound;
        Group = sound.Master;
    }

    public SoundGroup Group { get; set; }

    /// <summary>From 0 to 1, the default.</summary>
    public float Volume { get; set; } = 1;
    public bool Mute { get; set; }

    /// <summary>How fast the clip plays, which also raises its notes: 2 is an octave up. From 0 to 100.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }

    /// <summary>Where in the clip it stops, in seconds; once past it, at once. Moving <see cref="Time"/> lifts it.</summary>
    public double EndTime { get; set; } = double.PositiveInfinity;

    /// <summary>Another clip stops the source and is played from its start.</summary>
    public AudioClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            StopClip();
            clip = value;
        }
    }

    /// <summary>Something of it is sounding, the clip or a short sound. False while paused.</summary>
    public bool IsPlaying => voice is { IsPaused: false } || oneShots.Count > 0;

    /// <summary>
    /// The place in the clip that is being heard, in seconds; the same all through a frame. It never runs backwards by
    /// itself, but shows at once where it is set to. A clip that has ended reads its length.
    /// </summary>
    public double Time
    {
        get => clip is null || clock.Time <= clip.Length ? clock.Time : clock.Time % clip.Length;
        set
        {
            EndTime = double.PositiveInfinity;
            hasEnded = false;
            clock.Set(Math.Clamp(value, 0, clip?.Length ?? 0));
            using (sound.Together())
                voice?.Seek(clock.Time);
        }
    }

    internal float Gain => Mute ? 0 : Volume * Group.Gain;

    /// <summary>
    /// Plays the clip on from <see cref="Time"/>, or from its start when it had ended. Nothing happens while it plays.
    /// </summary>
    /// <param name="delay">Seconds until it sets in, exact to the sample.</param>
    public void Play(double delay = 0)
    {
        if (clip is null or { Frames: 0 })
            return;
        if (hasEnded)
            Time = 0;
        using (sound.Together())
        {
            if (voice is null)
            {
                voice = sound.Start(this, clip, 1, isOneShot: false);
                voice.Seek(clock.Time);
                voice.Delay(delay);
            }
            else if (voice.IsPaused)
            {
                voice.Pause(false);
                sound.Watch(this);
            }
        }
    }

    /// <summary>Holds the clip at its place until it is played on. Short sounds play out.</summary>
    public void Pause()
    {
        using (sound.Together())
            voice?.Pause(true);
    }

    /// <summary>Plays on after <see cref="Pause"/>; nothing happens when it was not paused.</summary>
    public void UnPause()
    {
        if (voice is { IsPaused: true })
            Play();
    }

    /// <summary>Ends all of its sound and goes back to the clip's start.</summary>
    public void Stop()
    {
        StopClip();
        foreach (var oneShot in oneShots)
            sound.Release(oneShot);
        oneShots.Clear();
    }

    /// <summary>Plays a short sound on top of what is playing.</summary>
    /// <param name="volume">A factor on the source's own.</param>
    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip is { Frames: > 0 })
            oneShots.Add(sound.Start(this, clip, volume, isOneShot: true));
    }

    private void StopClip()
    {
        if (voice is not null)
            sound.Release(voice);
        voice = null;
        Time = 0;
    }

    /// <summary>Once a frame, while something of it plays.</summary>
    internal void Advance(double now)
    {
        for (int i = oneShots.Count - 1; i >= 0; i--)
        {
            if (!oneShots[i].IsDone)
                continue;
            sound.Release(oneShots[i]);
            oneShots.RemoveAt(i);
        }
        if (voice is not { IsPaused: false })
            return;
        clock.Tick(now, voice.Head);
        if (voice.IsDone && clock.Time >= voice.Head.End)
            End(voice);
    }

    private void End(Voice ended)
    {
        clock.Set(Math.Min(clip!.Length, EndTime));
        sound.Release(ended);
        voice = null;
        hasEnded = true;
    }
}
