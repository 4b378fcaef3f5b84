using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Joins, cuts and moves paths. The given paths stay as they are.</summary>
public static class Scissors
{
    public static SKPath Union(params SKPath[] parts) =>
        parts.Aggregate((all, part) => all.Op(part, SKPathOp.Union));

    public static SKPath Without(this SKPath sheet, params SKPath[] holes) =>
        holes.Aggregate(sheet, (rest, hole) => rest.Op(hole, SKPathOp.Difference));

    /// <summary>The shape turned, scaled and then moved.</summary>
    public static SKPath At(this SKPath shape, float x, float y, float scale = 1, float degrees = 0)
    {
        var matrix = SKMatrix.CreateTranslation(x, y);
        if (degrees != 0)
            matrix = matrix.PreConcat(SKMatrix.CreateRotationDegrees(degrees));
        if (scale != 1)
            matrix = matrix.PreConcat(SKMatrix.CreateScale(scale, scale));
        return shape.Transformed(matrix);
    }

    /// <summary>Left and right exchanged around x = 0.</summary>
    public static SKPath Mirrored(this SKPath shape) =>
        shape.Transformed(SKMatrix.CreateScale(-1, 1));

    public static SKPath Transformed(this SKPath shape, SKMatrix matrix)
    {
        var result = new SKPath();
        shape.Transform(in matrix, result);
        return result;
    }
}
