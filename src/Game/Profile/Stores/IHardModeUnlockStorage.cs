namespace Lanternfall.Game.Profile;

public interface IHardModeUnlockStorage : IApplicationStorage
{
    void SetHardModeUnlock(string key, int value);
    bool IsHardModeUnlocked(string key);
}
