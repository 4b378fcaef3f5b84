/*
 * Answers the battle, week and coin operations of the offline server from constants, the request,
 * the stored coin count and the current player. Operations log their name first, and those that
 * take onSuccess call it before they return; onFailed is left alone. SpendCoin and
 * OnWatchedCoinAds work out a new figure, raise the matching server event and only then call back.
 * Nothing is written to the progress store or the player here, so a new figure lasts only if a
 * receiver of the answer keeps it.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Battles change nothing here, and coins stay where they are: answers only say what the player would have.
/// </summary>
public partial class MockApplicationServer
{
    /// <summary>
    /// Taken off in SpendCoin whatever the request holds: 250 stored coins give a remainCoin of
    /// 150.
    /// </summary>
    private const int Price = 100;

    /// <summary>
    /// Looked up anew at each use, so an answer follows the player that the configuration holds at
    /// that moment.
    /// </summary>
    private static Player CurrentPlayer => BattleGameConfiguration.Instance.Player;

    public virtual void GetFakeFoe(
        FakeFoeRequest request,
        Action<string>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // Built from the same constants as the answer of GetPlayer, so the foe has the mock
        // player's own id, name and 1000 trophies; the request is not read.
        var foe = new FoundMatchInfo
        {
            id = PlayerId,
            name = PlayerName,
            totalTrophy = Trophies,
            favoriteCharacter = CharacterId,
        };
        // The callback takes a string, so the foe goes out as JSON text that the receiver has to
        // parse.
        onSuccess?.Invoke(JsonRecords.Write(foe, indented: false));
    }

    public virtual void WinSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new BattleResultResponse());
    }

    public virtual void LoseSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new BattleResultResponse());
    }

    public virtual void SaveSong(SongTrophy song) => OfflineCall.Log(this);

    public void GetAllUnlockWeeks(Action<UnlockWeekCollection>? onSuccess, Action? onFailed)
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new UnlockWeekCollection());
    }

    public virtual void UnlockWeek(
        UnlockWeekRequest request,
        Action<UnlockWeekResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // The answer is 1 whichever week was asked for.
        onSuccess?.Invoke(new UnlockWeekResponse { maxWeek = 1 });
    }

    public void GetWeekDetail(
        GetWeekDetailRequest request,
        Action<GetWeekDetailResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetWeekDetailResponse());
    }

    public void SpendCoin(
        SpendCoinRequest request,
        Action<SpendCoinResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        var answer = new SpendCoinResponse
        {
            success = true,
            remainCoin = LocalProgressStore.GetPlayerCoin() - Price,
        };
        // Listeners hear of the coins before the caller does; an exception in one of them would
        // keep onSuccess from running.
        CoinSpent?.Invoke(answer);
        onSuccess?.Invoke(answer);
    }

    public virtual void OnWatchedCoinAds(
        OnWatchedCoinAdsRequest request,
        Action<OnWatchedCoinAdsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // With 3 ads left the answer says 2. The player's own count is only read, so asking again
        // gives 2 again until somebody stores the answer.
        var answer = new OnWatchedCoinAdsResponse
        {
            coin = LocalProgressStore.GetPlayerCoin() + GameConfig.Online.COIN_ADS_BONUS,
            availableCoinAds = CurrentPlayer.availableCoinAds - 1,
            message = "Success",
        };
        CoinAdsWatched?.Invoke(answer);
        onSuccess?.Invoke(answer);
    }

    public void CheatCoin(
        CheatCoinRequest request,
        Action<PlayerTrophy>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // The coins are the requested ones, while the trophies are repeated from the current
        // player because the answer carries both.
        onSuccess?.Invoke(
            new PlayerTrophy { totalTrophy = CurrentPlayer.TotalTrophy, Coin = request.coin }
        );
    }

    public virtual void CheatTrophy(string playerId, int trophy, Action<PlayerTrophy>? onSuccess)
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new PlayerTrophy { totalTrophy = trophy });
    }
}
