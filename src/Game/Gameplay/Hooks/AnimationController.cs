/*
 * Receives calls by name from clips through the static Calls table and passes them to the Animator
 * found on waking. Without that animator, a call does nothing.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Lets a clip lead to another state of the same animator.</summary>
public sealed class AnimationController : Component, IClipTarget
{
    private static readonly ClipCalls<AnimationController> Calls =
        new ClipCalls<AnimationController>()
            .OnAsset<AnimationClip>("PlayAnimation", static (one, clip) => one.PlayAnimation(clip))
            .On("PlayRandomAnimation", static one => one.PlayRandomAnimation());

    public AnimationClip?[] animationClips = [];
    private Animator? animator;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>The state that is named like the clip.</summary>
    public void PlayAnimation(AnimationClip? clip)
    {
        if (clip != null)
            animator?.Play(clip.Name);
    }

    /// <summary>
    /// Draws one index evenly from the array; an empty array is skipped, and a drawn null entry
    /// plays nothing because PlayAnimation ignores it.
    /// </summary>
    public void PlayRandomAnimation()
    {
        if (animationClips.Length > 0)
            PlayAnimation(animationClips[World.Random.Next(animationClips.Length)]);
    }

    protected override void OnWake() => animator = Get<Animator>();
}
