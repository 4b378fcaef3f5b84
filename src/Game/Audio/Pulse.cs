using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>
/// The beat of the music that is heard on the screens, or of the night where there is none. Whoever only moves with it listens
/// here, and needs no music of his own.
/// </summary>
internal sealed class Pulse : Component, BeatTickListener
{
    static Pulse() => ProcessState.OnReset(Beat.Clear);

    /// <summary>Tells how many there are in a minute.</summary>
    public static Signal<int> Beat { get; } = new();

    public void Tick(int bpm) => Beat.Raise(bpm);
}
