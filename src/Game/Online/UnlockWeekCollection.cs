using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Online;

/// <summary>What opens each week to battles.</summary>
public class UnlockWeekCollection
{
    public UnlockWeek[] unlockWeeks = [];

    /// <summary>Fails for a week that is not in the table exactly once.</summary>
    public int GetCoin(int week) => unlockWeeks.Single(one => one.number == week).coin;
}

/// <summary>The table was not read yet.</summary>
public sealed class EmptyUnlockWeekCollection : UnlockWeekCollection;
