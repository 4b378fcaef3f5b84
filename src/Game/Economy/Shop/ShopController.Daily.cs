/*
 * Builds the daily packs and replaces them when the date changes. A new day is noticed in two
 * ways: ResetDailyPacksIfNewDay compares today with the date saved last, and DailyPackCountdown
 * watches for midnight while it runs. Both rebuild through BuildDailyPacks, which relies on
 * dailyPackObjects to remove the old views. Nothing has to be erased for free packs to open again,
 * as ShopClaims puts the date into its key for the day.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>What is new every day: gems for nothing, and coins for adverts.</summary>
public sealed partial class ShopController
{
    private const string ResetKey = "LastDailyPacksResetDate";

    public GameObject shopItemDailyPackParent = null!;

    /// <summary>For the first present of the day, and for all others.</summary>
    public GameObject gemPackTemplate = null!;

    /// <inheritdoc cref="gemPackTemplate"/>
    public GameObject smallGemPackTemplate = null!;
    public GameObject coinsForAdTemplate = null!;
    public Label? dailyPackTimeText;

    /// <summary>
    /// The views of the last build. Its count also tells AddFreeGems whether the large template was
    /// used yet.
    /// </summary>
    private readonly List<GameObject> dailyPackObjects = [];
    /// <summary>
    /// Kept so that StartCountdown can stop the old loop; two at once would each rebuild the packs
    /// at midnight.
    /// </summary>
    private Routine? countdown;

    /// <summary>Something is free today that the player did not take yet.</summary>
    public static bool HasGift =>
        Wares.dailyFreeGemPacks.Exists(pack => CanClaim(ShopClaims.FreeGems, pack))
        || Wares.dailyFreeGemPacksByVip.Exists(pack => CanClaim(ShopClaims.FreeGemsByVip, pack));

    /// <summary>
    /// Two limits apply: the total, where a maxClaimCount of 0 or less sets none, and once a day.
    /// With a maximum of 3, a pack taken on three days cannot be claimed on a fourth.
    /// </summary>
    private static bool CanClaim(ShopClaims claims, ShopItemData pack) =>
        claims.IsFreeLeft(pack) && !claims.IsTakenToday(pack);

    private void ResetDailyPacksIfNewDay()
    {
        var today = GameTimeUtils.Now.Date;
        var known = World.Preferences.GetText(ResetKey);
        bool isDate = DateTime.TryParse(known, CultureInfo.InvariantCulture, out var lastReset);
        // Any other date counts as a new day, an earlier one too, as after the clock was set back.
        if (isDate && today == lastReset.Date)
            return;
        // Where no readable date was saved, nothing is rebuilt and only today's date is written
        // down.
        if (isDate)
            ResetDailyPacks(showToast: false);
        // Written and parsed with the invariant culture, so the date reads back the same whatever
        // the device's language.
        World.Preferences.SetText(
            ResetKey,
            today.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)
        );
        World.Preferences.Save();
    }

    private void ResetDailyPacks(bool showToast)
    {
        BuildDailyPacks();
        if (showToast)
            ToastManager.Instance.showToast("Daily packs have been reset!".Translated());
    }

    private void BuildDailyPacks()
    {
        // Old views must be destroyed and the list emptied before anything is added, or packs
        // would stand there twice and no present would get the large template.
        dailyPackObjects.ForEach(one => one.Destroy());
        dailyPackObjects.Clear();
        ShowTimeLeft(TimeSpan.Zero);
        AddFreeGems(shopData.dailyFreeGemPacks, ShopClaims.FreeGems);
        AddFreeGems(shopData.dailyFreeGemPacksByVip, ShopClaims.FreeGemsByVip);
        foreach (var pack in shopData.coinPackByAds)
        {
            var view = AddView(coinsForAdTemplate, shopItemDailyPackParent, pack);
            view.OnBuyButtonClickListener = WatchAdForCoins;
            dailyPackObjects.Add(view.GameObject);
        }
    }

    private void AddFreeGems(List<ShopItemData> packs, ShopClaims claims)
    {
        foreach (var pack in packs.Where(claims.IsFreeLeft))
        {
            // The list is shared by both calls, so the first VIP pack is large only if no ordinary
            // free pack was shown. Packs already taken today keep a view without a buyer; those
            // past their total get none.
            var template = dailyPackObjects.Count == 0 ? gemPackTemplate : smallGemPackTemplate;
            var view = AddView(template, shopItemDailyPackParent, pack);
            bool canClaim = CanClaim(claims, pack);
            view.SetStatus(canClaim);
            if (canClaim)
                view.OnBuyButtonClickListener = AskBefore(item => ClaimFreeGems(item, claims));
            dailyPackObjects.Add(view.GameObject);
        }
    }

    private void ClaimFreeGems(ShopItemUI view, ShopClaims claims)
    {
        var pack = view.Data;
        // Both limits are checked again, since time may have passed and claims may have changed
        // since the view was built.
        if (claims.IsTakenToday(pack))
        {
            Refuse("You have already claimed this reward today!".Translated());
            return;
        }
        if (!claims.IsFreeLeft(pack))
        {
            Refuse("You have reached the maximum number of claims for this reward!".Translated());
            return;
        }
        // The mark for today, the total and the gems belong in one batch, so that a claim is not
        // stored apart from its gems.
        World.Preferences.SaveTogether(() =>
        {
            claims.AddToday(pack);
            Give(CurrencyType.Gem, view, targetGemAnimation);
        });
        Thank(string.Format("You received {0} gems!".Translated(), pack.GetAmount()));
        view.SetStatus(false);
        view.OnBuyButtonClickListener = null;
        onSold.Raise();
    }

    /// <summary>
    /// Today's count is read and raised only once the advert has paid out. WatchAd raises onSold
    /// after this, so it is not raised here.
    /// </summary>
    private void WatchAdForCoins(ShopItemUI view) =>
        WatchAd(() =>
        {
            World.Preferences.SaveTogether(() =>
            {
                int taken = LocalProgressStore.GetAdCoinCountToday();
                LocalProgressStore.SetAdCoinCountToday(taken + 1);
                GiveCoins(view);
            });
            Thank("Successfully".Translated());
        });

    private void StartCountdown()
    {
        countdown?.Stop();
        countdown = StartRoutine(DailyPackCountdown());
    }

    /// <summary>Counts down to midnight, and brings the new day's packs when it has come.</summary>
    private IEnumerator DailyPackCountdown()
    {
        var day = GameTimeUtils.Now.Date;
        while (true)
        {
            var now = GameTimeUtils.Now;
            // Only a later date rebuilds. If the clock goes back, day follows it, and the next
            // midnight counts again.
            if (now.Date > day)
                ResetDailyPacks(showToast: true);
            day = now.Date;
            // Needs the updated day, or the time left would be negative after midnight. At
            // 23:59:59.5 the label says 00:00:00, as fractions are cut off; a second later the
            // packs are rebuilt and it says 23:59:59.
            ShowTimeLeft(day.AddDays(1) - now);
            yield return Wait.Seconds(1);
        }
    }

    private void ShowTimeLeft(TimeSpan left) =>
        dailyPackTimeText?.Text = string.Format(
            "Reset in {0}".Translated(),
            left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture)
        );
}
