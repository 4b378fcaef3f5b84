/*
 * Refuses a fake foe, a won song and a week to unlock by calling onFailed before it returns.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Tests.Battles;

/// <summary>Lets the player in, and then has nothing for them.</summary>
internal sealed class SilentServer : MockApplicationServer
{
    public int Asked { get; private set; }

    public override void GetFakeFoe(
        FakeFoeRequest request,
        Action<string>? onSuccess,
        Action? onFailed
    )
    {
        Asked++;
        onFailed?.Invoke();
    }

    /// <summary>
    /// Fails like the others but is not counted, so Asked stays the number of foes and weeks asked
    /// for.
    /// </summary>
    public override void WinSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) => onFailed?.Invoke();

    public override void UnlockWeek(
        UnlockWeekRequest request,
        Action<UnlockWeekResponse>? onSuccess,
        Action? onFailed
    )
    {
        Asked++;
        onFailed?.Invoke();
    }
}
