using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Audio;

/// <summary>Music of a screen that lies over others: what played before goes on when the screen closes.</summary>
public sealed class ScreenMusic : Component
{
    /// <summary>The path of the music, which is read while the screen is open already.</summary>
    public string music = "";

    private AudioClip? before;
    private AudioClip? own;

    private static AudioManager2 Audio => AudioManager2.Instance;

    protected override void OnEnabled() => StartRoutine(Play());

    protected override void OnDisabled()
    {
        if (own != null && Audio.GetBgmClip() == own)
            Audio.PlayBGMusicTemp(before);
        own = null;
    }

    private IEnumerator Play()
    {
        var reading = World.Resources.Preload<AudioClip>(music);
        while (!reading.IsCompleted)
            yield return null;
        before = Audio.IsPlayingBGM() ? Audio.GetBgmClip() : null;
        own = World.Resources.Load<AudioClip>(music);
        Audio.PlayBGMusicTemp(own);
    }
}
