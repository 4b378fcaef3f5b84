namespace Lanternfall.Game.Profile;

/// <summary>How old downloads are. What was never downloaded has expired.</summary>
public interface ICachedAssetDataStorage : IApplicationStorage
{
    /// <summary>After as many hours as the song catalogue is good for.</summary>
    bool IsExpired(string address);
    bool IsExpired(string address, int hours);

    /// <param name="time">In UTC.</param>
    void SetCachedTime(DateTime time, string address);
}
