/*
 * Keeps by key whether hard mode is unlocked.
 */
namespace Lanternfall.Game.Profile;

public interface IHardModeUnlockStorage : IApplicationStorage
{
    [Promised]
    void SetHardModeUnlock(string key, int value);

    [Promised]
    bool IsHardModeUnlocked(string key);
}
