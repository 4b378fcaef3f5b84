using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Audio.Effects;

/// <summary>Music of a screen that lies over others: what played before goes on when the screen closes.</summary>
public sealed class ScreenMusic : Component
{
    public AudioClip? music;

    private AudioClip? before;

    private static AudioManager2 Audio => AudioManager2.Instance;

    protected override void OnEnabled()
    {
        before = Audio.IsPlayingBGM() ? Audio.GetBgmClip() : null;
        Audio.PlayBGMusicTemp(music);
    }

    protected override void OnDisabled()
    {
        if (Audio.GetBgmClip() == music)
            Audio.PlayBGMusicTemp(before);
    }
}
