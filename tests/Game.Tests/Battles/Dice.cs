namespace Lanternfall.Game.Tests.Battles;

/// <summary>Throws what it is told, in turn, and then the last of it for ever.</summary>
internal sealed class Dice(params int[] throws) : Random
{
    private int next;

    public override int Next(int most) => throws[Math.Min(next++, throws.Length - 1)];

    public override int Next(int least, int most) => Next(most);
}
