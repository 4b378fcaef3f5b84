using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Fades all pictures and texts below it, and may take their controls out of use.</summary>
public sealed class AlphaGroup : Component
{
    /// <summary>From 0 to 1.</summary>
    public float alpha = 1;

    /// <summary>Whether the controls below it answer.</summary>
    [Setting]
    public bool IsUsable
    {
        get;
        set
        {
            field = value;
            if (!IsAttached)
                return;
            foreach (var control in GameObject.AllInChildren<Control>(includeInactive: true))
                control.ShowState();
        }
    } = true;

    /// <summary>Whether anything below it holds back presses. Off, the finger reaches what lies behind.</summary>
    public bool holdsPresses = true;

    /// <summary>What the groups on and above an object leave of it.</summary>
    internal static float Above(GameObject start)
    {
        float alpha = 1;
        for (var above = start; above != null; above = above.Parent)
            if (above.Get<AlphaGroup>() is { IsEnabled: true } group)
                alpha *= group.alpha;
        return alpha;
    }

    /// <summary>Whether none of the groups on and above an object takes it out of use.</summary>
    internal static bool IsUsableIn(GameObject start)
    {
        for (var above = start; above != null; above = above.Parent)
            if (above.Get<AlphaGroup>() is { IsEnabled: true, IsUsable: false })
                return false;
        return true;
    }
}
