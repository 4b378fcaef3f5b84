/*
 * Registers calls that play a sound effect and that start or stop the background music, all
 * through AudioManager2. They are registered directly on ClipCalls, so they work without a running
 * game.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Gameplay;

internal static class SoundHooks
{
    public static ClipCalls<AnimationTool> AddSoundHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .OnAsset<AudioClip>(
                "PlaySound",
                static (_, clip) => AudioManager2.Instance.PlaySFX(clip)
            )
            .OnAsset<AudioClip>("PlayBGMusic", static (_, clip) => PlayMusic(clip))
            .On("StopBGMusic", static _ => AudioManager2.Instance.StopBGM());

    /// <summary>
    /// A call without a clip stops the music, so a stage can silence it this way too.
    /// </summary>
    private static void PlayMusic(AudioClip? clip)
    {
        if (clip == null)
            AudioManager2.Instance.StopBGM();
        else
            AudioManager2.Instance.PlayBGMusic(clip);
    }
}
