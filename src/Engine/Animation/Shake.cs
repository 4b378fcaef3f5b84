namespace Lanternfall.Engine.Animation;

/// <summary>Swings from where it is to alternating sides, each a little off the line, and ends where it began.</summary>
internal sealed class Shake : Change
{
    public int Swings { get; set; }

    /// <summary>In radians: where the first swing goes.</summary>
    public float Direction { get; set; }

    /// <summary>In radians: how far a swing may be off the line.</summary>
    public float Spread { get; set; }

    /// <summary>Whether the swings get smaller towards the end.</summary>
    public bool IsFading { get; set; }

    protected override Vector4 At(float share)
    {
        if (share == 1)
            return From;
        int swing = (int)(share * Swings);
        float size = MathF.Sin((share * Swings - swing) * MathF.PI) * (IsFading ? 1 - share : 1);
        float angle = Direction + swing * MathF.PI + Spread * Noise(swing);
        return From + To * size * new Vector4(MathF.Cos(angle), MathF.Sin(angle), 0, 0);
    }

    /// <summary>A number from -1 to 1 that is always the same for the same swing of the same shake.</summary>
    private float Noise(int swing)
    {
        float mixed = MathF.Sin(swing * 12.9898f + Direction * 78.233f + Use) * 43758.547f;
        return 2 * (mixed - MathF.Floor(mixed)) - 1;
    }
}
