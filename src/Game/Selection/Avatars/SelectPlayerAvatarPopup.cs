/*
 * Runs the avatar screen, where a tap wears an avatar that is owned or starts the way to win it.
 * OnSelectAvatar sends the SelectCustom entry to the picture picker and the others to
 * OnSelectNormalAvatar, which goes by ownership and unlock type. An ad or a payment leads to Win,
 * which stores the unlock; Win and Select both call Wear, which stores the id and redraws the
 * faces.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player choose a face, and win it first.</summary>
public sealed partial class SelectPlayerAvatarPopup : Component
{
    private static SelectPlayerAvatarPopup? instance;

    /// <summary>The player as others see him.</summary>
    public required PlayerFace imgAvatar;

    static SelectPlayerAvatarPopup() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before it was first opened.</summary>
    public static SelectPlayerAvatarPopup? ins => instance.OrNone();

    private static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    public static void Open() => ModeSelectController.ins?.OpenScreen(AvatarsScreen.Build);

    public void OnSelectAvatar(PlayerAvatarData data)
    {
        if (data.kind == PlayerAvatarKind.SelectCustom)
            OnSelectCustomAvatar();
        else
            OnSelectNormalAvatar(data);
    }

    protected override void OnWake() => instance = this;

    protected override void OnFirstFrame()
    {
        customAvatarIds = PlayerInfoController.LoadCustomAvatarIds();
        BuildAvatarRows();
        // The source is set last, so the rows are there when the list asks for them.
        scroller.Source = this;
    }

    protected override void OnEnabled()
    {
        imgAvatar.ShowOwn();
        scroller.RefreshVisible();
    }

    private static void Hide() => ModeSelectController.ins?.CloseSubScreen();

    /// <summary>
    /// Ownership is checked first, so an owned avatar is never sold again. One with none of the
    /// three unlock types just closes the screen.
    /// </summary>
    private void OnSelectNormalAvatar(PlayerAvatarData data)
    {
        if (data.IsOwned)
            Select(data);
        else if (data.unlockType == ResourceUnlockType.BY_ADS)
        {
            // The screen closes without waiting for the ad, so Win may come when this component is
            // gone; Wear allows for that.
            RewardedAd.Ask(() => Win(data));
            Hide();
        }
        else if (data.unlockType == ResourceUnlockType.BY_COIN)
            AskToBuy(data, CurrencyType.Coin);
        else if (data.unlockType == ResourceUnlockType.BY_GEM)
            AskToBuy(data, CurrencyType.Gem);
        else
            Hide();
    }

    private void AskToBuy(PlayerAvatarData data, CurrencyType currency) =>
        ShopConfirmPurchasePopup.Ask(
            GameObject,
            new(currency, data.price, NameOf(data), data.sprite),
            () => Buy(data, currency)
        );

    private void Buy(PlayerAvatarData data, CurrencyType currency)
    {
        // Win is handed to Pay as a callback; the result here only decides between closing the
        // screen and offering more of the currency.
        if (Balance.Pay(currency, data.price, () => Win(data)))
            Hide();
        else
            ShopController.OfferMore(currency, GameObject);
    }

    private void Win(PlayerAvatarData data)
    {
        LocalProgressStore.SetAvatarUnlocked(data.avatarId, 1);
        Wear(data);
    }

    private void Select(PlayerAvatarData data)
    {
        Wear(data);
        Hide();
    }

    private void Wear(PlayerAvatarData data)
    {
        Storage.SetPlayerAvatarId(data.avatarId);
        World.Preferences.Save();
        // The name buttons show the same face, so they are redrawn even when this screen is gone.
        foreach (var face in World.FindAll<PlayerNameButtonController>())
            face.playerFace.ShowOwn();
        // By now the choice is stored. Only the views of this screen are left out if it was
        // destroyed while an ad or an upload was running.
        if (IsDestroyed)
            return;
        imgAvatar.ShowOwn();
        scroller.RefreshVisible();
    }
}
