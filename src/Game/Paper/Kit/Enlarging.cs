using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Paper;

public static class Enlarging
{
    /// <summary>Lets a part cover the same place of its parent with fewer, larger units.</summary>
    /// <param name="left">As a share of the parent's width, as is the width.</param>
    public static void Enlarge(this Rectangle part, float left, float width, float larger)
    {
        part.AnchorMin = new(left, 1 - 1 / larger);
        part.AnchorMax = new(left + width / larger, 1);
        part.Pivot = new(0, 1);
        part.Transform.LocalScale = new(larger);
    }
}
