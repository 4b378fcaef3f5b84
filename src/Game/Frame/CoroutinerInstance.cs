/*
 * Runs one given routine to its end and then destroys the object that carries it, so a host serves
 * a single routine.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>The host of one routine.</summary>
public sealed class CoroutinerInstance : Component
{
    public Routine ProcessWork(IEnumerator iterationResult) =>
        StartRoutine(DestroyWhenComplete(iterationResult));

    private IEnumerator DestroyWhenComplete(IEnumerator iterationResult)
    {
        // The destruction has to follow this wait, because the routine runs on this very
        // component.
        yield return StartRoutine(iterationResult);
        GameObject.Destroy();
    }
}
