/*
 * Keeps one number per key; exactly 1 means unlocked, so storing 0 locks it again.
 */
namespace Lanternfall.Game.Profile;

public sealed class HardModeUnlockStorage : PrefsValue, IHardModeUnlockStorage
{
    public void SetHardModeUnlock(string key, int value) => Set(key + "-hard-mode-unlock", value);

    public bool IsHardModeUnlocked(string key) => Get(key + "-hard-mode-unlock", 0) == 1;
}
