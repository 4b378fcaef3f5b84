/*
 * Splits a matrix into position, rotation and scaling. ComputeDecomposedMat takes the length off
 * each row and sets the rows at right angles, ConvertToEulerAngles reads the angles from what is
 * left, and SanitizeVector replaces parts that are no finite number. The order counts, since the
 * angles are read from rows of length 1.
 */
using Lanternfall.Engine;

namespace Lanternfall.Game.Stage;

/// <summary>A placement in parts. The rotation is in radians about each axis.</summary>
public sealed record DecomposedMatrix(Vector3 Position, Vector3 Rotation, Vector3 Scaling)
{
    private const float HalfTurn = 3.1415927f;
    private const float ToDegrees = 57.29578f;

    /// <summary>
    /// The scaling is 0 as well, so this is not the identity placement.
    /// </summary>
    public DecomposedMatrix()
        : this(default, default, default) { }

    /// <param name="name">Of whoever is placed, for the log.</param>
    public static DecomposedMatrix ComputeDecomposedMat(in Matrix4x4 matrix, string name)
    {
        var (first, second, third) = (Row(matrix, 0), Row(matrix, 1), Row(matrix, 2));
        var scaling = new Vector3(first.Length(), 0, 0);
        first /= scaling.X;
        // Only what is at right angles to the first row stays, so a slant is lost: rows (2, 0, 0)
        // and (1, 3, 0) give the scales 2 and 3.
        second -= Vector4.Dot(first, second) * first;
        scaling.Y = second.Length();
        second /= scaling.Y;
        third -= Vector4.Dot(first, third) * first + Vector4.Dot(second, third) * second;
        scaling.Z = third.Length();
        third /= scaling.Z;
        var rotation = ConvertToEulerAngles(first, second, third);
        // A mirrored first row (-1, 0, 0) reads as a half turn; it becomes an X scale of -1
        // without rotation.
        if (rotation.Z > HalfTurn / 2)
        {
            Log.Info($"Rotation Z > 90:  -- {name} -- {rotation.Z * ToDegrees}");
            scaling.X = -scaling.X;
            rotation.Z = HalfTurn - rotation.Z;
        }
        // A first row of zeros makes the divisions above give NaN: the rotation then ends as 0 and
        // the Y and Z scales as 1, while the X scale stays 0.
        return new(
            SanitizeVector(matrix.Translation, "position", name, 0),
            SanitizeVector(rotation, "rotation", name, 0),
            SanitizeVector(scaling, "scale", name, 1)
        );
    }

    private static Vector4 Row(in Matrix4x4 matrix, int row) =>
        new(matrix[row, 0], matrix[row, 1], matrix[row, 2], matrix[row, 3]);

    private static Vector3 ConvertToEulerAngles(Vector4 first, Vector4 second, Vector4 third)
    {
        float y = -MathF.Asin(first.Z);
        return float.IsNaN(MathF.Acos(y))
            ? new(MathF.Atan2(second.X, second.Y), y, 0)
            : new(MathF.Atan2(second.Z, third.Z), y, MathF.Atan2(first.Y, first.X));
    }

    /// <summary>Puts the usual value where there is no number.</summary>
    private static Vector3 SanitizeVector(Vector3 vector, string label, string name, float usual)
    {
        for (int part = 0; part < 3; part++)
        {
            if (float.IsFinite(vector[part]))
                continue;
            Log.Error($"Invalid {label} detected: {vector} name: {name}");
            vector[part] = usual;
        }
        return vector;
    }
}
