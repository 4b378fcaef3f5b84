using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Shows once more what is bought and what it costs. Whoever takes coins or gems asks here first, on whatever screen.
/// </summary>
public sealed class ShopConfirmPurchasePopup : Component
{
    public const string Path = "Prefabs/ShopConfirmPurchasePopup";

    private static ShopConfirmPurchasePopup? instance;

    /// <summary>Switched on while it is open.</summary>
    public GameObject content = null!;

    /// <summary>Where a copy of the goods lies, without their button.</summary>
    public GameObject iconRewardContainer = null!;

    /// <summary>In their place, for what lies in no shop.</summary>
    public Image? thingPicture;
    public Label? nameText;
    public Label? descriptionText;
    public Label? verbText;
    public Label? priceText;
    public Painting? iconPrice;

    private GameObject? previewObject;
    private ShopItemUI? currentItem;
    private Action<ShopItemUI>? onConfirm;

    /// <summary>The screen that asks about something else than goods, and what buys it.</summary>
    private (GameObject Place, Action Buy)? request;

    static ShopConfirmPurchasePopup() => ProcessState.OnReset(() => instance = null);

    public static ShopConfirmPurchasePopup ins =>
        instance.OrNone() ?? (instance = Templates.MakeLasting<ShopConfirmPurchasePopup>(Path));

    /// <summary>Asks, unless it costs nothing or more than the player has: then he is not kept from hearing that.</summary>
    /// <param name="place">Where he is. When that closes, nothing is asked any more.</param>
    /// <param name="buy">Takes the price, or tells why not.</param>
    public static void Ask(GameObject place, Purchase purchase, Action buy)
    {
        if (purchase.Price > 0 && Balance.CanPay(purchase.Currency, purchase.Price))
            ins.Show(place, purchase, buy);
        else
            buy();
    }

    /// <param name="confirmed">Buys it.</param>
    public void Show(ShopItemUI item, Action<ShopItemUI> confirmed)
    {
        if (item != currentItem)
            Take(item, confirmed);
        request = null;
        bool isFree = item.Data.GetPrice() < 1;
        bool isAd = isFree && item.Data.priceType == ShopPriceType.Ads;
        var verb =
            isAd ? "Watch"
            : isFree ? "Collect"
            : "Buy";
        Describe(item.Data.title.Translated(), item.Data.description.Translated());
        ShowPrice(verb, item.Data.price, item.iconPriceImage?.Artwork);
        Open();
    }

    public void Hide() => content.SetActive(false);

    public void OnClickButtonPurchase()
    {
        Hide();
        if (request is { } asked)
            asked.Buy();
        else if (currentItem.OrNone() is { } item)
            onConfirm?.Invoke(item);
    }

    /// <summary>At midnight the presents of the day make room for new ones.</summary>
    protected override void OnFrame()
    {
        if ((request?.Place ?? currentItem.OrNone()?.GameObject) is not { IsActive: true })
            Hide();
    }

    private void Show(GameObject place, Purchase purchase, Action buy)
    {
        request = (place, buy);
        thingPicture?.Sprite = purchase.Picture;
        Describe(purchase.Name, "");
        ShowPrice(
            "Buy",
            TextFormatUtil.FormatThousands(purchase.Price),
            new Treasure(purchase.Currency == CurrencyType.Gem)
        );
        Open();
    }

    private void Describe(string name, string description)
    {
        nameText?.Text = name;
        descriptionText?.Text = description;
        descriptionText?.GameObject.SetActive(description.Length > 0);
    }

    /// <param name="verb">In English, before the price.</param>
    /// <param name="currency">None for what is not paid for.</param>
    private void ShowPrice(string verb, string price, Artwork? currency)
    {
        verbText?.Say(verb.Translated);
        priceText?.Text = price;
        iconPrice?.GameObject.SetActive(currency != null);
        iconPrice?.Artwork = currency;
    }

    private void Open()
    {
        iconRewardContainer.SetActive(request == null);
        thingPicture?.GameObject.SetActive(request != null && thingPicture.Sprite != null);
        content.SetActive(true);
    }

    private void Take(ShopItemUI item, Action<ShopItemUI> confirmed)
    {
        (currentItem, onConfirm) = (item, confirmed);
        previewObject?.Destroy();
        previewObject = item.GameObject.Copy(iconRewardContainer);
        var place = previewObject.Transform.Rectangle!;
        place.Place(Anchor.Bottom, default, item.Transform.Rectangle!.Size);
        place.Transform.LocalScale = new(1);
        previewObject.Get<ShopItemUI>()!.HideButtons();
        iconRewardContainer.Transform.Rectangle!.SizeOffset = new(0, item.height + 10);
    }
}
