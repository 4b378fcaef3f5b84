using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Finds what lies uppermost under a finger, among controls and pictures that hold back presses.</summary>
internal sealed class PressTarget(Layout layout)
{
    /// <summary>Parts of a control's size: one of these points has to be free.</summary>
    private static readonly Vector2[] Spots =
    [
        new(0.5f),
        new(0.05f),
        new(0.95f),
        new(0.05f, 0.95f),
        new(0.95f, 0.05f),
    ];

    private Vector2 point;
    private GameObject? found;
    private (bool, int, int, int) foundOrder;

    /// <param name="position">In screen points.</param>
    public GameObject? Find(Vector2 position)
    {
        point = position;
        found = null;
        foreach (var canvas in layout.Canvases)
            if (canvas.IsRoot)
                Search(canvas.GameObject, canvas, canvas.ScreenToWorld(point));
        return found;
    }

    /// <summary>Whether a finger could come to it. It may lie partly outside of the screen, or under something else.</summary>
    public bool IsFree(GameObject control, Vector2 screen)
    {
        var shown = Canvas.Of(control).WorldToScreen(control.Transform.Rectangle!.WorldBounds);
        var corner = Vector2.Max(shown.Min, default);
        var size = Vector2.Min(shown.Max, screen) - corner;
        return Array.Exists(Spots, spot => Find(corner + size * spot)?.IsInside(control) == true);
    }

    private void Search(GameObject one, Canvas canvas, Vector2 worldPoint)
    {
        if (!one.IsActive)
            return;
        bool isHit = false;
        for (int i = 0; i < one.Components.Count; i++)
            switch (one.Components[i])
            {
                case Canvas own:
                    canvas = own;
                    break;
                case AlphaGroup { IsEnabled: true, holdsPresses: false }:
                case ClipArea { IsEnabled: true } area when !area.Rectangle.Contains(worldPoint):
                    return;
                case Control { IsEnabled: true }:
                case Graphic { IsEnabled: true, holdsPresses: true }:
                    isHit = one.Transform.Rectangle!.Contains(worldPoint);
                    break;
            }
        // What comes later in the tree lies above what came before in the same order.
        if (isHit && (found == null || canvas.Order.CompareTo(foundOrder) >= 0))
            (found, foundOrder) = (one, canvas.Order);
        foreach (var child in one.ChildList)
            Search(child, canvas, worldPoint);
    }
}
