namespace Lanternfall.Game.Economy;

/// <summary>A day, as a time service tells it.</summary>
public sealed class TimeData
{
    public int year;
    public int month;
    public int day;
}
