using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection;

/// <summary>One avatar on its card, with what it costs or whether it is in use.</summary>
public sealed class PlayerAvatarItem : Component
{
    public required Image avatarImg;

    /// <summary>
    /// The card: it shines around the player's own avatar. Only the button with the price sells one, as that may be out of sight.
    /// </summary>
    public required Button card;
    public required GameObject selectButton;
    public required GameObject unlockAndSelectButton;

    /// <summary>Seen in place of both.</summary>
    public required GameObject inUse;
    public required GameObject iconAds;
    public required GameObject iconCoin;
    public required GameObject iconGem;
    public required Label priceText;

    private PlayerAvatarData data = new();

    public void SetInfo(PlayerAvatarData shown)
    {
        data = shown;
        avatarImg.Sprite = shown.sprite;
        priceText.Say(() =>
            data.unlockType == ResourceUnlockType.BY_ADS
                ? "FREE".Translated()
                : data.price.ToString()
        );
        var current = LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerAvatarId();
        UpdateState(shown, shown.avatarId == current);
    }

    public void UpdateState(PlayerAvatarData shown, bool isSelected)
    {
        bool isUnlocked = shown.IsOwned;
        card.IsSelected = isSelected;
        card.IsEnabled = isUnlocked;
        inUse.SetActive(isSelected);
        selectButton.SetActive(isUnlocked && !isSelected);
        unlockAndSelectButton.SetActive(!isUnlocked && !isSelected);
        iconAds.SetActive(shown.unlockType == ResourceUnlockType.BY_ADS);
        iconCoin.SetActive(shown.unlockType == ResourceUnlockType.BY_COIN);
        iconGem.SetActive(shown.unlockType == ResourceUnlockType.BY_GEM);
    }

    public void OnClickSelectAvatar() => SelectPlayerAvatarPopup.ins?.OnSelectAvatar(data);
}
