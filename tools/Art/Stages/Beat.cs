using Lanternfall.Art.Building;

namespace Lanternfall.Art.Stages;

/// <summary>
/// The song's clock. Scenery and audience take every movement from it, so nothing drifts off the music.
/// </summary>
/// <param name="Cutter">While a layer is cut into pieces for the game, whoever cuts them.</param>
public readonly record struct Beat(float Count, PieceCutter? Cutter = null)
{
    /// <summary>1 on the beat, 0 just before the next.</summary>
    public float Pulse => MathF.Pow(1 - (Count - MathF.Floor(Count)), 2);

    /// <summary>From -1 to 1 and back in two beats.</summary>
    public float Swing => MathF.Cos(Count * MathF.PI);

    public bool IsOn(int step, int of) => ((int)MathF.Floor(Count) + step) % of == 0;

    public Beat Late(float beats) => this with { Count = Count - beats };
}
