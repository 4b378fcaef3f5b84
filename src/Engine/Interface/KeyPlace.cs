using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// A control to which keys have led. Where a list was built anew, it is the one that now has its place: to the player
/// nothing has changed.
/// </summary>
internal sealed class KeyPlace
{
    private readonly string name;

    /// <summary>From the control upwards.</summary>
    private readonly List<(GameObject Parent, int Index)> way = [];

    private Control control;

    public KeyPlace(Control control)
    {
        this.control = control;
        name = control.GameObject.Name;
        for (var one = control.GameObject; one.Parent is { } parent; one = parent)
            way.Add((parent, one.SiblingIndex));
    }

    /// <summary>None while nothing is there.</summary>
    public Control? Control =>
        control.Exists() ? control
        : FindNew() is { } found ? control = found
        : null;

    private Control? FindNew()
    {
        int known = way.FindIndex(step => step.Parent.Exists());
        if (known < 0)
            return null;
        var one = way[known].Parent;
        for (int i = known; i >= 0; i--)
        {
            var children = one.Children;
            if (way[i].Index >= children.Count)
                return null;
            one = children[way[i].Index];
        }
        return one.Name == name ? one.Get<Control>() : null;
    }
}
