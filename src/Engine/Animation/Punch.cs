namespace Lanternfall.Engine.Animation;

/// <summary>Swings from where it is towards a push and back, less and less.</summary>
internal sealed class Punch : Change
{
    public int Swings { get; set; }

    /// <summary>How far it swings to the other side: 0 not at all, 1 as far as forward.</summary>
    public float Elasticity { get; set; }

    protected override Vector4 At(float share)
    {
        float swing = MathF.Sin(share * Swings * MathF.PI) * (1 - share);
        return share == 1 ? From : From + To * (swing < 0 ? swing * Elasticity : swing);
    }
}
