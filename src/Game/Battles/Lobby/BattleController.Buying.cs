using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Battles;

/// <summary>What weeks cost in coins, and what it costs in cups to leave a battle.</summary>
internal sealed partial class BattleController
{
    public NetworkErrorController coinWarninngPopup = null!;

    private int paidWeek;
    private bool isBuying;

    private static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    public void OnUnlockWeekByCoinButtonClicked()
    {
        if (isBuying || Battle.Player.playerTrophy is not { } balance)
            return;
        WeekPurchase.GiveBack();
        int week = weekDropdown.GetCurrentWeek();
        int price = Battle.UnlockWeeks.GetCoin(week);
        if (balance.Coin < price)
        {
            coinWarninngPopup.Show(null);
            return;
        }
        paidWeek = week;
        World.Preferences.SaveTogether(() =>
        {
            WeekPurchase.Begin(week, price);
            RequestUnlockWeek();
        });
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
        int left = Battle.Player.TotalTrophy - penalty;
        applicationServer!.CheatTrophy(
            Battle.Player.playerId,
            left,
            trophies => OnPenaltyApplied(trophies, penalty, left)
        );
    }

    private void OnPenaltyApplied(PlayerTrophy trophies, int penalty, int left)
    {
        Battle.Player.playerTrophy = trophies;
        DebugLog.Log($"Applied crown penalty of {penalty}. New trophy count: {left}");
        Storage.ClearAbandonedGame();
        if (IsDestroyed)
            return;
        playerUI.UpdateUI(Battle.Player);
        ShowWeeks(weekDropdown.GetCurrentWeek());
        CommonPopup.ins.Show(
            "NOTICE".Translated(),
            string.Format(
                "You left a multiplayer game. {0} crowns have been deducted.".Translated(),
                penalty
            ),
            "OK".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
    }
}
