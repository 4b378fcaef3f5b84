/*
 * Curls an upright axis into a circle of radius 1 / Curve and carries points along with it. Map
 * does the geometry, and Warp sends the points of a path through it. Angle gives the matching
 * rotation for whatever sits on the bent shape but stays rigid.
 */
namespace Lanternfall.Art.Characters;

/// <summary>Bends a shape along an arc from its root, and stretches it: leaning without shearing.</summary>
public readonly record struct Bend(float Curve, float Wide, float Tall, float Root)
{
    /// <summary>
    /// Use this instead of default, whose Wide and Tall of 0 would squash all points into one.
    /// </summary>
    public static readonly Bend None = new(0, 1, 1, 0);

    /// <summary>How far a height is turned, in degrees.</summary>
    public float Angle(float y) => Curve * (Root - y) * Tall * 180 / MathF.PI;

    public SKPoint Map(SKPoint point) => Map(point.X, point.Y);

    public SKPoint Map(float x, float y)
    {
        float height = (Root - y) * Tall;
        float side = x * Wide;
        // An almost straight axis would divide by zero below.
        if (MathF.Abs(Curve) < 1e-6f)
            return new(side, Root - height);
        // With Curve .01, Root 0 and the point 0, -100, the angle is 1 radian and the result about
        // 46, -84: a positive Curve leans to the right.
        var (sin, cos) = MathF.SinCos(Curve * height);
        return new((1 - cos) / Curve + side * cos, Root - sin / Curve + side * sin);
    }

    public SKPath Warp(SKPath path)
    {
        using var bent = new SKPathBuilder { FillType = path.FillType };
        using var verbs = path.CreateRawIterator();
        var q = new SKPoint[4];
        while (verbs.Next(q) is var verb && verb != SKPathVerb.Done)
            switch (verb)
            {
                case SKPathVerb.Move:
                    bent.MoveTo(Map(q[0]));
                    break;
                // Only end points and control points are mapped, so a straight edge stays straight
                // however strong the bend.
                case SKPathVerb.Line:
                    bent.LineTo(Map(q[1]));
                    break;
                case SKPathVerb.Quad:
                    bent.QuadTo(Map(q[1]), Map(q[2]));
                    break;
                case SKPathVerb.Conic:
                    bent.ConicTo(Map(q[1]), Map(q[2]), verbs.ConicWeight());
                    break;
                case SKPathVerb.Cubic:
                    bent.CubicTo(Map(q[1]), Map(q[2]), Map(q[3]));
                    break;
                case SKPathVerb.Close:
                    bent.Close();
                    break;
            }
        return bent.Detach();
    }
}
