using Lanternfall.Engine.Animation;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Stage;

/// <summary>Pulls a trigger of the animators that have it. One with "flash" in its name respects the player's wish.</summary>
public class AnimationTrigger : DoTrigger
{
    public Animator?[] animators = [];
    public string triggerName = "";

    public override void Trigger()
    {
        if (triggerName.Contains("flash") && !SettingController.isFlashLightEnable)
            return;
        foreach (var animator in animators)
            if (animator?.HasParameter(triggerName) == true)
                animator.SetTrigger(triggerName);
    }
}

/// <summary>Pulls its trigger on every beat.</summary>
public sealed class AnimationTick : AnimationTrigger, BeatTickListener
{
    public void Tick(int bpm) => Trigger();
}
