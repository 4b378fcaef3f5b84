/*
 * Keeps the routines in their order of starting and offers each moment to them. Finished ones stay
 * listed until the end of the frame, so indexes hold while a loop runs.
 */
namespace Lanternfall.Engine.Scenes;

/// <summary>Continues routines at their moments, in the order in which they were started.</summary>
public sealed class RoutineRunner
{
    private readonly Clock clock;
    private readonly List<Routine> routines = [];
    private readonly long[] counts = new long[3];

    internal RoutineRunner(Clock clock) => this.clock = clock;

    internal Routine Start(Component owner, IEnumerator body)
    {
        var routine = new Routine(this, owner, body);
        routines.Add(routine);
        // Runs up to the first wait at once. The routine is listed before, so that it can already
        // be stopped from within.
        routine.Continue();
        return routine;
    }

    internal void Run(Moment moment)
    {
        counts[(int)moment]++;
        // Routines started during this loop stand behind the count and are not offered this
        // moment.
        int count = routines.Count;
        for (int i = 0; i < count; i++)
            routines[i].ContinueIfDue(moment);
        if (moment == Moment.EndOfFrame)
            routines.RemoveAll(static routine => routine.IsDone);
    }

    internal long CountOf(Moment moment) =>
        moment == Moment.Frame ? clock.FrameCount : counts[(int)moment];

    internal double Now(bool isReal) => isReal ? clock.RealTime : clock.GameTime;

    internal void StopAllOf(Component component) => StopAll(routine => routine.Owner == component);

    internal void StopAllOn(GameObject owner)
    {
        foreach (var component in owner.Components)
            StopAllOf(component);
    }

    private void StopAll(Predicate<Routine> isMeant)
    {
        // Reads the count anew each time, since clean-up code may start further routines.
        for (int i = 0; i < routines.Count; i++)
            if (!routines[i].IsDone && isMeant(routines[i]))
                routines[i].Stop();
    }
}
