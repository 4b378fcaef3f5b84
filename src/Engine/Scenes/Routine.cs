/*
 * Steps an iterator, and the iterators it yields, from one wait to the next. Continue runs the top
 * of the stack until something must be waited for; the runner then calls ContinueIfDue at each
 * moment. A routine that waits for another is skipped there and goes on when the other stops.
 * Every end leads through Stop, which marks it done and wakes the one waiting.
 */
namespace Lanternfall.Engine.Scenes;

/// <summary>A method that runs over many frames.</summary>
public sealed class Routine : ILoading
{
    private readonly RoutineRunner runner;
    private readonly Stack<IEnumerator> calls = new();
    private Routine? awaited;
    private Routine? waiting;
    private Wait wait = Wait.NextFrame;
    private ILoading? loading;
    private long waitingSince;
    private double due;
    private bool isStepping;

    internal Routine(RoutineRunner runner, Component owner, IEnumerator body)
    {
        this.runner = runner;
        Owner = owner;
        calls.Push(body);
    }

    public bool IsDone { get; private set; }
    internal Component Owner { get; }

    /// <summary>Ends it for good, with every routine that it waits for. Its clean-up code runs.</summary>
    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        awaited?.Stop();
        // A body cannot be disposed while it is executing; Continue cleans up once MoveNext has
        // returned.
        if (!isStepping)
            CleanUp();
        WakeWaiting();
    }

    internal void ContinueIfDue(Moment moment)
    {
        if (!IsDone && !isStepping && awaited == null && wait.Moment == moment && IsWaitOver())
            Continue();
    }

    internal void Continue()
    {
        isStepping = true;
        while (!IsDone && calls.Count > 0)
        {
            // A body that ends or throws is left, and the one that yielded it goes on within the
            // same step.
            if (!MoveOn(calls.Peek()))
                Leave();
            else if (BeginWait(calls.Peek().Current))
                break;
        }
        isStepping = false;
        if (IsDone)
            CleanUp();
        else if (calls.Count == 0)
            Stop();
    }

    private static bool MoveOn(IEnumerator body)
    {
        try
        {
            return body.MoveNext();
        }
        catch (Exception error)
        {
            Log.Error($"Routine {body.GetType().Name}", error);
            return false;
        }
    }

    /// <summary>Whether there is anything to wait for: a nested method starts at once.</summary>
    private bool BeginWait(object? value)
    {
        if (value is IEnumerator nested)
        {
            calls.Push(nested);
            return false;
        }
        if (value is Routine other)
        {
            if (other.IsDone)
                return false;
            awaited = other;
            other.waiting = this;
            return true;
        }
        // Any other value, null included, waits as Wait.NextFrame does; something loading is then
        // asked again each time.
        loading = value as ILoading;
        wait = value as Wait ?? Wait.NextFrame;
        waitingSince = runner.CountOf(wait.Moment);
        // A duration of 0.5 begun at 10.0 is due at 10.5, and ends with the first matching moment
        // from then on.
        due = runner.Now(wait.IsReal) + wait.Duration;
        return true;
    }

    private bool IsWaitOver()
    {
        // The count must have changed, so even a wait without duration never ends in the moment in
        // which it began.
        if (runner.CountOf(wait.Moment) == waitingSince || runner.Now(wait.IsReal) < due)
            return false;
        return loading is not { IsDone: false } && IsConditionMet();
    }

    private bool IsConditionMet()
    {
        try
        {
            return wait.Condition?.Invoke() ?? true;
        }
        catch (Exception error)
        {
            Log.Error("The condition of a routine", error);
            // A failed condition counts as met; otherwise it would fail again at each moment and
            // hold the routine forever.
            return true;
        }
    }

    private void WakeWaiting()
    {
        var next = waiting;
        waiting = null;
        if (next == null || next.IsDone)
            return;
        next.awaited = null;
        if (!next.isStepping)
            next.Continue();
    }

    private void Leave() => Dispose(calls.Pop());

    private void CleanUp()
    {
        // Innermost first, as when nested calls unwind.
        while (calls.Count > 0)
            Leave();
    }

    private static void Dispose(IEnumerator body)
    {
        if (body is IDisposable disposable)
            Guard.Run(disposable.Dispose);
    }
}
