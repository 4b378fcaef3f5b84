/*
 * Collects points and lays a pooled bar between each neighbouring pair. Points go in through
 * AddPoint, DrawLines turns them into bars, and SetColor has to come after it, since it tints only
 * bars already in use. DeleteAllLines empties both points and bars before another path.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>A path of upright and level bars through points.</summary>
public sealed class LinePathUI : Component
{
    /// <summary>One bar.</summary>
    public Graphic? lineTemplate;

    /// <summary>Holds the bars. The points are in its space.</summary>
    public GameObject? container;
    public float lineThickness = 5;

    private readonly List<Vector2> points = [];
    private readonly ObjectPool linePool = new();

    public void AddPoint(Vector2 point) => points.Add(point);

    public void DrawLines()
    {
        for (int i = 1; i < points.Count; i++)
            Draw(points[i - 1], points[i]);
    }

    public void DeleteAllLines()
    {
        points.Clear();
        linePool.ReleaseAll();
    }

    public void SetColor(SKColorF color)
    {
        foreach (var bar in linePool.usedObjects)
            ((ITinted)bar.Get<Graphic>()!).Color = color;
    }

    private void Draw(Vector2 from, Vector2 to)
    {
        var bar = linePool.Get(createWhenEmpty: true);
        if (bar == null)
        {
            bar = lineTemplate!.GameObject.Copy(container);
            bar.SetActive(true);
            linePool.AddInUse(bar);
        }
        // The bar is a box that spans both points, never thinner than the thickness: (0, 0) to (0,
        // 60) gives 5 by 60, centred at (0, 30). A slanting pair would give a filled block, so a
        // bend needs points of its own.
        bar.Transform.Rectangle!.SizeOffset = Vector2.Max(
            new(lineThickness),
            Vector2.Abs(to - from)
        );
        bar.Transform.LocalPosition = (from + to) / 2;
    }
}
