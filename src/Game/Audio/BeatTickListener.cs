namespace Lanternfall.Game.Audio;

/// <summary>A component that moves with the music. Register its object with a <see cref="BPMTick"/>.</summary>
public interface BeatTickListener
{
    void Tick(int bpm);
}
