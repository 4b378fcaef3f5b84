/*
 * Plays all its clips together as sound effects when triggered; an empty list plays nothing.
 */
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Stage;

public sealed class PlaySoundTrigger : DoTrigger
{
    public List<AudioClip> listAudioClip = [];

    public override void Trigger()
    {
        foreach (var clip in listAudioClip)
            AudioManager2.Instance.PlaySFX(clip);
    }
}
