/*
 * Carries switches and destruction over to the states and handlers of components. Refresh compares
 * what an object is with what it should be, marks the differences through the tree, then wakes,
 * starts and stops the components concerned. Destroy has two steps: Detach takes things out of the
 * tree, the passes and the routines at once, and FinishDestroyed later runs the last handlers for
 * the two lists of leaving things. The flags Awake and Running in a component's state pair each
 * handler with its opposite, so a repeated call does nothing.
 */
namespace Lanternfall.Engine.Scenes;

/// <summary>Brings objects to life, puts them to sleep and takes them out of the game.</summary>
internal sealed class Lifecycle(World world)
{
    private readonly List<GameObject> leaving = [];
    private readonly List<Component> leavingComponents = [];

    /// <summary>Makes the life of a whole tree agree with its switches: all wakes first, then all enabled handlers.</summary>
    public static void Refresh(GameObject root)
    {
        if (root.IsActive == root.ShouldBeActive)
            return;
        using var changed = Scratch<GameObject>.Take();
        Mark(root, changed.Items);
        Follow(changed.Items);
    }

    /// <summary>
    /// Marks the trees of all roots before Follow runs any handler, so it can wake all of them
    /// before it starts the first component.
    /// </summary>
    public static void Refresh(IReadOnlyList<GameObject> roots)
    {
        using var changed = Scratch<GameObject>.Take();
        foreach (var root in roots)
            Mark(root, changed.Items);
        Follow(changed.Items);
    }

    /// <summary>The same for one component.</summary>
    public static void Refresh(Component component)
    {
        if (component.IsDestroyed)
            return;
        // A switched-off component wakes too when its object is active; only running needs its own
        // switch. That is asked after the wake, whose handler may have changed it.
        if (component.GameObject.IsActive)
            Wake(component);
        if (ShouldRun(component))
            Start(component);
        else
            Stop(component);
    }

    public void Destroy(GameObject root)
    {
        if (root.IsDestroyed)
            return;
        Detach(root);
        leaving.Add(root);
    }

    public void DestroyNow(GameObject root)
    {
        if (!root.IsDestroyed)
            Detach(root);
        // An object that Destroy took earlier may still be listed; its last handlers run here
        // instead.
        leaving.Remove(root);
        Finish(root);
    }

    public void Destroy(Component component)
    {
        if (component.IsDestroyed)
            return;
        Detach(component);
        component.GameObject.Remove(component);
        leavingComponents.Add(component);
    }

    /// <summary>The last handlers of everything destroyed during the frame.</summary>
    public void FinishDestroyed()
    {
        // Goes by index because a last handler may destroy more and lengthen the list; the same
        // loop then reaches it. A component destroyed during the second loop stays listed until
        // the next call.
        for (int i = 0; i < leavingComponents.Count; i++)
            Finish(leavingComponents[i]);
        leavingComponents.Clear();
        for (int i = 0; i < leaving.Count; i++)
            Finish(leaving[i]);
        leaving.Clear();
    }

    /// <summary>Ends a scene: every disabled handler, then every destroyed one, and only then do its objects read as absent.</summary>
    public void Unload(Scene scene)
    {
        var components = new List<Component>();
        foreach (var root in scene.Roots)
            root.CollectInChildren(components, includeInactive: true);
        foreach (var component in components)
            Stop(component);
        foreach (var component in components)
            Farewell(component);
        // Roots hands out a snapshot array, so roots that leave the scene do not disturb the loop.
        foreach (var root in scene.Roots)
        {
            Detach(root);
            root.FallApart();
        }
    }

    /// <summary>
    /// Goes no deeper below an object that already agrees. Parents come before their children in
    /// the list, and all states are set before a handler sees any of them.
    /// </summary>
    private static void Mark(GameObject one, List<GameObject> changed)
    {
        if (one.IsActive == one.ShouldBeActive)
            return;
        one.IsActive = one.ShouldBeActive;
        changed.Add(one);
        foreach (var child in one.ChildList.Snapshot)
            Mark(child, changed);
    }

