namespace Lanternfall.Game.Profile;

/// <summary>Rewards for coming back day after day.</summary>
public interface ILoginRewardStorage : IApplicationStorage
{
    void IncrementReceivedCount();
    int GetReceivedCount();
    void SetLastCollectedTime(DateTime time);

    /// <summary>None when nothing was collected, or when the date cannot be read.</summary>
    DateTime? GetLastCollectedTime();
}
