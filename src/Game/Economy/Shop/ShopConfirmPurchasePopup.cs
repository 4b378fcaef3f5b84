using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Shows once more what is bought and what it costs.</summary>
public sealed class ShopConfirmPurchasePopup : Component
{
    /// <summary>Switched on while it is open.</summary>
    public GameObject content = null!;

    /// <summary>Where a copy of the goods lies, without their button.</summary>
    public GameObject iconRewardContainer = null!;
    public Label? verbText;
    public Label? priceText;
    public Painting? iconPrice;

    private GameObject? previewObject;
    private ShopItemUI? currentItem;
    private Action<ShopItemUI>? onConfirm;

    /// <param name="confirmed">Buys it.</param>
    public void Show(ShopItemUI item, Action<ShopItemUI> confirmed)
    {
        if (item != currentItem)
            Take(item, confirmed);
        content.SetActive(true);
    }

    public void Hide() => content.SetActive(false);

    public void OnClickButtonPurchase()
    {
        if (currentItem.OrNone() is { } item)
            onConfirm?.Invoke(item);
        Hide();
    }

    /// <summary>At midnight the presents of the day make room for new ones.</summary>
    protected override void OnFrame()
    {
        if (currentItem.OrNone() == null)
            Hide();
    }

    private void Take(ShopItemUI item, Action<ShopItemUI> confirmed)
    {
        (currentItem, onConfirm) = (item, confirmed);
        previewObject?.Destroy();
        previewObject = item.GameObject.Copy(iconRewardContainer);
        var place = previewObject.Transform.Rectangle!;
        place.Place(new(0.5f), default, item.Transform.Rectangle!.Size);
        place.Transform.LocalScale = new(1);
        previewObject.Get<ShopItemUI>()!.HideButtons();
        priceText?.Text = item.Data.price;
        iconPrice?.GameObject.SetActive(item.iconPriceImage != null);
        iconPrice?.Artwork = item.iconPriceImage?.Artwork;
        bool isFree = item.Data.GetPrice() < 1;
        bool isAd = isFree && item.Data.priceType == ShopPriceType.Ads;
        verbText?.Say(() =>
            isAd ? "Watch".Translated()
            : isFree ? "Collect".Translated()
            : "Buy".Translated()
        );
    }
}
