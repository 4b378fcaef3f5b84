using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Sets something off once whenever the box of another detector, if it is a wanted one, comes to overlap its own.</summary>
public class ColliderDetector : Component
{
    public DoTrigger[] triggers = [];
    public string myID = "";

    /// <summary>Those that it answers to.</summary>
    public string[] otherIDs = [];

    public void OnTrigger() => Array.ForEach(triggers, trigger => trigger.Trigger());

    protected override void OnColliderEntered(BoxCollider other)
    {
        if (other.Get<ColliderDetector>() is { } one && IsNear(one) && otherIDs.Contains(one.myID))
            OnTrigger();
    }

    /// <summary>The interface and the stage are measured in units of their own: there boxes only seem to overlap.</summary>
    private bool IsNear(ColliderDetector other) => other.GetType() == GetType();
}

/// <summary>For parts of the interface, among themselves.</summary>
public sealed class UIColliderDetector : ColliderDetector;
