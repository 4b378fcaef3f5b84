using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Puts what is seen of its object in front of others, or behind them.</summary>
public sealed class AutoSetSortingOrderLayer : Component
{
    public int sortingOrder;

    protected override void OnFirstFrame() => Get<Drawable>()?.sortingOrder = sortingOrder;
}
