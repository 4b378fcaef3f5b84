/*
 * Gives the interface tests a player's finger and a clock they advance by hand. Put, Drag and Lift
 * report one touch and then run a frame, so a test can assert right after them. Put has to come
 * first, since the others go on from the position it stores.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Interface;

/// <summary>A world with one canvas of 1000 by 1000 points and a finger. A unit is a point.</summary>
internal sealed class Desk : IDisposable
{
    private const double Frame = 1 / 60.0;
    private Vector2 finger;

    public Desk()
    {
        // Equal to the canvas's reference size, so touches and rectangles share the same numbers.
        World.Renderer.ScreenSize = new Vector2(1000);
        Canvas = new GameObject("canvas").Add(new Canvas { ReferenceSize = new(1000) }).GameObject;
    }

    public World World { get; } = new();
    public GameObject Canvas { get; }

    /// <summary>
    /// Names the object after the component's type and places its rectangle before the component
    /// joins it. Without a parent it goes on the canvas.
    /// </summary>
    public T Add<T>(T component, float x, float y, float width, float height, GameObject? on = null)
        where T : Component
    {
        var made = new GameObject(typeof(T).Name, on ?? Canvas);
        made.Add(new Rectangle()).Place(Vector2.Zero, new(x, y), new(width, height));
        return made.Add(component);
    }

    public void Run(int frames = 1)
    {
        for (; frames > 0; frames--)
            World.RunFrame(Frame);
    }

    public void Put(float x, float y)
    {
        finger = new Vector2(x, y);
        World.Input.Touches.Begin(1, finger);
        Run();
    }

    /// <summary>Over some frames, so that it has a speed.</summary>
    public void Drag(float x, float y, int frames = 4)
    {
        for (int i = 0; i < frames; i++)
        {
            finger += new Vector2(x, y) / frames;
            World.Input.Touches.Move(1, finger);
            Run();
        }
    }

    public void Lift()
    {
        World.Input.Touches.End(1, finger);
        Run();
    }

    public void Tap(float x, float y)
    {
        Put(x, y);
        Lift();
    }

    public void Dispose() => World.Close();
}
