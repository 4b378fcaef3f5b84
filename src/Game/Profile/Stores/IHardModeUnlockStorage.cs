namespace Lanternfall.Game.Profile.Stores;

public interface IHardModeUnlockStorage : IApplicationStorage
{
    void SetHardModeUnlock(string key, int value);
    bool IsHardModeUnlocked(string key);
}
