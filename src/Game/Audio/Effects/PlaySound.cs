using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Audio;

/// <summary>Plays its clips whenever it is switched on. Long ones are music and go on in the menus.</summary>
public sealed class PlaySoundOnEnable : Component
{
    private const double LongestEffect = 10;

    /// <summary>One that is missing leaves the others as they are.</summary>
    public List<AudioClip?> listAudioClip = [];

    /// <summary>In seconds of game time.</summary>
    public float timeDelay;

    protected override void OnEnabled()
    {
        if (timeDelay > 0)
            StartRoutine(CoroutineUtils.WaitAndCall(timeDelay, Play));
        else
            Play();
    }

    private void Play()
    {
        foreach (var clip in listAudioClip)
            if (clip is { Length: > LongestEffect })
                AudioManager2.Instance.PlayBGMusic(clip);
            else
                AudioManager2.Instance.PlaySFX(clip);
    }
}

/// <summary>Plays its clips whenever it is switched off.</summary>
public sealed class PlaySoundOnDisable : Component
{
    public List<AudioClip> listAudioClip = [];

    protected override void OnDisabled()
    {
        foreach (var clip in listAudioClip)
            AudioManager2.Instance.PlaySFX(clip);
    }
}
