/*
 * Starts one linear turn of 360 degrees on the first frame and repeats it; ending where it began,
 * it shows no jump between turns.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Turns its object evenly.</summary>
public sealed class RotationLoop : Component
{
    /// <summary>
    /// At the default 10 seconds a turn this lasts 100000 seconds, almost 28 hours.
    /// </summary>
    private const int Loops = 10000;

    /// <summary>Seconds for a whole turn.</summary>
    public float timePerLoop = 10;

    protected override void OnFirstFrame() =>
        Transform
            .LocalRotateTo(Transform.LocalRotation + 360, timePerLoop)
            .Ease(Easing.Linear)
            .Loop(Loops);
}
