namespace Lanternfall.Engine.Scenes;

/// <summary>
/// The components that one pass of the frame calls, in order. Whoever joins during a pass is called from the next one on;
/// whoever leaves is not called any more.
/// </summary>
internal sealed class HandlerPass(Action<Component> call)
{
    private readonly List<Component?> members = [];
    private readonly List<Component> joining = [];
    private bool hasGaps;

    public void Join(Component component) => joining.Add(component);

    public void Leave(Component component)
    {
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
            if (members[i] is { } component)
                Guard.Run(call, component);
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
