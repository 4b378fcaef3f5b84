/*
 * Sorts each running component into the passes whose handlers its type overrides, and runs one
 * pass per call. Lifecycle joins components when they start and takes them out when they stop or
 * are destroyed. Those with a first-frame handler also wait in a queue, which is emptied before
 * each pass.
 */
namespace Lanternfall.Engine.Scenes;

/// <summary>The handlers of the frame, one pass each. Before every pass all pending first-frame handlers run.</summary>
internal sealed class Passes
{
    private readonly HandlerPass fixedStep = new(static component => component.OnFixedStep());
    private readonly HandlerPass frame = new(static component => component.OnFrame());
    private readonly HandlerPass animate = new(static component => component.OnAnimate());
    private readonly HandlerPass lateFrame = new(static component => component.OnLateFrame());
    private readonly Queue<Component> newcomers = new();

    public void Join(Component component)
    {
        var handlers = component.Handlers;
        if (handlers.HasFirstFrame && (component.State & ComponentState.HadFirstFrame) == 0)
            newcomers.Enqueue(component);
        if (handlers.HasFixedStep)
            fixedStep.Join(component);
        if (handlers.HasFrame)
            frame.Join(component);
        if (handlers.HasAnimate)
            animate.Join(component);
        if (handlers.HasLateFrame)
            lateFrame.Join(component);
        component.OnJoined();
    }

    /// <summary>
    /// The queue of newcomers is not searched here; FirstFrames drops whoever no longer runs.
    /// </summary>
    public void Leave(Component component)
    {
        var handlers = component.Handlers;
        if (handlers.HasFixedStep)
            fixedStep.Leave(component);
        if (handlers.HasFrame)
            frame.Leave(component);
        if (handlers.HasAnimate)
            animate.Leave(component);
        if (handlers.HasLateFrame)
            lateFrame.Leave(component);
        component.OnLeft();
    }

    public void FixedStep() => Run(fixedStep);

    public void Frame() => Run(frame);

    public void Animate() => Run(animate);

    public void LateFrame() => Run(lateFrame);

    /// <summary>Runs until none is left, however many new ones the handlers bring.</summary>
    public void FirstFrames()
    {
        while (newcomers.TryDequeue(out var component))
        {
            // A component switched on, off and on again before its first frame is queued twice.
            // The first entry sets the flag and the second is skipped.
            if (!component.IsRunning || (component.State & ComponentState.HadFirstFrame) != 0)
                continue;
            component.State |= ComponentState.HadFirstFrame;
            Guard.Run(static first => first.OnFirstFrame(), component);
        }
    }

    private void Run(HandlerPass pass)
    {
        // Comes before the pass takes in those who are joining, so a component started by a
        // first-frame handler is still called in this very pass.
        FirstFrames();
        pass.Run();
    }
}
