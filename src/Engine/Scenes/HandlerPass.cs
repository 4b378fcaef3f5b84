namespace Lanternfall.Engine.Scenes;

/// <summary>
/// The components that one pass of the frame calls, in order. Whoever joins during a pass is called from the next one on;
/// whoever leaves is not called any more. Nor is who fails in every frame, until he is switched on anew.
/// </summary>
internal sealed class HandlerPass(Action<Component> call)
{
    private const int MostFailures = 100;
    private readonly List<Component?> members = [];
    private readonly List<Component> joining = [];

    /// <summary>How often in a row somebody has failed.</summary>
    private readonly Dictionary<Component, int> failures = [];
    private bool hasGaps;

    public void Join(Component component) => joining.Add(component);

    public void Leave(Component component)
    {
        failures.Remove(component);
        if (joining.Remove(component))
            return;
        int place = members.IndexOf(component);
        if (place < 0)
            return;
        members[place] = null;
        hasGaps = true;
    }

    public void Run()
    {
        Tidy();
        for (int i = 0; i < members.Count; i++)
            if (members[i] is { } component && !HasGoneWell(component))
                Leave(component);
    }

    /// <summary>Or might the next time.</summary>
    private bool HasGoneWell(Component component)
    {
        if (Guard.Run(call, component))
        {
            if (failures.Count > 0)
                failures.Remove(component);
            return true;
        }
        int count = failures[component] = failures.GetValueOrDefault(component) + 1;
        if (count < MostFailures)
            return true;
        Log.Warning($"{component.GetType().Name} fails in every frame and is left out");
        return false;
    }

    private void Tidy()
    {
        if (hasGaps)
            members.RemoveAll(static member => member == null);
        hasGaps = false;
        foreach (var component in joining)
            Insert(component);
        joining.Clear();
    }

    private void Insert(Component component)
    {
        int order = component.Handlers.FrameOrder;
        int place = members.Count;
        while (place > 0 && members[place - 1]!.Handlers.FrameOrder > order)
            place--;
        members.Insert(place, component);
    }
}
