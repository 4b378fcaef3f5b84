namespace Lanternfall.Engine.Drawing;

/// <summary>Space on the four sides of something.</summary>
public readonly record struct Margins(float Left, float Bottom, float Right, float Top)
{
    /// <summary>The same on all sides.</summary>
    public Margins(float all)
        : this(all, all, all, all) { }

    public Margins(float sides, float ends)
        : this(sides, ends, sides, ends) { }

    public static Margins operator *(in Margins margins, float scale) =>
        new(
            margins.Left * scale,
            margins.Bottom * scale,
            margins.Right * scale,
            margins.Top * scale
        );

    /// <summary>What they take away from a size.</summary>
    public Vector2 Size => new(Left + Right, Bottom + Top);

    /// <summary>From the outer to the inner lower left corner.</summary>
    public Vector2 Corner => new(Left, Bottom);
}
