namespace Lanternfall.Engine.Drawing;

/// <summary>An upright rectangle, y upwards: <paramref name="Min"/> is the lower left corner.</summary>
public readonly record struct Bounds(Vector2 Min, Vector2 Max)
{
    /// <summary>A rectangle by its lower left corner and its size.</summary>
    public Bounds(float x, float y, float width, float height)
        : this(new Vector2(x, y), new Vector2(x + width, y + height)) { }

    public Vector2 Size => Max - Min;
    public Vector2 Center => (Min + Max) / 2;
    public float Width => Max.X - Min.X;
    public float Height => Max.Y - Min.Y;

    public static Bounds Around(Vector2 center, Vector2 size) =>
        new(center - size / 2, center + size / 2);

    public bool Contains(Vector2 point) =>
        point.X >= Min.X && point.X <= Max.X && point.Y >= Min.Y && point.Y <= Max.Y;

    /// <summary>Whether the two share an area; touching edges are not enough.</summary>
    public bool Overlaps(in Bounds other) =>
        Min.X < other.Max.X && other.Min.X < Max.X && Min.Y < other.Max.Y && other.Min.Y < Max.Y;

    /// <summary>The part of this one that another covers, from 0 to 1.</summary>
    public float ShareOf(in Bounds other)
    {
        var common = Vector2.Min(Max, other.Max) - Vector2.Max(Min, other.Min);
        return common.X > 0 && common.Y > 0 ? common.X * common.Y / (Width * Height) : 0;
    }

    /// <summary>The smallest rectangle around both.</summary>
    public Bounds With(in Bounds other) =>
        new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    /// <summary>What is left when margins are kept free inside.</summary>
    public Bounds Without(in Margins margins) =>
        new(Min + margins.Corner, Max - margins.Size + margins.Corner);

    /// <summary>The smallest upright rectangle around this one after it was placed by a matrix.</summary>
    public Bounds Placed(in Matrix3x2 placement)
    {
        var center = Vector2.Transform(Center, placement);
        var half = Size / 2;
        var reach = new Vector2(
            MathF.Abs(half.X * placement.M11) + MathF.Abs(half.Y * placement.M21),
            MathF.Abs(half.X * placement.M12) + MathF.Abs(half.Y * placement.M22)
        );
        return new Bounds(center - reach, center + reach);
    }
}
