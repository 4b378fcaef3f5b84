/*
 * Plays the first clip of all listed animators, or of a random selection, whenever it is
 * triggered.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Starts animators from their beginning.</summary>
public sealed class AnimationClipTrigger : DoTrigger
{
    public Animator?[] animations = [];

    /// <summary>So many of them, drawn anew each time; below 1 all.</summary>
    public int numAnimationRandom;

    public override void Trigger()
    {
        // The capped count stays in the field: 5 with 3 animators becomes 3. An empty array makes
        // it 0, which then takes the branch for all.
        if (numAnimationRandom >= 1)
            numAnimationRandom = Math.Min(numAnimationRandom, animations.Length);
        var chosen =
            numAnimationRandom < 1
                ? animations
                : ListShuffleUtils.TakeRandom(animations, numAnimationRandom);
        foreach (var animation in chosen)
            if (animation?.Animation?.Clips is [var clip, ..])
                animation.Play(clip.Name);
    }
}
