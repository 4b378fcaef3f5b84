using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Settings;

/// <summary>While the screen is open that carries it, the music of the menus is silent.</summary>
internal sealed class QuietMenu : Component
{
    private bool wasMenuMusicPlaying;

    protected override void OnEnabled()
    {
        wasMenuMusicPlaying = AudioManager2.Instance.IsPlayingBGM();
        AudioManager2.Instance.PauseBGM();
    }

    protected override void OnDisabled()
    {
        if (wasMenuMusicPlaying)
            AudioManager2.Instance.PlayBGM();
    }
}
