namespace Lanternfall.Game.Audio;

/// <summary>Pulls its trigger on every beat.</summary>
public sealed class AnimationTick : AnimationTrigger, BeatTickListener
{
    public void Tick(int bpm) => Trigger();
}
