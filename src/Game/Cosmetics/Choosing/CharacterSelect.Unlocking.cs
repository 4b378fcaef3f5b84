/*
 * Wins the current thing and decides which button offers it. RefreshActionButtons picks the button
 * from the lock and the unlock type; the press handlers then lead elsewhere, ask for an advert or
 * open the purchase popup. An advert and a purchase both end in KeepUnlocked and then OnUnlocked,
 * which reports, refreshes the cell and puts the thing in use. The handlers work on current, which
 * ShowCellDetail sets together with wayToWin before it refreshes the buttons.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Wins the thing that is shown: by an advert, by coins or by gems. Some are won elsewhere.</summary>
public abstract partial class CharacterSelect
{
    /// <summary>At most one of these is seen.</summary>
    public GameObject? gButtonUse;

    /// <inheritdoc cref="gButtonUse"/>
    public GameObject? gButtonUnlockAds;

    /// <inheritdoc cref="gButtonUse"/>
    public GameObject? gButtonUnlockCoin;

    /// <inheritdoc cref="gButtonUse"/>
    public GameObject? gButtonUnlockGem;

    /// <summary>Leads to where things are won that nobody sells.</summary>
    public GameObject? gButtonEvent;
    public Label? tCoinNumber;
    public Label? tGemNumber;

    /// <summary>Silences the character that is shown.</summary>
    public GameObject? gButtonVoice;

    public void OnPreviewUnlockWithAds()
    {
        // Held in a local, so that the callback unlocks what was shown at the press even if
        // current has changed by then.
        if (current is not { } wanted)
            return;
        // ShowCellDetail leaves wayToWin empty when it finds no way or there is no Kind; then the
        // shop opens with the hint instead.
        if (IsWonElsewhere(wanted) && wayToWin is { } way)
            way.Go();
        else if (IsWonElsewhere(wanted))
            ShopController.TellAndOpen(EventHint, gButtonEvent);
        else if (!IsUnlocked(wanted))
            RewardedAd.Ask(() =>
            {
                // Must come before OnUnlocked, whose refreshes ask IsUnlocked again.
                KeepUnlocked(wanted.Id);
                World.Preferences.Save();
                OnUnlocked(wanted);
            });
    }

    public void OnUnlockWithCoin() =>
        AskToBuy(CurrencyType.Coin, gButtonUnlockCoin, one => SendSink("Coin", one, "BonusCoin"));

    public void OnUnlockWithGem() =>
        AskToBuy(CurrencyType.Gem, gButtonUnlockGem, one => SendSink("Gem", one, "UseGem"));

    /// <summary>Shows the one button that makes sense for what is shown.</summary>
    protected void RefreshActionButtons()
    {
        if (current is not { } one)
            return;
        bool isLocked = !IsUnlocked(one);
        // NONE for an unlocked thing turns off the coin and gem buttons below without asking about
        // the lock again.
        var way = isLocked ? one.UnlockTypeRuntime : ResourceUnlockType.NONE;
        bool isWonElsewhere = isLocked && IsWonElsewhere(one);
        bool hasPrice = way is ResourceUnlockType.BY_COIN or ResourceUnlockType.BY_GEM;
        nextButton?.IsUsable = !isLocked;
        gButtonUse?.SetActive(!isLocked && InUseId != one.Id);
        gButtonEvent?.SetActive(isWonElsewhere);
        gButtonEvent
            ?.InChildren<Label>(true)
            ?.Say(() => (wayToWin?.English ?? "EVENT").Translated());
        // Takes what the others leave: a locked thing of type BY_GEM for 50 has a price, so only
        // the gem button shows.
        gButtonUnlockAds?.SetActive(isLocked && !isWonElsewhere && !hasPrice);
        gButtonUnlockCoin?.SetActive(way == ResourceUnlockType.BY_COIN);
        gButtonUnlockGem?.SetActive(way == ResourceUnlockType.BY_GEM);
        tCoinNumber?.Text = TextFormatUtil.FormatThousands(one.Price);
        tGemNumber?.Text = TextFormatUtil.FormatThousands(one.Price);
    }

    /// <summary>What was just won is in use at once.</summary>
    protected virtual void OnUnlocked(CharacterResource one)
    {
        AnalyticsService.Instance.SendDesignEvent($"Game:{ReportName}Unlock:{one.Id}", 1);
        onUnlockCharacter.Raise();
        CellOf(one)?.OnUnlock();
        // If the player has moved on to another thing, this one stays won but is neither shown nor
        // put in use.
        if (one != current)
            return;
        Show(one);
        UseCell(one);
    }

    /// <summary>
    /// An event thing counts whatever its price. Any other counts only with price 0 and no advert:
    /// price 0 with an advert is won here.
    /// </summary>
    private static bool IsWonElsewhere(CharacterResource one) =>
        one.UnlockTypeRuntime == ResourceUnlockType.BY_EVENT
        || (!one.CanUnlockByAds && one.Price == 0);

    /// <summary>A thing is paid for once: who has it already is charged nothing.</summary>
    private void AskToBuy(
        CurrencyType currency,
        GameObject? button,
        Action<CharacterResource> bought
    )
    {
        if (current is not { } wanted || IsUnlocked(wanted))
            return;
        ShopConfirmPurchasePopup.Ask(
            GameObject,
            new(currency, wanted.Price, wanted.Title.Translated(), PictureOf(wanted)),
            Buy
        );

        void Buy()
        {
            // False means nothing was bought: more of the currency is offered, and OnUnlocked and
            // the report are skipped.
            if (!Balance.Pay(currency, wanted.Price, () => KeepUnlocked(wanted.Id)))
            {
                ShopController.OfferMore(currency, button);
                return;
            }
            OnUnlocked(wanted);
            bought(wanted);
        }
    }

    /// <summary>
    /// The handlers read current, not this argument, so it has to be the thing that is shown;
    /// OnCellClick calls this only when the ids match.
    /// </summary>
    private void Unlock(CharacterResource one)
    {
        if (one.UnlockTypeRuntime == ResourceUnlockType.BY_COIN)
            OnUnlockWithCoin();
        else if (one.UnlockTypeRuntime == ResourceUnlockType.BY_GEM)
            OnUnlockWithGem();
        else
            OnPreviewUnlockWithAds();
    }

    /// <summary>
    /// None without a list or when no active cell holds the id, so callers must allow for that.
    /// </summary>
    private CharacterSelectCell? CellOf(CharacterResource one) =>
        scroller
            ?.Cells.OfType<CharacterSelectCellMulti>()
            .SelectMany(row => row.cells)
            .FirstOrDefault(cell => cell.GameObject.IsActive && cell.characterModel == one.Id);

    private static void SendSink(string currency, CharacterResource one, string way) =>
        AnalyticsService.Instance.SendResourceSink(
            currency,
            one.Price,
            way,
            "UnlockCharacter" + one.Id
        );
}
