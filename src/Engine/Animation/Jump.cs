/*
 * Lays Hops equal arcs over the second axis of Change's straight path, each rising by Height at
 * its middle and back to 0 at its end.
 */
namespace Lanternfall.Engine.Animation;

/// <summary>Hops to a new point.</summary>
internal sealed class Jump : Change
{
    public float Height { get; set; }
    public int Hops { get; set; } = 1;

    protected override Vector4 At(float share)
    {
        float hop = share * Hops % 1;
        return base.At(share) + new Vector4(0, 4 * Height * hop * (1 - hop), 0, 0);
    }
}
