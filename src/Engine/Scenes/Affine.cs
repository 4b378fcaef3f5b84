namespace Lanternfall.Engine.Scenes;

public static class Affine
{
    /// <summary>
    /// Undoes a placement. One that is flattened to a line or a point has no true inverse: there, what was lost comes
    /// back as zero instead of as infinite or not a number.
    /// </summary>
    public static Matrix3x2 Inverse(in Matrix3x2 matrix)
    {
        if (Matrix3x2.Invert(matrix, out var inverse))
            return inverse;
        // The transpose, divided by the sum of squares, inverts a matrix of rank one.
        float squares =
            matrix.M11 * matrix.M11
            + matrix.M12 * matrix.M12
            + matrix.M21 * matrix.M21
            + matrix.M22 * matrix.M22;
        if (squares == 0 || !float.IsFinite(squares))
            return default;
        var flat = new Matrix3x2(
            matrix.M11 / squares,
            matrix.M21 / squares,
            matrix.M12 / squares,
            matrix.M22 / squares,
            0,
            0
        );
        return Matrix3x2.CreateTranslation(-matrix.Translation) * flat;
    }
}
