using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Sound;

/// <summary>
/// Something that makes sound: one clip with a place that can be moved, and any number of short sounds on top. It
/// sounds whatever the game's time scale is, and falls silent when it is switched off.
/// </summary>
public sealed class AudioSource : Component
{
    /// <summary>At a lower pitch the clip stands still.</summary>
    internal const float LowestPitch = 0.01f;

    /// <summary>Another clip ends the one that plays, and is played from its start.</summary>
    public AudioClip? clip;

    /// <summary>From 0 to 1.</summary>
    public float volume = 1;
    public bool mute;

    /// <summary>How fast the clip plays, which also raises its notes: 2 is an octave up. From 0 to 100.</summary>
    public float pitch = 1;
    public bool loop;

    /// <summary>Plays the clip whenever the source is switched on.</summary>
    public bool playOnWake;

    /// <summary>Whose level it follows; none is <see cref="SoundSystem.Master"/>.</summary>
    public SoundGroup? group;

    private readonly SongClock clock = new();
    private readonly List<Voice> oneShots = [];
    private Voice? voice;
    private AudioClip? timedClip;
    private double endTime = double.PositiveInfinity;
    private bool hasEnded;

    /// <summary>Something of it is sounding, the clip or a short sound. False while paused.</summary>
    public bool IsPlaying =>
        voice is { IsPaused: false } && timedClip == clip || oneShots.Count > 0;

    /// <summary>
    /// The place in the clip that is heard, in seconds; the same all through a frame. It never runs backwards by itself,
    /// but shows at once where it is set to. A clip that has ended reads its length.
    /// </summary>
    public double Time
    {
        get =>
            timedClip != clip || clip is null ? 0
            : clock.Time <= clip.Length ? clock.Time
            : clock.Time % clip.Length;
        set
        {
            TakeClip();
            MoveTo(value);
        }
    }

    /// <summary>The place in the clip that was heard when the player did something that this frame sees.</summary>
    /// <param name="moment">On the clock's real time.</param>
    public double TimeAt(double moment) => Time - World.Clock.ProgressSince(moment, clock.Step);

    /// <summary>
    /// Where in the clip it stops, in seconds; when it is past that, at once. Setting <see cref="Time"/> lifts it.
    /// </summary>
    public double EndTime
    {
        get => endTime;
        set
        {
            TakeClip();
            endTime = value;
        }
    }

    internal float Gain => mute ? 0 : Math.Clamp(volume, 0, 1) * (group ?? World.Sound.Master).Gain;

    /// <summary>
    /// Plays the clip on from <see cref="Time"/>, or from its start when it had ended. Nothing happens while it plays,
    /// nor on a source that is switched off.
    /// </summary>
    /// <param name="delay">Seconds until it sets in, exact to the sample.</param>
    public void Play(double delay = 0)
    {
        TakeClip();
        if (clip is null or { Frames: 0 } || !IsRunning)
            return;
        if (hasEnded)
            MoveTo(0);
        using (World.Sound.Together())
        {
            if (voice is null)
            {
                voice = World.Sound.Start(this, clip, 1, isOneShot: false);
                voice.Seek(clock.Time);
                voice.Delay(delay);
            }
            else if (voice.IsPaused)
                voice.Pause(false);
            World.Sound.Watch(this);
        }
    }

    /// <summary>Holds the clip at its place until it is played on. Short sounds play out.</summary>
    public void Pause()
    {
        using (World.Sound.Together())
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
            World.Sound.Release(oneShot);
        oneShots.Clear();
    }

    /// <summary>Plays a short sound on top of what is playing.</summary>
    /// <param name="volume">A factor on the source's own.</param>
    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip is null or { Frames: 0 } || !IsRunning)
            return;
        oneShots.Add(World.Sound.Start(this, clip, volume, isOneShot: true));
        World.Sound.Watch(this);
    }

    protected internal override void OnEnabled()
    {
        if (playOnWake)
            Play();
    }

    internal override void OnLeft() => Stop();

    /// <summary>Once a frame, while something of it plays.</summary>
    internal void Follow(double now)
    {
        TakeClip();
        for (int i = oneShots.Count - 1; i >= 0; i--)
        {
            if (!oneShots[i].IsDone)
                continue;
            World.Sound.Release(oneShots[i]);
            oneShots.RemoveAt(i);
        }
        if (voice is not { IsPaused: false })
            return;
        clock.Tick(now, voice.Head);
        if (voice.IsDone && clock.Time >= voice.Head.End)
            End(voice);
    }

    /// <summary>Lets go of the last clip when another one was put in its place.</summary>
    private void TakeClip()
    {
        if (timedClip == clip)
            return;
        StopClip();
        timedClip = clip;
    }

    private void MoveTo(double time)
    {
        endTime = double.PositiveInfinity;
        hasEnded = false;
        clock.Set(Math.Clamp(time, 0, clip?.Length ?? 0));
        using (World.Sound.Together())
            voice?.Seek(clock.Time);
    }

    private void StopClip()
    {
        if (voice is not null)
            World.Sound.Release(voice);
        voice = null;
        MoveTo(0);
    }

    private void End(Voice ended)
    {
        clock.Set(Math.Min(clip!.Length, endTime));
        World.Sound.Release(ended);
        voice = null;
        hasEnded = true;
    }
}
