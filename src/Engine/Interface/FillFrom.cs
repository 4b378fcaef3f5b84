/*
 * Narrows a canvas's clip to the filled part of an area, so that whatever is drawn afterwards
 * shows only there. Straight fills move the edge opposite their start; round ones clip to a wedge
 * about the centre.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>Where a picture that is only partly seen begins.</summary>
public enum FillFrom
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Round the middle like the hand of a clock, from the top.</summary>
    Clockwise,
    Anticlockwise,
}

internal static class Filling
{
    /// <summary>Leaves of an area only the part that is filled.</summary>
    public static void ClipFilled(this SKCanvas canvas, Bounds area, FillFrom from, float amount)
    {
        var size = area.Size;
        switch (from)
        {
            case FillFrom.Left:
                area = area with { Max = area.Max - new Vector2(size.X * (1 - amount), 0) };
                break;
            case FillFrom.Right:
                area = area with { Min = area.Min + new Vector2(size.X * (1 - amount), 0) };
                break;
            case FillFrom.Bottom:
                area = area with { Max = area.Max - new Vector2(0, size.Y * (1 - amount)) };
                break;
            case FillFrom.Top:
                area = area with { Min = area.Min + new Vector2(0, size.Y * (1 - amount)) };
                break;
            default:
                // Positive angles turn anticlockwise where y runs upwards, hence the minus for
                // clockwise.
                using (var slice = Slice(area, from == FillFrom.Clockwise ? -amount : amount))
                    canvas.ClipPath(slice, antialias: true);
                return;
        }
        canvas.ClipRect(
            new SKRect(area.Min.X, area.Min.Y, area.Max.X, area.Max.Y),
            antialias: true
        );
    }

    private static SKPath Slice(in Bounds area, float turn)
    {
        // The whole diagonal, twice the distance from centre to corner, so the arc stays outside
        // the area and only the wedge's straight sides cut it.
        float radius = area.Size.Length();
        var circle = new SKRect(-radius, -radius, radius, radius);
        circle.Offset(area.Center.X, area.Center.Y);
        using var slice = new SKPathBuilder();
        slice.MoveTo(area.Center.X, area.Center.Y);
        // Starts at 90 degrees, the top with y upwards; a turn of -0.25 sweeps -90 degrees, to the
        // right-hand side. False joins the arc to the centre by a line.
        slice.ArcTo(circle, 90, 360 * turn, false);
        slice.Close();
        return slice.Detach();
    }
}