    /// <summary>
    /// Handlers may switch things again while this runs, so ShouldRun is asked anew for each
    /// component just before it starts or stops.
    /// </summary>
    private static void Follow(List<GameObject> changed)
    {
        using var starting = Scratch<Component>.Take();
        using var stopping = Scratch<Component>.Take();
        foreach (var one in changed)
        {
            (one.IsActive ? starting : stopping).Items.AddRange(one.Components);
            if (!one.IsActive)
                one.World.Routines.StopAllOn(one);
        }
        WakeAll(starting.Items);
        foreach (var component in starting.Items)
            if (ShouldRun(component))
                Start(component);
        foreach (var component in stopping.Items)
            if (!ShouldRun(component))
                Stop(component);
    }

    private static void WakeAll(List<Component> components)
    {
        // Sorting costs, and only a new tree with managers in it needs it.
        bool isOrdered = components.TrueForAll(static one =>
            one.Handlers.WakeOrder == 0 || IsAwake(one)
        );
        // OrderBy is stable: wake orders 0, -5, 0 wake the second component first, then the other
        // two as they stood. An earlier wake may switch an object off, hence the check before
        // each.
        foreach (
            var component in isOrdered
                ? components
                : components.OrderBy(one => one.Handlers.WakeOrder).ToList()
        )
            if (component.GameObject.IsActive)
                Wake(component);
    }

    private static bool ShouldRun(Component component) =>
        component.IsEnabled && !component.IsDestroyed && component.GameObject.IsActive;

    private static void Wake(Component component)
    {
        if (component.IsDestroyed || IsAwake(component))
            return;
        // Set before the handler, so that neither a nested refresh nor a failure in OnWake leads
        // to a second wake.
        component.State |= ComponentState.Awake;
        Guard.Run(static woken => woken.OnWake(), component);
    }

    private static void Start(Component component)
    {
        if (Has(component, ComponentState.Running))
            return;
        // Set before OnEnabled: if that handler switches its component off, Stop finds it running
        // and can undo the start.
        component.State |= ComponentState.Running;
        component.World.Passes.Join(component);
        Guard.Run(static started => started.OnEnabled(), component);
    }

    private static void Stop(Component component)
    {
        if (!Has(component, ComponentState.Running))
            return;
        component.State &= ~ComponentState.Running;
        component.World.Passes.Leave(component);
        Guard.Run(static stopped => stopped.OnDisabled(), component);
    }

    private void Detach(GameObject root)
    {
        root.LeaveTree();
        foreach (var one in root.Tree())
        {
            one.IsDestroyed = true;
            world.Routines.StopAllOn(one);
            foreach (var component in one.Components)
                Detach(component);
        }
    }

    /// <summary>
    /// Leaves the Running flag as it is, since Stop needs it later to know that OnDisabled is still
    /// due.
    /// </summary>
    private void Detach(Component component)
    {
        component.IsDestroyed = true;
        world.Passes.Leave(component);
        world.Routines.StopAllOf(component);
    }

    private static void Finish(GameObject root)
    {
        foreach (var one in root.Tree())
        {
            one.IsActive = false;
            // Works on a copy, as the last handlers may change the object's components.
            foreach (var component in one.Components.ToArray())
                Finish(component);
        }
    }

    private static void Finish(Component component)
    {
        Stop(component);
        Farewell(component);
    }

    private static void Farewell(Component component)
    {
        // A component that never woke gets no OnDestroyed either.
        if (!IsAwake(component))
            return;
        component.State &= ~ComponentState.Awake;
        Guard.Run(static gone => gone.OnDestroyed(), component);
    }

    private static bool IsAwake(Component component) => Has(component, ComponentState.Awake);

    private static bool Has(Component component, ComponentState state) =>
        (component.State & state) != 0;
}
