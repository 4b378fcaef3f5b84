using Lanternfall.Engine.Storage;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>What battles bring, and opponents whose play was recorded.</summary>
public sealed partial class BattleServer
{
    /// <summary>Whoever wants to battle can: without the server, a foe is made up here.</summary>
    public override void GetFakeFoe(
        FakeFoeRequest request,
        Action<string>? onSuccess,
        Action? onFailed
    ) =>
        requests.Post<FakeFoe>(
            "/foe",
            request,
            foe => onSuccess?.Invoke(JsonRecords.Write(foe, indented: false)),
            () => base.GetFakeFoe(request, onSuccess, onFailed)
        );

    public override void WinSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) => Book("/won", song, onSuccess, onFailed);

    public override void LoseSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) => Book("/lost", song, onSuccess, onFailed);

    public override void SaveSong(SongTrophy song) =>
        requests.Post<BattleResultResponse>("/drawn", song, null, null);

    public override void UnlockWeek(
        UnlockWeekRequest request,
        Action<UnlockWeekResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/week", request, onSuccess, onFailed);

    /// <summary>Whoever asked gives the coins first, then the others hear of it.</summary>
    public override void OnWatchedCoinAds(
        OnWatchedCoinAdsRequest request,
        Action<OnWatchedCoinAdsResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/coin-ad", request, onSuccess + TellWatched, onFailed);

    /// <summary>The server only takes trophies away like this. They are won in battles.</summary>
    public override void CheatTrophy(
        string playerId,
        int trophy,
        Action<PlayerTrophy>? onSuccess
    ) =>
        requests.Post(
            "/trophies",
            new CheatTrophyReqeuest { playerId = playerId, trophy = trophy },
            onSuccess,
            null
        );

    /// <summary>Everybody has a level: an answer without one does not come from who keeps the cups.</summary>
    private void Book(
        string path,
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) =>
        requests.Post<BattleResultResponse>(
            path,
            song,
            answer =>
            {
                if (answer.level > 0)
                    onSuccess?.Invoke(answer);
                else
                    onFailed?.Invoke();
            },
            onFailed
        );
}
