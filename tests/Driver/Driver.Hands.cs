using Lanternfall.Engine.Input;

namespace Lanternfall.Driving;

/// <summary>What the player does with his fingers, his mouse and his keys.</summary>
public sealed partial class Driver
{
    private const double TapTime = 0.05;
    private const double LongestLoad = 20;

    /// <summary>Presses something visible and releases it.</summary>
    public void Tap(string nameOrText) => Drag(nameOrText, default, TapTime);

    /// <summary>Puts a finger on something visible, moves it and lifts it.</summary>
    /// <param name="way">In pixels, y upwards.</param>
    public void Drag(string nameOrText, Vector2 way, double seconds)
    {
        var start = PointOn(nameOrText);
        double begun = Now;
        World.Input.Touches.Begin(Touches.Mouse, start);
        for (Frame(); Now < begun + seconds; Frame())
            MoveTo((float)((Now - begun) / seconds));
        World.Input.Touches.End(Touches.Mouse, start + way);
        Frame();

        void MoveTo(float part) => World.Input.Touches.Move(Touches.Mouse, start + way * part);
    }

    /// <summary>Turns the mouse wheel over something visible.</summary>
    /// <param name="notches">Upwards, or downwards when below 0.</param>
    public void Scroll(string nameOrText, float notches)
    {
        World.Input.Mouse.Hover(PointOn(nameOrText));
        World.Input.Mouse.Turn(new(0, notches));
        Frame();
    }

    /// <summary>Holds a key.</summary>
    public void Press(Key key, double seconds)
    {
        World.Input.Keys.Report(key, isDown: true);
        Wait(seconds);
        World.Input.Keys.Report(key, isDown: false);
        Frame();
    }

    /// <summary>Types into the text field that is open.</summary>
    public void Type(string text)
    {
        if (!World.Input.Text.IsOpen)
            throw Failure("an open text field");
        World.Input.Text.Type(text);
        Frame();
    }

    private Vector2 PointOn(string nameOrText)
    {
        // How long the machine takes to load is not the script's to know.
        if (window != null || company != null)
            WaitFor(() => IsFree(nameOrText), $"\"{nameOrText}\" to be free", LongestLoad);
        if (sight.FindToPress(nameOrText) is not var (thing, area))
            throw Failure($"\"{nameOrText}\" to be there");
        if (sight.CoverOf(thing, area.Center) is { } cover)
            throw Failure($"\"{nameOrText}\" to be free, but {cover} lies over it");
        return area.Center;
    }

    internal bool IsFree(string nameOrText) =>
        sight.FindToPress(nameOrText) is var (thing, area)
        && sight.CoverOf(thing, area.Center) == null;
}
