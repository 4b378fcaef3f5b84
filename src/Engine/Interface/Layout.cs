using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Knows which rectangles have to be placed again. That happens before drawing, or as soon as somebody asks for a size or
/// a position, so that any number of changes costs one placement.
/// </summary>
internal sealed class Layout(World world)
{
    private readonly List<Rectangle> waiting = [];
    private readonly List<Canvas> canvases = [];
    private int fontChanges;
    private bool isSettling;

    /// <summary>Those that are switched on.</summary>
    public IReadOnlyList<Canvas> Canvases => canvases;

    public bool IsWaiting => waiting.Count > 0;

    public void Add(Rectangle rectangle) => waiting.Add(rectangle);

    public void Join(Canvas canvas) => canvases.Add(canvas);

    public void Leave(Canvas canvas) => canvases.Remove(canvas);

    /// <summary>Once a frame: follows cameras, the size of the screen, and fonts that changed with the language.</summary>
    public void Step()
    {
        FollowCameras();
        if (fontChanges != Font.Changes)
            foreach (var label in world.FindAll<Label>(includeInactive: true))
                label.Rectangle.ContentChanged();
        fontChanges = Font.Changes;
        Settle();
    }

    public void FollowCameras()
    {
        foreach (var canvas in canvases)
            canvas.Follow();
    }

    /// <summary>
    /// Places nothing while a tree is only partly there. Otherwise each question for one of its places would place all that there
    /// is so far.
    /// </summary>
    public void RestWhile(Action build)
    {
        Settle();
        bool before = isSettling;
        isSettling = true;
        try
        {
            build();
        }
        finally
        {
            isSettling = before;
        }
    }

    public void Settle()
    {
        if (isSettling || waiting.Count == 0)
            return;
        isSettling = true;
        for (int i = 0; i < waiting.Count; i++)
            Guard.Run(static waiting => waiting.PlaceIfStale(), waiting[i]);
        waiting.Clear();
        isSettling = false;
    }
}
