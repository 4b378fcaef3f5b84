using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Shows the health as a moment of an animation: none at its start, all of it at its end.</summary>
public sealed class HealthBarAnimation : Component
{
    private const float SmallestLoss = 0.0001f;

    public Animator? animator;

    /// <summary>A state of the animator.</summary>
    public string animationName = "";
    public bool runWhenIncrease = true;
    public bool runWhenDescrease = true;
    public bool isReverse;

    private float lastValue = -1;

    protected override void OnFrame()
    {
        if (
            animator == null
            || GameStatic.Game is not { healthBar.iconSlider: { } slider } game
            || !game.isPlaying()
        )
            return;
        float value = slider.Value;
        if (
            lastValue < 0
            || runWhenIncrease && value > lastValue
            || runWhenDescrease && lastValue - value > SmallestLoss
        )
            lastValue = value;
        animator.Play(animationName, isReverse ? 1 - lastValue : lastValue);
        animator.speed = 0;
    }
}
