namespace Lanternfall.Driving;

/// <summary>Chance that repeats itself, and that a script can decide once where it chooses among millions.</summary>
internal sealed class LoadedDice(int seed) : Random(seed)
{
    private const int Many = 1_000_000;

    private double? decided;

    /// <param name="place">From 0 to 1.</param>
    public void Decide(double place) => decided = place;

    public override int Next(int maxValue)
    {
        if (maxValue < Many || decided is not { } place)
            return base.Next(maxValue);
        decided = null;
        return (int)(place * (maxValue - 1));
    }
}
