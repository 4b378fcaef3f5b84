namespace Lanternfall.Engine.Animation;

/// <summary>The way through a state's time, with its events.</summary>
public sealed partial class Animator
{
    private const int MostComplaints = 20;

    private void GoTo(float time)
    {
        position = time;
        passes = 0;
        nextEvent = 0;
        while (nextEvent < state!.Clip.Events.Length && state.Clip.Events[nextEvent].Time < time)
            nextEvent++;
    }

    /// <summary>
    /// Goes on, through as many states and loops as the time leads to. Where a clip is so short that they would not end, the
    /// rest of the time is let go.
    /// </summary>
    private void Advance(float time)
    {
        for (int begun = 0; begun < MostPassesAFrame; begun++)
        {
            float pace = Pace;
            float left = state!.Clip.Length - position;
            bool isShort = pace * time <= 0 || pace * time < left;
            position = isShort ? position + pace * time : state.Clip.Length;
            if (!CallEvents() || isShort || !BeginAgain())
                return;
            time -= left / pace;
        }
    }

    /// <summary>The speed in all, kept within what can be played.</summary>
    private float Pace
    {
        get
        {
            float pace = speed * StateSpeed;
            return float.IsNaN(pace) ? 0 : Math.Clamp(pace, 0, MostSpeed);
        }
    }

    /// <summary>At the end of a pass: leads to the next state or loop. False when the clip stays at its end.</summary>
    private bool BeginAgain()
    {
        if (state!.Next is { } next && Animation!.States.TryGetValue(next, out var following))
        {
            Enter(following);
            return true;
        }
        if (!state.Clip.IsLooping)
            return false;
        position = 0;
        passes++;
        nextEvent = 0;
        return true;
    }

    /// <summary>Makes the calls up to the present position. False when one of them led elsewhere.</summary>
    private bool CallEvents()
    {
        var events = state!.Clip.Events;
        int entered = entries;
        while (nextEvent < events.Length && events[nextEvent].Time <= position)
        {
            Call(events[nextEvent++]);
            if (entered != entries || state == null)
                return false;
        }
        return true;
    }

    private void Call(ClipEvent called)
    {
        if (--World.ClipCallsLeft < 0)
            return;
        if (
            !called.CallOn(GameObject)
            && unanswered.Count < MostComplaints
            && unanswered.Add(called)
        )
            Log.Warning(
                $"{GameObject} has nothing that answers {called.Name} with {called.Argument}"
            );
    }
}
