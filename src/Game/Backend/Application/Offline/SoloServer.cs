using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>
/// For a game that knows no address of other players: nobody is ever found, but the computer is worth a battle, and the
/// device keeps what battles bring and cost.
/// </summary>
public partial class SoloServer : MockApplicationServer
{
    private const string AccountKey = "BattleAccount";

    private static Preferences Preferences => World.Current.Preferences;

    /// <summary>
    /// The highest week that coins have opened, whatever server the player met then. He paid for it once, so it goes with him.
    /// </summary>
    internal static int BoughtWeek => Read().maxWeek;

    public override void GetPlayer(
        GetPlayerRequest request,
        Action<Player>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        var player = Read()
            .ToPlayer(Player.DefaultPlayerId, PlayerCard.OfDevice(), GameTimeUtils.Now);
        TellChanged(player);
        onSuccess?.Invoke(player);
    }

    public override void UpdatePlayerName(
        OnlineUpdatePlayerNameRequest request,
        Action<UpdatePlayerNameResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new UpdatePlayerNameResponse { name = request.name });
    }

    public override void GetFakeFoe(
        FakeFoeRequest request,
        Action<string>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        var foe = MadeUpFoe.Create(request, Read().totalTrophy, World.Current.Random);
        onSuccess?.Invoke(JsonRecords.Write(foe, indented: false));
    }

    public override void WinSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) => Change(account => account.Win(song.gameId), onSuccess);

    public override void LoseSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) => Change(account => account.Lose(song), onSuccess);

    public override void SaveSong(SongTrophy song) => Change(account => account.Draw(), null);

    public override void UnlockWeek(
        UnlockWeekRequest request,
        Action<UnlockWeekResponse>? onSuccess,
        Action? onFailed
    ) =>
        Change(
            account => new UnlockWeekResponse { maxWeek = account.OpenWeek(request.maxWeek) },
            onSuccess
        );

    /// <summary>Whoever asked gives the coins first, then the others hear of it.</summary>
    public override void OnWatchedCoinAds(
        OnWatchedCoinAdsRequest request,
        Action<OnWatchedCoinAdsResponse>? onSuccess,
        Action? onFailed
    ) => Change(account => account.WatchCoinAd(GameTimeUtils.Now), onSuccess + TellWatched);

    public override void CheatTrophy(
        string playerId,
        int trophy,
        Action<PlayerTrophy>? onSuccess
    ) =>
        Change(
            account =>
            {
                account.Lower(trophy);
                return account.ToTrophy(Player.DefaultPlayerId);
            },
            onSuccess
        );

    /// <inheritdoc cref="BoughtWeek"/>
    internal static void KeepWeek(int week)
    {
        if (week > BoughtWeek)
            Change<int>(account => account.OpenWeek(week), onSuccess: null);
    }

    private static BattleAccount Read() =>
        JsonRecords.ReadOrNull<BattleAccount>(Preferences.GetText(AccountKey)) ?? new();

    /// <summary>Saved in one piece with what the answer brings about, whether or not somebody waits for it.</summary>
    private static void Change<T>(Func<BattleAccount, T> change, Action<T>? onSuccess) =>
        Preferences.SaveTogether(() =>
        {
            var account = Read();
            var answer = change(account);
            Preferences.SetText(AccountKey, JsonRecords.Write(account, indented: false));
            onSuccess?.Invoke(answer);
        });
}
