using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>A figure of many sprites on joints, seen as one picture.</summary>
public sealed class Skeleton(GameObject root)
{
    private readonly List<SpriteRenderer> parts = root.AllInChildren<SpriteRenderer>(
        includeInactive: true
    );

    public SKColorF Color
    {
        get => parts.Count == 0 ? default : parts[0].color;
        set
        {
            foreach (var part in parts)
                part.color = value;
        }
    }

    /// <summary>That of its lowest part; the others keep their distance to it.</summary>
    public int SortingOrder
    {
        get => parts.Count == 0 ? 0 : parts.Min(part => part.sortingOrder);
        set
        {
            int distance = value - SortingOrder;
            foreach (var part in parts)
                part.sortingOrder += distance;
        }
    }

    public bool IsShown
    {
        set
        {
            foreach (var part in parts)
                part.IsEnabled = value;
        }
    }

    /// <summary>Around everything that is seen of it now.</summary>
    public Bounds Bounds
    {
        get
        {
            Bounds? all = null;
            foreach (var part in parts)
                if (part is { IsRunning: true, sprite: not null })
                    all = all?.With(part.Bounds) ?? part.Bounds;
            return all ?? Bounds.Around(root.Transform.Position, Vector2.Zero);
        }
    }
}
