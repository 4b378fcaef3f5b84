using Lanternfall.Engine.Drawing;

namespace Lanternfall.Engine.Interface;

/// <summary>Which of the controls around him a player means by an arrow key.</summary>
internal static class KeyWay
{
    /// <summary>What lies aside is so many times as far as what lies straight ahead.</summary>
    private const float Aside = 2.5f;

    /// <summary>Between two that are as near, the one straight ahead is meant.</summary>
    private const float OffCentre = 0.3f;

    /// <summary>How steep a way sideways may be: who sees nothing else in the row means what stands a little higher.</summary>
    private const float Steepest = 1.25f;

    /// <summary>
    /// Sideways the way stays in its row, and so never leads from a list to the heading. Up and down it leaves the row, though
    /// not all in it may hang at the same height, nor apart from each other.
    /// </summary>
    public static bool LeadsTo(in Bounds place, in Bounds start, Vector2 way)
    {
        var gap = GapBetween(place, start);
        var between = Vector2.Abs(place.Center - start.Center);
        return Vector2.Dot(place.Center - start.Center, way) > 1
            && (
                way.X == 0
                    ? gap.Y > 0 || (gap.X == 0 && between.Y > between.X)
                    : gap.Y <= gap.X * Steepest
            );
    }

    /// <summary>
    /// Up and down, the way to what lies straight ahead leaves out nothing in between, unless that lies farther aside than
    /// ahead.
    /// </summary>
    public static bool Skips(in Bounds place, in Bounds start, in Bounds next, Vector2 way)
    {
        var gap = GapBetween(place, start);
        return way.X == 0
            && gap.X < gap.Y
            && GapBetween(place, next).Y > 0
            && Vector2.Dot(next.Center - place.Center, way) > 0;
    }

    /// <summary>Up and down, whoever comes to a column from aside comes to its nearer end.</summary>
    public static bool ComesBefore(in Bounds place, in Bounds next, Vector2 way) =>
        way.X == 0
        && MathF.Abs(place.Center.X - next.Center.X) < 1
        && Vector2.Dot(next.Center - place.Center, way) > 1;

    /// <summary>Sideways, whatever stands in the same row is meant before what is nearer but higher or lower.</summary>
    public static bool LeavesRow(in Bounds place, in Bounds start, Vector2 way) =>
        way.X != 0 && GapBetween(place, start).Y > 0;

    public static bool IsAboveOrBelow(in Bounds place, in Bounds start) =>
        GapBetween(place, start).X == 0;

    public static float DistanceTo(in Bounds place, in Bounds start, Vector2 way)
    {
        var between = Vector2.Abs(place.Center - start.Center);
        var across = new Vector2(MathF.Abs(way.Y), MathF.Abs(way.X));
        return Vector2.Dot(between, Vector2.Abs(way))
            + Vector2.Dot(GapBetween(place, start), across) * Aside
            + Vector2.Dot(between, across) * OffCentre;
    }

    private static Vector2 GapBetween(in Bounds one, in Bounds other) =>
        Vector2.Max(default, Vector2.Abs(one.Center - other.Center) - (one.Size + other.Size) / 2);
}
