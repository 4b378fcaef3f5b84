/*
 * Lets animation clips call three sounds by name through Calls: coolStartDeath and endBullshit
 * play temporary background music, and firstDeath plays a sound effect.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Gameplay;

/// <summary>The sounds of a stage's own animation of a loss. Its clips call them by their names.</summary>
public sealed class GameOverSubstate : Component, IClipTarget
{
    /// <summary>
    /// One table serves the whole class, because each entry is handed its target as an argument.
    /// The strings have to match the names that the clips call.
    /// </summary>
    private static readonly ClipCalls<GameOverSubstate> Calls = new ClipCalls<GameOverSubstate>()
        .On("coolStartDeath", static one => one.coolStartDeath())
        .On("firstDeath", static one => one.firstDeath())
        .On("endBullshit", static one => one.endBullshit());

    public AnimationClip? deathAnim;
    public AudioClip? deathSound;
    public AudioClip? loopSound;
    public AudioClip? endSound;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void coolStartDeath() => PlayMusic(loopSound);

    public void firstDeath() => AudioManager2.Instance.PlaySFX(deathSound);

    public void endBullshit() => PlayMusic(endSound);

    private static void PlayMusic(AudioClip? clip)
    {
        // Without a clip the music that is playing stays as it is.
        if (clip != null)
            AudioManager2.Instance.PlayBGMusicTemp(clip, true);
    }
}
