using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>
/// The beat of the music that is heard on the screens, or of the night where there is none. Whoever only moves with it looks here,
/// and needs no music of his own.
/// </summary>
internal sealed class Pulse : Component, BeatTickListener
{
    static Pulse() => ProcessState.OnReset(() => (Beats, Tempo) = (0, 0));

    /// <summary>So many so far.</summary>
    public static int Beats { get; private set; }

    /// <summary>Beats a minute.</summary>
    public static int Tempo { get; private set; }

    public void Tick(int bpm) => (Beats, Tempo) = (Beats + 1, bpm);
}
