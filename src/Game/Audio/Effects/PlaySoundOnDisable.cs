using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Audio;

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
