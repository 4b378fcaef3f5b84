using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>A stick on the screen that the finger pushes; it springs back to the middle.</summary>
public sealed class Joystick : Control
{
    /// <summary>Follows the finger as far as the edge.</summary>
    public Rectangle? knob;

    /// <summary>How far it is pushed: 1 on either axis is the edge of the rectangle, never further than a circle.</summary>
    public Vector2 Value
    {
        get;
        private set
        {
            field = value;
            if (knob.Exists())
                knob.AnchoredPosition = value * Rectangle.Size / 2;
        }
    }

    protected internal override bool WantsDrag(Vector2 way) => true;

    protected override void OnPressed(Press press) => Push(press);

    protected override void OnDragged(Press press) => Push(press);

    protected override void OnReleased(Press press, bool isTap) => Value = default;

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Value = default;
    }

    private void Push(Press press)
    {
        var area = Rectangle.Area;
        var way = (press.PointIn(Rectangle) - area.Center) * 2 / area.Size;
        Value = way / MathF.Max(1, way.Length());
    }
}
