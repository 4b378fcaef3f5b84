using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Shows one row of a list, and later another one.</summary>
public class ListCell : Component
{
    /// <summary>The row that it shows.</summary>
    public int Row { get; internal set; } = -1;

    public Rectangle Rectangle => Transform.Rectangle!;

    /// <summary>What it was copied from.</summary>
    internal ListCell? Template { get; set; }

    /// <summary>Shows anew what changes while the row stays, such as whether it is chosen.</summary>
    public virtual void RefreshCellView() { }

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>();
    }
}
