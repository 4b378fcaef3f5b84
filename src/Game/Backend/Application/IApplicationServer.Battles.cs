using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>Battles, and what is won in them.</summary>
public partial interface IApplicationServer
{
    /// <param name="onSuccess">Gets the opponent as JSON.</param>
    void GetFakeFoe(FakeFoeRequest request, Action<string>? onSuccess, Action? onFailed);

    void WinSong(SongTrophy song, Action<BattleResultResponse>? onSuccess, Action? onFailed);

    void LoseSong(SongTrophy song, Action<BattleResultResponse>? onSuccess, Action? onFailed);

    void SaveSong(SongTrophy song);

    [Promised]
    void GetAllUnlockWeeks(Action<UnlockWeekCollection>? onSuccess, Action? onFailed);

    void UnlockWeek(
        UnlockWeekRequest request,
        Action<UnlockWeekResponse>? onSuccess,
        Action? onFailed
    );

    [Promised]
    void GetWeekDetail(
        GetWeekDetailRequest request,
        Action<GetWeekDetailResponse>? onSuccess,
        Action? onFailed
    );

    [Promised]
    void SpendCoin(
        SpendCoinRequest request,
        Action<SpendCoinResponse>? onSuccess,
        Action? onFailed
    );

    void OnWatchedCoinAds(
        OnWatchedCoinAdsRequest request,
        Action<OnWatchedCoinAdsResponse>? onSuccess,
        Action? onFailed
    );

    /// <summary>Gives the player as many coins as the request says.</summary>
    void CheatCoin(CheatCoinRequest request, Action<PlayerTrophy>? onSuccess, Action? onFailed);

    /// <summary>Gives the player as many trophies as that.</summary>
    void CheatTrophy(string playerId, int trophy, Action<PlayerTrophy>? onSuccess);
}
