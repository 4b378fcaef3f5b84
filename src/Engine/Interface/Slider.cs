using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>A number that is set by dragging a knob along the rectangle.</summary>
public sealed class Slider() : ValueControl<float>(0)
{
    private float before;

    /// <summary>The value at the left, or at the bottom of an upright one.</summary>
    public float least;

    public float most = 1;

    /// <summary>Between two values that it can have; 0 for any.</summary>
    public float step;

    public bool isUpright;

    /// <summary>Stands at the value, inside this rectangle or one that lies in it.</summary>
    public Rectangle? knob;

    /// <summary>Reaches from the start to the value.</summary>
    public Rectangle? fill;

    /// <summary>The value as a part of the way, from 0 to 1. Setting it sets the value.</summary>
    public float Part
    {
        get => most == least ? 0 : (Value - least) / (most - least);
        set => Value = least + value * (most - least);
    }

    protected internal override bool WantsDrag(Vector2 way) =>
        MathF.Abs(way.Y) > MathF.Abs(way.X) == isUpright;

    protected override void OnPressed(Press press)
    {
        before = Value;
        Lead(press);
    }

    protected override void OnDragged(Press press) => Lead(press);

    protected override void OnReleased(Press press, bool isTap)
    {
        // The player meant to scroll.
        if (!isTap)
            Value = before;
    }

    private protected override float Limit(float value)
    {
        if (step > 0)
            value = least + MathF.Round((value - least) / step) * step;
        return Math.Clamp(value, MathF.Min(least, most), MathF.Max(least, most));
    }

    private protected override void Show()
    {
        var end = isUpright ? new Vector2(1, Part) : new Vector2(Part, 1);
        if (fill.Exists())
            fill.AnchorMax = end;
        if (!knob.Exists())
            return;
        knob.AnchorMin = isUpright
            ? new Vector2(knob.AnchorMin.X, Part)
            : new(Part, knob.AnchorMin.Y);
        knob.AnchorMax = isUpright
            ? new Vector2(knob.AnchorMax.X, Part)
            : new(Part, knob.AnchorMax.Y);
    }

    /// <summary>The finger counts along the space that the knob moves in.</summary>
    private void Lead(Press press)
    {
        var track = knob?.GameObject.Parent?.Transform.Rectangle ?? Rectangle;
        var way = (press.PointIn(track) - track.Area.Min) / track.Size;
        Part = Math.Clamp(isUpright ? way.Y : way.X, 0, 1);
    }
}
