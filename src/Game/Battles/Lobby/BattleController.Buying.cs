/*
 * Sells locked weeks for coins and settles what earlier battles left open. A purchase goes from
 * the button through the question to Buy, which begins it in WeekPurchase before the server is
 * asked; success ends it, and failure offers the same request again. Once the player is loaded,
 * ApplyAbandonedGamePenalty takes the crowns for a battle that was left, and then
 * SendVictoriesAgain reports the wins that are still open. Server answers may come after the lobby
 * is gone, so the handlers store the result first and touch the scene only after asking
 * IsDestroyed.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Battles;

/// <summary>What weeks cost in coins, and what battles have yet to bring or cost.</summary>
internal sealed partial class BattleController
{
    public NetworkErrorController coinWarninngPopup = null!;

    /// <summary>
    /// The week of the running purchase. It is kept apart from the dropdown, which may have moved
    /// on by the time the answer or another try comes.
    /// </summary>
    private int paidWeek;
    private bool isBuying;

    private static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    public void OnUnlockWeekByCoinButtonClicked()
    {
        // One request at a time, and none before the player's trophies are known, since they hold
        // the highest open week.
        if (isBuying || Battle.Player.playerTrophy == null)
            return;
        // A failed request frees the button again, so an earlier purchase may still be unfinished
        // here. It is given back before another one is offered.
        WeekPurchase.GiveBack();
        int week = weekDropdown.GetCurrentWeek();
        int price = Battle.UnlockWeeks.GetCoin(week);
        // Week and price are fixed when the question is asked, so the player pays what he was
        // shown.
        ShopConfirmPurchasePopup.Ask(
            gUnlockByCoin,
            WeekArt.Offer(week, CurrencyType.Coin, price),
            () => Buy(week, price)
        );
    }

    private void Buy(int week, int price)
    {
        paidWeek = week;
        if (!WeekPurchase.Begin(week, price))
            coinWarninngPopup.Show(null);
        // A price that the disk did not take would be back after a crash, and the week open.
        else if (World.Preferences.IsRefused)
            WeekPurchase.Settle(openWeek: 0);
        else
            RequestUnlockWeek();
    }

    private void RequestUnlockWeek()
    {
        isBuying = true;
        circleLoading.SetActive(true);
        applicationServer!.UnlockWeek(
            new UnlockWeekRequest { playerId = Battle.Player.playerId, maxWeek = paidWeek },
            OnUnlockWeekSucceeded,
            OnUnlockWeekFailed
        );
    }

    private void OnUnlockWeekSucceeded(UnlockWeekResponse answer)
    {
        // The player and the purchase outlive the lobby, so both are brought up to date before the
        // question whether the scene is still there.
        Battle.Player.playerTrophy?.maxWeek = answer.maxWeek;
        WeekPurchase.End(paidWeek);
        if (IsDestroyed)
            return;
        isBuying = false;
        circleLoading.SetActive(false);
        AnalyticsEvents.Purchase.OnLockedWeekUnlockedWithCoins(
            paidWeek,
            Battle.UnlockWeeks.GetCoin(paidWeek)
        );
        ShowWeeks(weekDropdown.GetCurrentWeek());
    }

    private void OnUnlockWeekFailed()
    {
        if (IsDestroyed)
            return;
        isBuying = false;
        circleLoading.SetActive(false);
        // Another try repeats the request alone. Going through Buy would begin the purchase a
        // second time.
        networkErrorController.Show(RequestUnlockWeek);
    }

    /// <summary>The server could not be told of it when the player left the battle.</summary>
    private void ApplyAbandonedGamePenalty()
    {
        if (!Storage.HasAbandonedGame())
            return;
        int penalty = Storage.GetAbandonedGameCrownPenalty();
        if (penalty < 1)
        {
            Storage.ClearAbandonedGame();
            DebugLog.Log("Cleared abandoned game information without applying penalty.");
            return;
        }
        // With 100 crowns noted and a penalty of 10, a player who still has 100 is set to 90. If
        // the server has already brought him to 90, 90 is sent again and the notice still tells of
        // 10. If he has 80 by now, he keeps 80, since Math.Min never lets a penalty raise him.
        // With 5 noted and 5 left he ends at 0, and 5 are told as taken.
        int now = Battle.Player.TotalTrophy;
        // The server may have taken them already.
        int before = Math.Max(now, Storage.GetAbandonedGameCrowns());
        applicationServer!.CheatTrophy(
            Battle.Player.playerId,
            Math.Min(now, Math.Max(0, before - penalty)),
            trophies => OnPenaltyApplied(trophies, before - trophies.totalTrophy)
        );
    }

    private void OnPenaltyApplied(PlayerTrophy trophies, int taken)
    {
        // Read before the record is cleared below, because the wording of the notice depends on
        // it.
        bool wasSung = Storage
            .GetAbandonedGameId()
            .StartsWith(BattleGameController.LostKind, StringComparison.Ordinal);
        Battle.Player.playerTrophy = trophies;
        DebugLog.Log($"Applied crown penalty of {taken}. New trophy count: {trophies.totalTrophy}");
        Storage.ClearAbandonedGame();
        if (IsDestroyed)
            return;
        RefreshPlayer();
        // Who had no crowns to lose gets no notice.
        if (taken > 0)
            Tell(
                string.Format(
                    (
                        wasSung
                            ? "You lost your last battle. {0} cups have been deducted."
                            : "You left a multiplayer game. {0} crowns have been deducted."
                    ).Translated(),
                    taken
                )
            );
    }

    private void SendVictoriesAgain()
    {
        // Each win is sent by itself, so several open ones bring several notices. A failure is not
        // shown to the player.
        foreach (var song in OpenVictories.All)
            OpenVictories.Send(
                applicationServer!,
                song,
                answer =>
                {
                    if (IsDestroyed)
                        return;
                    RefreshPlayer();
                    Tell(
                        string.Format(
                            "Your last victory is counted now: {0} cups and {1} coins.".Translated(),
                            answer.changedTrophy,
                            GameConfig.Online.WIN_SONG_COIN
                        )
                    );
                },
                onFailed: null
            );
    }

    private void RefreshPlayer()
    {
        playerUI.UpdateUI(Battle.Player);
        ShowWeeks(weekDropdown.GetCurrentWeek());
    }

    private static void Tell(string text) =>
        CommonPopup.ins.Show(
            "NOTICE".Translated(),
            text,
            "OK".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
}
